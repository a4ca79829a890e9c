namespace Levels;

/// <summary>Each time it is switched on, it turns its object at random about the chosen axes.</summary>
public sealed class RandomRotation : SceneBehaviour
{
    [Inject] readonly Random random = null!;

    public float degreeLimit = 360;
    public bool x, y, z;

    protected override async void OnEnable()
    {
        await NextFrame();
        float pitch = RandomAngle(x);
        float yaw = RandomAngle(y);
        float roll = RandomAngle(z);
        Body.Rotation *= Quaternion.CreateFromYawPitchRoll(yaw, pitch, roll);
    }

    float RandomAngle(bool chosen) => chosen ? float.DegreesToRadians(random.Between(-degreeLimit, degreeLimit) / 2) : 0;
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
