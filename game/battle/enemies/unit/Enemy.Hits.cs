/*
 * Decides which blows and boosters reach the enemy, and shows the blows as a slow-down and a
 * flash. GetDamage starts the knock-back timer and OnTakeDamage that of the flash; RecoverFromHits
 * runs both down. ForgetHits clears them, so that a reused object carries nothing into its next
 * life.
 */
namespace Battle;

// What a hit or a booster does to it.
partial class Enemy
{
    readonly EnemyDodge dodge;
    TargetIndicator? targetIndicator;
    BaseWeaponCharacteristics? lastDamageWeapon;
    float knockBackLeft, flashLeft;

    /// <summary>A factor on its speed: 0 just after a knock-back, then growing to 1.</summary>
    public float moveModifier = 1;

    public override bool GetDamage(in Blow blow)
    {
        if (!IsAlive || !IsActive) return false;
        bool canBeHit = IsCanBeTarget || blow.UnitDamageTag == HiddenSelfDestruction;
        // A blow that must land skips all three checks; self-destruction gets past only the last.
        if (!blow.DefinitelyTakeDamageIfAlive && (IsInvulnerable || parameters.TryEvadeDamage() || !canBeHit)) return false;
        if (blow.KnockBackForce > 0 && Template.canSlowDown) knockBackLeft = Template.slowDownTime;
        // Explode brings no blow of its own, so its kill event names this weapon.
        lastDamageWeapon = blow.Weapon;
        base.GetDamage(blow);
        // Life is checked again, because the blow may just have ended it.
        if (blow.DamageType != DamageType.Hidden && IsAlive) dodge.AfterHit();
        return true;
    }

    protected override void OnTakeDamage(double count, double unclampedCount, in Blow blow)
    {
        base.OnTakeDamage(count, unclampedCount, blow);
        if (blow.Source != HiddenSelfDestruction) flashLeft = Template.hitFlashTime;
    }

    protected override void AddEffectInternal(BoosterEffectData boosterEffectData, int stackCount, string? unitDamageTag)
    {
        // Boosters that come before it has shown itself are dropped, not kept for later.
        if (Initialized && (IsAlive || boosterEffectData.CanApplyOnDeadUnits))
            holder.AddEffect(boosterEffectData, P.EffectsHolder, stackCount, unitDamageTag);
    }

    public override void RemoveEffect(BoosterEffectData boosterEffectData) => holder.Remove(boosterEffectData);

    public void AddEffects(IReadOnlyList<BoosterEffectData> boosters)
    {
        for (int i = 0; i < boosters.Count; i++) AddEffect(boosters[i]);
    }

    public void SetupTargetIndicator(TargetIndicator indicator) => (targetIndicator = indicator).Disable();

    /// <summary>Things are shot at without being marked.</summary>
    public void SetActiveTargetIndicator(bool activate)
    {
        if (activate && IsAliveEnemy) targetIndicator?.Activate(); else targetIndicator?.Disable();
    }

    void RecoverFromHits(float dt)
    {
        // With 0.1 of 0.25 seconds left the factor is 0.6. The timer is only above 0 if the
        // divisor is too.
        moveModifier = knockBackLeft > 0 ? 1 - knockBackLeft / Template.slowDownTime : 1;
        knockBackLeft -= dt;
        // The flash grows and then stops at once: a first step of 0.01 in 0.05 seconds gives 0.2
        // of its full strength.
        Model.Flash = flashLeft > 0 ? Template.hitFlashIntacity * MathF.Min(1, 1 - (flashLeft - dt) / Template.hitFlashTime) : 0;
        flashLeft -= dt;
    }

    void ForgetHits()
    {
        lastDamageWeapon = null;
        knockBackLeft = 0;
        flashLeft = 0;
        moveModifier = 1;
    }
}
