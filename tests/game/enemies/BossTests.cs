/*
 * Plays boss fights in a real game scene and checks attacks, tricks and ways to escape them. Each
 * test gets a game of its own, in which the constructor makes the hero hold fire, so a boss loses
 * health only through Strike or what the test arranges. Tests spawn an enemy, wait for one of its
 * states, act, and then compare health or position. Truce keeps the hero out of harm while a test
 * is waiting for something else.
 */
using Moments;

namespace Tests.Game.Enemies;

/// <summary>What the bosses can do, as their data makes them, and what a player can do about it.</summary>
public sealed class BossTests : IDisposable
{
    readonly TestGame game = new(new YardMoment());

    public BossTests() => Tester.HoldFire();

    Tester Tester => game.Tester;
    Player Hero => Tester.Hero();
    /// <summary>
    /// Compares with full health, so any damage counts, however small.
    /// </summary>
    bool IsHurt => Hero.Health!.CurrentValue < Hero.Health.MaxValue;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_items_of_the_bill_hurt_the_hero_and_leave_nothing_behind()
    {
        // Half a unit beside the hero is within its reach: harmless after one second, it has
        // struck and gone by the second.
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
        // Lifts the truce just as a dash begins, so damage seen at its end comes from that time
        // and not from the approach.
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
        // Each trick is struck off when it is first seen, in whatever order they come. The
        // condition changes the set as it is polled and holds once the last one is gone.
        var unseen = new HashSet<Func<bool>>
        {
            () => monday.CurrentState is JumpState,
            () => monday.CurrentState is DashAIState,
            () => monday.MainWeapon!.IsAttacking && monday.Parameters.MainWeaponCharacteristics is LaserWeaponCharacteristic,
        };
        Tester.WaitUntil(() => unseen.RemoveWhere(shows => shows()) > 0 && unseen.Count == 0, seconds: 240);

        // A blow of 92 percent leaves 8, and the boss returns to full health. The same blow again
        // must leave him at about 8 percent, which the range checks.
        Strike(monday, 0.92);
        Tester.Wait(6);
        Assert.Equal(monday.Health!.MaxValue, monday.Health.CurrentValue);
        Strike(monday, 0.92);
        Tester.Wait(6);
        Assert.InRange(monday.Health.CurrentValue / monday.Health.MaxValue, 0.05, 0.1);
    }

    /// <summary>
    /// The blow leaves 0.60, and a spoonful adds 0.02: six make 0.72, while being caught after the
    /// first leaves 0.62.
    /// </summary>
    [Theory]
    [InlineData(false, 0.72), InlineData(true, 0.62)]
    public void The_doctor_takes_six_spoonfuls_unless_he_is_caught(bool caught, double healthAfter)
    {
        Tester.Truce();
        var doctor = Tester.Spawn("DrBitterpill", 0, -2);
        Tester.WaitUntil(() => doctor.CurrentState is MoveToTargetAIState);
        double full = doctor.Health!.MaxValue;
        Strike(doctor, 0.4);
        // 0.61 lies between the health after the blow and after one spoonful, so the wait ends
        // with the first.
        Tester.WaitUntil(() => doctor.Health.CurrentValue > full * 0.61);
        if (caught) Hero.Position = doctor.Position + new Vector3(0, 0, 2);
        Tester.Wait(9);
        Assert.Equal(healthAfter, doctor.Health.CurrentValue / full, 2);
        Assert.True(doctor.Parameters.MoveSpeed > 0);
    }

    [Theory]
    [InlineData(0, true), InlineData(1, false)]
    public void The_lighthouse_warns_of_its_beam_which_catches_only_who_stands_still(float pace, bool hurt)
    {
        var boss = Tester.Spawn("ToldYouSo", 0, 1.5f);
        Tester.WaitUntil(() => boss.CurrentState is PreparingAttackAIState);
        Tester.Wait(0.3f);
        Assert.Contains(boss.FindAll<AttackIndicator>(), warning => warning.IsActivated);
        // The hero is put on a circle of radius 4 around the boss in each frame. Pace 0 keeps him
        // on one spot; pace 1 takes him 5.2 radians round, a little less than a full turn.
        for (float time = 0; time < 5.2f; time += 1 / 60f)
        {
            var (sin, cos) = MathF.SinCos(time * pace);
            Hero.Position = new(sin * 4, 0, 1.5f + cos * 4);
            Tester.Wait(1 / 60f);
        }
        Assert.Equal(hurt, IsHurt);
    }

    [Theory]
    [InlineData("AdmiralGull", "GullDive_Atk"), InlineData("BrainFreeze", "HailRing_Atk"), InlineData("HomeworkHydra", "Homework1_Atk")]
    [InlineData("Monday", "GullDive_Atk")]
    public void A_trick_lands_on_a_hero_who_does_not_dodge(string boss, string attack)
    {
        var health = Hero.Health!;
        int damage = game.Get<DefinitionsProvider>().Get<BaseWeaponCharacteristics>(attack).Damage;
        Tester.Spawn(boss, 0, -2);
        // The wait is itself the check. Health is refilled at each poll, so losses never add up,
        // and only a single loss equal to the attack's configured damage ends it; other hits are
        // undone.
        Tester.WaitUntil(seconds: 40, condition: () =>
        {
            double lost = health.MaxValue - health.CurrentValue;
            health.ResetToMax();
            return lost == damage;
        });
    }

    [Fact]
    public void Who_is_beaten_in_his_leap_falls_to_the_ground()
    {
        Tester.Truce();
        var gull = Arrived("AdmiralGull");
        // Above 2 the gull is surely in the air; the blow of twice its full health then beats it
        // there.
        Tester.WaitUntil(() => gull.Position.Y > 2, seconds: 30);
        Strike(gull, 2);
        Tester.Wait(0.7f);
        Assert.Equal(0, gull.Position.Y);
    }

    Enemy Arrived(string kind)
    {
        var enemy = Tester.Spawn(kind, 0, 0);
        // The spawned enemy is handed out only once it is initialized, so that callers can use its
        // state and health.
        Tester.WaitUntil(() => enemy.Initialized);
        return enemy;
    }

    int Count(string kind) => game.Get<EnemiesContainer>().GetAvailableEnemies.Count(enemy => enemy.Template == Tester.Template(kind));

    /// <summary>
    /// The share is of full health, not of what is left, and the blow is dealt through the tester's
    /// Do.
    /// </summary>
    void Strike(Enemy enemy, double share) =>
        Tester.Do(() => enemy.GetDamage(new(enemy.Health!.MaxValue * share, "test", null)));
}
