/*
 * Checks with numbers that cards stay worth taking: how strong they grow, how often a gold card
 * comes, and whether a card does the damage that it names. The tests take cards by id through
 * `Tester`, then read the hero's effects, measure what a dummy has lost or look at the texts of an
 * offer. A test that wears another weapon calls NewRun first and takes its cards after that.
 * RunCards and Nearness serve the test of gold cards, where Nearness ranks the offers and the
 * highest one is taken.
 */
using Moments;

namespace Tests.Game.Boosters;

/// <summary>What keeps cards worth taking after the first hour.</summary>
public sealed class CardWorthTests : BoosterBench
{
    QuickBuff[] RunCards => Defined<QuickBuffsSet>("RunCards_Set").quickBuffs;

    [Fact]
    public void Cards_and_hearts_grow_with_every_main_weapon_and_worn_weapons_not_twice()
    {
        var weapons = Game.Get<DefinitionsProvider>().GetAllOf<WeaponDataConfigBase>();
        foreach (var main in weapons.OfType<WeaponDataConfig>())
        {
            NewRun(account => account.Wear(main.Id, Grade.Legendary));
            var effects = Hero.EffectsHolder;
            // A start value of 1 makes the result the factor itself. The worn weapons must come
            // out at exactly 1, since a factor here would count their growth a second time.
            Assert.InRange(effects.Modified(ParamType.Damage, 1, Defined<BaseWeaponCharacteristics>("Popcorn1_Atk")), 2.5, 3.2);
            Assert.InRange(effects.Modified(ParamType.HealthChangeInstantCount, 1), 2.5, 3.2);
            Assert.All(weapons, worn => Assert.Equal(1, effects.Modified(ParamType.Damage, 1, worn.Characteristics(Grade.Legendary))));
        }
    }

    /// <summary>Sixteen choices without a shuffle, from all the cards of the last episode.</summary>
    [Fact]
    public void Who_aims_at_a_gold_card_gets_one_in_most_runs()
    {
        const int Runs = 30;
        NewRun(account => account.Reach(12));
        int golden = 0;
        for (int run = 0; run < Runs; run++)
        {
            NewRun(_ => { });
            // The length differs from run to run (0, 101, 202 bytes and so on), so each run meets
            // the random numbers at another place. Without this the thirty runs would be one run
            // repeated.
            Game.Get<Random>().NextBytes(new byte[run * 101]);          // every yard of a test has the same seed
            var cards = Game.Get<QuickBuffsController>();
            // Of equally near offers MaxBy takes the first. The id loses its ending because
            // TakeCards wants names without it, such as "3_TwoForOne".
            for (int choice = 0; choice < 16; choice++)
                Tester.TakeCards(cards.TakeThreeRandom(RunCards).MaxBy(offer => Nearness(offer.Buff, cards)).Buff.Id[..^"_QB".Length]);
            if (cards.GetActiveQuickBuffs().Exists(taken => taken.Buff.isGold)) golden++;
        }
        // More than half of the runs, so 30 / 2 + 1 = 16 is the least that passes.
        Assert.InRange(golden, Runs / 2 + 1, Runs);
    }

    /// <summary>The bonuses of levels and cards are added up. A tenth that joined this sum late would be only a few percent.</summary>
    [Theory]
    [InlineData("StrongTea_Shop", ParamType.Damage), InlineData("ThickSocks_Shop", ParamType.MaxHealth)]
    [InlineData("DamageLegendary_Prop", ParamType.Damage), InlineData("HealthLegendary_Prop", ParamType.MaxHealth)]
    public void A_tenth_from_the_kiosk_or_a_pocket_is_one_of_all_that_the_hero_has(string good, ParamType type)
    {
        // The cards come first so that there is a sum of bonuses. If that stood at +100%, a tenth
        // added to it would give only 2.1 / 2 = 1.05, while a factor of its own gives 1.1 whatever
        // the cards have brought.
        Tester.TakeCards("1_Bolts", "9_Breakfast");
        double before = Hero.EffectsHolder.Modified(type, 100);
        // TryGet tells the two kinds of goods apart. A random property is given at its full stack
        // count, and Single fails if it holds more than one booster; any other id has to be a
        // buyable booster.
        if (Game.Get<DefinitionsProvider>().TryGet<RandomProperty>(good) is { } lucky)
            Give(Hero, lucky.Boosters.Single(), lucky.MaxStacksCount);
        else Give(Hero, Defined<Data.LevelData.BuyableBoosterData>(good).booster);
        Assert.Equal(1.1, Hero.EffectsHolder.Modified(type, 100) / before, 4);
    }

