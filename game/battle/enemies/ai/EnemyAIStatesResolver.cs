namespace Battle;

/// <summary>The services that the nodes of a mind can use, besides their own enemy.</summary>
public sealed record MindServices(
    EnemiesContainer Enemies, EnemyFactory Factory, WayPointManager WayPoints,
    SpecialPointManager SpecialPoints, SpawnPointManager SpawnPoints,
    TriggersResolver Triggers, ArcSearch Arcs, DebugDrawer Debug, MainLoop Loop, Random Random);

/// <summary>Makes the nodes of an enemy's mind from their data. The content check tells which kind has no row here.</summary>
public sealed class EnemyAIStatesResolver(MindServices services) : IFSMStateResolver<Enemy>
{
    static readonly Dictionary<Type, Func<Enemy, FSMStateData, MindServices, FSMEntity>> kinds = [];

    static EnemyAIStatesResolver()
    {
        Add<MoveToTargetAIStateData>((owner, d, _) => new MoveToTargetAIState(owner, d));
        Add<AttackMoveAIStateData>((owner, d, _) => new AttackMoveAIState(owner, d));
        Add<KeepDistanceToPlayerAIStateData>((owner, d, _) => new KeepDistanceToPlayerAIState(owner, d));
        Add<RunAwayAIStateData>((owner, d, _) => new RunAwayAIState(owner, d));
        Add<AttackRandomMoveAIStateData>((owner, d, with) => new AttackRandomMoveState(owner, d, with.WayPoints));
        Add<RandomMoveAIStateData>((owner, d, with) => new RandomMoveState(owner, d, with.WayPoints));
        Add<MoveToWaypointStateData>((owner, d, with) => new MoveToWayPointState(owner, d, with.WayPoints, with.Debug));
        Add<TeleportAIStateData>((owner, d, with) => new TeleportAIState(owner, d, with.WayPoints));
        Add<JumpStateData>((owner, d, with) =>
            new JumpState(owner, d, new(owner, d, with.WayPoints, with.Arcs, with.Debug), with.Triggers));
        Add<DashAIStateData>((owner, d, _) => new DashAIState(owner, d));
        Add<AttackAIStateData>((owner, d, _) => new AttackAiState(owner, d));
        Add<PreparingAttackAIStateData>((owner, d, _) => new PreparingAttackAIState(owner, d));
        Add<HealAIStateData>((owner, d, _) => new HealAIState(owner, d));
        Add<IdleAIStateData>((owner, d, _) => new IdleAIState(owner, d));
        Add<PlayAnimationStateData>((owner, d, _) => new PlayAnimationState(owner, d));
        Add<PlaySpecialAnimationStateData>((owner, d, _) => new PlaySpecialAnimationState(owner, d));
        Add<AutoKillStateData>((owner, d, _) => new AutoKillState(owner, d));

        Add<HpPercentTriggerData>((owner, d, _) => new HpTriggerState(owner, d));
        Add<DistanceTriggerData>((owner, d, _) => new DistanceTriggerState(owner, d));
        Add<DistanceToPlayerTriggerData>((owner, d, _) => new DistanceToPlayerTriggerState(owner, d));
        Add<CyclicTriggerData>((_, d, _) => new CyclicTriggerState(d));
        Add<PeriodicTriggerData>((_, d, with) => new PeriodicTriggerState(d, with.Loop));
        Add<EnemyKilledTriggerStateData>((_, d, with) => new EnemyKilledTriggerState(d, with.Enemies));
        Add<ClosestSpecialPointIsNamedTriggerStateData>((owner, d, with) =>
            new ClosestSpecialPointIsNamedTriggerState(owner, d, with.SpecialPoints));

        Add<AddBoosterStateData>((owner, d, _) => new AddBoosterState(owner, d));
        Add<RemoveBoosterStateData>((owner, d, _) => new RemoveBoosterState(owner, d));
        Add<SpawnStateData>((owner, d, with) => new SpawnState(owner, d, with.Factory, with.SpawnPoints));
        Add<RandomNextStateData>((_, _, with) => new RandomNextState(with.Random));
        Add<EnableDisableTransformStateData>((owner, d, _) => new EnableDisableTransformState(owner, d));
        Add<EnableDisableSpecialPointStateData>((_, d, with) => new EnableDisableSpecialPointState(d, with.SpecialPoints));
        Add<InvokeTriggerStateData>((_, d, with) => new InvokeTriggerState(d, with.Triggers));
        Add<ChangeMainWeaponStateData>((owner, d, _) => new ChangeMainWeaponState(owner, d));
    }

    public static bool Knows(FSMStateData data) => kinds.ContainsKey(data.GetType());

    public FSMEntity Resolve(Enemy owner, FSMStateData data) => kinds.TryGetValue(data.GetType(), out var make)
        ? make(owner, data, services) : throw new ArgumentOutOfRangeException(data.GetType().FullName);

    static void Add<T>(Func<Enemy, T, MindServices, FSMEntity> make) where T : FSMStateData =>
        kinds[typeof(T)] = (owner, data, with) => make(owner, (T)data, with);
}
