/*
 * Checks how loot is rolled, thrown, left lying and collected, through the drop controller and the
 * events that a fight would publish. The tests drop something near the hero or 7 m away, let time
 * pass, and look at the active pick-ups in `Lying` and at what the hero gained. Places far from
 * her keep loot on the ground until it is called, while loot dropped at her feet is taken by
 * itself.
 */
namespace Tests.Game.Units;

public class DropTests : Yard
{
    /// <summary>
    /// Collected and expired pick-ups may stay in the scene switched off, so only active ones count
    /// as lying.
    /// </summary>
    GameResourceObject[] Lying => [.. Game.Host.Scenes.Root.FindAll<GameResourceObject>().Where(o => o.Active)];

    /// <summary>
    /// Independent rolls at 0.3 would stray by about 4.6 from 30 in a hundred kills. The range of
    /// 29 to 31 therefore holds only if the controller remembers earlier rolls.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0.3f, 29, 31)]
    [InlineData(1, 100, 100)]
    public void Luck_evens_out_over_the_kills_of_a_kind(float chance, int least, int most) =>
        Assert.InRange(Enumerable.Range(0, 100)
            .Count(_ => Game.Get<DropSpawnController>().Roll(Hero.Characteristics, chance)), least, most);

    [Fact]
    public void Loot_lands_near_its_place_and_waits_until_it_is_called()
    {
        var place = Hero.Position + new Vector3(0, 0, -7);
        var run = Game.Get<BattleRunData>();
        var more = new Leveling.RewardMult { GameResourceBase = Data<GameResourceBase>("Coins_Res"), Multiplier = 1.5f };
        run.Begin(run.Entry with { rewardsMultipliers = [more] });
        // Read after the run has begun, so that the difference at the end comes from the loot
        // alone.
        int before = Game.Get<GameResourcesModule>().Count("Coins_Res");
        Game.Tester.Do(() => Hero.Publish(new ResourceDropEvent(Data<DropData>("Luggage_Drop"), place)));
        Wait(3);
        Assert.Equal(5, Lying.Length);
        Assert.All(Lying, coin => Assert.True(coin is { IsDropping: false, Position.Y: 0 } && Vector3.Distance(coin.Position, place) < 3));
        Hero.Publish(new ForceCollectResourceEvent());
        Wait(1);
        Assert.Empty(Lying);
        // Five coins are worth 7 each with the multiplier in force, a gain of 35.
        Assert.Equal(before + 5 * 7, Game.Get<GameResourcesModule>().Count("Coins_Res"));
    }

    [Fact]
    public void A_pick_up_that_ran_out_forgets_who_was_to_pay_for_it()
    {
        // Lives for 0.2 s, so the wait of 0.3 s below lets it run out without being collected.
        var brief = new GameResourceObjectData { shape = "bolt", lifeTime = 0.2f };
        var loot = new DropData { DropSettings = [new() { DropSet = new() { Variants = [new() { Items = [new() { Item = brief }] }] } }] };
        int paid = 0;
        Game.Tester.Do(() => Game.Get<DropSpawnController>().Drop(loot, Hero.Position + new Vector3(0, 0, -7)));
        // `Assert.Single` returns the one pick-up, and the payer is set on that object. If the
        // object serves the second drop as well, a payer left on it would be called and `paid`
        // would become 1.
        Assert.Single(Lying).Payer = _ => paid++;
        Wait(0.3f);
        Game.Tester.Do(() => Game.Get<DropSpawnController>().Drop(loot, Hero.Position));
        Hero.Publish(new ForceCollectResourceEvent());
        Wait(1);
        Assert.Equal((0, 0), (paid, Lying.Length));
    }

    [Fact]
    public void Locked_sets_are_left_out_and_what_lies_within_reach_comes_by_itself()
    {
        // One variant with one item leaves nothing to chance.
        DropData.DropSetSettings Set(string item, Data.Locks.Lock? condition = null) =>
            new() { Lock = condition, DropSet = new() { Variants = [new() { Items = [new() { Item = Data<DropItemData>(item) }] }] } };
        var loot = new DropData
        {
            DropAll = true, DropSettings = [Set("Heart_Pick"), Set("Coin_Pick", new ByMoveBarMaxReachedLock()), Set("Gem3_Pick")],
        };
        int missing = Game.Get<ExperienceController>().ExpToNextLevelLeft;
        // Makes room for the heart: 1000 - 100 leaves 900, and 60 healed points give the 960
        // below. At full health the healing could not be seen.
        Hit(100);
        Game.Tester.Do(() => Game.Get<DropSpawnController>().Drop(loot, Hero.Position));
        // Two of three, since the lock on the coin is not met. This is checked before time passes
        // and the hero takes them.
        Assert.Equal(2, Lying.Length);
        Wait(1);
        Assert.Equal((960, missing - 3), (Health.CurrentValue, Game.Get<ExperienceController>().ExpToNextLevelLeft));
    }

    [Fact]
    public void Loot_that_is_thrown_against_a_wall_comes_down_in_front_of_it()
    {
        var place = Hero.Position + new Vector3(0, 0, -7);
        // The wall is 0.4 m thick with its middle 1 m behind the drop place, and the loot is
        // thrown at a point 4 m behind that place, so its straight way leads through the wall.
        Game.Host.Scenes.Root.Add(new SceneObject { box = new(8, 6, 0.4f) }.Create()).Position = place - Vector3.UnitZ;
        Game.Tester.Do(() => Hero.Publish(new ResourceDropEvent(Data<DropData>("Luggage_Drop"), place, place - 4 * Vector3.UnitZ)));
        Wait(3);
        // Needed because `Assert.All` passes on an empty list.
        Assert.NotEmpty(Lying);
        Assert.All(Lying, coin => Assert.True(coin is { IsDropping: false, Position.Y: 0 } && coin.Position.Z > place.Z - 1));
    }
}
