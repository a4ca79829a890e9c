namespace Cheats;

/// <summary>Lets a tester throw the hero's grenades where he clicks.</summary>
public sealed class DevelopmentThrow(CheatsVariables cheats, Input input, View view, Colliders colliders) : ITick
{
    bool wasDown, isPressed;

    /// <summary>Each press is handed out once: the first obstacle under the pointer, or else the floor.</summary>
    public Vector3? PressedGround()
    {
        if (!isPressed || view.Camera is not { } camera) return null;
        isPressed = false;
        var from = camera.Body.WorldPosition;
        var way = camera.DirectionThrough(input.Pointer);
        if (way.Y >= 0) return null;
        var toFloor = way * (from.Y / -way.Y);
        return colliders.Ray(from, toFloor, AttackLayers.DropCollisionLayer, out var hit) ? hit.Point : from + toFloor;
    }

    void ITick.Tick(float dt)
    {
        isPressed = cheats.AllowBallisticAttackOnMouseClick.Value && input.Down && dt > 0 && (isPressed || !wasDown);
        wasDown = input.Down;
    }
}
