/*
 * Lets one enemy at a time act in the yard and checks its tricks by their effect on the hero, on
 * its own health and on the number of Fidgets. The fields are shared by the helpers, but the test
 * runner makes a new object for each test, so no yard is used twice. The hero's fire is held from
 * the start, so enemies fall only to Strike. Arrived waits until an enemy has appeared, which has
 * to come before its health or state is used.
 */
using Moments;

namespace Tests.Game.Enemies;

/// <summary>The Grumbles and bosses of episodes 9 to 12, as their data makes them.</summary>
public sealed class UptownGrumbleTests : IDisposable
{
    readonly TestGame game = new(new YardMoment());

    public UptownGrumbleTests() => Tester.HoldFire();

    Tester Tester => game.Tester;
    Player Hero => Tester.Hero();
    bool IsHurt => Hero.Health!.CurrentValue < Hero.Health.MaxValue;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_Gossip_pops_into_three_Fidgets_that_the_stage_waits_for()
    {
        var gossip = Arrived("Gossip");
        Strike(gossip, 1);
        Tester.Wait(1.5f);
        Assert.Equal(3, Count("Fidget"));
        Assert.Equal(3, game.Get<EnemiesContainer>().EnemiesCount);
    }

    [Fact]
    public void Red_Tape_shows_its_beam_for_a_second_before_it_hurts()
    {
        var tape = Arrived("RedTape");
        Tester.WaitUntil(() => tape.CurrentState is PreparingAttackAIState);
        Tester.Wait(1);
        Assert.False(IsHurt);
        Tester.WaitUntil(() => IsHurt, seconds: 3);
    }

    [Fact]
    public void The_items_of_the_bill_hurt_the_hero_and_leave_nothing_behind()
    {
        // Puts the item half a unit beside her. It must be harmless for the first second, strike
        // within the second one and then be gone without being hit.
        var item = Tester.Spawn("BillItem", Hero.Position.X + 0.5f, Hero.Position.Z);
        Tester.Wait(1);
        Assert.False(IsHurt);
        Tester.Wait(1);
        Assert.True(IsHurt);
        Assert.False(item.ActiveInTree);
    }

    [Fact]
    public void The_bus_dashes_three_times_runs_over_who_stays_in_its_lane_and_lets_Fidgets_off()
    {
        var bus = Arrived("ReplacementBus");
        Tester.Truce();
        Tester.WaitUntil(() => bus.CurrentState is DashAIState, seconds: 20);
        // The truce is lifted for the length of the dash alone, so the harm checked below can come
        // only from being run over.
        Hero.Health!.CanIgnoreDamage = false;
        Tester.WaitUntil(() => bus.CurrentState is not DashAIState);
        Assert.True(IsHurt);
        Tester.Truce();
        Tester.WaitUntil(() => bus.CurrentState is MoveToTargetAIState, seconds: 15);
        Assert.Equal(6, Count("Fidget"));
    }

    [Fact]
    public void Monday_has_three_tricks_and_comes_again_just_once()
    {
        var monday = Arrived("Monday");
        Tester.Truce();
        // The tricks may come in any order. Each poll strikes off those that show at that moment,
        // so RemoveWhere has to stand first in the condition and run each time.
        var unseen = new HashSet<Func<bool>>
        {
            () => monday.CurrentState is JumpState,
            () => monday.CurrentState is DashAIState,
            () => monday.MainWeapon!.IsAttacking && monday.Parameters.MainWeaponCharacteristics is LaserWeaponCharacteristic,
        };
        Tester.WaitUntil(() => unseen.RemoveWhere(shows => shows()) > 0 && unseen.Count == 0, seconds: 240);

        // Takes 92 % of the full health. The first time it must be back at its maximum after 6
        // seconds; the second time about 8 % must remain, which shows that it does not recover
        // again.
        Strike(monday, 0.92);
        Tester.Wait(6);
        Assert.Equal(monday.Health!.MaxValue, monday.Health.CurrentValue);
        Strike(monday, 0.92);
        Tester.Wait(6);
        Assert.InRange(monday.Health.CurrentValue / monday.Health.MaxValue, 0.05, 0.1);
    }

    Enemy Arrived(string kind)
    {
        var enemy = Tester.Spawn(kind, 0, 0);
        Tester.WaitUntil(() => enemy.Initialized);
        return enemy;
    }

    int Count(string kind) => game.Get<EnemiesContainer>().GetAvailableEnemies.Count(enemy => enemy.Template == Tester.Template(kind));

    /// <summary>
    /// The share is of the maximum, not of what is left, so 1 is as much as a full bar holds.
    /// </summary>
    void Strike(Enemy enemy, double share) =>
        Tester.Do(() => enemy.GetDamage(new(enemy.Health!.MaxValue * share, "test", null)));
}
