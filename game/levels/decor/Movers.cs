namespace Levels;

/// <summary>Moves an object straight ahead.</summary>
public sealed class LinearMoveScript : SceneBehaviour
{
    /// <summary>Without one, its own.</summary>
    [InScene<Body>] public string? toMoveTransform;
    /// <summary>Without one, where the object looks.</summary>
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

    /// <summary>Turned on about its own upright axis.</summary>
    public static Quaternion Spun(Quaternion rotation, float degrees) =>
        Quaternion.Normalize(rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees)));

    protected override void Update(float dt) => Body.Rotation = Spun(Body.Rotation, rotationSpeed * dt);
}

/// <summary>Each time it is switched on, it turns its object at random about the chosen axes.</summary>
public sealed class RandomRotation : SceneBehaviour
{
    [Inject] readonly Random random = null!;

    public float degreeLimit = 360;
    public bool x, y, z;

    protected override async void OnEnable()
    {
        await NextFrame();
        float pitch = Any(x);
        float yaw = Any(y);
        float roll = Any(z);
        Body.Rotation *= Quaternion.CreateFromYawPitchRoll(yaw, pitch, roll);
    }

    float Any(bool chosen) => chosen ? float.DegreesToRadians(random.Between(-degreeLimit, degreeLimit) / 2) : 0;
}

/// <summary>Gives each of its object's parts a random heading, once for each time `rotate` is set.</summary>
public sealed class ObjectRandomRotator : SceneBehaviour
{
    [Inject] readonly Random random = null!;

    public bool rotate = true;

    protected override void Update(float dt)
    {
        if (!rotate) return;
        rotate = false;
        foreach (var part in Node.Children.OfType<Body>()) part.Heading = random.Between(0, 360);
    }
}
