namespace UI.Roulettes;

/// <summary>How near the next super roll is, and the way to the super board. It counts up from what it showed last.</summary>
public class SuperRouletteView : Box
{
    const float AnimSeconds = 0.6f;

    [Inject] readonly GameResourcesModule resources = null!;

    readonly Bar superRouletteProgress = Progress(Tone.Gold);
    readonly Text roulettePointsText = Number(), countText = Heading();
    readonly Picture pointsIcon;
    readonly SkullView[] skullViews;
    readonly Sparkles sparkles = new(14, 220);
    readonly Badge poi = new();
    float shownProgress, targetProgress = -1;
    bool hasSuperRoll;

    public SuperRouletteView(int skulls = 0) : base(Skin.Card)
    {
        skullViews = [.. Enumerable.Range(0, skulls).Select(index => new SkullView(index, skulls) { Scale = new(0.7f) })];
        this.Fill().Pad(new(20, 10, 16, 19)).Row(gap: 16).With(
            Stack().With(pointsIcon = Icon("star", 104), countText.At(BottomRight, -10, -8)),
            Column(gap: -14).Wide(Full).With(
                skulls == 0 ? null : Row().Wide(Full).With([.. skullViews.SelectMany(skull => new[] { Space(0).Wide(Full), skull })]),
                superRouletteProgress.Wide(Full).With(roulettePointsText.Wide(Full))),
            Stack().With(OpenBtn = Button(Tone.Blue, "wheel_super").Wide(250), poi, sparkles));
    }

    public Button OpenBtn { get; }

    /// <summary>The super board can be opened. While it can't, the button is grey and has no mark.</summary>
    public bool CanOpen
    {
        set
        {
            OpenBtn.Interactable = value;
            ShowMark();
        }
    }

    public PaidRoulette Roulette { get; private set; } = null!;
    public virtual int Points => resources.Count(Roulette.openPrice!.res);

    public void Setup(EventBoards boards)
    {
        Roulette = boards.Super;
        pointsIcon.Art = boards.Points.Icon;
    }

    /// <summary>How many super rolls the points would pay for, including the fraction for the next.</summary>
    public float GetProgress() => (float)Points / Roulette.openPrice!.count;

    /// <summary>Sets the shown progress to 0, so that the next update counts up from there.</summary>
    public void UpdateProgressInstantly()
    {
        this.StopTweens();
        targetProgress = -1;
        ShowAt(0);
    }

    public void UpdateProgress()
    {
        float rolls = GetProgress();
        countText.Value = rolls < 1 ? "" : $"x{(int)rolls}";
        hasSuperRoll = rolls >= 1;
        ShowMark();
        float to = Math.Min(1, rolls), from = to < shownProgress ? 0 : shownProgress;
        if (to == targetProgress) return;
        targetProgress = to;
        this.StopTweens();
        this.Animate(AnimSeconds, t => ShowAt(float.Lerp(from, to, t)), Ease.OutCubic).Then(() => { if (to >= 1) sparkles.Burst(); });
    }

    void ShowMark() => poi.Mark = hasSuperRoll && OpenBtn.Interactable ? "!" : null;

    void ShowAt(float progress)
    {
        superRouletteProgress.Value = shownProgress = progress;
        roulettePointsText.Value = $"{(int)MathF.Round(progress * 100)}%";
        foreach (var skull in skullViews) skull.UpdateState(progress);
    }
}

/// <summary>Shows the points of the supply run, which PaidRouletteModule keeps.</summary>
public class SupplyRunSuperRouletteView : SuperRouletteView
{
    [Inject] readonly PaidRouletteModule module = null!;

    public override int Points => module.GetSuperRoulettePoints();
}

/// <summary>Updates itself when the points change, and counts up from 0 whenever it comes into sight.</summary>
public sealed class PaidSuperRouletteView : SupplyRunSuperRouletteView
{
    protected override void Awake() => Listen<OnSuperRouletteCountChanged>(_ => RefreshSoon());
    protected override void OnEnable() => UpdateProgressInstantly();
    protected override void Refresh() => UpdateProgress();
}
