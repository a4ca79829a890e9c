namespace Levels;

/// <summary>Gives the whole scene the light of another look as soon as its object is switched on.</summary>
public sealed class LookChange : SceneBehaviour
{
    [Inject] readonly View view = null!;

    public string look = "day";

    protected internal override void Check(Action<string> fault)
    {
        if (!StageLooks.All.ContainsKey(look)) fault($"there is no look \"{look}\"");
    }

    protected override void OnEnable()
    {
        var light = StageLooks.All[look];
        view.Camera?.settings = view.Camera.settings with
        {
            globalLightColor = light.globalLightColor,
            globalLightPower = light.globalLightPower,
            shadowColor = light.shadowColor,
        };
    }
}
