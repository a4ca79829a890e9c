/*
 * Draws a turning ring and two triangular notches around the unit that the player's main weapon
 * aims at. The player's target event feeds SetTarget, which only stores the unit and restarts the
 * timer; LateUpdate then moves, sizes and shows the marker in every frame. The target is kept when
 * it dies, but the marker is hidden.
 */
namespace Battle;

/// <summary>A turning mark on the ground under whoever the hero aims at, between two notches that lie across her line of fire.</summary>
public sealed class TargetVisualizer : Component
{
    const float DegreesASecond = 20, Margin = 0.35f, SnapSeconds = 0.14f, NotchGap = 0.2f, NotchLength = 0.2f;

    readonly Player player;
    readonly Body marker = new() { Name = "target marker", Active = false };
    readonly GroundDashes ring = new(count: 4, width: 0.07f) { Color = MarkColors.Friendly };
    readonly GroundShape accyracyMarkerLeft = Notch(), accyracyMarkerRight = Notch();
    Ref<Unit> target;
    float sinceChange;

    public TargetVisualizer(Player player)
    {
        this.player = player;
        marker.Add(ring);
        marker.Add(accyracyMarkerLeft);
        marker.Add(accyracyMarkerRight);
    }

    public bool HasTarget => target.Get is { IsAlive: true };

    protected override void Awake() => player.Scope.Get<Node>().Add(marker);

    protected override void OnEnable()
    {
        player.OnTargetChanged += SetTarget;
        // A change of target while this was switched off went unheard, so the present one is
        // fetched; without a main weapon it is null.
        SetTarget(player.MainWeapon?.Target);
    }

    protected override void OnDisable()
    {
        player.OnTargetChanged -= SetTarget;
        // The marker hangs on the player's node, so it has to be hidden separately.
        marker.Active = false;
    }

    protected override void LateUpdate(float dt)
    {
        marker.Active = HasTarget && player.IsAlive;
        if (target.Get is not { } unit) return;
        sinceChange += dt;
        marker.Position = unit.ShownToWorld.Translation;
        // The ring snaps shut around a new target: its margin is 1.05 at first, 0.7 after 0.07
        // seconds and 0.35 from 0.14 seconds on. Place reads this radius, so it is set before the
        // notches.
        ring.Radius = unit.Size + Margin * (3 - 2 * MathF.Min(1, sinceChange / SnapSeconds));
        ring.Turn = (ring.Turn + DegreesASecond * dt) % 360;
        var ahead = Bearing.Horizontal(marker.Position - player.ShownPosition);
        Place(accyracyMarkerLeft, Bearing.Turned(ahead, -90), ahead);
        Place(accyracyMarkerRight, Bearing.Turned(ahead, 90), ahead);
    }

    static GroundShape Notch() => new() { Color = MarkColors.Friendly, Outline = { default, default, default } };

    void Place(GroundShape notch, Vector3 side, Vector3 ahead)
    {
        var tip = marker.Position + side * (ring.Radius + NotchGap);
        // The tip points at the ring, and the other two points lie further out, 0.2 apart along
        // the line of fire.
        notch.Outline[0] = tip;
        notch.Outline[1] = tip + (side + ahead / 2) * NotchLength;
        notch.Outline[2] = tip + (side - ahead / 2) * NotchLength;
    }

    void SetTarget(Unit? unit)
    {
        target = unit;
        sinceChange = 0;
    }
}
