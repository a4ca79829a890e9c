namespace Levels;

/// <summary>Shakes the stage's camera each time it is switched on.</summary>
public sealed class StartCameraShake : SceneBehaviour
{
    [Inject] readonly Node scene = null!;

    protected override void OnEnable()
    {
        scene.Find<CameraShake>()?.StartShaking();
        Node.Active = false;
    }
}

/// <summary>Shakes its object about its place.</summary>
public sealed class CameraShakeController : SceneBehaviour
{
    [Inject] readonly Random random = null!;

    Vector3 originalPos;
    float timeLeft, amplitude;

    /// <summary>Replaces a shake that is running.</summary>
    public void Shake(float duration, float amount, float shakePower)
    {
        Body.Position = originalPos;
        timeLeft = duration;
        amplitude = amount * shakePower;
    }

    protected override void Awake() => originalPos = Body.Position;

    protected override void Update(float dt)
    {
        if (timeLeft <= 0 || dt == 0) return;
        var jolt = new Vector3(random.Between(-1, 1), random.Between(-1, 1), random.Between(-1, 1));
        Body.Position = (timeLeft -= dt) > 0 ? originalPos + jolt / MathF.Max(1, jolt.Length()) * amplitude : originalPos;
    }
}

/// <summary>Draws the camera to itself for a while.</summary>
public sealed class CameraCutsceneActor : SceneBehaviour
{
    [Inject] readonly Node scene = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    public float time, newCameraSpeed;
    public bool blockJoystick = true;

    protected override async void Start()
    {
        var mover = scene.Find<CameraMover>()!;
        float speed = mover.Speed;
        mover.Target = Body;
        mover.Speed = newCameraSpeed > 0 ? newCameraSpeed : speed;
        if (blockJoystick) Publish(new MarkToJoystickUpdateEvent());
        using var block = blockJoystick ? windows.Block() : null;
        try { await WaitReal(time); }           // in game time, a card choice that pauses the world would stay blocked
        finally         // also when it is destroyed before its time
        {
            mover.Target = null;
            mover.Speed = speed;
        }
    }
}
