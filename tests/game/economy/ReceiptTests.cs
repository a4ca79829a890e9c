/*
 * Tests rewards from the ledger to the windows that show them. Callbacks count how often a caller
 * is told, and the tests compare that count before and after a window closes, with a wait between
 * so that time alone cannot trigger it. Further cases cover the pictures and names of a reward,
 * the confirmed purchase, and rewards whose definition or sprite is missing.
 */
namespace Tests.Game.Economy;

/// <summary>What is handed over, and what the player is told of it.</summary>
public class ReceiptTests : EconomyTest
{
    [Fact]
    public void Items_arrive_one_by_one_and_unseen_and_a_silent_removal_tells_nobody()
    {
        var unseen = Game.Get<UnSeenResourcesModule>();
        var heard = Record<UnSeenChangedEvent>();
        // A weapon does not stack, so a reward of 2 becomes two rows of 1 with a Guid each. The
        // coins stack and bring no row.
        var rows = Ledger.AddRangeUnStackable([Reward(Weapon, 2), Reward(Coins, 5)]);
        Assert.Equal("1 Riveter, 1 Riveter", Describe([.. rows]));

        unseen.Remove(rows[0].Guid);
        Assert.Equal([false, true], rows.Select(row => unseen.HasNew(item => item == row.Guid)));
        // Two events are expected for the whole sequence, although two weapons arrived and one was
        // removed, so not each of these steps is announced.
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void A_single_reward_is_shown_and_its_caller_is_told_once_it_was_seen()
    {
        int seen = 0;
        Game.Tester.Do(() => Game.Get<UiWindowsManager>().Show<RewardsWindow>(w => w.SetParameters(Reward(Weapon), () => seen++)));
        // Two seconds on the screen do not count as seen; the callback waits for the player to go
        // back.
        Game.Tester.Wait(2);
        Assert.Equal(0, seen);
        Game.Tester.Back();
        Assert.Equal(1, seen);
        Assert.Equal((true, false), (WeaponRewardPopup.ShouldShow(Reward(Weapon)), WeaponRewardPopup.ShouldShow(Reward(Coins))));
    }

    [Fact]
    public void A_weapon_may_have_a_name_and_a_picture_for_its_card_and_an_icon_without_a_frame()
    {
        var usual = (WeaponDataConfig)Reward(Weapon).resource;
        // The gameplay fields are borrowed from the usual weapon, so this one differs in its name
        // and pictures.
        var reward = new ResourceRewardData(new WeaponDataConfig
        {
            weaponCharacteristics = usual.weaponCharacteristics,
            weaponPrefab = usual.weaponPrefab, mightGradeSettingsConfig = usual.mightGradeSettingsConfig,
            nameOf = "Old Betsy", progressionSprite = "gift", clearIcon = "check",
        }, 1);
        var screen = Game.Get<UiWindowsManager>().Top!;
        var popup = screen.Add(new WeaponRewardPopup());
        var cell = screen.Add(new ResourceItemView { ShowsClearIcon = true });
        // The cell is filled by the give callback, so the last check also proves that Animate has
        // called it.
        Game.Tester.Do(() => popup.Animate(reward, give: () => cell.Setup(reward)));
        Assert.Contains(popup.FindAll<Text>(), text => text.Value == "Old Betsy");
        Assert.Contains(popup.FindAll<Picture>(), picture => picture.Art == "gift");
        Assert.Contains(cell.FindAll<Picture>(), picture => picture.Art == "check");
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void A_thing_that_is_bought_for_good_is_confirmed_and_needs_its_whole_price(int lacking, bool sold)
    {
        var item = Game.Get<DefinitionsProvider>().Get<BuyableLocksDefs>("Deckchairs_Buy");
        var windows = Game.Get<UiWindowsManager>();
        var cost = item.Price.Price[0];
        // Brings the balance to the price less lacking, whatever the player starts with. At a
        // price of 50 with 10 held and 1 lacking it adds 39, which leaves 49.
        Ledger.Add(cost.Res, (int)cost.Count - lacking - Ledger.Count(cost.Res));
        Assert.Equal(sold, Game.Get<GameResourcesModuleWithExchange>().Has(cost));
        Game.Tester.Do(() => windows.Show<SingleBuyWindow>(w => w.SetParameters(item, "shop_title", "claim", "shop_title")));
        Game.Tester.Wait();
        Game.Tester.Tap(Game.Get<ILocalizationManager>().Localize("claim"));
        // A sale takes the whole price and closes the window. A refusal leaves both the money and
        // the window.
        Assert.Equal((sold, !sold), (Ledger.Count(cost.Res) == 0, windows.IsActive<SingleBuyWindow>()));
    }

    [Fact]
    public void An_advertisement_for_energy_is_due_again_after_its_interval()
    {
        var refills = Game.Get<RestorableResourcesModule>();
        Game.Tester.Do(() => refills.AddByAd(refills.Energy));
        Assert.False(refills.IsTimeToRefreshAdRecoveryPoint(refills.Energy));
        var clock = Game.Get<ITimeProvider>();
        // Sets the clock to the moment that the module itself gives, so the test holds for any
        // interval and the point is due at that very moment.
        clock.SyncTime(SystemTimer.GetTicks(), refills.GetRefreshTimeForAdRecoveryPoint(refills.Energy));
        Assert.True(refills.IsTimeToRefreshAdRecoveryPoint(refills.Energy));
    }

    [Fact]
    public void The_ceiling_of_boss_coins_stops_at_the_first_closed_lock()
    {
        var config = new Data.BossRush.BossCoinsConfig
        {
            gameResource = Res(Coins), coinsMaximums = [new(5, Open), new(9, Closed), new(20, Open)],
        };
        // The walk ends at the closed 9, so the open 20 behind it does not count and 5 remains.
        Assert.Equal(5, config.GetCoinsMaximum(Game.Get<LocksResolver>()));
    }

    [Fact]
    public void The_window_of_lucky_things_tells_each_of_its_callers_once_when_it_closes()
    {
        var windows = Game.Get<UiWindowsManager>();
        int seen = 0;
        // The second Show finds the window open. It must keep the first caller's callback beside
        // its own, so one closing brings seen to 2.
        for (int i = 0; i < 2; i++)
            Game.Tester.Do(() => windows.Show<UI.Inventory.ExtraItemRewardsWindow>(w => w.SetParameters([Reward(Coins)], () => seen++)));
        Game.Tester.Wait(2);
        Assert.Equal(0, seen);
        Game.Tester.Do(windows.Hide<UI.Inventory.ExtraItemRewardsWindow>);
        Game.Tester.Wait(1);
        Assert.Equal(2, seen);
    }

    [Fact]
    public void A_weapons_card_is_due_to_leave_only_while_it_is_open()
    {
        var popup = Game.Get<UiWindowsManager>().Show<InfoWindow>().Add(new WeaponRewardPopup { NeedClose = true });
        // The request made before the card opens is kept but not yet reported. It shows after
        // Animate, and closing uses it up, so the second Animate begins without it.
        Assert.False(popup.NeedClose);
        Game.Tester.Do(() => popup.Animate(Reward(Weapon), () => { }));
        Assert.True(popup.NeedClose);
        Game.Tester.Do(() => popup.CloseAnimation());
        Game.Tester.Wait(1);
        Game.Tester.Do(() => popup.Animate(Reward(Weapon), () => { }));
        Assert.False(popup.NeedClose);
    }

    [Theory, InlineData(Weapon, 1, Grade.Epic), InlineData("Gone_Wpn", 0, Grade.Common)]
    public void A_reward_by_its_id_is_one_of_that_or_nothing(string id, int count, Grade grade)
    {
        // An unknown id gives a count of 0, no resource and the Common grade, although Epic was
        // asked for, so callers can tell it by the missing resource.
        var reward = new ResourceRewardData(Game.Get<DefinitionsProvider>(), id, Grade.Epic);
        Assert.Equal((count, grade, count > 0), (reward.Count, reward.Grade, reward.resource != null));
    }

    [Theory, InlineData("lock", "lock", 0), InlineData(null, "coin", 1)]
    public void What_has_no_picture_for_being_locked_shows_its_own_with_a_warning(string? sprite, string shown, int warnings)
    {
        // A log of its own keeps this warning apart from the game's log. With no inactiveSprite
        // the plain icon is used and one warning is written.
        var log = new Log();
        var lines = new List<LogLine>();
        log.Written += lines.Add;
        Assert.Equal(shown, new ResourceRewardData(new GameResource { icon = "coin", inactiveSprite = sprite }, 1).InactiveIcon(log));
        Assert.Equal(warnings, lines.Count(line => line.Kind == LogKind.Warning));
    }
}
