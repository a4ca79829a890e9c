/*
 * Does the whole attack within Begin: it rolls for a critical hit on the weapon's damage and hands
 * the result to Attacker.TryTakeDamage, which checks the distance.
 */
namespace Battle;

/// <summary>Hits the target directly, once with each attack.</summary>
public sealed class MeleeWeaponAttack(Attacker attacker) : WeaponAttackBehaviour(attacker, attacker.Owner!)
{
    protected override void Begin(AttackDirectionBehaviour? aim)
    {
        if (aim == null) return;
        if (aim is TargetAttackDirectionBehaviour && CheckCanAttackConditions(aim))
        {
            var owner = Attacker.Owner!;
            var target = aim.AttackTarget!;
            if (target.NoDamagable && Battlefield.IsBlocked(owner, target)) return;
            double damage = Attacker.Damage;
            var critical = Attacker.CheckCritical(ref damage);
            Attacker.TryTakeDamage(target, damage, critical, owner.WorldPosition);
        }
        // Also reached when the aim has no target or the conditions fail.
        OnShoot();
    }
}
