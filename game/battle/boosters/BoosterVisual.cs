namespace Battle;

/// <summary>A booster's look in the scene.</summary>
public sealed class BoosterVisual : Body
{
    /// <summary>A boss is tinted less, because it nearly always carries some effect and must keep its own colours.</summary>
    const float BossTint = 0.3f;

    [Inject] readonly View view = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly uint color;
    Model? tintedModel;
    float untilLoop, untilEnd, tint;

    public BoosterVisual(BoosterVfx look)
    {
        Look = look;
        color = look.color;
        if (look.ringRadius > 0) Add(new GroundMark(color, look.ringRadius) { Alpha = 0.35f });
        if (look.shape == null) return;
        var model = Add(new Body { Scale = new(look.size) }).Add(new Model(look.shape) { HidesNobody = true });
        if (look.motion != null) model.Motion = look.motion;
    }

    public BoosterVfx Look { get; }

    /// <summary>Returns it to its pool after `seconds`. Effects that it has started play on.</summary>
    public void EndAfter(float seconds) => untilEnd = seconds;

    protected override void OnEnable()
    {
        untilLoop = 0;
        untilEnd = float.PositiveInfinity;
        if (Look.effect != null) view.Effects.Play(Look.effect, WorldPosition, size: Look.size);
        if (Look.sound != null) sounds.Play(Look.sound, WorldPosition);
        var carrier = FindUp<Unit>();
        tint = Look.tint * (carrier is Enemy { Tag: EnemyTag.Boss } ? BossTint : 1);
        tintedModel = tint <= 0 ? null : carrier switch { Enemy enemy => enemy.Model, Player hero => hero.Character.Model, _ => null };
    }

    protected override void Update(float dt)
    {
        // Set in every frame, because another visual of the same carrier clears the tint when it ends.
        tintedModel?.Tint = (color, tint);
        if (Look.loop != null && dt > 0 && (untilLoop -= dt) <= 0)
        {
            untilLoop = Look.every;
            view.Effects.Play(Look.loop, WorldPosition, size: Look.size);
        }
        if ((untilEnd -= dt) < 0) Release();
    }

    protected override void OnDisable() => tintedModel?.Tint = default;
}
