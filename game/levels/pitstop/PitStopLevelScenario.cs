namespace Levels;

/// <summary>Puts an angel and a shop into the scene. The exit opens when the hero comes near either of them.</summary>
public sealed class PitStopLevelScenario : LevelScenarioBase
{
    /// <summary>The hero has come near the angel or the shop.</summary>
    public readonly record struct PitStopInteraction;

    [Inject] readonly WayPointManager wayPoints = null!;
    [Inject] readonly Random random = null!;

    public override bool UpdateProgressBar => true;
    public override float Progress => 1;

    public override void ForceFinish() { }

    protected override void Begin(BaseLevelData data)
    {
        var stop = (PitStopLevelData)data;
        Owner.Listen<PitStopInteraction>(_ => Finish());
        if (stop.angelData.Length > 0 && random.Pick(stop.angelData) is var angel)
            Place("angel", stop.angelWayPointNameToSpawn, angel.unit, new PitStopAngelUnit(angel));
        if (stop.shopData.Length > 0 && random.Pick(stop.shopData) is var shop)
            Place("shop", stop.shopWayPointNameToSpawn, shop.unit, new PitStopShopUnit(shop));
    }

    void Place(string what, string wayPoint, SceneObject template, PitStopUnit unit)
    {
        if (wayPoints.TryGetByName(wayPoint, out var point)) point.Body.Add(template.Create()).Add(unit);
        else Level.Loop.Log.Error($"Can not spawn {what}, cause can not find waypoint with name {wayPoint}");
    }
}
