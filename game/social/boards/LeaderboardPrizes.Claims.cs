using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

// The server gives a prize away once, even if its answer never comes. So a prize is written down before it is claimed, and paid as soon as
// the server is known to have it no more.
partial class LeaderboardPrizes
{
    /// <summary>As far as the server has told.</summary>
    public bool Waits(string type) => WonAt(type) != null;

    /// <summary>The prize that waits was won in that group, and for the place at which it shows the player.</summary>
    public bool IsWonIn(GroupDataShared_V2? group, string type) =>
        group != null && WonAt(type) is { } won && won == (group.GroupId, group.YourPlace);

    /// <summary>Of the prize that waits.</summary>
    public (Guid Group, int Place)? WonAt(string type)
    {
        if (state.prizesOnTheirWay.TryGetValue(link.KeyOf(type), out var claimed)) return (claimed.groupId, claimed.place);
        return server.GetUnclaimedRewards(type) is { Rewards.Count: > 0 } told ? (told.GroupID, told.Place) : null;
    }

    /// <summary>Null when nothing waits, or no answer has come. Nothing cancels it, and it may outlast the dock.</summary>
    public async Task<LeaderboardPrize?> Claim(string type)
    {
        var board = boards.Of(type);
        if (!server.IsOnline || board.IsClaiming) return null;
        board.IsClaiming = true;
        try { return await AskAndClaim(type); }
        finally { board.IsClaiming = false; }
    }

    async Task<LeaderboardPrize?> AskAndClaim(string type)
    {
        if (await server.GetUnclaimedRewards(type, default) is not { } waiting) return null;
        if (state.prizesOnTheirWay.GetValueOrDefault(link.KeyOf(type)) is { } earlier && earlier.groupId != waiting.GroupID)
            return Pay(type, earlier);
        if (Note(type, waiting) is not { } prize) return null;
        if (!await saves.Save() || await server.ClaimUnclaimedRewards(type, default) is not { } won) return null;

        using var step = saves.InOneStep();
        if (won.GroupID == prize.groupId) return Pay(type, Note(type, won) ?? prize);

        // A claim that had timed out got there first, and this one took the next prize, if there was one.
        var paid = Pay(type, prize);
        Note(type, won);
        return paid;
    }

    PrizeOnItsWay? Note(string type, UserRewardData told)
    {
        if (told.Rewards is not { Count: > 0 }) return null;
        state.SetChanged();
        var prize = new PrizeOnItsWay { groupId = told.GroupID, place = told.Place, items = AsLines(told.Rewards) };
        return state.prizesOnTheirWay[link.KeyOf(type)] = prize;
    }

    LeaderboardPrize? Pay(string type, PrizeOnItsWay prize)
    {
        using var step = saves.InOneStep();
        state.prizesOnTheirWay.Remove(link.KeyOf(type));
        state.SetChanged();
        var rewards = GetRewards(prize.items);
        applier.ApplyRewards(rewards);
        _ = saves.Save(sendToServer: true);
        return rewards.Count == 0 ? null : new(type, prize.place, rewards);
    }
}
