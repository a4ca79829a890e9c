using Meta.GameResources;
using Meta.NewYearEvents;

namespace UI.Festivals;

/// <summary>One kind of shot: its toy, a sketch of what it opens, and how many the player has.</summary>
public sealed class SeaBattleBoosterButton : Button
{
    const int SketchColumns = 5, SketchRows = 3;

    static readonly BoxStyle activeBg = Skin.Button(Tone.Gold), inactiveBg = Skin.Card;
    static readonly BoxStyle hit = new(Skin.White, Skin.White, Skin.Ink, 3, 6), missed = new(Skin.Ink, Skin.Ink, 0, 0, 6) { FaceAlpha = 0.3f };

    [Inject] readonly GameResourcesModule resources = null!;

    readonly Picture icon, buyMore;
    readonly Text countText;

    public SeaBattleBoosterButton(SeaBattleBooster booster) : base(inactiveBg)
    {
        Booster = booster;
        var pattern = booster.GetFigureCoords(new(SketchColumns / 2, SketchRows / 2)).ToHashSet();
        var sketch = FieldCell.InScanOrder(SketchColumns).Take(SketchColumns * SketchRows);
        this.Size(Full, 170).With(
            Row(gap: 12, align: Center).Fill(new(0, 0, 0, 12)).With(
                icon = Icon(booster.resource.Icon, 120),
                Column(gap: 4).With(
                    Grid(SketchColumns, gap: 3).With([.. sketch.Select(cell => new Box(pattern.Contains(cell) ? hit : missed).Size(22))]),
                    countText = Heading())),
            buyMore = Icon("plus", 56).At(TopRight, -8, -12));
    }

    public SeaBattleBooster Booster { get; }
    public bool HasAny => resources.Count(Booster.resource) > 0;

    public bool IsOn
    {
        get;
        set => (field, Style) = (value, value ? activeBg : inactiveBg);
    }

    protected override void Awake()
    {
        base.Awake();
        Listen<GameResourceCountChanged>(e => { if (e.Resource.Id == Booster.resource.Id) RefreshSoon(); });
    }

    protected override void Refresh() =>
        (countText.Value, icon.Grey, buyMore.Active) = ($"x{resources.Count(Booster.resource)}", !HasAny, !HasAny);
}

/// <summary>The ducks that were found, and what they buy.</summary>
public sealed class SeaBattleRewardView : DeiceRewardViewBase
{
    [Inject] readonly SeaBattleModule game = null!;

    public SeaBattleRewardView() : base(rewardSize: 124)
    {
        this.Size(Full, 164);
        Inside.Row(gap: 16).Pad((10, 0)).With(ResourceIcon = Icon(ResourceView.Art, 112), ProgressBar, Reward);
    }

    /// <summary>Where the ducks fly.</summary>
    public Picture ResourceIcon { get; }

    protected override void Awake()
    {
        Listen<OnResourceCountChanged>(_ => UpdateState(withAnim: true));
        UpdateState(withAnim: false);
    }

    protected override void Claim() => game.TryClaimReward();

    void UpdateState(bool withAnim) => UpdateState(game.GetRewardForTooltip(), game.CanClaimReward, game.GetResourceProgressCount(), withAnim);
}
