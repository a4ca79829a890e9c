using Engine.World;

namespace Battle;

/// <summary>A turning mark on the ground under whoever the hero aims at.</summary>
public sealed class TargetVisualizer : Component
{
    const float DegreesASecond = 20, Margin = 0.35f, SnapSeconds = 0.14f;

    readonly Player player;
    readonly Body marker = new() { Name = "target marker", Active = false };
    readonly GroundDashes ring;
    Ref<Unit> target;
    float sinceChange;

    public TargetVisualizer(Player player) =>
        (this.player, ring) = (player, marker.Add(new GroundDashes(count: 4, width: 0.07f) { Color = MarkColors.Friendly }));

    public bool HasTarget => target.Get is { IsAlive: true };

    protected override void Awake() => player.Scope.Get<Node>().Add(marker);

    protected override void OnEnable()
    {
        player.OnTargetChanged += SetTarget;
        SetTarget(player.MainWeapon?.Target);
    }

    protected override void OnDisable()
    {
        player.OnTargetChanged -= SetTarget;
        marker.Active = false;
    }

    protected override void LateUpdate(float dt)
    {
        marker.Active = HasTarget && player.IsAlive;
        if (target.Get is not { } unit) return;
        sinceChange += dt;
        marker.Position = unit.ShownToWorld.Translation;
        ring.Radius = unit.Size + Margin * (3 - 2 * MathF.Min(1, sinceChange / SnapSeconds));
        ring.Turn = (ring.Turn + DegreesASecond * dt) % 360;
    }

    void SetTarget(Unit? unit) => (target, sinceChange) = (unit, 0);
}
