namespace Battle;

/// <summary>Makes the nodes of an enemy's mind from their data. A data class stands above the one it derives from.</summary>
public sealed class EnemyAIStatesResolver(
    EnemiesContainer enemies, EnemyFactory factory, WayPointManager wayPoints,
    SpecialPointManager specialPoints, SpawnPointManager spawnPoints,
    TriggersResolver triggers, ArcSearch arcs, DebugDrawer debug, MainLoop loop, Random random) : IFSMStateResolver<Enemy>
{
    public FSMEntity Resolve(Enemy owner, FSMStateData data) => data switch
    {
        MoveToTargetAIStateData d => new MoveToTargetAIState(owner, d),
        AttackMoveAIStateData d => new AttackMoveAIState(owner, d),
        KeepDistanceToPlayerAIStateData d => new KeepDistanceToPlayerAIState(owner, d),
        RunAwayAIStateData d => new RunAwayAIState(owner, d),
        AttackRandomMoveAIStateData d => new AttackRandomMoveState(owner, d, wayPoints),
        RandomMoveAIStateData d => new RandomMoveState(owner, d, wayPoints),
        MoveToWaypointStateData d => new MoveToWayPointState(owner, d, wayPoints, debug),
        TeleportAIStateData d => new TeleportAIState(owner, d, wayPoints),
        JumpStateData d => new JumpState(owner, d, new(owner, d, wayPoints, arcs, debug), triggers),
        DashAIStateData d => new DashAIState(owner, d),
        AttackAIStateData d => new AttackAiState(owner, d),
        PreparingAttackAIStateData d => new PreparingAttackAIState(owner, d),
        HealAIStateData d => new HealAIState(owner, d),
        IdleAIStateData d => new IdleAIState(owner, d),
        PlayAnimationStateData d => new PlayAnimationState(owner, d),
        PlaySpecialAnimationStateData d => new PlaySpecialAnimationState(owner, d),
        AutoKillStateData d => new AutoKillState(owner, d),

        HpPercentTriggerData d => new HpTriggerState(owner, d),
        DistanceTriggerData d => new DistanceTriggerState(owner, d),
        DistanceToPlayerTriggerData d => new DistanceToPlayerTriggerState(owner, d),
        CyclicTriggerData d => new CyclicTriggerState(d),
        PeriodicTriggerData d => new PeriodicTriggerState(d, loop),
        EnemyKilledTriggerStateData d => new EnemyKilledTriggerState(d, enemies),
        ClosestSpecialPointIsNamedTriggerStateData d => new ClosestSpecialPointIsNamedTriggerState(owner, d, specialPoints),

        AddBoosterStateData d => new AddBoosterState(owner, d),
        RemoveBoosterStateData d => new RemoveBoosterState(owner, d),
        SpawnStateData d => new SpawnState(owner, d, factory, spawnPoints),
        RandomNextStateData => new RandomNextState(random),
        EnableDisableTransformStateData d => new EnableDisableTransformState(owner, d),
        EnableDisableSpecialPointStateData d => new EnableDisableSpecialPointState(d, specialPoints),
        InvokeTriggerStateData d => new InvokeTriggerState(d, triggers),
        ChangeMainWeaponStateData d => new ChangeMainWeaponState(owner, d),

        _ => throw new ArgumentOutOfRangeException(data.GetType().FullName),
    };
}
