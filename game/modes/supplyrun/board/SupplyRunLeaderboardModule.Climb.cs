namespace Meta.Leaderboards;

/// <summary>
/// What shows a change of place: the bots, whose numbers leave out the player's place, and the player as last seen and as he is now.
/// </summary>
public sealed record PlaceChange(
    List<AnimatedLeaderboardMemberData> Bots, AnimatedLeaderboardMemberData Before, AnimatedLeaderboardMemberData Now)
{
    public int IndexOfFakePlace => Bots.FindIndex(row => row.isPlaceOfFakePlayer);
    public int IndexOfPlayerPlace => Bots.FindIndex(row => row.isPlaceOfPlayer);
}

// The rows with which a change of place is shown.
partial class SupplyRunLeaderboardModule
{
    public bool WasPlaceChanged() => Period.lastPlayerPlace != 0 && GetPlayerPlace() != Period.lastPlayerPlace;

    /// <summary>
    /// The rows after the animation. The bots get no new points here, so that the list is the one that the animation has shown.
    /// </summary>
    public List<AnimatedLeaderboardMemberData> GetPlaceOrderAnimatedList() =>
        Rank().ConvertAll(row => new AnimatedLeaderboardMemberData(row));

    /// <summary>The player's row flies from one bot's row to another. The last place has none, so it counts as the one before it.</summary>
    public PlaceChange GetActualPlaceOrderListWithOldPlayerPlace()
    {
        var rows = GetActualPlaceOrderList();
        var player = rows.Find(row => row.isPlayer)!;
        rows.Remove(player);
        int place = Math.Min(player.placeNumber, rows.Count);
        int oldPlace = Math.Min(Period.lastPlayerPlace, rows.Count);
        var bots = rows.Select((row, index) => new AnimatedLeaderboardMemberData(row)
        {
            placeNumber = index + 1 < place ? index + 1 : index + 2,
            isPlaceOfFakePlayer = index + 1 == oldPlace,
            isPlaceOfPlayer = index + 1 == place,
        });
        var before = new AnimatedLeaderboardMemberData(player)
        {
            leaderboardPoints = Period.leaderboardPoints - Period.unseenLeaderboardPoints,
            placeNumber = Period.lastPlayerPlace,
            isPlayer = false,
            isFakePlayer = true,
        };
        return new([.. bots], before, new(player) { placeNumber = place });
    }
}
