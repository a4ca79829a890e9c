namespace Battle;

/// <summary>
/// One weapon in one unit's hands, and the rules by which its hits land. Shots keep it, so they
/// still hit in their owner's name, and with its statistics, when the owner is gone.
/// </summary>
public sealed class Attacker(Unit owner, UnitParameters parameters, BaseWeaponCharacteristics config, string source, bool isMain)
{
    const string ReverseDamage = "ReverseDamage";

    readonly Ref<Unit> ownerRef = owner;
    readonly string damageTag = owner.UnitDamageTag;
    double criticalHitChanceIncrement;

    /// <summary>Null once the life in which it took up the weapon is over.</summary>
    public Unit? Owner => ownerRef.Get;
    public Fraction Fraction { get; } = owner.Fraction;
    public Battlefield Battlefield { get; } = Battlefield.Of(owner);
    public UnitParameters Parameters => parameters;
    public BaseWeaponCharacteristics Config => config;
    public double Damage => parameters.GetDamage(config);

    /// <summary>
    /// Each miss raises the chance of the next roll, and each critical hit lowers it, so that there are no long runs of good or bad luck.
    /// </summary>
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

    /// <summary>
    /// The hit of a projectile or a bite. True if it reached the target, also when the target refused it; boosters are rolled then, too.
    /// </summary>
    public bool TryTakeDamage(Unit target, double damage, CriticalType critical, Vector3 at)
    {
        if (!target.IsCanBeTarget || !target.IsAlive || !CheckAttackDistance(target)) return false;
        bool taken = target.GetDamage(MakeBlow(WithBonusAgainst(target, damage), critical, source));
        if (taken && Owner is Enemy { IsAlive: true, EnemyCharacteristics: { ReverseDamageEnabled: true } own } enemy)
            enemy.GetDamage(new(own.ReverseDamage, ReverseDamage, target.UnitDamageTag) { From = enemy });
        RollBoosters(target, critical, at);
        return true;
    }

    /// <summary>The hit of a blast, at any distance. Boosters are rolled only if it is taken.</summary>
    public void HitInArea(Unit target, in Blow blow, Vector3 at)
    {
        if (target.GetDamage(blow with { Damage = WithBonusAgainst(target, blow.Damage) })) RollBoosters(target, blow.IsCritical, at);
    }

    /// <summary>One tick of a spray or a beam, with a roll of its own for each target.</summary>
    public void HitWithStream(Unit target, double damage, bool addsBonusFirst)
    {
        if (addsBonusFirst) damage = WithBonusAgainst(target, damage);
        var critical = CheckCritical(ref damage);
        if (!addsBonusFirst) damage = WithBonusAgainst(target, damage);
        if (target.GetDamage(MakeBlow(damage, critical, config.Label))) RollBoosters(target, critical, target.WorldPosition);
    }

    /// <summary>A hit with this weapon, in its owner's name.</summary>
    public Blow MakeBlow(double damage, CriticalType critical, string hitSource) => new(damage, hitSource, damageTag)
    {
        From = Owner,
        Weapon = config,
        KnockBackForce = config.KnockBackForce,
        IsCritical = critical,
    };

    public void PublishImpact(Vector3 at, bool isUnitHit, CriticalType critical) =>
        Owner?.UnitEventBus.PushMessage(new OnImpactMessage(at, config, isUnitHit, critical));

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
