/*
 * Stages boss fights so that a boss's special move can be photographed. BossMoment fits into
 * GrumbleMoment.Play, which spawns the boss, waits for HasBegun, calls Show, and afterwards lets
 * the hero fire. Show films the entrance, wounds the boss if HealthLeft is below 1, polls
 * ShowsTrick and films again. A subclass names its boss and tells how the move is recognised: by
 * AI state, by weapon or by the company around it. Three moments write their own Play instead.
 */
namespace Moments;

/// <summary>A boss against the hero, who cannot be hurt while its own trick is shown.</summary>
public abstract class BossMoment(string kind) : GrumbleMoment(kind)
{
    /// <summary>
    /// Looks for a boss that is set up, not one that attacks, so that Show is in time for the roar.
    /// </summary>
    protected override bool HasBegun(Enemy first) => first.Initialized;

    /// <summary>Less than 1 for a trick that the boss shows only when it has been hurt.</summary>
    protected virtual float HealthLeft => 1;

    /// <summary>
    /// Polled until it is true, and the filming starts right after, so it should turn true as the
    /// move begins and not when it is over.
    /// </summary>
    protected abstract bool ShowsTrick(Enemy boss);

    protected override void Show(Tester tester)
    {
        var boss = tester.Get<EnemiesContainer>().GetAvailableBosses[0];
        // Stops the hero's fire as well as her wounds, so the boss keeps the health that is set
        // below.
        tester.Truce();
        tester.Film("roar", 1, 0.6f);
        if (HealthLeft < 1)
        {
            // The blow waits until the entrance animation is over.
            tester.WaitUntil(() => boss.CurrentState is not PlayAnimationState);
            // With 1000 health and HealthLeft at 0.6, the blow is 1000 * (1 - 0.6) = 400, which is
            // meant to leave 600.
            tester.Do(() => boss.GetDamage(new(boss.Health!.MaxValue * (1 - HealthLeft), "moment", null)));
        }
        tester.WaitUntil(() => ShowsTrick(boss), seconds: 90);
        tester.Film("trick", 5, 0.42f);
        tester.Truce(false);
    }
}

public sealed class MatronNopeMoment() : BossMoment("MatronNope")
{
    protected override bool ShowsTrick(Enemy boss) => boss.Parameters.MainWeaponCharacteristics is RangeWeaponCharacteristic;
}

public sealed class OldCrabbyMoment() : BossMoment("OldCrabby")
{
    protected override bool ShowsTrick(Enemy boss)
    {
        // More than a test: when the attack is being prepared, the boss is also moved. Returning
        // true at once ends the wait, so he is moved only once.
        if (boss.CurrentState is not PreparingAttackAIState) return false;
        boss.P.Position = boss.NearestWalkable(boss.Position + new System.Numerics.Vector3(2, 0, -7));          // room for a run-up
        return true;
    }
}

public sealed class PleaseHoldMoment() : BossMoment("PleaseHold")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is AttackRandomMoveState;
}

/// <summary>Old Crabby calls for help and shuts his shell; it does not save him.</summary>
public sealed class BossBeatenMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Truce();
        var boss = tester.Spawn("OldCrabby", 0, -1);
        tester.WaitUntil(() => boss.CurrentState is MoveToTargetAIState);
        // Half the health brings on the shell. The second blow is twice the full health, far more
        // than he has left, so that the shell cannot save him.
        Strike(boss.Health!.MaxValue / 2);
        tester.Film("shell", 2, 0.8f);
        Strike(boss.Health.MaxValue * 2);
        tester.Film("beaten", 4, 0.46f);

        void Strike(double damage) => tester.Do(() => boss.GetDamage(new(damage, "moment", null)));
    }
}

/// <summary>A boss stands between the hero and the camera, and she shows through.</summary>
public sealed class HiddenHeroMoment : YardMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Truce();
        tester.Hero().Position = new(0, 0, -1);
        // The empty mind keeps the boss where it is put, two units from the hero along Z.
        tester.Spawn("PleaseHold", 0, 1, mind: new());
        tester.Wait(3.5f);
    }
}

public sealed class AdmiralGullMoment() : BossMoment("AdmiralGull")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is JumpState;
}

public sealed class ToldYouSoMoment() : BossMoment("ToldYouSo")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is PreparingAttackAIState;
}

public sealed class BrainFreezeMoment() : BossMoment("BrainFreeze")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is TeleportAIState;
}

public sealed class DrBitterpillMoment() : BossMoment("DrBitterpill")
{
    /// <summary>
    /// The boss gets a blow of 40% of its health before the wait for its flight begins.
    /// </summary>
    protected override float HealthLeft => 0.6f;

    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is RunAwayAIState;
}

public sealed class HomeworkHydraMoment() : BossMoment("HomeworkHydra")
{
    /// <summary>
    /// A blow of 80% comes first; only then is the ranged weapon waited for.
    /// </summary>
    protected override float HealthLeft => 0.2f;

    protected override bool ShowsTrick(Enemy boss) => boss.Parameters.MainWeaponCharacteristics is RangeWeaponCharacteristic;
}

public sealed class BigBillMoment() : BossMoment("BigBill")
{
    /// <summary>
    /// Counts the untargetable enemies under the boss's own parent; the seventh makes it true.
    /// </summary>
    protected override bool ShowsTrick(Enemy boss) => boss.Parent!.FindAll<Enemy>().Count(other => other.Tag == EnemyTag.Untargetable) > 6;
}

/// <summary>This boss is shown in its own arena, because it rides on the ring there.</summary>
public sealed class MerryGoWrongMoment() : ArenaMoment("PierRing_Scene")
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        // Only the fire is held, so unlike in the other boss fights the hero can be hurt here.
        tester.HoldFire();
        var boss = tester.Get<EnemiesContainer>().GetAvailableBosses[0];
        tester.WaitUntil(() => boss.CurrentState is MoveToWayPointState, seconds: 20);
        // The hero is moved only once the ride has begun, and the jump that ends it is waited for
        // next.
        tester.Hero().Position = new(0, 0, -1);
        tester.Film("ride", 2, 1.4f);
        tester.WaitUntil(() => boss.CurrentState is JumpState, seconds: 20);
        tester.Film("stop", 2, 0.8f);
    }
}

public sealed class ReplacementBusMoment() : BossMoment("ReplacementBus")
{
    protected override bool ShowsTrick(Enemy boss) => boss.CurrentState is PreparingAttackAIState;
}

public sealed class MondayMoment() : BossMoment("Monday")
{
    protected override bool ShowsTrick(Enemy boss) => boss.Parameters.MainWeaponCharacteristics is LaserWeaponCharacteristic;
}
