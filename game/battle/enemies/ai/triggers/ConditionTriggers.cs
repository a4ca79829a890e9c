namespace Battle;

public sealed class HpPercentTriggerData : TriggerStateData
{
    /// <summary>A share: 0.5 is half.</summary>
    public float percent;
}

/// <summary>Its health is down to a share.</summary>
public sealed class HpTriggerState(Enemy enemy, HpPercentTriggerData data) : TriggerBaseState<HpPercentTriggerData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        (float)(enemy.Health!.CurrentValue / enemy.Health.MaxValue) <= Data.percent;
}

public sealed class DistanceTriggerData : TriggerStateData
{
    public float minDistance, maxDistance;
}

/// <summary>Its weapon finds a target within the outer range, and none within the inner.</summary>
public sealed class DistanceTriggerState(Enemy enemy, DistanceTriggerData data) : TriggerBaseState<DistanceTriggerData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        enemy.FindTargetInRange(Data.minDistance) == null && enemy.FindTargetInRange(Data.maxDistance) != null;
}

public sealed class DistanceToPlayerTriggerData : TriggerStateData
{
    public float minDistance, maxDistance;
}

/// <summary>The hero is within a band around it.</summary>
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

    internal override void CheckIn(SceneCheck scene, string mind) => scene.CheckEnemy(enemyTransformName, mind);
}

/// <summary>No enemy of a name is left.</summary>
public sealed class EnemyKilledTriggerState(EnemyKilledTriggerStateData data, EnemiesContainer enemies)
    : TriggerBaseState<EnemyKilledTriggerStateData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        Data.enemyTransformName == "" || !enemies.Exist(Data.enemyTransformName);
}

public sealed class ClosestSpecialPointIsNamedTriggerStateData : TriggerStateData
{
    public required string pointName;

    internal override void CheckIn(SceneCheck scene, string mind) => scene.CheckPoints<SpecialPoint>([pointName], mind);
}

/// <summary>The special point that is nearest to it has a name.</summary>
public sealed class ClosestSpecialPointIsNamedTriggerState(
    Enemy enemy, ClosestSpecialPointIsNamedTriggerStateData data, SpecialPointManager points)
    : TriggerBaseState<ClosestSpecialPointIsNamedTriggerStateData>(data)
{
    protected override bool TriggerCondition(FSMEntity previous) =>
        points.TryGetNearest(enemy.Position, out var point) && point.Name == Data.pointName;
}
