namespace Battle;

/// <summary>How a creature that prepares an attack shows its indicator.</summary>
public sealed class WeaponAttackIndicator
{
    public bool shouldConsiderObstacles, shouldAlwaysUpdate;
    public float hideDelay;
}

/// <summary>
/// The warning on the ground before a spray or a beam. Unless it is to be updated all the time, it stays where it was first drawn.
/// </summary>
public sealed class AttackIndicator : Component
{
    const float AppearSeconds = 0.12f, PulsesASecond = 3;

    readonly List<Vector3> vertices = [];
    GroundShape? shape;
    AttackIndicatorDrawer? drawer, nextDrawer;
    bool shouldAlwaysUpdate, shouldConsiderObstacles;
    float timeShown;
    float? timeUntilHidden;

    public bool IsActivated => shape is { Enabled: true };
    /// <summary>In the world. For a spray: the apex, then the far edge from right to left.</summary>
    public IReadOnlyList<Vector3> Vertices => vertices;

    /// <summary>`origin` is where the attack starts from. Weapons that are neither sprays nor lasers show nothing.</summary>
    public void Setup(BaseWeaponCharacteristics config, Unit owner, Body origin)
    {
        nextDrawer = config switch
        {
            SprayWeaponCharacteristic spray => new SprayAttackIndicatorDrawer(spray, owner, origin),
            LaserWeaponCharacteristic laser => new LaserAttackIndicatorDrawer(laser, owner, origin),
            _ => null,
        };
        if (timeUntilHidden == null) drawer = nextDrawer;
    }

    public void Activate(bool shouldAlwaysUpdate, bool shouldConsiderObstacles)
    {
        if (IsActivated || drawer == null) return;
        this.shouldAlwaysUpdate = shouldAlwaysUpdate;
        this.shouldConsiderObstacles = shouldConsiderObstacles;
        timeShown = 0;
        shape ??= Node.Add(new GroundShape());
        shape.Color = drawer.Color;
        shape.OverFeet = drawer.Color == MarkColors.Danger;
        shape.Alpha = 0;
        shape.Enabled = true;
        Draw();
    }

    /// <summary>While one hide is pending, further wishes to show or hide change nothing.</summary>
    public void DeactivateWithDelay(float delay)
    {
        if (timeUntilHidden != null) return;
        if (delay <= 0) Deactivate();
        else timeUntilHidden = delay;
    }

    public void Deactivate()
    {
        timeUntilHidden = null;
        drawer = nextDrawer;
        shape?.Enabled = false;
    }

    protected override void LateUpdate(float dt)
    {
        if ((timeUntilHidden -= dt) <= 0) Deactivate();
        if (!IsActivated) return;
        timeShown += dt;
        shape!.Alpha = MathF.Min(1, timeShown / AppearSeconds) * (0.87f + 0.13f * MathF.Cos(timeShown * PulsesASecond * MathF.Tau));
        if (shouldAlwaysUpdate) Draw();
    }

    void Draw()
    {
        if (drawer == null) return;
        vertices.Clear();
        drawer.CalcVertices(vertices, shouldConsiderObstacles);
        shape!.Outline.Clear();
        drawer.Smooth(vertices, shape.Outline);
    }
}
