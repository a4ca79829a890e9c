namespace UI.Festivals;

/// <summary>
/// A reward of a winter game, with its progress. When it can be claimed, the panel is lit, and a tap claims it; before that, a tap on the
/// reward explains it. Derived classes arrange the parts.
/// </summary>
public abstract class DeiceRewardViewBase : Box
{
    const float ScaleOnCount = 1.35f, ScaleSeconds = 0.2f, CountSeconds = 0.35f;

    static readonly BoxStyle highLightBg = Skin.Card with { Top = 0xFFEFA8, Bottom = 0xFFC94A, Lip = 0xD4900C };

    readonly ScaleAnimation pulse = new(1.1f, 1, 0.8f) { enableOnEnable = false };
    readonly Button claimBtn;
    readonly Badge glow = new();
    readonly Text progressText;
    Tween? counting;
    int shown;

    protected DeiceRewardViewBase(float rewardSize) : base(Skin.Card)
    {
        Reward = new(rewardSize);
        Reward.Add(pulse);
        ProgressBar = Progress(Tone.Blue).Size(Full, 46).With(progressText = Small());
        this.With(Inside = Stack().Fill(new(12, 10, 12, 20)), claimBtn = new Button(default) { Clicked = Claim }.Fill().Hidden(), glow);
    }

    protected Element Inside { get; }
    protected ResourceItemView Reward { get; }
    protected Bar ProgressBar { get; }

    protected abstract void Claim();

    protected void UpdateState(IRewardCellData reward, bool canClaim, (int Count, int Required) progress, bool withAnim)
    {
        Reward.Setup(reward);
        if (!canClaim) pulse.StopAnimate();
        else if (!claimBtn.Active) pulse.Setup();
        Style = canClaim ? highLightBg : Skin.Card;
        claimBtn.Active = canClaim;
        glow.Mark = canClaim ? "!" : null;
        ProgressBar.Fill = Skin.Fill(canClaim ? Tone.Green : Tone.Blue);
        progressText.Colored(canClaim ? Skin.Highlight : Skin.White);
        counting?.Stop();
        progressText.Scale = Vector2.One;
        if (withAnim && shown != progress.Count) AnimateCount(progress);
        else progressText.Value = ShowCount(progress.Count, progress.Required);
    }

    /// <summary>Counts on from the number on the screen, so a change in the middle of counting only moves the goal.</summary>
    void AnimateCount((int Count, int Required) progress) => counting =
        progressText.DOCounterWithScale(
            shown, progress.Count, ScaleOnCount, ScaleSeconds, CountSeconds, count => ShowCount(count, progress.Required));

    string ShowCount(int count, int required)
    {
        shown = count;
        ProgressBar.Value = Math.Min(1, (float)count / required);
        return $"{count}/{required}";
    }
}
