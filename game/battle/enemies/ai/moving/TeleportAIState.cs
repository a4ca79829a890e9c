namespace Battle;

public sealed class TeleportAIStateData : FSMStateData
{
    public enum Mode { Navmesh = 0, WayPoints = 1 }

    public Mode teleportMode;
    public string? waypointGroup;
    public float radius = 10;
    public bool shouldCalcRadiusFromPlayer;
    [Names(Asset.Effect)] public string? fromVfx, toVfx;
    /// <summary>Seconds: from entry to vanishing, from then to coming back, from then to being done; and from entry to `toVfx`.</summary>
    public float startDelay, delayBeforeSpawn, endDelay, delayToVFX;
    public IReadOnlyList<BoosterEffectData> onStartBoosters = [], onEndBoosters = [];
    public string? overrideAnimationClip;

    internal override IEnumerable<string?> Clips => [overrideAnimationClip];
}

/// <summary>Vanishes and comes back elsewhere. While a booster forbids that, or there is nowhere to go, it waits.</summary>
public sealed class TeleportAIState(Enemy enemy, TeleportAIStateData data, WayPointManager wayPoints)
    : BaseEnemyAIState<TeleportAIStateData>(enemy, data)
{
    WayPoint? reservedPoint;
    float waited;
    bool hasLeft;

    public override void OnEnter(FSMEntity previous)
    {
        base.OnEnter(previous);
        Halt();
        waited = 0;
        hasLeft = false;
        Animator.SpecialAnim = Data.overrideAnimationClip;
    }

    // Not called while the enemy is away, so the wait for `endDelay` begins when it is back.
    public override void OnUpdate()
    {
        waited += Delta;
        if (hasLeft || waited < Data.startDelay || !Enemy.EffectsHolder.TeleportEnabled || ChooseDestination() is not { } to) return;
        waited = 0;
        hasLeft = true;
        Enemy.AddEffects(Data.onStartBoosters);
        Enemy.PlayEffect(Data.fromVfx, Enemy.Position);
        Enemy.PlayEffectLater(Data.toVfx, to, Data.delayToVFX - Data.startDelay);
        Enemy.Vanish(to, Data.delayBeforeSpawn, Data.onEndBoosters);
    }

    public override bool CanExit(FSMEntity next) => Enemy.IsActive && base.CanExit(next);
    protected override bool IsDone(FSMEntity next) => hasLeft && waited >= Data.endDelay;

    public override void OnExit(FSMEntity? next)
    {
        Animator.SpecialAnim = null;
        reservedPoint?.RemoveEnemy(Enemy);
        reservedPoint = null;
    }

    Vector3? ChooseDestination()
    {
        var centre = Data.shouldCalcRadiusFromPlayer ? HeroPosition : Enemy.Position;
        if (Data.teleportMode == TeleportAIStateData.Mode.Navmesh) return Enemy.RandomPlaceAround(centre, Data.radius);
        if (!(Data.radius > 0 && wayPoints.TryGetNearestRandom(Data.waypointGroup, centre, Data.radius, out var point, null, Enemy.Tag))
            && !wayPoints.TryGetRandomWayPoint(Data.waypointGroup, out point, Enemy.Tag)) return null;
        (reservedPoint = point).AddEnemy(Enemy);
        return Enemy.NearestWalkable(point.Position);
    }
}
