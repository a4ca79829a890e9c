/*
 * Stages short scenes in the yard, each for one enemy's special behaviour, and reads the outcome
 * from health, speed, state or the list of enemies. Yard gives a game under truce for tests in
 * which the hero is only a bystander; the others build their own and merely hold her fire, because
 * there the enemy must attack. Strike deals damage straight to an enemy and tells how much got
 * through. The last test starts in a real episode instead, with defeats written into the account
 * beforehand.
 */
using Moments;

namespace Tests.Game.Enemies;

/// <summary>What single Grumbles can do, and what a player can do about it.</summary>
public class TrickTests
{
    /// <summary>
    /// Measures the health that is really gone, so a shield shows up as a smaller result than the
    /// damage dealt. The blow has no attacker.
    /// </summary>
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
        Enemy SpawnDummy(string kind, float z) => tester.Spawn(kind, 0, z, mind: new());
        // The first Snapper stands 2 from the nearer owl and loses 30 of 50; the second stands 7
        // away and loses all 50. The owls are just 1.8 apart and still take the full blow. With
        // empty minds they all keep their places.
        Enemy[] foes = [SpawnDummy("KnowItAll", -6), SpawnDummy("KnowItAll", -7.8f), SpawnDummy("Snapper", -4), SpawnDummy("Snapper", 1)];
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
        // The speed is read between the two blows, so the 1.8 is measured against this enemy's own
        // pace and does not depend on its data.
        double calm = grudge.Parameters.MoveSpeed;
        Strike(game.Tester, grudge, 20);
        game.Tester.Wait(0.1f);
        Assert.Equal(1.8, grudge.Parameters.MoveSpeed / calm, 3);
    }

    [Fact]
    public void A_Gossip_pops_into_three_Fidgets_that_the_stage_waits_for()
    {
        using var game = Yard();
        var tester = game.Tester;
        var gossip = tester.Spawn("Gossip", 0, 0);
        tester.WaitUntil(() => gossip.Initialized);
        Strike(tester, gossip, gossip.Health!.MaxValue);
        tester.Wait(1.5f);
        var foes = game.Get<EnemiesContainer>();
        Assert.Equal(3, foes.GetAvailableEnemies.Count(foe => foe.Template == tester.Template("Fidget")));
        // The total is also 3, so the Gossip itself no longer counts and the stage waits for the
        // Fidgets alone.
        Assert.Equal(3, foes.EnemiesCount);
    }

    /// <summary>Also before its second beam, and when it was frozen while it warned.</summary>
    [Fact]
    public void Red_Tape_shows_its_beam_for_a_second_before_it_hurts()
    {
        using var game = new TestGame(new YardMoment());
        var tester = game.Tester;
        var health = tester.Hero().Health!;
        tester.HoldFire();
        var tape = tester.Spawn("RedTape", 0, 0);
        tester.WaitUntil(() => tape.CurrentState is PreparingAttackAIState);
        tester.Wait(1);
        Assert.Equal(health.MaxValue, health.CurrentValue);
        tester.WaitUntil(() => health.CurrentValue < health.MaxValue, seconds: 3);

        tester.WaitUntil(() => tape.CurrentState is PreparingAttackAIState);
        // Freezes it in the middle of its second warning. Health is not filled up after the first
        // beam, so from here on the loss is measured against a fresh reading.
        tester.Do(() => tape.AddEffect(game.Get<DefinitionsProvider>().Get<ParamModificatorBoosterData>("Frozen_Boost")));
        var before = health.CurrentValue;
        // Once it can attack again, a whole further second must pass without harm: the time it
        // warned before the frost does not count.
        tester.WaitUntil(() => tape.CanAttack);
        tester.Wait(1);
        Assert.Equal(before, health.CurrentValue);
        tester.WaitUntil(() => health.CurrentValue < before, seconds: 3);
    }

    [Fact]
    public void Who_is_frozen_with_his_arms_up_lets_them_sink()
    {
        using var game = new TestGame(new YardMoment());
        var tester = game.Tester;
        tester.HoldFire();
        var huff = tester.Spawn("Huff", 0, 0);
        List<string> heard = [];
        // The frost must fall after the blow has begun and before it lands, hence the wait for
        // IsAttacking and a mere 0.2 s more.
        tester.WaitUntil(() => huff.MainWeapon is { IsAttacking: true });
        tester.Wait(0.2f);
        tester.Do(() => huff.AddEffect(game.Get<DefinitionsProvider>().Get<ParamModificatorBoosterData>("Frozen_Boost")));
        // Listens from the frost on until he can attack again. A "slam" in that time would mean
        // that the old blow was carried on.
        huff.Find<Model>()!.ClipEvent += heard.Add;
        tester.WaitUntil(() => huff.CanAttack);
        Assert.DoesNotContain("slam", heard);
    }

    /// <summary>
    /// Each step takes a tenth of what is left: 0.9, then 0.9 * 0.9 = 0.81, then 0.729. Two defeats
    /// are too few for the first step, and nine give no more than the three steps.
    /// </summary>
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
        // Both raises are multiplied into the expected health, so that the quotient below leaves
        // the share alone. The enemy must have appeared before its maximum is read.
        double usual = foes[0].EnemyCharacteristics.MaxHealth * 1.55 * (1 + raise.value);
        Assert.InRange(foes[0].Health!.MaxValue / usual, share - 0.01, share + 0.01);
    }

    sealed class Defeated(int defeats) : RunMoment(4)
    {
        public override void Play(Tester tester) => Enter(tester);

        /// <summary>
        /// Spreads the defeats over the first three levels: five become 2, 2 and 1. No level alone
        /// gets more than three, so a share of 0.81 can come only from their sum. It has to happen
        /// here, ahead of the battle whose enemies it weakens.
        /// </summary>
        public override void Prepare(Scope account)
        {
            base.Prepare(account);
            for (int i = 0; i < defeats; i++)
                account.Get<PlayerDeathCounterModule>().IncrementDeathCountOnLevel(account.Episode(4).levels[i % 3]);
        }
    }
}
