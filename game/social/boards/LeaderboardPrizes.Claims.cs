using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

// The server gives a prize only once, even if its answer gets lost. So a prize is saved before it is claimed, and paid as soon as the
// server is known to have it no longer.
partial class LeaderboardPrizes
{
    /// <summary>Whether there is a prize to claim, as far as the server has told.</summary>
    public bool HasUnclaimed(string type) => WonAt(type) != null;

    /// <summary>The waiting prize was won in that group, and for the place that the group says the player has.</summary>
    public bool IsWonIn(GroupDataShared_V2? group, string type) =>
        group != null && WonAt(type) is { } won && won == (group.GroupId, group.YourPlace);

    /// <summary>The group and the place for which the waiting prize was won.</summary>
    public (Guid Group, int Place)? WonAt(string type)
    {
        if (state.prizesOnTheirWay.TryGetValue(link.KeyOf(type), out var claimed)) return (claimed.groupId, claimed.place);
        return server.GetUnclaimedRewards(type) is { Rewards.Count: > 0 } told ? (told.GroupID, told.Place) : null;
    }

    /// <summary>
    /// Null when nothing waits, or no answer has come. It can't be cancelled, and goes on even if the player leaves the dock.
    /// </summary>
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

        // An earlier claim had timed out, but took this prize after all. The present one has taken the next, if there was one.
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
