namespace Meta.RewardSave;

// What the player is shown of a roll before he has it.
partial class RewardSaveModule
{
    const string SurpriseIcon = "gift";

    /// <summary>
    /// What the player is shown for a setting. A roll that is kept is made now, and a reward without chance is certain. Anything else is
    /// drawn only when it is given, and shown as a surprise.
    /// </summary>
    public IReadOnlyList<IRewardCellData> Preview(IWithRewards owner, IRewardSetting setting, RewardSource source)
    {
        if (IsKnownBeforehand(owner, setting)) return GetReward(owner, setting, source);
        var first = setting.GetFirstReward();
        int count = (int)(setting.Count * applier.GetRewardMultiplier(first.resource, source));
        return [new HiddenRewardData(setting.HasBaseIcon ? setting.BaseIcon : SurpriseIcon, count, first.resource, Grade: first.grade)];
    }

    /// <summary>Amounts of the same resource become one sum, as they do when they are given.</summary>
    public List<IRewardCellData> Preview(IWithRewards owner, IEnumerable<IRewardSetting> settings, RewardSource source)
    {
        List<IRewardCellData> shown = [];
        foreach (var setting in settings) shown.AddRewards(Preview(owner, setting, source));
        return shown;
    }

    bool IsKnownBeforehand(IWithRewards owner, IRewardSetting setting) =>
        setting.ShouldBeSaved ? GetRewardId(owner, setting) != "" : applier.IsCertain(setting);
}
