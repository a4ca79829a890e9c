namespace Battle;

/// <summary>Lets a camera rig follow the hero softly, or the Target if one is set. It keeps to the rig's Ahead and Limits.</summary>
public sealed class CameraMover : Component
{
    [Inject] readonly Player player = null!;

    CameraRig Rig => (CameraRig)Node;

    public Body? Target { get; set; }
    /// <summary>In a step of `dt` seconds, the rig covers the share `Speed * dt` of the remaining way.</summary>
    public float Speed { get; set; } = 9;

    /// <summary>The target's height does not count, so a jump does not rock the picture.</summary>
    public Vector3 GetTargetCameraPosition() =>
        Vector3.Clamp((Target ?? player).WorldPosition with { Y = 0 } + Rig.Ahead, Rig.Limits.From, Rig.Limits.To);

    protected override void Start() => Rig.Position = GetTargetCameraPosition();
    protected override void FixedUpdate(float dt) =>
        Rig.Position = Vector3.Lerp(Rig.Position, GetTargetCameraPosition(), Math.Clamp(Speed * dt, 0, 1));
}
