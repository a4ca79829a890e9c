/*
 * Fills the elements of the layout with one member's data and opens the windows that belong to it.
 * Show keeps the row in ItemData, and the taps and the place animation read it from there later.
 * The chest comes from LeaderboardPrizes, the icon and name of what is counted from the board's
 * config or its current event.
 */
namespace UI.GlobalLeaderboards;

/// <summary>
/// One member of a board, as a row or as a step of the podium. A tap shows his profile; a tap on the chest shows what the place wins.
/// </summary>
public sealed partial class GlobalLeaderboardPlaceView : PlaceRow, IShows<LeaderBoardUserDataSharedToDisplay>
{
    const int LongestName = 24;

    [Inject] readonly LeaderboardPrizes prizes = null!;
    [Inject] readonly LeaderboardEventsModule eventBoards = null!;
    [Inject] readonly GlobalLeaderboardsConfig config = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    public LeaderBoardUserDataSharedToDisplay? ItemData { get; private set; }

    public void Show(LeaderBoardUserDataSharedToDisplay row)
    {
        var member = row.userData;
        ItemData = row;
        PrepareForMember(member.IsYou);
        // A default member hides avatar and score, but the place number stays, and so does the
        // chest if the place has one.
        avatar.Active = score.Active = member != default;
        avatar.Show(member.Avatar, member.Frame);
        memberNameText.Value = member.NickName.OneLine(LongestName);
        if (avatar.IsTownsperson) memberNameText.Value = texts.FolkName(memberNameText.Value);
        placeNumberText.Value = $"{row.placeNumber}";
        eventResourceCountText.Value = $"{member.Points}";
        var chest = prizes.GetChestViewData(row.lbType, row.placeNumber);
        chestBtn.Active = chest != null;
        chestBg.Art = chest?.ChestIcon ?? chestBg.Art;
        ShowUnit(row.lbType, member.Points);
    }

    /// <summary>
    /// Counts from the place shown last, so Show must have run before. ItemData keeps the old
    /// place; only the text changes.
    /// </summary>
    public Tween AnimatePlaceNumber(int toPlaceNumber) =>
        placeNumberText.DOCounterWithScale(ItemData!.placeNumber, toPlaceNumber, scale: 1.5f, scaleSeconds: 0.4f, countSeconds: 0.8f);

    protected override void Awake()
    {
        base.Awake();
        // A handler that was set before Awake is kept.
        Clicked ??= OpenProfile;
        chestBtn.Clicked = () => windows.Show<GlobalLeaderboardPlaceInfoWindow>(
            w => w.SetParameters(ItemData!.lbType, ItemData.placeNumber));
    }

    void OpenProfile()
    {
        // Without an id there is no profile to open, so the tap does nothing.
        if (ItemData?.userData is not { Id.Length: > 0 } member) return;
        if (avatar.IsTownsperson)
        {
            // Gets the name as the server sent it, cut to the same length, and not the text that
            // FolkName made for the row.
            windows.Show<TownsfolkWindow>(w => w.SetParameters(member.NickName.OneLine(LongestName), member.Avatar));
            return;
        }
        windows.Show<ProfileWindow>(
            w => w.SetParameters(new(member.Id, member.NickName, member.Avatar, member.Frame, member.IsYou, CanEdit: false)));
    }

    /// <summary>Shows what the board counts.</summary>
    void ShowUnit(string type, long points)
    {
        // The result is ignored on purpose: current is null when no current event has this board,
        // and the lines below fall back on that.
        eventBoards.TryGetEntry(type, out _, out var current);
        // The default board is checked first and shows its own resource. Other boards show the
        // resource of their sale, or else the event's HUD icon; without either, the cup is hidden.
        string? counted = type == config.LeaderboardType ? config.LeaderboardGameResource.Icon
            : current is ResourceSpendTemporaryEventConfig sale ? sale.GameResource.Icon : current?.IconInHud;
        cupIcon.Active = counted != null;
        cupIcon.Art = counted ?? cupIcon.Art;
        scoreText?.Say(TextsExtensions.KeyFor(current?.ScoreLockKey ?? config.ScoreLockKey, points));
    }
}
