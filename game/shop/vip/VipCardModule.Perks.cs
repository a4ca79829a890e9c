/*
 * Answers the perk interfaces from the card's config and IsCardActive. Plain amounts fall to zero
 * or default when the card runs out, without any event or reset, because each answer is worked out
 * anew.
 */
namespace Meta.MonthlyCardSystem;

partial class VipCardModule
    : INoAdsProvider, IEnergySettingsModifier, IPatrolBonusModifier,
        IFreeQuickPatrolProvider, IPatrolTimeLimitIncrease, IMissionSettingsModifier
{
    // These lists are reused for every answer, because badges ask several times a second.
    readonly (int, bool)[] stages = new (int, bool)[1], refreshes = new (int, bool)[1];
    readonly (int, bool, string?)[] quickPatrols = new (int, bool, string?)[1];

    public bool NoAds => IsCardActive && card.DisablesAds;
    public int MaxEnergyModifier => IsCardActive ? card.ExtraMaxEnergy : 0;
    public int MissionTicketsCountPerDayModifier => IsCardActive ? card.ExtraMissionTickets : 0;
    public float PatrolRewardsBonusPercent => IsCardActive ? card.PatrolRewardsBonusPercent : 0;
    public SerializedTime PatrolIncreaseTime => IsCardActive ? card.PatrolTimeLimitIncrease : default;
    public SerializedTime QuickPatrolIncreaseTime => IsCardActive ? card.QuickPatrolTimeLimitIncrease : default;

    /// <summary>
    /// The count is given for non-members too, with IsActive false, so a reader must check the flag
    /// before adding it.
    /// </summary>
    public IReadOnlyList<(int Count, bool IsActive)> MaxStageCountModifier =>
        SetEntry(stages, (card.ExtraMissionStageCount ?? 0, IsCardActive));

    public IReadOnlyList<(int Count, bool IsActive)> MaxMissionRefreshCountModifier =>
        SetEntry(refreshes, (card.ExtraMissionRefreshCount ?? 0, IsCardActive));

    public IReadOnlyList<(int Count, bool IsActive, string? Icon)> FreeQuickPatrolsCount =>
        SetEntry(quickPatrols, (card.ExtraQuickPatrols ?? 0, IsCardActive, card.QuickPatrolIcon));

    /// <summary>
    /// Overwrites the one entry and returns the same array, so a caller that keeps the list will
    /// see it change at the next question. Each perk therefore has its own array.
    /// </summary>
    static T[] SetEntry<T>(T[] list, T entry)
    {
        list[0] = entry;
        return list;
    }
}
