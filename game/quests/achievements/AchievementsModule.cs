namespace Meta.Achievements;

public sealed class AchievementsState : AchievementsStateBase;

/// <summary>The scout badges. They count from the first minute, and never begin anew.</summary>
public sealed class AchievementsModule(AchievementsState state, AchievementsConfig config, TaskServices services, RewardSaveModule rolls)
    : AchievementsModuleBase<AchievementsState, AchievementsConfig>(state, config, services, rolls), IStart
{
    public override RewardSource RewardSource => RewardSource.Achievements;

    void IStart.Start() => TryGenerateTasks();
}
