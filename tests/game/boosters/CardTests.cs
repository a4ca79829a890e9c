/*
 * Takes cards for the hero of the bench and measures their effect on her statistics or on dummies
 * around her. Her own weapon is held, so losses come from the cards alone, unless a test lets her
 * fire again. The expected numbers depend on distances and seconds as much as on the cards, since
 * the game runs only as long as a test waits. The last test puts the cards together in one long
 * fight and checks that her effects return to what they were.
 */
using Moments;

namespace Tests.Game.Boosters;

public sealed class CardTests : BoosterBench
{
    /// <summary>
    /// The last number is what a base of 100 becomes. Stacks add up instead of multiplying: two
    /// Bolts give 100 + 20 + 20 = 140, not 144. Cooldown is divided by the sum, here 1.3, and
    /// counts such as projectiles grow by whole pieces, from 100 to 102.
    /// </summary>
    [Theory]
    [InlineData("1_Bolts", 2, ParamType.Damage, 140)]
    [InlineData("2_Espresso", 2, ParamType.CooldownReduction, 100 / 1.3)]
    [InlineData("3_TwoForOne", 2, ParamType.ProjectileCount, 102)]
    [InlineData("3_TwoForOne", 2, ParamType.Damage, 80)]
    [InlineData("6_Bouncy", 3, ParamType.RicochetCount, 103)]
    [InlineData("7_LuckySock", 5, ParamType.CriticalHitChance, 140)]
    [InlineData("9_Breakfast", 5, ParamType.MaxHealth, 160)]
    [InlineData("11_Shoes", 3, ParamType.PickUpRadius, 190)]
    [InlineData("41_Stepladder", 2, ParamType.AttackDistance, 140)]
    [InlineData("48_OtherSock", 2, ParamType.CriticalHitMultiplier, 180)]
    public void A_statistic_card_stacks(string card, int times, ParamType type, double of100)
    {
        Tester.TakeCards([.. Enumerable.Repeat(card, times)]);
        Assert.Equal(of100, Hero.EffectsHolder.Modified(type, 100, Hero.Parameters.MainWeaponCharacteristics), 4);
    }

    /// <summary>Seven dummies stand in a row, 1.1 m apart, from 2 m ahead on: what the first seconds of a card take from each.</summary>
    [Theory]
    [InlineData("5_Grenade", 1, null, 2.9f, "70 70 0 0 0 0 0")]
    [InlineData("5_Grenade", 4, null, 2.9f, "154 154 0 0 0 0 0")]
    [InlineData("8_Shocker", 1, null, 2.4f, "60 60 0 0 0 0 0")]
    [InlineData("8_Shocker", 4, null, 2.4f, "60 60 60 60 60 0 0")]
    [InlineData("8_Shocker", 4, "8_ShockerEvo", 2.4f, "60 60 60 60 60 120 120")]
    [InlineData("17_Skunk", 1, null, 1.9f, "68 0 0 0 0 0 0")]
    [InlineData("17_Skunk", 3, "17_SkunkEVO", 1.9f, "304 304 0 0 0 0 0")]
    [InlineData("20_Punch", 1, null, 1.9f, "140 70 0 0 0 0 0")]       // by the second punch the row has spread towards her
    [InlineData("20_Punch", 1, "20_FirePunchEvo", 1.2f, "110 0 0 0 0 0 0")]
    [InlineData("21_Molotov", 1, null, 4.9f, "112 112 0 0 0 0 0")]
    [InlineData("21_Molotov", 3, "21_MolotovEVO", 4.9f, "315 315 315 0 0 0 0")]
    [InlineData("34_Laser", 2, null, 3.9f, "77 77 77 77 77 77 0")]
    public void An_acting_card_does_what_it_says(string card, int times, string? gold, float seconds, string losses)
    {
        // Kills the dummy of the bench, which stands 3 m ahead and would otherwise be a target
        // within the row.
        Hit(Dummy, 1000);
        // The dummies stand at 2, 3.1, 4.2 m and so on up to 8.6 m, so the number of losses above
        // zero tells how far a card reaches.
        var row = Enumerable.Range(0, 7).Select(i => SpawnDummy(0, 2 + 1.1f * i)).ToArray();
        // The gold card is taken last, after the ordinary ones it builds on.
        Tester.TakeCards([.. Enumerable.Repeat(card, times), .. gold == null ? (string[])[] : [gold]]);
        Wait(seconds);
        Assert.Equal(losses, string.Join(' ', row.Select(dummy => 1000 - dummy.Health!.CurrentValue)));
    }

    [Theory]
    [InlineData("Burn", "22_Firestarter")]
    [InlineData("Slow", "25_Blizard")]
    [InlineData("Slow", "26_VoidAura")]
    [InlineData("Slow", "5_Grenade", "5_Grenade", "5_Grenade", "5_Grenade", "5_GrenadeEvo")]
    [InlineData("Stun", "26_VoidAuraEVO")]
    [InlineData("Stun", "25_Blizard", "25_BlizardEvo")]
    [InlineData("Stun", "34_Laser", "34_Laser", "34_Laser", "34_Laser", "34_LaserEVOFreeze")]
    public void A_card_leaves_its_mark(string tag, params string[] cards)
    {
        Tester.TakeCards(cards);
        // She fires again, because some marks, such as that of Firestarter, may need a hit of
        // hers.
        Tester.HoldFire(false);
        // The highest speed allowed out of 1: none when stunned, anything below full when slowed,
        // and unchanged for other marks.
        double speed = tag switch { "Stun" => 0, "Slow" => 0.99, _ => 1 };
        Tester.WaitUntil(() => Dummy.EffectsHolder.HasBoosterWithTag(tag) && Dummy.EffectsHolder.Modified(ParamType.MoveSpeed, 1) <= speed);
        // Checked in the very step in which the mark was found, before it can wear off. Only a
        // stun takes away the attack; burning or slowed dummies keep it.
        Assert.Equal(speed > 0, Dummy.CanAttack);
    }

