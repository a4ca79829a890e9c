namespace Battle;

/// <summary>
/// One weapon in one unit's hands, and the rules by which its hits land. Shots keep it, so they still hit in their owner's name, and with its
/// statistics, when the owner is gone.
/// </summary>
public sealed class Attacker(Unit owner, UnitParameters parameters, BaseWeaponCharacteristics config, string source, bool isMain)
{
    const string ReverseDamage = "ReverseDamage";

    readonly Ref<Unit> life = owner;
    readonly string damageTag = owner.UnitDamageTag;
    double criticalHitChanceIncrement;

    /// <summary>Null once the life in which it took up the weapon is over.</summary>
    public Unit? Owner => life.Get;
    public Fraction Fraction { get; } = owner.Fraction;
    public Battlefield Battlefield { get; } = Battlefield.Of(owner);
    public UnitParameters Parameters => parameters;
    public BaseWeaponCharacteristics Config => config;
    public double Damage => parameters.GetDamage(config);

    /// <summary>What a roll misses is added to the next, and what it wins is owed: long runs of either luck do not happen.</summary>
    public CriticalType CheckCritical(ref double damage)
    {
        double chance = parameters.GetCriticalChance(config);
        if (chance <= 0) return CriticalType.None;
        criticalHitChanceIncrement += chance;
        if (criticalHitChanceIncrement < Battlefield.Random.Between(0, 100)) return CriticalType.None;

        criticalHitChanceIncrement -= 100;
        bool isDouble = parameters.ParamsModifier is BoosterEffectsHolder holder && holder.DoubleCriticalEnabled(config)
            && chance - 100 >= Battlefield.Random.Between(1, 100);
        var critical = isDouble ? CriticalType.MultiCritical : CriticalType.Critical;
        damage *= CriticalFactor(critical);
        return critical;
    }

    public double CriticalFactor(CriticalType critical) =>
        critical == CriticalType.None ? 1 : parameters.GetCriticalHitMultiplier(config) * (critical == CriticalType.MultiCritical ? 2 : 1);

    /// <summary>The hit of a projectile or a bite. True if it reached the target, also when the target refused it; boosters are rolled then, too.</summary>
    public bool TryTakeDamage(Unit target, double damage, CriticalType critical, Vector3 at)
    {
        if (!target.IsCanBeTarget || !target.IsAlive || !CheckAttackDistance(target)) return false;
        bool taken = Hurt(target, damage, config.KnockBackForce, critical, source, despiteOtherHit: false);
        if (taken && Owner is Enemy { IsAlive: true, EnemyCharacteristics: { ReverseDamageEnabled: true } own } enemy)
            enemy.GetDamage(enemy, own.ReverseDamage, 0, CriticalType.None, DamageType.Weapon, ReverseDamage, target.UnitDamageTag);
        RollBoosters(target, critical, at);
        return true;
    }

    /// <summary>The hit of a blast, at any distance. Boosters are rolled only if it is taken.</summary>
    public void HitInArea(Unit target, double damage, CriticalType critical, Vector3 at, string areaSource, bool isSelfDestruction = false)
    {
        if (Hurt(target, damage, isSelfDestruction ? 0 : config.KnockBackForce, critical, areaSource, isSelfDestruction)) RollBoosters(target, critical, at);
    }

    /// <summary>One tick of a spray or a beam, with a roll of its own for each target.</summary>
    public void HitWithStream(Unit target, double damage, bool addsBonusFirst)
    {
        if (addsBonusFirst) damage = WithBonusAgainst(target, damage);
        var critical = CheckCritical(ref damage);
        if (!addsBonusFirst) damage = WithBonusAgainst(target, damage);
        if (Deal(target, damage, config.KnockBackForce, critical, config.Id, despiteOtherHit: false)) RollBoosters(target, critical, target.WorldPosition);
    }

    public void TellImpact(Vector3 at, bool isUnitHit, CriticalType critical) =>
        Owner?.UnitEventBus.PushMessage(new OnImpactMessage(at, config, isUnitHit, critical));

    bool Hurt(Unit target, double damage, int knockBack, CriticalType critical, string hitSource, bool despiteOtherHit) =>
        Deal(target, WithBonusAgainst(target, damage), knockBack, critical, hitSource, despiteOtherHit);

    bool Deal(Unit target, double damage, int knockBack, CriticalType critical, string hitSource, bool despiteOtherHit) =>
        target.GetDamage(Owner, damage, knockBack, critical, DamageType.Weapon, hitSource, damageTag, despiteOtherHit, config);

    double WithBonusAgainst(Unit target, double damage)
    {
        if (target is Enemy) parameters.ProcessDamageByTag(target, ref damage);
        return damage;
    }

    void RollBoosters(Unit target, CriticalType critical, Vector3 at) =>
        parameters.ProcessWeaponBoosters(config, owner.BoosterEffectsApplier, at, target, isMain, critical, owner);

    bool CheckAttackDistance(Unit target)
    {
        double most = parameters.GetDamageDistance(config);
        return most < 0 || Owner is not { } from || most + target.Size >= target.GetClosestHitPoint(from.WorldPosition).Distance;
    }
}
