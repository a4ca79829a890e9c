namespace Levels;

/// <summary>Moves an object along a straight line.</summary>
public sealed class LinearMoveScript : SceneBehaviour
{
    /// <summary>The object that moves; without one, its own.</summary>
    [InScene<Body>] public string? toMoveTransform;
    /// <summary>The direction; without one, where its own object looks.</summary>
    public Vector3? moveVector;
    public float speed;

    Body moved = null!;

    protected override void Start() => moved = Find<Body>(toMoveTransform) ?? Body;
    protected override void Update(float dt) => moved.Position += (moveVector ?? Body.Forward) * speed * dt;
}

/// <summary>Spins its object, in degrees a second.</summary>
public sealed class Rotate : SceneBehaviour
{
    public float rotationSpeed = 50;

    /// <summary>`rotation`, turned further about its own upright axis.</summary>
    public static Quaternion Spun(Quaternion rotation, float degrees) =>
        Quaternion.Normalize(rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees)));

    protected override void Update(float dt) => Body.Rotation = Spun(Body.Rotation, rotationSpeed * dt);
}
