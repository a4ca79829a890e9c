namespace Meta.RewardSave;

/// <summary>An owner of rewards that are shown before they are claimed. A saved roll is identified by its place in AllRewards.</summary>
public interface IWithRewards : IAudited
{
    string SOId { get; }
    IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards { get; }

    /// <summary>True when the owner has a picture that is shown in place of its rewards.</summary>
    bool HidesRewards => false;

    void IAudited.Audit(Action<string> fault) => RewardsAudit.Check(this, fault);
}

public sealed class RewardSaveState : StateBase
{
    public Dictionary<string, List<ResourceRewardDataForSave>> savedRewards { get; set; } = [];
}

/// <summary>Keeps a roll from when it is first shown until its owner removes it, so that the player gets what he saw.</summary>
public sealed partial class RewardSaveModule(
    RewardSaveState state, DefinitionsProvider definitions, RewardsApplier applier, ItemsMigrationMap map, Log log)
    : MetaModuleBase<RewardSaveState>(state), IStart
{
    void IStart.Start()
    {
        foreach (var records in State.savedRewards.Values)
            for (int i = records.Count - 1; i >= 0; i--)
                if (!IsKnown(records[i].resourceDefId)) Migrate(records, i);
    }

    bool IsKnown(string id) => definitions.TryGet<GameResourceBase>(id) != null;

    /// <summary>A kept reward that the game no longer has becomes its successor, or is removed.</summary>
    void Migrate(List<ResourceRewardDataForSave> records, int index)
    {
        State.SetChanged();
        if (map.PairOf(records[index].resourceDefId) is not { } pair || !IsKnown(pair.after))
        {
            records.RemoveAt(index);
            return;
        }
        log.Info($"Migrate {pair.before}=>{pair.after}");
        records[index] = records[index] with { resourceDefId = pair.after };
    }

    /// <summary>Empty for a setting that the owner does not list: such a one is never saved.</summary>
    public static string GetRewardId(IWithRewards owner, IRewardSetting setting)
    {
        foreach (var (list, settings) in owner.AllRewards.Index())
            foreach (var (place, listed) in settings.Index())
                if (listed == setting) return $"{owner.SOId}/{list}/{place}";
        return "";
    }

    public bool HasSavedReward(IWithRewards owner, IRewardSetting setting) => State.savedRewards.ContainsKey(GetRewardId(owner, setting));
    public bool HasSavedRewards(IWithRewards owner, IEnumerable<IRewardSetting> settings) =>
        settings.All(setting => HasSavedReward(owner, setting));

    /// <summary>Rolls anew, in place of what was kept.</summary>
    public void SaveReward(IWithRewards owner, IRewardSetting setting, RewardSource source)
    {
        RemoveReward(owner, setting);
        if (setting.ShouldBeSaved) GetReward(owner, setting, source);
    }

    public void SaveRewards(IWithRewards owner, IEnumerable<IRewardSetting> settings, RewardSource source)
    {
        foreach (var setting in settings) SaveReward(owner, setting, source);
    }

    public void RemoveReward(IWithRewards owner, IRewardSetting setting)
    {
        if (State.savedRewards.Remove(GetRewardId(owner, setting))) State.SetChanged();
    }

    public void RemoveRewards(IWithRewards owner, IEnumerable<IRewardSetting> settings)
    {
        foreach (var setting in settings) RemoveReward(owner, setting);
    }

    public void RemoveAllRewards(IWithRewards owner) => RemoveRewards(owner, owner.AllRewards.SelectMany(settings => settings));

    public List<ResourceRewardData> GetReward(IWithRewards owner, IRewardSetting setting, RewardSource source, bool split = false)
    {
        string key = GetRewardId(owner, setting);
        List<ResourceRewardData> rewards = [];
        if (setting.ShouldBeSaved && key != "")
            rewards.AddRewards(GetOrRoll(key, setting, source).Select(record => record.GetRewardFromSave(definitions)!));
        else
        {
            if (setting.ShouldBeSaved) log.Warn($"{owner.SOId} does not list a reward that is to be saved: it is rolled anew each time");
            RemoveReward(owner, setting);
            rewards.AddRewards(applier.PickRandomScaledRewards(setting, source, split));
        }
        return rewards;
    }

    /// <summary>`split`: what different settings give is not summed.</summary>
    public List<ResourceRewardData> GetRewards(
        IWithRewards owner, IEnumerable<IRewardSetting> settings, RewardSource source, bool split = false)
    {
        List<ResourceRewardData> rewards = [];
        foreach (var setting in settings)
        {
            if (split) rewards.AddRange(GetReward(owner, setting, source, split));
            else rewards.AddRewards(GetReward(owner, setting, source));
        }
        return rewards;
    }

    List<ResourceRewardDataForSave> GetOrRoll(string key, IRewardSetting setting, RewardSource source)
    {
        if (State.savedRewards.TryGetValue(key, out var records)) return records;
        State.savedRewards[key] = records = [];
        records.AddRewards(applier.PickRandomScaledRewards(setting, source).Select(reward => reward.GetRewardForSave()), definitions);
        State.SetChanged();
        return records;
    }
}
