/*
 * Builds the live nodes of an enemy's state machine from the data nodes of its behaviour graph. A
 * static table, filled once by the static constructor, maps the type of a node's data to a
 * function that makes the node. FSMDataObject asks Knows during its audit; Resolve looks up the
 * same table and calls the function with the owner, the data and this resolver's services. A kind
 * of data without a row is reported by the audit and makes Resolve throw.
 */
namespace Battle;

/// <summary>The services that the nodes of a mind can use, besides their own enemy.</summary>
public sealed record MindServices(
    EnemiesContainer Enemies, EnemyFactory Factory, WayPointManager WayPoints,
    SpecialPointManager SpecialPoints, SpawnPointManager SpawnPoints,
    TriggersResolver Triggers, ArcSearch Arcs, DebugDrawer Debug, MainLoop Loop, Random Random);

/// <summary>Makes the nodes of an enemy's mind from their data. The content check tells which kind has no row here.</summary>
public sealed class EnemyAIStatesResolver(MindServices services) : IFSMStateResolver<Enemy>
{
    /// <summary>
    /// Shared by every resolver, so a row must not capture an enemy or a service; both arrive as
    /// arguments of each call. The initializer runs before the static constructor's body, so the
    /// table exists when the first row is added.
    /// </summary>
    static readonly Dictionary<Type, Func<Enemy, FSMStateData, MindServices, FSMEntity>> factories = [];

    static EnemyAIStatesResolver()
    {
        Add<MoveToTargetAIStateData>((owner, d, _) => new MoveToTargetAIState(owner, d));
        Add<AttackMoveAIStateData>((owner, d, _) => new AttackMoveAIState(owner, d));
        Add<KeepDistanceToPlayerAIStateData>((owner, d, _) => new KeepDistanceToPlayerAIState(owner, d));
        Add<RunAwayAIStateData>((owner, d, _) => new RunAwayAIState(owner, d));
        Add<AttackRandomMoveAIStateData>((owner, d, services) => new AttackRandomMoveState(owner, d, services.WayPoints));
        Add<RandomMoveAIStateData>((owner, d, services) => new RandomMoveState(owner, d, services.WayPoints));
        Add<MoveToWaypointStateData>((owner, d, services) => new MoveToWayPointState(owner, d, services.WayPoints, services.Debug));
        Add<TeleportAIStateData>((owner, d, services) => new TeleportAIState(owner, d, services.WayPoints));
        // The second argument is built anew for each node from the same owner and data, so two
        // jump nodes do not share it.
        Add<JumpStateData>((owner, d, services) =>
            new JumpState(owner, d, new(owner, d, services.WayPoints, services.Arcs, services.Debug), services.Triggers));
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
        Add<PeriodicTriggerData>((_, d, services) => new PeriodicTriggerState(d, services.Loop));
        Add<EnemyKilledTriggerStateData>((_, d, services) => new EnemyKilledTriggerState(d, services.Enemies));
        Add<ClosestSpecialPointIsNamedTriggerStateData>((owner, d, services) =>
            new ClosestSpecialPointIsNamedTriggerState(owner, d, services.SpecialPoints));

        Add<AddBoosterStateData>((owner, d, _) => new AddBoosterState(owner, d));
        Add<RemoveBoosterStateData>((owner, d, _) => new RemoveBoosterState(owner, d));
        Add<SpawnStateData>((owner, d, services) => new SpawnState(owner, d, services.Factory, services.SpawnPoints));
        // Neither the owner nor the data reaches this node; it gets just the random generator of
        // the services.
        Add<RandomNextStateData>((_, _, services) => new RandomNextState(services.Random));
        Add<EnableDisableTransformStateData>((owner, d, _) => new EnableDisableTransformState(owner, d));
        Add<EnableDisableSpecialPointStateData>((_, d, services) => new EnableDisableSpecialPointState(d, services.SpecialPoints));
        Add<InvokeTriggerStateData>((_, d, services) => new InvokeTriggerState(d, services.Triggers));
        Add<ChangeMainWeaponStateData>((owner, d, _) => new ChangeMainWeaponState(owner, d));
    }

    /// <summary>
    /// Matches the exact runtime type, so a class derived from a listed one needs its own row.
    /// Static, so that a graph can be audited without a resolver.
    /// </summary>
    public static bool Knows(FSMStateData data) => factories.ContainsKey(data.GetType());

    /// <summary>
    /// Each call makes a new node: enemies with the same graph share its data, but not timers or
    /// counters kept in the nodes.
    /// </summary>
    public FSMEntity Resolve(Enemy owner, FSMStateData data) => factories.TryGetValue(data.GetType(), out var make)
        ? make(owner, data, services) : throw new ArgumentOutOfRangeException(data.GetType().FullName);

    /// <summary>
    /// Wraps a typed maker in the general signature that the table holds. The cast cannot fail,
    /// because the key is T itself and lookups use the data's own type. A second row for the same
    /// type would silently replace the first.
    /// </summary>
    static void Add<T>(Func<Enemy, T, MindServices, FSMEntity> make) where T : FSMStateData =>
        factories[typeof(T)] = (owner, data, services) => make(owner, (T)data, services);
}
