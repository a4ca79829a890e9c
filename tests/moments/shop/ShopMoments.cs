/*
 * Holds the helpers for shopping and the moments that take place in the shop, the club and the
 * offers. CustomerMoment prepares an account with the town and its shelves open, and each moment
 * then closes the pop-ups and goes its own way. Open, ButtonFor, BuyInStore and TakeRewards form
 * the usual path: show a window, scroll to an item, pay, and clear away what was won. They work on
 * the running game through Tester, and keep no state of their own.
 */
namespace Moments;

public static class Shopping
{
    /// <summary>
    /// The id must belong to a definition of type T: "Mira_Hero" is asked for as PlayerData, for
    /// example.
    /// </summary>
    public static T Def<T>(this Tester tester, string id) where T : class => tester.Get<DefinitionsProvider>().Get<T>(id);

    /// <summary>
    /// Shows the window directly, without the taps a player would need. `set` is passed to Show for
    /// windows that need parameters. The waits let earlier changes settle, and then the new window
    /// appear, before it is looked up.
    /// </summary>
    public static T Open<T>(this Tester tester, Action<T>? set = null) where T : Window, new()
    {
        tester.Wait();
        tester.Do(() => tester.Get<UiWindowsManager>().Show(set));
        tester.Wait();
        return tester.Find<T>();
    }

    /// <summary>Scrolls to the button that sells that item, in the window in front.</summary>
    public static BaseMetaShopElement ButtonFor(this Tester tester, string id)
    {
        // The same item can be on sale in a window further back, so only buttons inside the front
        // one count.
        var top = tester.Get<UiWindowsManager>().Top;
        return tester.Reveal(tester.Find<BaseMetaShopElement>(button => button.Item?.Id == id && button.FindUp<Window>() == top, id));
    }

    /// <summary>Taps a price of the store, and says yes.</summary>
    public static void BuyInStore(this Tester tester, Element button)
    {
        tester.Tap(button);
        // The store's own question comes up after the first tap; without this answer nothing is
        // bought.
        tester.Tap("Pretend to pay");
    }

    /// <summary>
    /// Several rewards windows may follow one another, so it goes on until none is active. With
    /// none to begin with it does nothing, so it can follow any step that may give a reward.
    /// </summary>
    public static void TakeRewards(this Tester tester)
    {
        while (tester.Get<UiWindowsManager>().IsActive<RewardsWindow>()) tester.Back();
    }
}

/// <summary>A player to whom all of the town is open, and who has just been shown a sale.</summary>
public abstract class CustomerMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        OpenTown(account);
        // Starts the seven days' event beforehand, so its window has tasks to show.
        account.Get<SevenDaysEventQuestModule>().TryInitEvent();
    }

    /// <summary>The doors, and the shelves that have a lock of their own.</summary>
    protected static void OpenTown(Scope account)
    {
        // Doors and shelf locks are separate: opening the doors leaves the shelves to the loop
        // below, which forces only those still locked.
        account.Get<VisualTutorialsModule>().OpenAllDoors();
        var locks = account.Get<LocksResolver>();
        foreach (var shelf in account.Get<DefinitionsProvider>().GetAllOf<ShopShelfData>())
            if (!locks.IsUnlocked(shelf.openLock)) locks.ForceOpen(shelf.openLock!);
    }
}

public sealed class CornerShopMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Tap(tester.Find<ShopTab>());
        tester.Snap("top");
        tester.Tap(tester.ButtonFor("CrystalJar4_Shop"));
        tester.Snap("store");
        tester.Tap("Pretend to pay");
        tester.TakeRewards();
        // This treat is paid for by watching an advertisement, so the container inside its button
        // is what gets used.
        tester.WatchAd(tester.ButtonFor("WeeklyTreat_Shop").Find<UI.AdvertisementContainer>());
        tester.TakeRewards();
        tester.Snap("middle");
        // Called only for its scrolling; the button it returns is not needed.
        tester.ButtonFor("CrystalJar4_Shop");
        tester.Snap("bottom");
        tester.Tap("?");
    }
}

public sealed class BiscuitClubMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<MonthlyCardsWindow>();
        tester.Snap("guest");
        // The membership is found by its element type and not by an item id, as it is the only one
        // of that kind looked for here.
        tester.BuyInStore(tester.Find<VipSaleShopElement>());
        tester.TakeRewards();
        tester.Snap("member");
        tester.Tap("CLAIM");
        tester.TakeRewards();
        // Revealed first, because it may lie outside the visible part of the list.
        tester.Tap(tester.Reveal(tester.Find<VIPByInGameShopElement>()));
        tester.TakeRewards();
    }
}

/// <summary>The last chest of the day's parcels is the club's.</summary>
public sealed class ClubChestMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<MissionHUBWindow>();
        // FindAll gives the points in their order, so Last is the final chest.
        tester.Tap(tester.Find<MissionHUBWindow>().FindAll<MissionRewardPoint>().Last());
        tester.Snap("tooltip");
        // Other buttons may open the cards too; this takes the one inside the tooltip.
        tester.Tap(tester.Find<MonthlyCardOpenButton>(button => button.FindUp<UI.TooltipView>() != null));
        // The result is dropped: it only looks for the window that the tap should have opened.
        tester.Find<MonthlyCardsWindow>();
    }
}

/// <summary>A shelf that the shop does not have, but could: its cells are made for any goods and any number.</summary>
public sealed class FourTreatsMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        string[] treats = ["DailyTreat_Shop", "WeeklyTreat_Shop", "LanternNightTreat_Shop", "SnowedInTreat_Shop"];
        // The shelf exists only in memory and is not added to the definitions, so the real shop
        // does not change.
        var shelf = new ShopShelfData { place = 0, items = [.. treats.Select(tester.Def<BaseShopData>)] };
        tester.Open<Counter>(counter => counter.SetParameters(shelf));
    }

    /// <summary>
    /// A bare window around one shelf. It is made without arguments, as Open demands, and gets its
    /// goods afterwards through SetParameters.
    /// </summary>
    sealed class Counter : PanelWindow
    {
        /// <summary>
        /// Field initialisers run before the constructor, so the stack is there when the frame
        /// takes it in.
        /// </summary>
        readonly Element place = Stack();

        public Counter() => Frame("shop_title", width: 1060).With(place);

        public void SetParameters(ShopShelfData shelf) => place.With(shelf.Make());
    }
}

public sealed class ShortOfSomethingMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<GoldOfferWindow>();
        tester.Snap("coins");
        tester.Back();
        // This window needs to know which item it offers, so it is set as the window is shown.
        tester.Open<SeaBattleBoosterOfferWindow>(w => w.SetParameters(tester.Def<ByRealShopData>("CrystalJar1_Shop")));
        tester.Snap("bath");
        tester.Back();
        tester.Open<ReviveOfferWindow>();
    }
}
