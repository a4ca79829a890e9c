namespace Roulettes;

/// <summary>`Share`: 0 to 1.</summary>
public readonly record struct RewardOdds(ResourceRewardData Reward, double Share);

/// <summary>All that one draw can give. The shares add up to 1, or to less for an extra reward that not every draw has.</summary>
public sealed record OddsTable(string TitleKey, IReadOnlyList<RewardOdds> Lines)
{
    /// <summary>Equal rewards become one line; the rarest come first.</summary>
    public static OddsTable Of(string titleKey, IEnumerable<RewardOdds> odds) => new(titleKey,
    [
        .. odds.GroupBy(line => line.Reward, (reward, lines) => new RewardOdds(reward, lines.Sum(line => line.Share)))
            .Where(line => line.Share > 0).OrderBy(line => Math.Round(line.Share, 6)),
    ]);
}

/// <summary>Works out the odds from the very weights that the draws use.</summary>
public sealed class Odds(LocksResolver locks, RewardsApplier applier)
{
    /// <summary>The odds of a weighted pick. If no option has a weight, the first is picked.</summary>
    public static IEnumerable<(T Option, double Share)> Shares<T>(IReadOnlyList<T> options, double whole = 1) where T : IRandomByWeight
    {
        double total = options.Sum(option => option.Weight);
        return options.Select((option, place) => (option, total > 0 ? whole * option.Weight / total : place == 0 ? whole : 0));
    }

    /// <summary>The odds of one pick of a setting. `whole`: how likely it is that the setting is rolled at all.</summary>
    public IEnumerable<RewardOdds> Of(IRewardSetting setting, RewardSource source, double whole = 1)
    {
        RewardsSet[] openSets = [.. setting.RewardsSets.Where(set => locks.IsUnlocked(set.@lock))];
        int times = openSets is [{ list: [_] }] ? setting.Count : 1;
        foreach (var (set, setShare) in Shares(openSets, whole))
        {
            foreach (var (entry, share) in Shares(set.list, setShare))
            {
                int amount = (int)(applier.GetRewardMultiplier(entry.resource, source) * (entry.resCount * times));
                yield return new(new(entry.resource, amount, entry.grade), share);
            }
        }
    }
}
