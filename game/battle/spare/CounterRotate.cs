namespace Battle;

/// <summary>Rolls its object about its own x axis by as much as the hero turns.</summary>
public sealed class CounterRotate : SceneBehaviour
{
    [Inject] readonly Player player = null!;
    float? previousYaw;

    protected override void LateUpdate(float dt)
    {
        float yaw = MathF.Atan2(player.Forward.X, player.Forward.Z);
        Body.Rotation = Quaternion.Normalize(Body.Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitX, yaw - (previousYaw ?? yaw)));
        previousYaw = yaw;
    }
}
