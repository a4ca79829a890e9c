/*
 * Checks each later hero's special gift in a running battle, with and without the stars that
 * improve it. Become starts a new run with the hero at the wanted stars, and must come first,
 * because the dummies and the Hero used afterwards belong to that run. Blows are then dealt by
 * held fire or by Hit, and the result is read from health, shields and effects.
 */
using Moments;
using Tests.Game.Boosters;

namespace Tests.Game.Heroes;

/// <summary>The heroes who join after Otto do what their pages say.</summary>
public sealed class CrewTests : BoosterBench
{
    [Theory, InlineData(0, 2), InlineData(2, 3)]
    public void Miras_critical_hits_spark_to_neighbours(int stars, int neighbours)
    {
        Become("Mira_Hero", stars);
        // Five in a line, 1.3 apart, with so much health that none dies before the hurt ones are
        // counted.
        var row = Enumerable.Range(0, 5).Select(i => SpawnDummy(0, 2 + 1.3f * i, health: 100_000)).ToArray();
        Tester.HoldFire(false);
        // The second dummy is hurt when a spark reaches it. The short wait gives the other sparks
        // time to land, and the sum counts the first dummy along with its neighbours.
        Tester.WaitUntil(() => IsHurt(row[1]), seconds: 40);
        Wait(0.1f);
        Assert.Equal(1 + neighbours, row.Count(IsHurt));
    }

    [Theory, InlineData(0, 2), InlineData(3, 3)]
    public void Ferns_crows_fight_in_every_stage(int stars, int crows)
    {
        Become("Fern_Hero", stars);
        NextStage();
        Tester.HoldFire();
        var foe = SpawnDummy(0, 4);
        string? hitBy = null;
        foe.Health!.OnTakeDamage += (_, _, in blow) => hitBy = blow.UnitDamageTag;
        Tester.WaitUntil(() => IsHurt(foe));
        Assert.Equal("Crow", hitBy);        // a drone's would count for the drones' might
        Assert.Equal(crows, Game.Get<EnemiesContainer>().GetAvailableAllies.Count);
    }

    [Theory, InlineData(0, 0.2), InlineData(1, 0.3)]
    public void Purls_wool_shields_her_slows_the_biter_and_leaves_room_for_an_umbrella(int stars, double shield)
    {
        Become("Purl_Hero", stars);
        var biter = SpawnDummy(0, 2);
        var health = Hero.Health!;
        Assert.Equal(shield * health.MaxValue, health.ShieldsMaxValue, 1.0);
        // The shield takes the whole blow, so health stays full, while the biter is hurt and
        // slowed.
        Hit(Hero, 100, from: biter);
        Assert.Equal(health.MaxValue, health.CurrentValue);
        Assert.True(IsHurt(biter) && biter.EffectsHolder.HasBoosterWithTag("Slow"));
        Tester.TakeCards("10_Umbrella");
        Wait();
        // Shields add up as shares of full health: 0.2 from the wool and 0.2 from the umbrella
        // allow 0.4.
        Assert.Equal((shield + 0.2) * health.MaxValue, health.ShieldsMaxValue, 1.0);
    }

    [Theory, InlineData(0, 5), InlineData(3, 4)]
    public void Sir_Waddle_quacks_after_so_many_hits_and_has_one_spare_life_a_run(int stars, int hits)
    {
        Become("Waddle_Hero", stars);
        NextStage();
        Assert.Equal(1, Game.Get<BattleRunData>().freeRevives);
        var near = SpawnDummy(0, 3);
        var far = SpawnDummy(0, 7);
        // Looked at before each blow, so a stun that came too early would fail as well. Only the
        // last blow brings it, and it reaches the dummy at 3 but not the one at 7.
        for (int i = 0; i < hits; i++)
        {
            Assert.False(near.EffectsHolder.HasBoosterWithTag("Stun"));
            Hit(Hero, 30);
        }
        Assert.Equal((true, false), (near.EffectsHolder.HasBoosterWithTag("Stun"), far.EffectsHolder.HasBoosterWithTag("Stun")));
    }

    static bool IsHurt(Unit unit) => unit.Health!.CurrentValue < unit.Health.MaxValue;

    void Become(string id, int stars) => NewRun(account =>
    {
        account.Recruit(id);
        // Ten levels make a star: for 2 stars the steps run from 0 through 20. With no stars the
        // loop is skipped, and the hero stays as recruited.
        for (int level = 0; stars > 0 && level <= stars * 10; level++) Veteran.RaiseHero(account, level);
    });
}
