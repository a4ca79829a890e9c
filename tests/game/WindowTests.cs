/*
 * Opens windows in a running game, drives them through Tester by taps and direct changes, and
 * compares what they show or permit with what the rules say. A test first arranges the account or
 * the resources, then opens the window, acts, and lets a wait pass where the interface has to
 * catch up. Expected words come from the localization manager where a label is translated, so the
 * tests look for the same text the player would read.
 */
using Moments;
using Tests.Game.Economy;

namespace Tests.Game;

/// <summary>What windows make of the rules: which good a button sells, what it offers, and what is said beside it.</summary>
public sealed class WindowTests : EconomyTest
{
    Tester Tester => Game.Tester;
    Scope Account => Game.Host.Scenes.Scope;
    /// <summary>
    /// Leaves out text that is inactive in the tree, so a count of words is a count of visible
    /// labels.
    /// </summary>
    static string[] Words(Element part) => [.. part.FindAll<Text>().Where(text => text.ActiveInTree).Select(text => text.Value)];

    [Fact]
    public void Each_hero_for_sale_has_a_button_of_his_own()
    {
        // The preview starts on Mira, so finding Fern_Shop at the end proves that the tap changed
        // the shop button.
        var window = Tester.Open<SkinSelectWindow>(w => w.PreviewSkin = Tester.Def<PlayerData>("Mira_Hero"));
        Tester.Tap(Tester.Reveal(window.CardOf(Tester.Def<PlayerData>("Fern_Hero"))!));
        Tester.Wait();
        Assert.Equal("Fern_Shop", Tester.Find<BaseMetaShopElement>().Item!.Id);
    }

    [Fact]
    public void The_games_own_letter_is_paid_without_a_server()
    {
        Game.Get<LocalMailModule>().PostUnclaimed([Reward(Coins, 5)]);
        // Counted after posting and before claiming: coins paid too early would already be in this
        // number, and the difference would fall short of 5.
        int before = Ledger.Count(Coins);
        Tester.Open<MailPanel>();
        Tester.Tap(Tester.Find<MailPreview>());
        Tester.Wait();
        Tester.Tap("CLAIM");
        Assert.Equal(5, Ledger.Count(Coins) - before);
        Game.TakeFaults();
    }

    [Fact]
    public void Merge_all_is_for_what_the_tab_lists()
    {
        Account.OpenSlots();
        Account.Give("OvenGlove_Gad", count: 4);
        var window = Tester.Open<MergeWindow>();
        var button = Tester.FindButton(Game.Get<ILocalizationManager>().Localize("bench_merge_all"));
        Assert.True(button.Interactable);
        // The gloves are not main weapons, so this tab leaves nothing to merge. The button found
        // earlier is asked again and must have changed by itself.
        Tester.Do(() => window.Find<SortToggles>()!.Current = EquipType.MainWeapon);
        Tester.Wait();
        Assert.False(button.Interactable);
    }

    [Fact]
    public void Only_energy_that_grows_back_counts_down_and_the_next_comes_before_the_last()
    {
        var view = Tester.Find<GameResourceView>(view => view.TooltipDataList == Res(Energy));
        Tester.Wait();
        int whenFull = Words(view).Length;
        Tester.Spend(Energy, 15);
        Tester.Wait();
        // Full energy shows one text, the amount; after 15 are spent a second one, the countdown,
        // joins it.
        Assert.Equal((1, 2), (whenFull, Words(view).Length));

        var window = Tester.Open<BuyRestorableResourceWindow>(w => w.SetParameters((RestorableGameResource)Res(Energy)));
        var refills = Game.Get<RestorableResourcesModule>();
        string Written(TimeSpan time) => window.Canvas!.Texts.Write(time);
        string next = Written(refills.GetTimeToRefresh((RestorableGameResource)Res(Energy)));
        string last = Written(refills.GetTimeToFull((RestorableGameResource)Res(Energy)));
        Assert.Contains(string.Format(Game.Get<ILocalizationManager>().Localize("refill_countdown"), next, last), Words(window));
    }

    [Fact]
    public void A_grade_is_picked_without_what_is_starred()
    {
        Account.Give("RubberDuck_Extra", Grade.Rare);
        // Two rare ducks are owned and one is starred, so picking the grade must give x1 and not
        // x2.
        Game.Get<EquipmentModule>().AddToStarred(Account.Give("RubberDuck_Extra", Grade.Rare).Guid);
        var window = Tester.Open<ExtraItemDisassembleWindow>();
        Tester.Tap(Game.Get<ILocalizationManager>().Localize(Grade.Rare.GetLocalizationKey()));
        Assert.Contains("x1", Words(window));
    }

    [Fact]
    public void Who_cannot_pay_for_a_level_is_told_by_its_button()
    {
        Account.OpenSlots();
        var weapon = Game.Get<EquipmentModule>().GetEquippedWeapons().First();
        var item = weapon.inventoryData!.ItemData;
        var window = Tester.Open<WeaponUpgradeWindow>(w => w.SetParameters(weapon, canEquip: false));
        // Establishes that the level really is too dear; without this the pressable button below
        // would prove nothing.
        Assert.Equal(UpgradeRefusal.NotEnough, Game.Get<CanUpgradeHelper>().ProgressionOf(item)!.GetRefusal(item));
        Assert.True(((Button)window.UpgradeButton).Interactable);
    }
}
