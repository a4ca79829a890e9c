namespace Battle;

public sealed class HpPercentTriggerData : TriggerStateData
{
    /// <summary>A share: 0.5 is half.</summary>
    public float percent;
}

/// <summary>Passes when the health of the enemy is down to a share.</summary>
public sealed class HpTriggerState(Enemy enemy, HpPercentTriggerData data) : TriggerBaseState<HpPercentTriggerData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        (float)(enemy.Health!.CurrentValue / enemy.Health.MaxValue) <= Data.percent;
}

public sealed class DistanceTriggerData : TriggerStateData
{
    public float minDistance, maxDistance;
}

/// <summary>Passes when the weapon of the enemy finds a target within the outer range, and none within the inner.</summary>
public sealed class DistanceTriggerState(Enemy enemy, DistanceTriggerData data) : TriggerBaseState<DistanceTriggerData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        enemy.FindTargetInRange(Data.minDistance) == null && enemy.FindTargetInRange(Data.maxDistance) != null;
}

public sealed class DistanceToPlayerTriggerData : TriggerStateData
{
    public float minDistance, maxDistance;
}

/// <summary>Passes when the distance from the enemy to the hero is between two limits.</summary>
public sealed class DistanceToPlayerTriggerState(Enemy enemy, DistanceToPlayerTriggerData data)
    : TriggerBaseState<DistanceToPlayerTriggerData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        Vector3.Distance(enemy.Position, enemy.P.Position) is var far && far >= Data.minDistance && far <= Data.maxDistance;
}

public sealed class EnemyKilledTriggerStateData : TriggerStateData
{
    /// <summary>An enemy of the scene, or the template of spawned ones: they are named like it.</summary>
    public string enemyTransformName = "";

    internal override void CheckAgainst(SceneCheck scene, string mind) => scene.CheckEnemy(enemyTransformName, mind);
}

/// <summary>Passes when no enemy of a name is left.</summary>
public sealed class EnemyKilledTriggerState(EnemyKilledTriggerStateData data, EnemiesContainer enemies)
    : TriggerBaseState<EnemyKilledTriggerStateData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        Data.enemyTransformName == "" || !enemies.Exist(Data.enemyTransformName);
}

public sealed class ClosestSpecialPointIsNamedTriggerStateData : TriggerStateData
{
    public required string pointName;

    internal override void CheckAgainst(SceneCheck scene, string mind) => scene.CheckPoints<SpecialPoint>([pointName], mind);
}

/// <summary>Passes when the special point that is nearest to the enemy has a certain name.</summary>
public sealed class ClosestSpecialPointIsNamedTriggerState(
    Enemy enemy, ClosestSpecialPointIsNamedTriggerStateData data, SpecialPointManager points)
    : TriggerBaseState<ClosestSpecialPointIsNamedTriggerStateData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        points.TryGetNearest(enemy.Position, out var point) && point.Name == Data.pointName;
}
