namespace Battle;

public delegate void HealthChanged(double current, double max, double diff);
public delegate void DamageTaken(double count, double unclampedCount, in Blow blow);
public delegate void LastBlow(in Blow blow);

/// <summary>
/// The hit points and the shield of one life of a unit. The maximum comes from its statistics; when that moves, the hit points keep their
/// share. Boosters rely on the order of the events.
/// </summary>
public sealed partial class Health(
    Unit unit, IAnimatorForHealth? animator, ISoundPlayerForHealth? soundPlayer, IEffectPlayerForHealth? effectPlayer)
{
    readonly UnitParameters parameters = unit.Parameters;
    double maxValue, currentValue = double.MaxValue;       // a new one is unhurt, whatever its maximum will be
    int deaths;

    public Health(Unit unit, double currentValue, IAnimatorForHealth? animator,
        ISoundPlayerForHealth? soundPlayer, IEffectPlayerForHealth? effectPlayer)
        : this(unit, animator, soundPlayer, effectPlayer) => SetHealth(currentValue);

    public event HealthChanged? OnValueChanged;
    /// <summary>At every accepted hit, also one that the shield took whole.</summary>
    public event DamageTaken? OnTakeDamage;
    public event Action<double>? OnTakeHeal;
    public event Action? OnPreDeath;
    /// <summary>The hit points are used up, so the owner must die now.</summary>
    public event LastBlow? OnStartDie;
    /// <summary>The last hit was so hard that the owner bursts instead of falling.</summary>
    public event Action? OnExploded;
    /// <summary>The owner's death is complete.</summary>
    public event Action? OnDied;
    public event Action? OnRevive;

    public bool CanIgnoreDamage { get; set; }
    public string? LastDamageSource { get; private set; }
    public bool IsZero => currentValue <= 0;

    public double MaxValue { get { UpdateHealth(); return maxValue; } }
    public double CurrentValue { get { UpdateHealth(); return currentValue; } }
    public bool IsUnhurt { get { UpdateHealth(); return IsFull; } }

    /// <summary>Hit points are whole; the maximum need not be.</summary>
    bool IsFull => currentValue >= Math.Truncate(maxValue);

    public void UpdateHealth()
    {
        double max = parameters.MaxHealth;
        if (max == maxValue) return;
        // An unhurt unit stays unhurt, or else each of many small boosters would round a point away.
        double share = IsFull ? 1 : currentValue / maxValue;
        // A living unit keeps at least one point, because only a hit may start a death.
        if (maxValue == 0) currentValue = Math.Min(currentValue, max);
        else if (!IsZero) currentValue = Math.Max(1, Math.Truncate(max * share + 1e-9));
        maxValue = max;
    }

    /// <summary>Returns what the hit counted for: the hit points lost, or the shield's loss where that took it all.</summary>
    public double SetDamage(in Blow blow)
    {
        if (CanIgnoreDamage) return 0;
        double damage = blow.Damage;
        if (IsZero || damage < 0)
        {
            unit.Loop.Log.Warn(IsZero ? "Try damage dead target!" : "Try get negative damage!");
            return 0;
        }
        LastDamageSource = blow.Source;
        int deathsBefore = deaths;
        double result = blow.IgnoreDamageReduceDelimiter ? damage : damage / parameters.DamageReduceDelimiter, toHealth = result;
        if (ShieldsValue > 0 && !blow.IgnoreShield) toHealth = Absorb(result = Math.Max(result, 1));

        if (blow.DamageType == DamageType.Hidden)
        {
            double taken = Math.Min(currentValue, damage);
            currentValue -= taken;
            OnTakeDamage?.Invoke(taken, taken, blow);
        }
        else
        {
            double max = MaxValue, taken = Math.Min(currentValue, toHealth);
            OnTakeDamage?.Invoke(taken, toHealth, blow);
            if (taken == 0 || IsZero) return result;            // a listener may have struck the last blow already
            currentValue = Math.Max(0, currentValue - (result = taken));
            animator?.PlayHitAnimation();
            OnValueChanged?.Invoke(currentValue, max, -taken);
            if (!IsZero) ShowHit(blow.DamageType);
        }
        if (IsZero && deaths == deathsBefore) Die(blow);
        return result;
    }

    public void SetHeal(double heal)
    {
        if (IsZero || heal < 0) unit.Loop.Log.Warn(IsZero ? "Try heal dead target!" : "Try get negative heal!");
        if (IsZero || heal <= 0) return;
        double before = CurrentValue;
        currentValue = Math.Clamp(before + heal, 0, maxValue);
        double healed = currentValue - before;
        OnTakeHeal?.Invoke(healed);
        OnValueChanged?.Invoke(currentValue, maxValue, healed);
    }

    /// <summary>Sets the hit points without any event.</summary>
    public void SetHealth(double value) => currentValue = Math.Clamp(value, 0, maxValue = parameters.MaxHealth);

    public void ResetToMax() => currentValue = MaxValue;

    public void Revive(double hpPercent)
    {
        currentValue = MaxValue * Math.Min(1, parameters.GetReviveHpPercent(hpPercent));
        OnRevive?.Invoke();
    }

    public void SetDead()
    {
        currentValue = 0;
        deaths++;
        OnDied?.Invoke();
    }

    public void InvokePreDeath() => OnPreDeath?.Invoke();

    void ShowHit(DamageType damageType)
    {
        if (damageType == DamageType.Acide) { soundPlayer?.PlayAcidHitSound(); return; }
        soundPlayer?.PlayHitSound();
        effectPlayer?.PlayHitEffect();
    }

    void Die(in Blow blow)
    {
        deaths++;
        InvokePreDeath();
        OnStartDie?.Invoke(blow);
        if (!IsZero) return;            // revived on the spot
        if (parameters.DamageForExplosion >= 0 && blow.Damage >= parameters.DamageForExplosion)
        {
            OnExploded?.Invoke();
            soundPlayer?.PlayBrutalDeathSound();
            effectPlayer?.PlayBrutalHitEffect();
            return;
        }
        animator?.PlayDeathAnimation();
        soundPlayer?.PlayDeathSound();
    }
}
