namespace Battle;

/// <summary>Moves a hero's model. The whole of it faces the target, while the hips turn so that the feet go where the hero goes.</summary>
public sealed class CharacterAnimator(Model model) : Component, IAnimatorForAttack, IAnimatorForHealth
{
    /// <summary>Metres a second at which the feet of the "run" clip keep up with the ground.</summary>
    const float RunClipSpeed = 4.9f;
    const float ReadyHoldSeconds = 1, FlashSeconds = 0.1f, FlashStrength = 0.55f, LoweredArmsDegrees = 24;
    const float HipDegreesASecond = 900, MostHipDegrees = 110;
    /// <summary>A way counts as sideways as long as its part forwards or back is not above this.</summary>
    const float SidewaysLimit = 0.35f;

    /// <summary>The clips that a weapon may exchange, and the hero's own for each.</summary>
    static readonly Dictionary<string, string> ownClips = new()
    {
        ["idle"] = "idle", ["run"] = "run", ["shoot"] = "shoot", ["SpecialShot"] = "recoil", ["UltimateShot"] = "recoil",
    };

    readonly AnimatorOverrider clips = new(model, ownClips);
    Vector2 localDirection;
    bool attackState, reloading, backwards, dead;
    float nullTimer, hipAngle, armLowering, flash;

    public event Action? OnAttackAnimationEventInvoked;
    public event Action? OnDeathAnimationEventInvoked;

    /// <summary>The weapon is raised: while PlayAttackReadyAnimation wants it to be, and a second longer.</summary>
    public bool IsAttackReady => attackState || nullTimer > 0;

    /// <summary>Sets the clips that replace the hero's own while a weapon is in hand, by name; null for none.</summary>
    public void SetOverrideController(IReadOnlyDictionary<string, string>? controller)
    {
        foreach (var (name, own) in ownClips) clips.Override(name, controller?.GetValueOrDefault(name) ?? own);
        clips.ApplyOverrides();
    }

    public void PlayAttackReadyAnimation(bool play)
    {
        nullTimer = attackState && !play ? ReadyHoldSeconds : nullTimer;
        attackState = play;
    }

    /// <summary>The weapon is lowered meanwhile, also with a target.</summary>
    public void PlayReloadAnimation(bool isReload) => reloading = isReload;

    /// <summary>`way`: sideways and forwards, in the hero's own frame; `speed` in metres a second.</summary>
    public void PlayMoveAnimation(Vector2 way, float speed, bool isBack)
    {
        bool moves = way != default;
        // Running sideways round a foe, she keeps her feet turned as they are, or they would swing to and fro.
        if (!moves || MathF.Abs(way.Y) > SidewaysLimit) backwards = isBack;
        localDirection = way;
        model.Motion = clips.Get(moves ? "run" : "idle");
        model.Speed = moves ? (backwards ? -speed : speed) / RunClipSpeed : 1;
    }

    public ValueTask PlayAttackAnimation()
    {
        model.Play(clips.Get("shoot"));
        OnAttackAnimationEventInvoked?.Invoke();
        return default;
    }

    /// <summary>"SpecialShot" or "UltimateShot".</summary>
    public void PlayShot(string shot) => model.Play(clips.Get(shot));

    public void PlayHitAnimation()
    {
        model.Play("hurt");
        flash = 1;
    }

    public void PlayDeathAnimation()
    {
        PlayMoveAnimation(default, 0, false);
        model.Play("fall");
        dead = true;
    }

    public void Revive()
    {
        model.Stop("fall");
        if (dead) model.Play("rise");
        dead = false;
    }

    protected override void Awake() => model.ClipEvent += what => { if (what == "died") OnDeathAnimationEventInvoked?.Invoke(); };

    protected override void Update(float dt)
    {
        nullTimer = MathF.Max(0, nullTimer - dt);
        flash = MathF.Max(0, flash - Loop.RealDelta / FlashSeconds);        // a pause must not leave the hero white
        model.Flash = flash * FlashStrength;

        var legs = backwards ? -localDirection : localDirection;
        float wanted = legs == default ? 0
            : Math.Clamp(float.RadiansToDegrees(MathF.Atan2(legs.X, legs.Y)), -MostHipDegrees, MostHipDegrees);
        hipAngle += Math.Clamp(wanted - hipAngle, -HipDegreesASecond * dt, HipDegreesASecond * dt);
        armLowering = Math.Clamp(armLowering + (IsAttackReady && !reloading || dead ? -14 : 4) * dt, 0, 1);
        model["hips"].Turn.Y = hipAngle;
        model["body"].Turn.Y = -hipAngle;
        model["arms"].Turn.X = Ease.InOutSine.At(armLowering) * LoweredArmsDegrees;
    }
}
