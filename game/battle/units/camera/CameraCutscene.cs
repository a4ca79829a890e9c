using Engine.World;

namespace Battle;

/// <summary>Sends the camera from place to place. It keeps the last target and speed.</summary>
public sealed class CameraCutscene(CameraMover camera, params CameraCutscene.CameraPositionsForCutscene[] cutscenePositions) : Component
{
    /// <summary>`Delay`: seconds to wait before this step. Without a position it only waits.</summary>
    public readonly record struct CameraPositionsForCutscene(int Delay, Body? Position, float CameraSpeed);

    protected override async void Start()
    {
        foreach (var step in cutscenePositions)
        {
            await Wait(step.Delay);
            if (step.Position != null) (camera.Target, camera.Speed) = (step.Position, step.CameraSpeed);
        }
        Enabled = false;
    }
}
