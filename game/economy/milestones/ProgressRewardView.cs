/*
 * Shows one milestone of a progress bar and, in the sealed class, lets a tap claim it. Setup
 * stores the module and the required count and asks for a refresh. Refresh reads the milestone's
 * state from the module, and the subclass fills the reward cell through ShowReward. A claim goes
 * straight to the module, so the view keeps no claim state of its own.
 */
namespace UI;

/// <summary>A milestone: its reward above the count that it asks for. It glows and pulses while it can be claimed.</summary>
public abstract class ProgressRewardViewBase : Element
{
    readonly Element forScale;
    readonly Picture glow;
    readonly Badge poi = new();
    /// <summary>
    /// Null while nothing pulses. Refresh relies on that to start one loop and leave it running
    /// through later refreshes.
    /// </summary>
    Tween? pulse;

    protected ProgressRewardViewBase(float size) => this.Size(size).With(
        glow = Icon("glow", size * 2).Tinted(Skin.Highlight),
        forScale = Stack().With(Reward = new(size), poi),
        Needed = Number().At(Bottom, 0, -44));

    public int RequiredCount { get; private set; }
    protected IWithProgressRewards? Module { get; private set; }
    protected RewardResourceItemViewWithClaimedIcon Reward { get; }
    protected Text Needed { get; }

    public void Setup(int requiredCount, IWithProgressRewards module)
    {
        RequiredCount = requiredCount;
        Module = module;
        Active = true;
        RefreshSoon();
    }

    protected abstract void ShowReward(IWithProgressRewards module, bool canClaim);

    protected override void Refresh()
    {
        // A refresh can come before Setup, when there is nothing to read yet.
        if (Module is not { } module) return;
        bool canClaim = glow.Active = module.CanGetRewards(RequiredCount);
        poi.Mark = canClaim ? "!" : null;
        Needed.Value = RequiredCount.ToString();
        ShowReward(module, canClaim);
        Reward.IsClaimed = module.IsCollected(RequiredCount);
        if (canClaim) pulse ??= forScale.ScaleTo(1.15f, 1, Ease.InOutSine).Loop(Repeat.Yoyo);
        else OnDisable();
    }

    /// <summary>
    /// Refresh also calls this to end the pulse. The scale is set back by hand, because a stopped
    /// tween leaves it somewhere between 1 and 1.15.
    /// </summary>
    protected override void OnDisable()
    {
        pulse?.Stop();
        pulse = null;
        forScale.Scale = Vector2.One;
    }
}

/// <summary>A milestone that a tap claims. Before and after, a tap tells what it is.</summary>
public sealed class ProgressRewardView : ProgressRewardViewBase
{
    [Inject] readonly RewardsApplier applier = null!;

    readonly Picture clubMark;

    /// <summary>
    /// The click reads Module and RequiredCount when it happens, so another Setup needs no new
    /// handler.
    /// </summary>
    public ProgressRewardView(float size = 112) : base(size) => this.With(
        clubMark = Icon("lock", size * 0.42f).At(TopLeft, -10, -12).Hidden(),
        ClaimButton = new Button(default) { Clicked = () => Module!.TryClaimProgressReward(RequiredCount) }.Fill());

    public Button ClaimButton { get; }

    protected override void ShowReward(IWithProgressRewards module, bool canClaim)
    {
        var (reward, setting) = module.GetReward(RequiredCount);
        ClaimButton.Active = canClaim;
        // The lock marks a monthly card point that is neither claimable nor collected; it goes
        // away as soon as either becomes true.
        clubMark.Active = !canClaim && module.IsMonthlyCardPoint(RequiredCount) && !module.IsCollected(RequiredCount);
        var source = module.ProgressRewardSource;
        // Without a setting the reward is a fixed one, scaled as in the module's Take. If the
        // count matches no milestone both are null, and the cell gets null.
        if (setting == null) Reward.UpdateContent(reward is null ? null : applier.PickScaledReward(reward, source));
        else Reward.UpdateContent(module.Config!, setting, source);
    }
}
