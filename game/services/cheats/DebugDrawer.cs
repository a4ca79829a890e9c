namespace Cheats;

/// <summary>Marks places in the world for a while, once a tester has asked for that in the console. Players never see any.</summary>
public sealed class DebugDrawer(Node scene, BuildMode build) : ICheats
{
    const float LineWidth = 0.03f;

    /// <summary>Also lets walkers write their way points into the log.</summary>
    public bool IsOn { get => field && build.IsDevelopment; set; }

    public void Register(CheatSheet sheet) => sheet.Action("Show Or Hide Gizmos", () => IsOn = !IsOn);

    public void DrawPoint(Vector3 worldPos, float radius, float seconds, uint color)
    {
        if (IsOn) Show(new Halo(color, radius, alpha: 1, Dot.Disc), worldPos, seconds);
    }

    /// <summary>On the ground.</summary>
    public void DrawCircle(Vector3 center, float radius, float duration, int segments = 16)
    {
        if (IsOn) Show(new GroundDashes(segments, LineWidth) { Color = 0xFFFFFF, Radius = radius }, center, duration);
    }

    async void Show(Visible mark, Vector3 place, float seconds)
    {
        var body = scene.Add(new Body { Name = "gizmo", Position = place });
        body.Add(mark);
        await body.Wait(seconds);
        body.Destroy();
    }
}