    [Fact]
    public void Each_Two_for_One_adds_something_to_six_shots_too()
    {
        NewRun(account => account.Wear("DoorKnocker_Wpn", Grade.Common));
        for (int taken = 0; taken < 3; taken++)
        {
            // Measured anew in each round, so the third card too must add 10 to 20 percent to what
            // the first two have made.
            double before = Volley();
            Tester.TakeCards("3_TwoForOne");
            Assert.InRange(Volley() / before, 1.1, 1.2);
        }

        // A weapon that is not ranged gives 0, and 0 / 0 is not a number, which fails the range
        // check instead of slipping through.
        double Volley() => Hero.Parameters.MainWeaponCharacteristics is RangeWeaponCharacteristic weapon
            ? Hero.Parameters.GetProjectileCount(weapon) * Hero.Parameters.GetDamage(weapon) : 0;
    }

    [Theory, InlineData("45_GoodNews", 80), InlineData("42_Cactus", 60)]
    public void A_bystander_who_bit_the_hero_feels_the_card(string card, int loss)
    {
        Tester.TakeCards(card);
        // The bite comes before the four kills. The hero strikes the new dummies and not this one,
        // so what it has lost at the end is the work of the card.
        Hit(Hero, 20, from: Dummy);
        for (int i = 0; i < 4; i++) Hit(SpawnDummy(1.5f, 3), 1000, from: Hero);
        Wait(0.1f);
        Assert.Equal(1000 - loss, Dummy.Health!.CurrentValue);
    }

    [Fact]
    public void Nagging_hurts_with_the_fifth_hit_and_grows_with_the_weapon()
    {
        NewRun(account => account.Wear("Riveter_Wpn", Grade.Epic));
        Tester.TakeCards("51_Nagging");
        var hits = new List<(string Source, double Damage)>();
        // The listener is attached before the hero may fire, so that no hit goes uncounted.
        SpawnDummy(0, 2, health: 100_000).Health!.OnTakeDamage += (damage, _, in blow) => hits.Add((blow.Source, damage));
        Tester.HoldFire(false);
        Tester.WaitUntil(() => hits.Count >= 6);
        // 70 * 1.7 = 119, give or take 1.5. Single also fails if the card has struck twice among
        // the recorded hits.
        Assert.Equal(70 * 1.7, Assert.Single(hits, hit => hit.Source == "LastStraw_Boost").Damage, 1.5);
    }

    [Fact]
    public void A_card_names_the_damage_that_it_does_with_the_worn_weapon()
    {
        NewRun(account => account.Wear("Riveter_Wpn", Grade.Legendary));
        var dummy = SpawnDummy(0, 2, health: 100_000);
        Tester.TakeCards("20_Punch");
        // Stops at the first loss, so the difference to the full health is one punch. It is
        // rounded because the card texts are searched for a whole number, and the > and < around
        // it keep 20 from matching 200.
        Tester.WaitUntil(() => dummy.Health!.CurrentValue < dummy.Health.MaxValue);
        double punch = Math.Round(dummy.Health!.MaxValue - dummy.Health.CurrentValue);
        Assert.InRange(punch, 150, 250);

        NewRun(_ => { });
        Tester.Offer("20_Punch", "5_Grenade", "51_Nagging");
        Wait();
        Assert.All(Game.Get<UiWindowsManager>().Get<ProgressionWindow>()!.Cards,
            card => Assert.Contains($">{punch}<", string.Join('\n', card.FindAll<Text>().Select(text => text.Value))));
    }

    [Fact]
    public void Cold_Shoulder_still_counts_after_Snow_Day()
    {
        Tester.TakeCards("25_Blizard", "25_Blizard", "25_Blizard", "25_BlizardEvo");
        double before = Chance();
        Tester.TakeCards("25_Blizard");
        // Single inside Chance also checks that the last card strengthens the one weapon booster
        // and does not bring a second.
        Assert.Equal(0.1, Chance() - before, 4);

        double Chance() => Assert.Single(Hero.EffectsHolder.WeaponBoosters).Chance;
    }

    [Fact]
    public void Cramming_brings_two_choices()
    {
        Tester.TakeCards("49_Cramming");
        new Pilot(Tester).PlayFor(2);
        Assert.Equal(3, Game.Get<QuickBuffsController>().TotalLvlUps);
    }

    /// <summary>The higher, the fewer cards are missing for a gold card that grows out of this one.</summary>
    int Nearness(QuickBuff card, QuickBuffsController taken)
    {
        // A gold card gets 10, the most there is, as a recipe counts here only while it still
        // lacks at least one level.
        if (card.isGold) return 10;
        // A recipe is the set of cards and levels that unlock a gold card. One that lacks two
        // levels of this card and one of another gives 10 - 3 = 7, and taking this card raises it
        // to 8. A card that no recipe still needs gets 0.
        var recipes = RunCards.Where(gold => gold.isGold).Select(gold => gold.locks.OfType<ByQuickBuffTakenLock>());
        return recipes.Where(recipe => recipe.Any(part => part.quickBuff == card && Lacking(part) > 0))
            .Select(recipe => 10 - recipe.Sum(Lacking)).DefaultIfEmpty().Max();

        // Cut at zero, so that spare levels of one card do not make up for missing levels of
        // another.
        int Lacking(ByQuickBuffTakenLock part) => Math.Max(0, part.neededLevel - taken.GetLevel(part.quickBuff!));
    }
}
