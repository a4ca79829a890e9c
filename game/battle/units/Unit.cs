namespace Battle;

/// <summary>Whoever can be hit in a battle. All damage comes in through GetDamage, and most boosters through AddEffect.</summary>
public abstract partial class Unit : Body
{
    public const string AutoKillTag = "AutoKillTag";
    /// <summary>The source of the damage with which a unit kills itself.</summary>
    public const string HiddenSelfDestruction = "HiddenSelfDestruction";

    /// <summary>Null until it is set up. Until then the unit is not alive.</summary>
    public Health? Health { get; private set; }
    public bool IsAlive => Health is { IsZero: false };

    /// <summary>Seconds left in which nothing hurts it.</summary>
    public float InvulnerabilityTime { get; private set; }
    public virtual bool IsInvulnerable => InvulnerabilityTime > 0;

    /// <summary>How many of the coming hits do no damage.</summary>
    public int CountOfDamageIgnores { get; set => field = Math.Max(0, value); }

    /// <summary>It has a part that takes no damage. Beams and sprays need a free line to such a unit before they hurt it.</summary>
    public bool NoDamagable { get; protected set; }

    public abstract MessageBus UnitEventBus { get; }
    public abstract BoosterEffectsHolder EffectsHolder { get; }
    public abstract UnitParameters Parameters { get; }
    public abstract Fraction Fraction { get; }
    public abstract bool IsInAttackState { get; }
    public abstract ISoundPlayerForAttack AudioPlayer { get; }
    public abstract BoosterEffectsApplier BoosterEffectsApplier { get; }
    public abstract Weapon? MainWeapon { get; }
    public abstract ObjectPool Pool { get; }
    public abstract bool IsCanBeTarget { get; }
    /// <summary>The damage that this unit deals carries this tag, which tells who dealt it.</summary>
    public abstract string UnitDamageTag { get; }

    public virtual bool CanAttack => true;
    public virtual bool IsFullRotationToTarget => true;

    /// <summary>How its floating numbers look, where that differs from its side's.</summary>
    public virtual UnitNotificationsSettings? OverrideNotifications => null;

    /// <summary>True when the hit was accepted.</summary>
    public virtual bool GetDamage(in Blow blow)
    {
        double damage = blow.Damage;
        if (!blow.ShouldIgnoreDamageReceiveIgnore && CountOfDamageIgnores > 0)
        {
            CountOfDamageIgnores--;
            damage = 0;
        }
        if (blow.DamageType != DamageType.Hidden) damage = Math.Max(0, damage - Parameters.Armor);
        double counted = Health?.SetDamage(blow with { Damage = damage }) ?? 0;
        UnitEventBus.PushMessage(new OnDamageReceiveMessage(counted, blow.ShouldIgnoreDamageReceiveIgnore, blow.From, blow.Weapon));
        return true;
    }

    public void AddEffect(BoosterEffectData boosterEffectData, int stackCount = 1, string? unitDamageTag = null) =>
        AddEffectInternal(boosterEffectData, stackCount, unitDamageTag);

    public abstract void RemoveEffect(BoosterEffectData boosterEffectData);

    public void AutoKill(bool silently) => SetDeath(AutoKillTag, silently);
    public abstract void SetDeath(string? unitDamageTag, bool silently);

    /// <summary>A blast throws it away from a point.</summary>
    public abstract void HandleImpulse(Vector3 impulsePoint, float impactRadius, WeaponBallisticImpulseSettings throwSettings);

    /// <summary>Never shortens the time that is left, except that 0 ends it.</summary>
    public void SetInvulnerability(float seconds) =>
        InvulnerabilityTime = seconds > 0 ? Math.Max(InvulnerabilityTime, seconds) : 0;

    protected void CountInvulnerabilityTime(float dt)
    {
        if (IsAlive && InvulnerabilityTime > 0) InvulnerabilityTime -= dt;
    }

    protected virtual void SetupHealth(Health health)
    {
        if (Health is { } old)
        {
            old.OnStartDie -= SetDeath;
            old.OnTakeDamage -= OnTakeDamage;
            old.OnTakeHeal -= OnTakeHeal;
        }
        Health = health;
        health.OnStartDie += SetDeath;
        health.OnTakeDamage += OnTakeDamage;
        health.OnTakeHeal += OnTakeHeal;
    }

    /// <summary>Its hit points have run out.</summary>
    protected abstract void SetDeath(in Blow last);
    protected abstract void AddEffectInternal(BoosterEffectData boosterEffectData, int stackCount, string? unitDamageTag);
    protected virtual void OnTakeDamage(double count, double unclampedCount, in Blow blow) =>
        Publish(new DamageReceiveEvent(this, count, unclampedCount, blow.IsCritical, blow.Source, blow.UnitDamageTag));

    protected override void OnDestroy() => Health?.OnStartDie -= SetDeath;

    void OnTakeHeal(double count) => Publish(new HealReceiveEvent(this, count));
}
