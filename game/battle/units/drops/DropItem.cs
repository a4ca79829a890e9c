namespace Battle;

public abstract class DropItemData : Definition
{
    /// <summary>False for things that cannot be used again, and are made anew each time.</summary>
    public virtual bool UsePool => true;

    public abstract DropItem Make();
}

/// <summary>Something dropped: it flies in an arc, bounces, and lies still.</summary>
public abstract class DropItem : Body
{
    [Inject] readonly Colliders colliders = null!;
    BallisticsSettings settings = null!;
    Vector3 from, velocity;
    Layers mask;
    float age;
    int bounces;

    public bool IsDropping { get; private set; }

    public void BallisticDrop(Vector3 from, Vector3 launchVelocity, BallisticsSettings settings, Layers mask)
    {
        Position = from;
        this.from = from;
        velocity = launchVelocity;
        this.settings = settings;
        this.mask = mask;
        age = 0;
        bounces = 0;
        IsDropping = true;
    }

    protected override void OnDisable() => IsDropping = false;

    protected override void Update(float dt)
    {
        if (!IsDropping || dt == 0) return;
        age += dt * settings.dropSpeed;
        var next = BallisticsUtils.PointAt(from, velocity, settings.dropGravity, age);
        bool lands = next.Y <= 0 || age >= settings.maxLifeTime;
        next.Y = MathF.Max(0, next.Y);
        if (!lands && colliders.Ray(Position, next - Position, mask, out var wall) && wall.Distance > 0)
        {
            // Off a wall it falls straight down, so it stays where the hero can get at it.
            from = Position;
            velocity = default;
            age = 0;
            mask = Layers.None;
            return;
        }
        Position = next;
        if (!lands) return;
        IsDropping = bounces++ < settings.bounceCount;
        from = next;
        age = 0;
        velocity.Y *= settings.velocityMultiplierAfterEachBounce;
        if (!IsDropping) Position = next with { Y = 0 };
    }
}
