namespace Meta.GameResources;

partial class RewardsApplier
{
    public List<ResourceRewardData> PickRandomScaledRewards(IRewardSetting setting, RewardSource source, bool split = false) =>
        PickRandomScaledRewards([setting], source, split);

    /// <summary>Items come first, as they were picked, then one sum for each resource. `split` keeps every pick apart.</summary>
    public List<ResourceRewardData> PickRandomScaledRewards(
        IEnumerable<IRewardSetting> settings, RewardSource source, bool split = false, Random? generator = null)
    {
        var roll = new Roll(this, source, split, null, generator ?? random, []);
        foreach (var setting in settings) roll.TryAdd(setting);
        return roll.Finish();
    }

    public bool TryPickRandomScaledRewards(
        IRewardSetting setting, RewardSource source,
        IReadOnlyCollection<ResourceRewardData>? banned, out List<ResourceRewardData> picked) =>
        TryPickRandomScaledRewards([setting], source, banned, picked = []);

    /// <summary>False as soon as a set is picked in which everything is banned.</summary>
    public bool TryPickRandomScaledRewards(
        IEnumerable<IRewardSetting> settings, RewardSource source,
        IReadOnlyCollection<ResourceRewardData>? banned, List<ResourceRewardData> picked,
            bool split = false)
    {
        var roll = new Roll(this, source, split, banned, random, picked);
        if (!settings.All(roll.TryAdd)) return false;
        roll.Finish();
        return true;
    }

    /// <summary>There is nothing to draw: it gives the same each time.</summary>
    public bool IsCertain(IRewardSetting setting) => OpenSets(setting) is [] or [{ list: [_] }];

    /// <summary>The open sets of a setting. Mostly all are open, and then no new list is made.</summary>
    IReadOnlyList<RewardsSet> OpenSets(IRewardSetting setting)
    {
        var sets = setting.RewardsSets;
        for (int i = 0; i < sets.Count; i++)
            if (!locks.IsUnlocked(sets[i].@lock)) return [.. sets.Where(set => locks.IsUnlocked(set.@lock))];
        return sets;
    }

    /// <summary>One roll of several settings.</summary>
    sealed class Roll(
        RewardsApplier applier, RewardSource source, bool split,
        IReadOnlyCollection<ResourceRewardData>? banned, Random random, List<ResourceRewardData> result)
    {
        readonly List<(GameResourceBase Resource, int Count, Grade Grade)> sums = [];

        public bool TryAdd(IRewardSetting setting)
        {
            var sets = applier.OpenSets(setting);
            // Where only one reward is possible, the whole amount is multiplied at once, so that less is lost by rounding down.
            if (sets is [{ list: [var only] }]) return TryAddReward(banned?.Contains(only) == true ? null : only, setting.Count);
            for (int i = 0; i < setting.Count && sets.Count > 0; i++)
            {
                var entries = sets.RandomElementByWeight(random)!.list;
                if (banned != null) entries = [.. entries.Where(entry => !banned.Contains(entry))];
                if (!TryAddReward(entries.Count == 0 ? null : entries.RandomElementByWeight(random), 1)) return false;
            }
            return true;
        }

        public List<ResourceRewardData> Finish()
        {
            foreach (var (resource, count, grade) in sums) result.Add(new(resource, count, grade));
            return result;
        }

        bool TryAddReward(ResourceRewardData? entry, int times)
        {
            if (entry is null) return false;
            float multiplier = applier.GetRewardMultiplier(entry.resource, source);
            if (entry.resource is IUnStackableItem)
                for (int i = 0; i < (int)(multiplier * times); i++) result.Add(new(entry));
            else if (times > 0) AddToSum(entry, (int)(multiplier * ((long)entry.resCount * times)));
            return true;
        }

        void AddToSum(ResourceRewardData entry, int amount)
        {
            int at = 0;
            while (at < sums.Count && sums[at].Resource != entry.resource) at++;
            if (split) result.Add(new(entry.resource, amount, entry.grade));
            else if (at == sums.Count) sums.Add((entry.resource, amount, entry.grade));
            else sums[at] = sums[at] with { Count = int.CreateSaturating((long)sums[at].Count + amount) };
        }
    }
}
