using Moments;

namespace Tests.Game.Enemies;

/// <summary>What the Grumbles of the later episodes can do, and what a player can do about it.</summary>
public class TrickTests
{
    static double Strike(Tester tester, Enemy enemy, double damage)
    {
        double before = enemy.Health!.CurrentValue;
        tester.Do(() => enemy.GetDamage(new(damage, "test", null)));
        return before - enemy.Health.CurrentValue;
    }

    static TestGame Yard()
    {
        var game = new TestGame(new YardMoment());
        game.Tester.Truce();
        return game;
    }

    [Fact]
    public void An_owl_shields_its_neighbours_but_no_owl()
    {
        using var game = Yard();
        var tester = game.Tester;
        Enemy Stand(string kind, float z) => tester.Spawn(kind, 0, z, mind: new());
        Enemy[] foes = [Stand("KnowItAll", -6), Stand("KnowItAll", -7.8f), Stand("Snapper", -4), Stand("Snapper", 1)];
        tester.Wait(2);
        Assert.Equal([50, 50, 30, 50], foes.Select(foe => Math.Round(Strike(tester, foe, 50))));
    }

    [Fact]
    public void A_grudge_speeds_up_below_half_of_its_health()
    {
        using var game = Yard();
        var grudge = game.Tester.Spawn("Grudge", 0, -6, mind: new());
        game.Tester.Wait(2);
        Strike(game.Tester, grudge, 300);
        double calm = grudge.Parameters.MoveSpeed;
        Strike(game.Tester, grudge, 20);
        game.Tester.Wait(0.1f);
        Assert.Equal(1.8, grudge.Parameters.MoveSpeed / calm, 3);
    }

    [Theory]
    [InlineData(false, 0.72), InlineData(true, 0.62)]
    public void The_doctor_takes_six_spoonfuls_unless_he_is_caught(bool caught, double healthAfter)
    {
        using var game = Yard();
        var tester = game.Tester;
        var doctor = tester.Spawn("DrBitterpill", 0, -2);
        tester.WaitUntil(() => doctor.CurrentState is MoveToTargetAIState);
        double full = doctor.Health!.MaxValue;
        Strike(tester, doctor, full * 0.4);
        tester.WaitUntil(() => doctor.Health.CurrentValue > full * 0.61);
        if (caught) tester.Hero().Position = doctor.Position + new System.Numerics.Vector3(0, 0, 2);
        tester.Wait(9);
        Assert.Equal(healthAfter, doctor.Health.CurrentValue / full, 2);
        Assert.True(doctor.Parameters.MoveSpeed > 0);
    }

    [Theory]
    [InlineData(0, true), InlineData(1, false)]
    public void The_lighthouse_warns_of_its_beam_which_catches_only_who_stands_still(float pace, bool hurt)
    {
        using var game = new TestGame(new YardMoment());
        var tester = game.Tester;
        var hero = game.Tester.Hero();
        tester.HoldFire();
        var boss = tester.Spawn("ToldYouSo", 0, 1.5f);
        tester.WaitUntil(() => boss.CurrentState is PreparingAttackAIState);
        tester.Wait(0.3f);
        Assert.Contains(boss.FindAll<AttackIndicator>(), warning => warning.IsActivated);
        for (float time = 0; time < 5.2f; time += 1 / 60f)
        {
            var (sin, cos) = MathF.SinCos(time * pace);
            hero.Position = new(sin * 4, 0, 1.5f + cos * 4);
            tester.Wait(1 / 60f);
        }
        Assert.Equal(hurt, hero.Health!.CurrentValue < hero.Health.MaxValue);
    }

    [Theory]
    [InlineData("AdmiralGull", "GullDive_Atk"), InlineData("BrainFreeze", "HailRing_Atk"), InlineData("HomeworkHydra", "Homework1_Atk")]
    public void A_trick_lands_on_a_hero_who_does_not_dodge(string boss, string attack)
    {
        using var game = new TestGame(new YardMoment());
        var tester = game.Tester;
        var health = game.Tester.Hero().Health!;
        int damage = game.Get<DefinitionsProvider>().Get<BaseWeaponCharacteristics>(attack).Damage;
        tester.HoldFire();
        tester.Spawn(boss, 0, -2);
        tester.WaitUntil(seconds: 40, condition: () =>
        {
            double lost = health.MaxValue - health.CurrentValue;
            health.ResetToMax();
            return lost == damage;
        });
    }

    [Theory]
    [InlineData(2, 1), InlineData(3, 0.9), InlineData(5, 0.81), InlineData(9, 0.729)]
    public void Grumbles_get_tired_after_the_third_fifth_and_seventh_defeat(int defeats, double share)
    {
        var moment = new Defeated(defeats);
        using var game = new TestGame(moment);
        moment.Play(game.Tester);
        var foes = game.Get<EnemiesContainer>().GetAvailableEnemies;
        game.Tester.WaitUntil(() => foes is [{ Initialized: true }, ..]);
        var raise = game.Get<DefinitionsProvider>().Get<ParamModificatorBoosterData>("E04Health_Boost");
        Assert.InRange(foes[0].Health!.MaxValue / (70 * 1.55 * (1 + raise.value)), share - 0.01, share + 0.01);
    }

    sealed class Defeated(int defeats) : RunMoment(4)
    {
        public override void Play(Tester tester) => Enter(tester);

        public override void Prepare(Scope account)
        {
            base.Prepare(account);
            for (int i = 0; i < defeats; i++)
                account.Get<PlayerDeathCounterModule>().IncrementDeathCountOnLevel(account.Episode(4).levels[i % 3]);
        }
    }
}
