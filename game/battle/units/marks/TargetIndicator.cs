namespace Battle;

/// <summary>
/// The ring below the enemy that a special or additional weapon of the target type MaxHp aims at. While it shows, so does the health bar of
/// that unit, and an arrow to it when it is off the screen.
/// </summary>
public sealed class TargetIndicator(TargetWithIndicator arrow) : Component
{
    const float StartScale = 0.8f, EndScale = 1.2f, AppearDuration = 0.12f,
        DisappearDuration = 0.18f, RadiusSizeCoef = 1.75f, MaxTargetScale = 2.6f;

    readonly GroundMark ring = new(0xFFE45C, 1) { Enabled = false };
    float visibility;

    public bool IsActive { get; private set; }

    public void Activate()
    {
        IsActive = true;
        Node.Get<LocationHealthBar>()?.SetActive();
        arrow.IsMarked = true;
    }

    /// <summary>With `force` it is gone at once.</summary>
    public void Disable(bool force = false)
    {
        IsActive = false;
        Node.Get<LocationHealthBar>()?.SetDisable();
        arrow.IsMarked = false;
        if (force)
        {
            visibility = 0;
            ring.Enabled = false;
        }
    }

    protected override void Awake() => Node.Add(ring);
    protected override void OnDisable() => Disable(true);

    protected override void LateUpdate(float dt)
    {
        if (!IsActive && visibility == 0) return;
        visibility = Math.Clamp(visibility + (IsActive ? dt / AppearDuration : -dt / DisappearDuration), 0, 1);
        float radius = MathF.Min(((Unit)Node).ColliderRadius * RadiusSizeCoef, MaxTargetScale);
        ring.Enabled = visibility > 0;
        ring.Alpha = 0.8f * visibility;
        ring.Radius = radius * float.Lerp(IsActive ? StartScale : EndScale, 1, visibility);
    }
}
