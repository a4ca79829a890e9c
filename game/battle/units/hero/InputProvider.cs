namespace Battle;

/// <summary>Where the player steers: keys and pad, or else the stick on the screen. Up is away from the camera.</summary>
public sealed class InputProvider(Input keys, MainLoop loop)
{
    /// <summary>Seconds for which the last direction holds, so that changing from one key to the next is no stumble.</summary>
    const float InputThresholdTime = 0.03f;

    Vector2 screenStick, lastInput;
    double lastInputTime = double.NegativeInfinity;
    bool inverse;

    public bool IsInputPressed => GetMoveDirection() != Vector3.Zero;

    public void SetInput(float x, float y) => screenStick = new(x, y);
    public void SetInverse(bool on) => inverse = on;

    /// <summary>A way over the ground, 1 long or none: the hero walks at full speed however far the stick is pushed.</summary>
    public Vector3 GetMoveDirection()
    {
        var stick = IsZero(keys.Move) ? screenStick : keys.Move;
        if (!IsZero(stick))
        {
            lastInput = Vector2.Normalize(inverse ? -stick : stick);
            lastInputTime = loop.GameTime;
        }
        return loop.GameTime - lastInputTime < InputThresholdTime ? new(lastInput.X, 0, -lastInput.Y) : Vector3.Zero;
    }

    static bool IsZero(Vector2 stick) => stick.LengthSquared() < 1e-10f;
}
