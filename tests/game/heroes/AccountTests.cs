/*
 * Follows the account's level from experience to its gifts, to the two columns of talents it opens
 * and to the statistics they change, and reads old saves. Experience is added as a resource or
 * through Account.AddExp; the level reached then decides which gifts can be claimed and which rows
 * of the first column can be bought. Each test works on one game through the properties below, so
 * what it adds or buys stays for its later steps.
 */
namespace Tests.Game.Heroes;

public sealed class AccountTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance for each test and each row of data, so none of them
    /// sees another's resources.
    /// </summary>
    readonly TestGame game = new();

    AccountProgressionModule Account => game.Get<AccountProgressionModule>();
    AccountProgressionTreeModule Tree => game.Get<AccountProgressionTreeModule>();
    GameResourcesModule Resources => game.Get<GameResourcesModule>();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The first level takes 50, so 49 gives 49 / 50 = 0.98 and 50 starts level 2 at zero. Level 60
    /// is the cap, where progress stays at 1 however much is added.
    /// </summary>
    [Theory]
    [InlineData(49, 1, 0.98f)]
    [InlineData(50, 2, 0)]
    [InlineData(185, 3, 0.5f)]
    [InlineData(1_000_000, 60, 1)]
    public void Experience_becomes_levels_with_one_event_and_is_never_stored(int exp, int level, float progress)
    {
        var told = new List<AccountLvlUpEvent>();
        using var listening = game.Get<EventBroker>().Listen<AccountLvlUpEvent>(told.Add);
        Resources.Add("AccountProgressionExpRes", exp);
        Assert.Equal((level, progress, 0),
            (Account.CurrentLevel, Account.NormalizedProgressToNextLevel, Resources.Count("AccountProgressionExpRes")));
        // However many levels are passed at once, one event tells the first and the last. Without
        // a new level there is none.
        Assert.Equal(level == 1 ? [] : [new(1, level)], told);
    }

    [Fact]
    public void Every_level_pays_its_gifts_once()
    {
        var gifts = game.Get<AccountPerLvlRewardsModule>();
        int before = Resources.Count("Coins_Res");
        // 130 experience reaches level 3. Levels 2 and 3 pay 140 and 160 coins, after which the
        // answer is the next level, 4, with no gift.
        Account.AddExp(130);
        while (gifts.CanClaimAnyRewards) gifts.GetRewards();
        Assert.Equal((4, null), gifts.GetRewards());
        Assert.Equal(before + 140 + 160, Resources.Count("Coins_Res"));
    }

    [Fact]
    public void The_account_level_opens_the_rows_of_the_first_column_only()
    {
        Assert.False(Tree.Upgrade(TreeType.Second));
        Resources.Add("Coins_Res", 5000);
        Resources.Add("Crystals_Res", 110);
        // At account level 1 two talents can be bought. The third belongs to the row of level 2
        // and is refused until the 50 experience below, though coins are left.
        Assert.Equal([true, true, false], [Tree.Upgrade(TreeType.First), Tree.Upgrade(TreeType.First), Tree.Upgrade(TreeType.First)]);
        Assert.True(Tree.GetCurrProgress(TreeType.First) is { Level: 2, Bought: 0, Available: false, NextLevel: 2 });
        Assert.Equal([true, true], [Tree.Upgrade(TreeType.Second), Tree.Upgrade(TreeType.Second)]);
        Assert.False(Tree.CanAnyUpgrade);
        Account.AddExp(50);
        Assert.True(Tree.Upgrade(TreeType.First));
        // A talent of the first column counts 1 and one of the second 2, so three and two make 7.
        Assert.Equal(3 + 2 * 2, Tree.GetUpgradedPower());
    }

    [Fact]
    public void A_way_out_of_the_ladder_is_taken_only_while_its_lock_is_open()
    {
        var windows = game.Get<UiWindowsManager>();
        var opened = new List<string>();
        game.Tester.Do(() => windows.Show<AccountProgressionTreeWindow>());
        // One button after the other in the same window: the first must leave it open, as the
        // second still needs it, and only the second runs its action and closes it.
        foreach (var (name, condition) in new (string, Data.Locks.Lock?)[]
        {
            ("locked", new ByAccountLvlLockCondition { lvl = 9 }), ("open", null)
        })
        {
            game.Tester.Wait();
            game.Tester.Do(() => windows.Get<AccountProgressionTreeWindow>()!.ShowButtonConfirmation(
                game.Tester.Find<LevelAbilityTemplate>(), new("shop", "talents_title", condition, () => opened.Add(name))));
            game.Tester.Wait();
            game.Tester.Tap("Go");
        }
        Assert.Equal(["open"], opened);
        Assert.False(windows.IsActive<AccountProgressionTreeWindow>());
    }

    [Fact]
    public void Old_saves_get_their_second_column_paid_back_and_their_hero_levels_summed()
    {
        var migrator = game.Get<StatesMigrator>();
        var serializer = game.Get<StatesSerializer>();
        int before = Resources.Count("Crystals_Res");
        T Read<T>(string text) => serializer.Deserialize<T>(migrator.ProcessMigration<T>(text));
        // Reading has a side effect here: the second column is set to 0, and its price of 110
        // crystals is added to what the player holds.
        Assert.True(Read<AccountProgressionTreeModuleState>("""{ "firstLvl": 4, "secondLvl": 3 }""") is { firstLvl: 4, secondLvl: 0 });
        Assert.Equal(before + 110, Resources.Count("Crystals_Res"));
        var heroes = Read<Meta.SkinsProgression.SkinsProgressionState>(
            """{ "Data": { "Otto_Hero": { "Evolve": 2, "Level": 3 }, "Penny_Hero": { "Level": 3 } } }""");
        // Each star becomes ten levels: 2 * 10 + 3 = 23. A hero with no star in the save keeps his
        // 3.
        Assert.Equal([23, 3], heroes.Data.Values.Select(entry => entry.Level));
    }

    /// <summary>
    /// Talents of the same kind multiply: two for damage give 100 * 1.02 * 1.02 = 104.04. Armor
    /// comes from the second column only, so 40 of the first leave it at 100. The cooldown is
    /// divided by 1.05 twice, to about 90.7.
    /// </summary>
    [Theory]
    [InlineData(ParamType.Damage, 3, 0, 104.04)]
    [InlineData(ParamType.MaxHealth, 3, 0, 102)]
    [InlineData(ParamType.Armor, 40, 2, 100)]
    [InlineData(ParamType.Armor, 0, 8, 108)]
    [InlineData(ParamType.CooldownReduction, 0, 10, 100 / 1.05 / 1.05)]
    public void Bought_talents_change_their_statistic(ParamType type, int first, int second, double expected)
    {
        Tree.HackUpgrade(TreeType.First, first);
        Tree.HackUpgrade(TreeType.Second, second);
        Assert.Equal(expected, Tree.Modified(type, 100), 6);
    }
}
