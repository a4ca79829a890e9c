namespace Battle;

/// <summary>
/// What the whole picture says about the fight: grey while the hero is down, parted colours after a heavy blow, and all but a new boss out
/// of focus. Without full-screen effects only the grey is left.
/// </summary>
public sealed class CameraLens : Component
{
    const float FringeSeconds = 0.45f, BossFocusSeconds = 1.6f;
    const double HeavyBlowShare = 0.2;

    [Inject] readonly Player hero = null!;

    readonly BlackWhitePostProcess grey = new() { enabled = false, contrast = 1.15f };
    readonly ChromaticAbberationPostProcess fringes = new() { enabled = false };
    readonly DepthOfFieldPostProcess focus = new() { enabled = false, focalLength = 100, bladeCurvature = 0 };
    Ref<Enemy> boss;
    float fringeLeft, focusLeft;

    OrvexRenderCamera Camera => ((CameraRig)Node).Camera;

    protected override void Awake()
    {
        var look = Camera.settings;
        Camera.settings = look with { postProcessing = [.. look.postProcessing, focus, fringes, grey] };
        Listen<DamageReceiveEvent>(OnDamage);
        Listen<BossSpawnedEvent>(spawned =>
        {
            boss = spawned.Boss;
            focusLeft = BossFocusSeconds;
        });
    }

    protected override void Update(float dt)
    {
        grey.enabled = hero.Health is { IsZero: true };

        fringeLeft -= dt;
        fringes.enabled = fringeLeft > 0;
        fringes.lateralShift = 2 * fringeLeft / FringeSeconds;

        focusLeft -= dt;
        focus.enabled = focusLeft > 0 && boss.Get != null;
        if (!focus.enabled) return;
        focus.focusDistance = Vector3.Distance(Camera.Body.WorldPosition, boss.Get!.WorldPosition);
        focus.aperture = 0.25f * BossFocusSeconds / focusLeft;       // less and less blurred
    }

    void OnDamage(DamageReceiveEvent hit)
    {
        if (hit.Owner == hero && hit.DamageValue >= hero.Health!.MaxValue * HeavyBlowShare) fringeLeft = FringeSeconds;
    }
}
