namespace Battle;

// The round of an attack: turn to the target, let the animation wind up, fire, reload.
partial class Weapon
{
    enum Phase { Idle, Turning, Animating, Firing }

    Phase phase;
    ValueTask animation;
    bool isEnable, isReloading;
    /// <summary>Seconds left of the reload.</summary>
    public float delayTime { get; private set; }
    /// <summary>What this frame overshot of a reload. It counts for the next one, so the rate does not depend on the frame rate.</summary>
    float overshoot;
    int volleys;

    public bool IsAttacking => phase != Phase.Idle;
    /// <summary>Attacks whose animation was completed.</summary>
    public int AttackCount { get; private set; }
    public bool FoundAttackDirection { get; private set; }
    /// <summary>The next attack goes straight ahead, with or without a target.</summary>
    public bool ShouldAttackForward { get; set; }
    public bool CanAttack => isEnable && (FoundAttackDirection || IsSpecial || ShouldAttackForward);

    public void TryUpdateTarget(bool allowStop)
    {
        FoundAttackDirection = AttackDirectionBehaviour?.TryFindAttackDirection() == true;
        if (allowStop && !CanAttack) attack?.StopAttack(force: false);
    }

    protected override void FixedUpdate(float dt) => attack?.FixedTick(dt);

    // Any step can kill the owner or swap its weapon, so each looks at the state anew.
    protected override void Update(float dt)
    {
        if (attack == null || dt == 0) return;
        AttackDirectionBehaviour!.Tick(dt);
        attack.Tick(dt);
        if (phase == Phase.Firing) TryFinish();
        else CountReload(dt);
        if (phase == Phase.Idle) TryBegin();
        if (phase == Phase.Turning && Owner!.IsFullRotationToTarget) WindUp();
        if (phase == Phase.Animating && animation.IsCompleted) Fire();
    }

    void TryBegin()
    {
        if (attack == null || Owner is not { IsAlive: true, CanAttack: true } || isReloading && !attack.CanShootWhenReloading) return;
        TryUpdateTarget(allowStop: true);
        if (!CanAttack) return;
        AttackDirectionBehaviour!.TryUpdateAttackDirection();
        phase = Phase.Turning;
    }

    void WindUp()
    {
        phase = Phase.Animating;
        soundPlayer?.PlayStartAttackSound();
        soundPlayer?.PlayAttackSound(parameters.MainWeaponCharacteristics ?? config);
        ShowAttachments(onAttack: true, throughoutAttack: true);
        animation = animator?.PlayAttackAnimation() ?? default;
    }

    void Fire()
    {
        // From here on the attack ends by itself, even if something below throws.
        var played = animation;
        animation = default;
        phase = Phase.Firing;
        volleys = 0;
        played.GetAwaiter().GetResult();
        ShowAttachments(onAttack: false, throughoutAttack: true);
        AttackCount++;
        Owner!.UnitEventBus.PushMessage(new OnShoot(config, WeaponType));
        if (attack == null || !Owner.IsAlive)
        {
            phase = Phase.Idle;
            ShowAttachments(onAttack: false, throughoutAttack: false);
            return;
        }

        if (Owner.CanAttack) PlayShotEffects();
        bool forward = ShouldAttackForward || TargetAttackDirectionBehaviour != null && Target is not { IsAlive: true };
        ShouldAttackForward = false;
        if (forward) attack.AttackForward();
        else attack.Attack(AttackDirectionBehaviour!);
        TryFinish();
    }

    void TryFinish()
    {
        if (attack is not { IsRunning: false }) return;
        phase = Phase.Idle;
        isReloading = true;
        delayTime = MathF.Max(0, (float)parameters.GetAttackDelay(config) - overshoot);
        ShowAttachments(onAttack: false, throughoutAttack: false);
        OnShoot?.Invoke();
        CountReload(0);
    }

    void CountReload(float dt)
    {
        overshoot = 0;
        if (!isReloading || (delayTime -= dt) > Countdown.Slack) return;
        overshoot = -delayTime;
        isReloading = false;
        delayTime = 0;              // exactly 0, because minds ask whether any is left
        attack?.OnReload();
    }

    void OnVolley()
    {
        if (volleys++ > 0) PlayShotEffects(template.volleySound);
        OnAttackBehaviourShoot?.Invoke();
    }

    /// <summary>Muzzle fire and recoil.</summary>
    void PlayShotEffects(string? sound = null)
    {
        string? effect = template.attackEffects.Length > 0 ? battlefield.Random.Pick(template.attackEffects) : null;
        battlefield.Play(effect, sound, Vector3.Transform(Muzzle, ToWorld), Bearing.Facing(this));
        if (template.recoil != null) model?.Play(template.recoil);
    }
}
