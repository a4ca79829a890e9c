namespace Battle;

/// <summary>The attack kills its own unit; that unit's death, whoever caused it, is the explosion.</summary>
public sealed class KamikazeWeaponAttack : WeaponAttackBehaviour
{
    readonly Enemy? enemy;
    readonly Victims victims = new();
    bool exploded;

    public KamikazeWeaponAttack(Attacker attacker) : base(attacker, attacker.Owner!)
    {
        enemy = attacker.Owner as Enemy;
        enemy?.OnSetDeath += ProcessAttack;
    }

    public override void Dispose()
    {
        enemy?.OnSetDeath -= ProcessAttack;
        base.Dispose();
    }

    protected override void Begin(AttackDirectionBehaviour? aim)
    {
        if (exploded || aim is not TargetAttackDirectionBehaviour || !CheckCanAttackConditions(aim)) return;
        // It does not explode for a target that is invulnerable. A hero who was hit in this frame counts all the same, or else the first of
        // several enemies that arrive together would protect the hero from the others.
        if (aim.AttackTarget is { IsInvulnerable: false } or Player { WasHitThisFrame: true }) enemy?.Explode(enemy.UnitDamageTag);
    }

    void ProcessAttack(Enemy dying)
    {
        var config = Attacker.Config;
        float radius = (float)Parameters.GetAoeRadius(config);
        if (exploded || !config.aoe || radius <= 0) return;
        exploded = true;
        dying.SoundPlayer.PlayBrutalDeathSound();
        dying.EffectPlayer.PlayBrutalHitEffect();

        var at = dying.WorldPosition;
        Battlefield.Obstacles.Knock(at, radius);
        victims.Gather(Battlefield, Attacker.Fraction, at, radius);
        for (int i = 0; i < victims.Count; i++)
        {
            if (victims[i] == dying) continue;
            double damage = Parameters.GetAoeDamage(config);
            var critical = Attacker.CheckCritical(ref damage);
            var blow = Attacker.MakeBlow(damage, critical, dying.EnemyCharacteristics.Label);
            Attacker.HitInArea(victims[i], blow with { KnockBackForce = 0, CanStillGetDamageIfSomebodyElseHitThisFrame = true }, at);
        }
    }
}
