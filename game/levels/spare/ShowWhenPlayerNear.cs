namespace Levels;

/// <summary>
/// Pops objects up when the hero comes near, and lets them go when she leaves. If she turns back during a motion, that ends first.
/// </summary>
public sealed class ShowWhenPlayerNear : SceneBehaviour
{
    /// <summary>The things grow to their size and then quiver; they go in the reverse order.</summary>
    public sealed class ShowSettings
    {
        public Vector3 fromScale = new(0.3f), toScale = Vector3.One, punch = new(0.1f);
        public Ease scaleEase = Ease.OutQuad, punchEase = Ease.Linear;
        public float scaleTime = 0.4f, punchTime = 0.1f;
    }

    const int PunchSwings = 10;

    [Inject] readonly Battle.Player player = null!;

    public float distance;
    [InScene<Body>] public string[] transformsToShow = [];
    public ShowSettings showSettings = new();

    Body[] things = [];
    Tween? motion;
    bool shown;

    protected override void Start()
    {
        things = [.. transformsToShow.Select(Find<Body>).OfType<Body>()];
        Resize(showSettings.fromScale);
        Switch(false);
    }

    protected override void Update(float dt)
    {
        float distanceToPlayer = player.Position.FastXYZDist(Position);
        if (motion is { Running: true } || (shown ? distanceToPlayer <= distance : distanceToPlayer >= distance)) return;
        shown = !shown;
        var small = showSettings.fromScale;
        var large = showSettings.toScale;
        motion = shown
            ? this.Sequence().Call(() => Switch(true)).Append(Grow(small, large)).Append(Punch())
            : this.Sequence().Append(Punch()).Append(Grow(large, small)).Call(() => Switch(false));
    }

    Tween Grow(Vector3 from, Vector3 to) =>
        this.Animate(showSettings.scaleTime, t => Resize(Vector3.Lerp(from, to, t)), showSettings.scaleEase);

    Tween Punch() => this.Animate(showSettings.punchTime, Quiver, showSettings.punchEase);

    void Quiver(float t) => Resize(showSettings.toScale + showSettings.punch * MathF.Sin(t * MathF.PI * PunchSwings) * (1 - t));

    void Resize(Vector3 scale)
    {
        foreach (var thing in things) thing.Scale = scale;
    }

    void Switch(bool on)
    {
        foreach (var thing in things) thing.Active = on;
    }
}
