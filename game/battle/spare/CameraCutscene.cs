namespace Battle;

/// <summary>Sends the camera from place to place. It keeps the last target and speed.</summary>
public sealed class CameraCutscene : SceneBehaviour
{
    /// <summary>`Delay`: seconds to wait before this step. `Position` names an object; without one the step only waits.</summary>
    public sealed record CameraPositionsForCutscene(int Delay, [property: InScene<Body>] string? Position, float CameraSpeed);

    [Inject] readonly Node scene = null!;

    public CameraPositionsForCutscene[] CutscenePositions = [];

    protected override async void Start()
    {
        var camera = scene.Find<CameraMover>()!;
        foreach (var step in CutscenePositions)
        {
            await Wait(step.Delay);
            if (Find<Body>(step.Position) is { } place)
            {
                camera.Target = place;
                camera.Speed = step.CameraSpeed;
            }
        }
        Enabled = false;
    }
}
