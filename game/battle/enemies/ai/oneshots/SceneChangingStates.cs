namespace Battle;

public sealed class EnableDisableSpecialPointStateData : ThroughStateData
{
    public List<string> objectsToEnable = [], objectsToDisable = [];

    internal override void CheckAgainst(SceneCheck scene, string mind) =>
        scene.CheckPoints<SpecialPoint>(objectsToEnable.Concat(objectsToDisable), mind);
}

/// <summary>Shows and activates special points of the scene, and hides others. Names that the scene does not have are skipped.</summary>
public sealed class EnableDisableSpecialPointState(EnableDisableSpecialPointStateData data, SpecialPointManager points) : OneShotState
{
    protected override void Act()
    {
        foreach (var name in data.objectsToEnable)
            if (points.TryGetByName(name, out var point))
            {
                point.Node.Active = true;
                point.Activate();
            }
        foreach (var name in data.objectsToDisable)
            if (points.TryGetByName(name, out var point)) point.Node.Active = false;
    }
}

public sealed class InvokeTriggerStateData : ThroughStateData
{
    public List<TriggerBase> triggers = [];
}

/// <summary>Fires triggers of the level.</summary>
public sealed class InvokeTriggerState(InvokeTriggerStateData data, TriggersResolver triggers) : OneShotState
{
    protected override void Act() => triggers.PushAll(data.triggers);
}
