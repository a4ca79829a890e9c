namespace UI;

/// <summary>Turns its element on and on, also in a pause. `rotationSpeed`: degrees a second.</summary>
public sealed class RotateUI(float rotationSpeed = 50) : Component
{
    protected override void Awake() => ((Element)Node).Spin(rotationSpeed);
}
