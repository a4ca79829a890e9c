namespace Meta.Leaderboards;

/// <summary>The bots with a gap in their numbers where the player now stands, the player as last seen, and as he is.</summary>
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

    /// <summary>As the bots were last paid: the list must end as the animation began it.</summary>
    public List<AnimatedLeaderboardMemberData> GetPlaceOrderAnimatedList() =>
        Rank().ConvertAll(row => new AnimatedLeaderboardMemberData(row));

    /// <summary>Each place needs a bot's row to fly from or to, so the last one counts as the one before it.</summary>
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
