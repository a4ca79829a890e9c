namespace Battle;

// Being hit, falling, and getting up again.
partial class Player
{
    [Inject] readonly View view = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Haptics haptics = null!;
    double lastGetDamageTime = double.NegativeInfinity;
    int lastHitFrame = -1;

    public bool WasHitThisFrame => lastHitFrame == Loop.FrameNumber;
    /// <summary>The run is lost for good.</summary>
    public bool IsDeadIncludeNotRevived { get; private set; }

    /// <summary>Also for a moment after each hit.</summary>
    public override bool IsInvulnerable =>
        base.IsInvulnerable || effectsHolder.Modified(ParamType.InvulnerabilityTimeAfterHit, globals.playerHurtInterval) > Loop.GameTime - lastGetDamageTime;

    public override bool GetDamage(
        Unit? from, double damage, int knockBackForce, CriticalType isCritical, DamageType damageType, string source, string? unitDamageTag,
        bool canStillGetDamageIfSomebodyElseHitThisFrame = false, BaseWeaponCharacteristics? ch = null, bool ignoreDamageReduceDelimiter = false,
        bool ignoreShield = false, bool shouldIgnoreDamageReceiveIgnore = false, bool definitelyTakeDamageIfAlive = false)
    {
        bool certain = definitelyTakeDamageIfAlive || canStillGetDamageIfSomebodyElseHitThisFrame && WasHitThisFrame;
        if (!IsAlive || !certain && (IsInvulnerable || parameters.TryEvadeDamage()) || level.LevelScenario is { IsFightOver: true }) return false;
        (lastGetDamageTime, lastHitFrame) = (Loop.GameTime, Loop.FrameNumber);
        return base.GetDamage(
            from, damage, knockBackForce, isCritical, damageType, source, unitDamageTag, ch: ch, ignoreDamageReduceDelimiter: ignoreDamageReduceDelimiter,
            ignoreShield: ignoreShield, shouldIgnoreDamageReceiveIgnore: shouldIgnoreDamageReceiveIgnore);
    }

    public override void SetDeath(string? unitDamageTag, bool silently)
    {
        Mover.ResetForces(block: false);
        Publish(new PlayerStartDeathEvent());
    }

    public void Revive(float timeInvulnerability, float hpPercent)
    {
        view.Effects.Play("hero_revive", Position + Vector3.UnitY * 0.1f);
        ReviveSilently(timeInvulnerability, hpPercent);
    }

    public void ReviveSilently(float timeInvulnerability, float hpPercent)
    {
        Character.Animator.Revive();
        Character.CharacterEffectPlayer.Enable();
        Health!.Revive(hpPercent);
        SetInvulnerability(timeInvulnerability);
        SaveHealth();
    }

    public void DeathNotRevive()
    {
        IsDeadIncludeNotRevived = true;
        MainWeapon?.IsEnable = false;
        effectsHolder.Dispose();
        Mover.ResetForces(block: true);
        sounds.Play("LossMix");
    }

    protected override void SetDeath(string? unitDamageTag, DamageType damageType) => SetDeath(unitDamageTag, silently: false);

    protected override void OnTakeDamage(double count, double unclampedCount, CriticalType isCritical, string source, string? unitDamageTag)
    {
        Publish(new DamageReceiveEvent(this, count, unclampedCount, isCritical, source, unitDamageTag));
        if (PlayerData.CharacterModel.Vibration is { } jolt) haptics.PlayEmphasis(jolt);
    }

    void SaveHealth() { if (!IsAtHome) run.health = Health!.CurrentValue; }
}
