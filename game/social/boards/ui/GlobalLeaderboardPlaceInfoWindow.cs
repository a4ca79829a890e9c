/*
 * Shows the chest, title and contents of one place's prize. The caller hands over board and place
 * through SetParameters, and OnShow then looks up the chest's art and the reward views in
 * LeaderboardPrizes. The views are split into two grids, one for unstackable items and one for
 * everything else. Both grids use the small cell view at the end, which also draws surprises.
 */
namespace UI.GlobalLeaderboards;

/// <summary>What a place wins: a frame and items one by one above, amounts below.</summary>
public sealed class GlobalLeaderboardPlaceInfoWindow : PanelWindow
{
    /// <summary>The most items that are shown, because a server may send any number.</summary>
    const int MostItems = 100;
    /// <summary>At this height a row is cut off, which shows that there is more.</summary>
    const float MostHeight = 690;

    [Inject] readonly LeaderboardPrizes prizes = null!;

    readonly Picture chestIcon = Icon("stage_chest_wood", 260), headerIcon = Icon("medal_bronze", 150);
    readonly Text placeText = Label();
    readonly Button closeBtn = Button(Tone.Blue, "error_ok").Wide(380);
    readonly Rows<PlaceRewardView, GlobalLeaderboardChestRewardView> items = new(), amounts = new();
    string type = "";
    int place;

    public GlobalLeaderboardPlaceInfoWindow() => Frame("boards_prize", width: 880, closes: false).With(
        Stack().Size(Full, 270).With(Icon("glow", 480).Faded(0.6f), chestIcon, headerIcon.At(Center, 170, -50).Turned(-10)),
        placeText,
        Well().Wide(Full).Pad(24).With(
            new Overflow(Column(gap: 20).With(items.Grid(4, gap: 16), amounts.Grid(4, gap: 16)), MostHeight).Wide(Full)),
        closeBtn);

    /// <summary>
    /// Only stores the values, so it has to run before OnShow reads them; the place row does so in
    /// the callback that it gives to windows.Show.
    /// </summary>
    public void SetParameters(string lbType, int placeNumber)
    {
        type = lbType;
        place = placeNumber;
    }

    protected override void Awake()
    {
        CloseOnTapBeside();
        closeBtn.Clicked = Close;
    }

    protected override void OnShow()
    {
        // A place without chest data leaves the art, button style and caption as they are.
        if (prizes.GetChestViewData(type, place) is { } chest)
        {
            chestIcon.Art = chest.ChestIcon;
            headerIcon.Art = chest.ChestInfoHeaderSprite;
            closeBtn.Style = Skin.Button(chest.ChestInfoCloseBtnColor);
            Caption.Say(chest.ChestTitleLockKey);
        }
        placeText.Say("boards_place_wins", place);
        var views = prizes.GetPlaceRewardViews(type, place).ToLookup(view => view.Reward.resource is IUnStackableItem);
        // False sorts before true, so frames come first, and the rest keep their order. An item
        // with count 3 becomes three cells of count 1. The sequence is lazy, so Take stops the
        // repeating at 100 cells, however large the count is.
        items.Show(
            [.. views[true].OrderBy(view => view.Reward.resource is not FramePersistentBuffItem).SelectMany(OneByOne).Take(MostItems)]);
        amounts.Show([.. views[false]]);
        // An empty grid is switched off, so that it takes no part in the column.
        items.Active = items.Cells.Count > 0;
        amounts.Active = amounts.Cells.Count > 0;

        static IEnumerable<PlaceRewardView> OneByOne(PlaceRewardView view) =>
            Enumerable.Repeat(view with { Reward = new(view.Reward, count: 1) }, view.Reward.Count);
    }
}

public sealed class GlobalLeaderboardChestRewardView() : ResourceItemView(170), IShows<PlaceRewardView>
{
    /// <summary>A tooltip would give a surprise away.</summary>
    public void Show(PlaceRewardView view) => Setup(view.Reward, view.Picture).ShouldShow = view.Picture == null;
}
