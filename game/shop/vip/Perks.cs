namespace Meta.MonthlyCardSystem;

// A service that implements one of these makes a mode more generous. Amounts in lists are given even while they do not apply, so that a
// window can show what the player would get; all others are zero then.

public interface IPatrolBonusModifier
{
    /// <summary>0.1: a tenth more.</summary>
    float PatrolRewardsBonusPercent { get; }
}

public interface IFreeQuickPatrolProvider
{
    IReadOnlyList<(int Count, bool IsActive, string? Icon)> FreeQuickPatrolsCount { get; }
}

public interface IPatrolTimeLimitIncrease
{
    SerializedTime PatrolIncreaseTime { get; }
    SerializedTime QuickPatrolIncreaseTime { get; }
}

public interface IMissionSettingsModifier
{
    IReadOnlyList<(int Count, bool IsActive)> MaxStageCountModifier { get; }
    int MissionTicketsCountPerDayModifier { get; }
    IReadOnlyList<(int Count, bool IsActive)> MaxMissionRefreshCountModifier { get; }
}
