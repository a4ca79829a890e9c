namespace Battle;

/// <summary>A ring of dashes around the hero, as wide as the weapon reaches. It lights up while there is a target.</summary>
public sealed class RangeVisualizer : Body
{
    const float DegreesASecond = 10;
    const uint BaseColor = 0xFFFFFF, HasTargetColor = MarkColors.Neutral;

    readonly Player player;
    readonly GroundDashes ring;

    public RangeVisualizer(Player player)
    {
        this.player = player;
        ring = Add(new GroundDashes(count: 40, width: 0.035f));
    }

    public float Radius => ring.Radius;

    protected override void OnEnable()
    {
        player.OnTargetChanged += UpdateColor;
        UpdateColor(player.MainWeapon?.Target);
    }

    protected override void OnDisable() => player.OnTargetChanged -= UpdateColor;

    protected override void LateUpdate(float dt)
    {
        ring.Radius = player.IsAlive ? player.MainWeapon?.AttackDistance ?? 0 : 0;
        ring.Turn = (ring.Turn + DegreesASecond * dt) % 360;
    }

    void UpdateColor(Unit? target) => (ring.Color, ring.Alpha) = target == null ? (BaseColor, 0.2f) : (HasTargetColor, 0.38f);
}