    [Theory]
    [InlineData("Burn", "22_FirestarterEvo", 1000)]
    [InlineData("Itch", "20_VenomPunchEvo", 100)]
    public void A_gold_card_reaches_the_neighbour(string tag, string gold, long health)
    {
        Hit(Dummy, 1000);
        // The first dummy stands where the punch lands, the neighbour about 2.2 m from it. The
        // neighbour has the usual 1000 points in both rows, so only the health of the first
        // differs.
        var (_, neighbour) = (SpawnDummy(0, 2, health), SpawnDummy(1.2f, 3.8f));
        Tester.TakeCards("20_Punch", gold);
        Tester.WaitUntil(() => neighbour.EffectsHolder.HasBoosterWithTag(tag), 20);
    }

    [Fact]
    public void Two_minutes_of_fighting_with_every_card_leave_nothing_behind()
    {
        // all but the one that waits for a choice
        var cards = Defined<QuickBuffsSet>("RunCards_Set").quickBuffs.Where(card => card.booster is not LevelUpBoosterData);
        // The last three characters of the id are cut off to get the name TakeCards expects. At
        // most four of each are taken, however many the card allows.
        Tester.TakeCards([.. cards.SelectMany(card => Enumerable.Repeat(card.Id[..^3], Math.Min(card.maxCountPerSession, 4)))]);
        var hurt = new InstantDamageHealthChangeBoosterData { amount = 20 };
        // Given to enemies by the weapon booster below: one that dies with it hurts the three
        // closest, so deaths can set off more deaths.
        var lastWord = new MobDeathBoosterData { boostersOnDeath = To(BoosterTarget.ClosestEnemies, hurt, 3) };
        BoosterEffectData[] others =
        [
            new VampireBoosterData(), new ReverseDamageBoosterData { DamagePct = 1 }, new DoubleCriticalBoosterData(),
            new CriticalBoosterData
            {
                boosters = To(BoosterTarget.AttackTarget, new ExtraDamageOnDamageReceiveBoosterData { Damage = 3, Time = 2 }),
            },
            new EnemyKilledBoosterData { boostersForTargets = To(BoosterTarget.EnemiesInRadius, hurt, 2) },
            new OnHitBoosterData { boosters = To(BoosterTarget.Player, new HotHealthChangeBoosterData()) },
            new WeaponBoosterData { chance = 0.2f, target = BoosterTarget.AttackTarget, booster = [lastWord] },
        ];
        foreach (var booster in others) Give(Hero, booster);
        Hit(Dummy, 1000);
        Wait(2);
        // all but the hits to ignore, which are used up
        var lasting = Hero.EffectsHolder.Effects.Where(effect => effect is not IgnoreDamageReceiveBooster).ToArray();
        var root = Game.Host.Scenes.Root;
        int kills = 0;
        using var listening = Game.Host.Loop.Events.Listen<EnemyKilledEvent>(_ => kills++);

        Tester.HoldFire(false);
        Tester.Do(() => Game.Get<Level>().Find<ActivationPoint>()!.Node.Active = false);       // it offers cards, and the fight would wait
        for (int second = 0; second < 120; second++)
        {
            // Given at seconds 0, 40 and 80, so the last ones have 40 s of fighting and the quiet
            // time after it to run out.
            if (second % 40 == 0) foreach (var id in (string[])["Cocoa_Boost", "LentJamLobber_Boost"])
                Give(Hero, Defined<BoosterEffectData>(id));
            // One radian more each second turns her by about 57 degrees, so she keeps walking
            // round near the same place.
            Game.Host.Input.Move = new(MathF.Cos(second), MathF.Sin(second));
            Tester.KeepCrowd(25);
            Wait(1);
        }
        Game.Host.Input.Move = default;
        Tester.Do(() =>
        {
            // Works on a copy, since killing may change the collection that is being walked
            // through.
            foreach (var enemy in Game.Get<EnemiesContainer>().GetAvailableEnemies.ToArray()) enemy.AutoKill(silently: true);
        });
        // Time for effects, puddles and auras to end with no enemy left to renew them.
        Wait(10);
        // So strong a hero may hardly have been hit, and still have hits to ignore: they are used up here.
        for (int i = 0; i < 20 && Hero.EffectsHolder.Effects.Any(effect => effect is IgnoreDamageReceiveBooster); i++)
        {
            Hit(Hero, 1);
            Wait(5);
        }

        // Makes sure there was a real fight: without enough kills the checks below would prove
        // little.
        Assert.True(kills > 300, $"only {kills} were cheered up");
        Assert.Equal(lasting, Hero.EffectsHolder.Effects);
        Assert.Equal("Riveter_Wpn", Hero.WeaponDataConfig.Id);
        // Puddles may remain in the tree as long as they are inactive.
        Assert.DoesNotContain(root.FindAll<Fleeting>(), puddle => puddle.Node.Active);
        Assert.All(root.FindAll<Enemy>(), enemy => Assert.Null(Game.Get<AuraManager>().GetAuraBoosterEffectsHolder(enemy)));

        // Ending the effects must also put out their visuals, which get 2 s to disappear.
        Tester.Do(Hero.EffectsHolder.Dispose);
        Wait(2);
        Assert.DoesNotContain(root.FindAll<BoosterVisual>(), visual => visual.Active);
    }
}
