namespace Roulettes;

/// <summary>A cell that was won. `Shown` is what represents it among the rewards of the roll.</summary>
public sealed record WonCell(int Index, IRewardCellData Shown, Prize Prize);

/// <summary>A feature's boards, as their windows see them.</summary>
public interface IRouletteModule
{
    const int MAX_ROLL_COUNT = 10;

    /// <summary>The saved set itself, not a copy: later rolls are added to it.</summary>
    IReadOnlySet<int> GetClaimedIndices(string id);
    void SaveClaimedIndices(string id, IEnumerable<int> indices);
    int GetRemainingCount(PaidRoulette roulette);
    void ClearRoulette(PaidRoulette roulette);

    /// <summary>One of the two: the roll that is kept for the cell, or the setting that is rolled when it is won.</summary>
    (ResourceRewardData? Reward, IRewardSetting? Setting) GetRewardToShow(PaidRoulette roulette, int index);

    /// <summary>The odds of the next roll.</summary>
    OddsTable GetOdds(PaidRoulette roulette);

    /// <summary>
    /// Pays for `count` rolls, or for as many as there are cells left, and draws them. The cells count as claimed at once, and their prizes
    /// are owed. Empty when `tryPay` refuses.
    /// </summary>
    List<WonCell> TryRoll(PaidRoulette roulette, int count, Func<int, bool> tryPay);
}

public abstract class RouletteModuleBase<TState>(TState state, SpinServices services) : MetaModuleBase<TState>(state), IRouletteModule
    where TState : PaidRouletteStateBase
{
    const RewardSource Source = RewardSource.Roulette;

    protected SpinServices Services { get; } = services;

    public IReadOnlySet<int> GetClaimedIndices(string id) => GetRouletteData(id).claimedIndices;

    public void SaveClaimedIndices(string id, IEnumerable<int> indices)
    {
        GetRouletteData(id).claimedIndices.UnionWith(indices);
        State.SetChanged();
    }

    public int GetRemainingCount(PaidRoulette roulette)
    {
        var claimed = Find(roulette.Id)?.claimedIndices;
        int left = 0;
        for (int index = 0; index < roulette.RewardCount; index++)
            if (claimed?.Contains(index) != true) left++;
        return left;
    }

    public void ClearRoulette(PaidRoulette roulette)
    {
        State.rouletteDataNewList.RemoveAll(board => board.id == roulette.Id);
        Services.Rolls.RemoveAllRewards(roulette);
        State.SetChanged();
    }

    public (ResourceRewardData? Reward, IRewardSetting? Setting) GetRewardToShow(PaidRoulette roulette, int index)
    {
        var setting = roulette.rouletteRewards[index].data[0];
        return setting.shouldBeSaved && Services.Rolls.GetReward(roulette, setting, Source) is [var kept, ..]
            ? (kept, null) : (null, setting);
    }

    public OddsTable GetOdds(PaidRoulette roulette)
    {
        var claimed = GetClaimedIndices(roulette.Id);
        int[] left = [.. Enumerable.Range(0, roulette.RewardCount).Where(index => !claimed.Contains(index))];
        var shares = Odds.Shares(Array.ConvertAll(left, index => roulette.rouletteRewards[index]));
        return OddsTable.Of(
            "odds_next_spin", left.Zip(shares, (index, cell) => OddsOf(roulette, index, cell.Share)).SelectMany(lines => lines));
    }

    public List<WonCell> TryRoll(PaidRoulette roulette, int count, Func<int, bool> tryPay)
    {
        count = Math.Min(count, Math.Min(GetRemainingCount(roulette), IRouletteModule.MAX_ROLL_COUNT));
        using var step = Services.Saves.InOneStep();
        if (count < 1 || !tryPay(count)) return [];
        if (roulette.RewardPerRoll is { } bonus) Services.Resources.Add(bonus * count);
        var drawn = Services.Applier.RollRewards(roulette.rouletteRewards, count, GetClaimedIndices(roulette.Id));
        SaveClaimedIndices(roulette.Id, drawn);
        return [.. drawn.Select(index => Win(roulette, index))];
    }

    WonCell Win(PaidRoulette roulette, int index)
    {
        var rewards = Services.Rolls.GetRewards(roulette, roulette.rouletteRewards[index].data, Source);
        var (reward, setting) = GetRewardToShow(roulette, index);
        var shown = reward ?? Services.Rolls.Preview(roulette, setting!, Source).FirstOrDefault() ?? setting!.GetFirstReward();
        return new(index, shown, Services.Prizes.Hold(rewards, Source));
    }

    IEnumerable<RewardOdds> OddsOf(PaidRoulette roulette, int index, double share)
    {
        var (reward, setting) = GetRewardToShow(roulette, index);
        return reward is null ? Services.Odds.Of(setting!, Source, share) : [new(reward, share)];
    }

    RouletteData GetRouletteData(string id)
    {
        if (Find(id) is { } known) return known;
        State.rouletteDataNewList.Add(new() { id = id });
        State.SetChanged();
        return State.rouletteDataNewList[^1];
    }

    RouletteData? Find(string id)
    {
        foreach (var board in State.rouletteDataNewList)
            if (board.id == id) return board;
        return null;
    }
}
