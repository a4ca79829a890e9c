/*
 * Reports problems in an owner's reward settings as text through a callback, and leaves the
 * reaction to the caller. Check looks at two views of the same owner: the settings it lists in
 * AllRewards, and those that SettingsIn finds by walking its properties with reflection. The first
 * loop looks for draws that the player cannot see coming, the second for settings that ask to be
 * saved though the owner does not list them.
 */
using System.Collections;

namespace Meta.RewardSave;

/// <summary>Reports rewards that the player could not see beforehand, and a "shouldBeSaved" that has no effect.</summary>
static class RewardsAudit
{
    public static void Check(IWithRewards owner, Action<string> fault)
    {
        // A set, so that a setting listed twice is reported once, and the second loop can look
        // settings up in it.
        var listed = owner.AllRewards.SelectMany(settings => settings).ToHashSet();
        foreach (var setting in listed)
            if (!owner.HidesRewards && setting is { ShouldBeSaved: false, HasBaseIcon: false } && MayDiffer(setting))
                fault($"nobody sees beforehand what it gives, {setting.GetFirstReward().resource.Id} or another thing: "
                    + "\"shouldBeSaved\" draws it when it is first shown, and a \"baseIcon\" is the picture of a surprise");
        foreach (var setting in SettingsIn(owner))
            if (setting.ShouldBeSaved && !listed.Contains(setting))
                fault($"its class keeps no rolls for the {setting.GetFirstReward().resource.Id}: \"shouldBeSaved\" does nothing there");
    }

    /// <summary>
    /// Compares resource and grade but not the count: 5 or 10 of one resource at one grade do not
    /// differ.
    /// </summary>
    public static bool MayDiffer(IRewardSetting setting) =>
        setting.RewardsSets.SelectMany(set => set.list).DistinctBy(thing => (thing.resource, thing.grade)).Count() > 1;

    /// <summary>Those that are written in the owner's own definition.</summary>
    static IEnumerable<IRewardSetting> SettingsIn(object part) =>
        from property in part.GetType().GetProperties()
        where property is { CanWrite: true, CanRead: true } && property.GetIndexParameters().Length == 0
        let held = property.GetValue(part)
        from value in held is IEnumerable many and not string ? many.Cast<object?>() : [held]
        from setting in value switch
        {
            IRewardSetting found => [found],
            null or string or Definition => [],
            _ when value.GetType().IsClass && value.GetType().Assembly == typeof(RewardsAudit).Assembly => SettingsIn(value),
            _ => [],
        }
        select setting;
}
