/*
 * Draws one ranking row and the rewards its place would win. Show finds the board's config through
 * the LeaderboardScrollRect above it, so the row must already hang in one whose Board is set. The
 * place number selects a prize band, which decides the medal and goes on to the grid, where each
 * reward setting of the band gets a cell.
 */
namespace UI.Leaderboards;

/// <summary>A row of a simulated board: place, name, points, and what the place would win. The player's is golden.</summary>
public sealed class LeaderboardPlaceView : PlaceRow, IShows<LeaderboardMemberData>
{
    const float RowHeight = 128;

    [Inject] readonly ILocalizationManager texts = null!;

    readonly Picture medal, pointsIcon;
    readonly Text place, name, points, noRewards;
    readonly LeaderboardRewardsGridView rewards;

    public LeaderboardPlaceView()
    {
        // The name is added outside FadingParts, so it is not among the parts that fade.
        FadingParts =
        [
            Stack().Size(104).At(Left, 10, 4).With(medal = Icon("medal_gold", 104), place = Label().At(Center, 0, -8)),
            Row(gap: 8).At(BottomLeft, 126, 20).With(pointsIcon = Icon("star", 46), points = Number()),
            Stack().At(Right, 16, 4).With(rewards = new(), noRewards = Small("Leaderboard_no_rewards").Colored(Skin.Pale)),
        ];
        this.Size(Full, RowHeight).With(FadingParts).With(name = Label().Aligned(Align.Left).Wide(400).At(TopLeft, 128, 12));
    }

    public void Show(LeaderboardMemberData row)
    {
        var config = FindUp<LeaderboardScrollRect>()!.Board.LeaderboardConfig;
        var band = config.GetPrizeWinningPlace(row.placeNumber);
        // In the climb animation the row of the player as last seen has isPlayer false and
        // isFakePlayer true; it must still look like his own.
        bool isPlayer = row.isPlayer || row is AnimatedLeaderboardMemberData { isFakePlayer: true };
        PrepareForMember(isPlayer);
        // The player's name is shown as it is, while a bot's stored name goes through the
        // localization first.
        name.Value = isPlayer ? row.memberName : texts.FolkName(row.memberName);
        place.Value = $"{row.placeNumber}";
        points.Value = $"{row.leaderboardPoints}";
        pointsIcon.Art = config.templateResource.Icon;
        medal.Active = band?.placeIcon != null;
        // Without a place icon the medal is hidden and merely keeps its former art, so Art is not
        // set to null.
        medal.Art = band?.placeIcon ?? medal.Art;
        noRewards.Active = band == null;
        rewards.UpdateContents(band);
    }
}

/// <summary>What a band of places wins. There is room for three rewards; more scroll.</summary>
public sealed class LeaderboardRewardsGridView : Element
{
    const float RoomForThree = 316;

    readonly Rows<(PrizeWinningPlace, RewardSetting), LeaderboardRewardGridCell> cells = new();
    readonly Overflow row;

    public LeaderboardRewardsGridView() => this.With(row = new Overflow(cells.Row(gap: 8), RoomForThree, sideways: true));

    /// <summary>
    /// A null band gives an empty list, which also removes the cells of the place shown before.
    /// </summary>
    public void UpdateContents(PrizeWinningPlace? band)
    {
        row.Offset = 0;         // it may have been scrolled while this row showed another place
        // Each setting travels with its band because a cell needs both to show the reward. The
        // band cannot be null inside the Select, which then has nothing to go through.
        cells.Show([.. (band?.rewards ?? []).Select(setting => (band!, setting))]);
    }
}

public sealed class LeaderboardRewardGridCell() : RewardResourceItemView(100), IShows<(PrizeWinningPlace Band, RewardSetting Setting)>
{
    public void Show((PrizeWinningPlace Band, RewardSetting Setting) prize) =>
        UpdateContent(prize.Band, prize.Setting, RewardSource.leaderboardRewards);
}
