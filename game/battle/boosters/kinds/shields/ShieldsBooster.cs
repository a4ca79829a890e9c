/*
 * Adds a shield to the carrier's health, restores it after a pause without losses, and hands out
 * boosters when it breaks. Reactivate and each new scope add the shield; Tick counts down the
 * pause and then refills. The health events restart that pause through untilRegen, and hasBroken
 * limits the handout to once per added shield.
 */
namespace Battle;

/// <summary>Gives its carrier a shield, and refills it. Health works out the damage to it.</summary>
public sealed class ShieldsBooster(ShieldsBoosterData data, BoosterGrant grant) : TimedBooster<ShieldsBoosterData>(data, grant, data.time)
{
    double untilRegen;
    bool isRegenerating, hasBroken;

    /// <summary>
    /// No lasting visual is offered while the shield is empty.
    /// </summary>
    protected override BoosterVfx? Vfx => Unit.Health is { ShieldsValue: > 0 } ? EffectData.activateEffectTemplate : null;

    public override void Reactivate()
    {
        base.Reactivate();
        AddShield();
        if (Unit is Enemy enemy && enemy.EnemyCharacteristics.AdditionalTags.Overlaps(EffectData.excludeEnemiesAdditionalTagsFromEffect))
            SecondsLeft = 0;
    }

    public override void OnScopeChanged()
    {
        base.OnScopeChanged();
        AddShield();
    }

    public override bool Tick(float deltaTime)
    {
        // A closed lock gives the same result as time running out.
        if (!base.Tick(deltaTime) || !LocksResolver.IsUnlocked(EffectData.@lock)) return false;
        bool wasRegenerating = isRegenerating;
        // Decided before the countdown is lowered, so refilling starts in the tick after the one
        // that reaches zero.
        isRegenerating = untilRegen <= 0;
        if (!isRegenerating) untilRegen -= deltaTime;
        else Unit.Health!.RestoreShields(
            Unit.EffectsHolder.Modified(ParamType.ShieldsRegenSpeed, EffectData.regenPercentPerSecond) * deltaTime, false);
        // Shown only on the change from waiting to refilling, not in each refill tick.
        if (isRegenerating && !wasRegenerating) ShowBriefly(EffectData.vfxOnRegenStart, EffectData.vfxOnRegenStartDuration);
        return true;
    }

    public override void Stop()
    {
        base.Stop();
        // A dead carrier's shield is left alone.
        if (Unit.Alive) Unit.Health?.RemoveShields(EffectData.unDeletable);
    }

    protected override IDisposable Subscribe()
    {
        var health = Unit.Health!;
        DamageTaken onHit = (_, _, in _) => PauseRegen();
        health.OnTakeDamage += onHit;
        health.OnShieldsChanged += OnShieldsChanged;
        return new Undo(() =>
        {
            health.OnTakeDamage -= onHit;
            health.OnShieldsChanged -= OnShieldsChanged;
        });
    }

    void AddShield()
    {
        hasBroken = false;
        if (LocksResolver.IsUnlocked(EffectData.@lock))
            Unit.Health!.AddShields(EffectData.shieldsValueInPercentOfHp, EffectData.unDeletable);
    }

    /// <summary>
    /// Sets the full delay anew, so each hit restarts the wait.
    /// </summary>
    void PauseRegen() => untilRegen = Unit.EffectsHolder.Modified(ParamType.ShieldsRegenDelay, EffectData.timeUntilRegenStart);

    void OnShieldsChanged(double shields, double capacity, double change, bool instant)
    {
        // Refills and added shields raise this event too; reacting to them would pause the refill
        // it reports.
        if (change >= 0) return;
        PauseRegen();
        if (shields > 0) return;
        ShowBriefly(EffectData.vfxOnFullBreak, EffectData.vfxOnFullBreakDuration);
        if (hasBroken) return;
        // Set before the handout, so a further loss caused by those boosters cannot start a second
        // one. The break visual above has no such limit.
        hasBroken = true;
        Applier.Process(EffectData.boostersOnBreak, Unit);
    }
}
