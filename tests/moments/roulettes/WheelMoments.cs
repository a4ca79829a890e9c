/*
 * Plays the game's wheels, reels and pack openings, from the roll to the rewards. The extension
 * methods in Spinning hold the shared steps: open a board or an offer, tap the roll, get through
 * the animation and return to a window. GamblerMoment fills the purse, clears the main screen and
 * hands over to Gamble, where a machine's own story is told. The lantern wheel belongs to another
 * kind of moment and does its own arriving. A roll has to be tapped before it can be skipped or
 * sat through, except where an ad starts it.
 */
namespace Moments;

public static class Spinning
{
    public static T OpenBoard<T>(this Tester tester) where T : RouletteWindowBase, new()
    {
        var window = tester.Open<T>();
        tester.Wait(0.7f);
        return window;
    }

    /// <summary>
    /// Shows the offer through its manager, by its definition, without looking for a button. The
    /// wait lets callers tap the roll at once.
    /// </summary>
    public static void OpenOffer(this Tester tester, string id)
    {
        tester.Do(() => tester.Get<BundleOffersDisplayManager>().ShowWindow(tester.Def<BundleOfferBase>(id)));
        tester.Wait(1.3f);
    }

    /// <summary>Taps the button for one roll in the window in front, or the one for many.</summary>
    public static void TapRoll(this Tester tester, bool many = false) => tester.Tap(tester.Find<RollButton>(button =>
        button.FindUp<Window>() == tester.Get<UiWindowsManager>().Top
            && button.Caption.Key!.EndsWith("_many", StringComparison.Ordinal) == many));

    /// <summary>Skips cell after cell, until the roll can be claimed.</summary>
    public static void SkipToTheEnd(this Tester tester)
    {
        // CanSkip is asked before each Skip, and the short wait lets the next cell begin. If there
        // is nothing to skip, only the last second is waited.
        for (var panel = tester.Find<RoulettePanel>(); panel.CanSkip; tester.Wait(0.1f)) tester.Do(panel.Skip);
        tester.Wait(1);
    }

    /// <summary>Waits for the reels, and takes what they give.</summary>
    public static void SitThroughReels(this Tester tester, string? snap = null)
    {
        var machine = tester.Find<SlotMachine>();
        tester.Wait(2.8f);
        if (snap != null) tester.Snap(snap);
        // Without an active win panel there is nothing to tap. Either way, the machine must report
        // that it has stopped before the caller goes on.
        if (machine.Find<HeroRouletteWinPanel>() is { Active: true } panel) tester.Tap(panel);
        tester.WaitUntil(() => !machine.IsRolling);
        tester.Wait();
    }

    /// <summary>Closes whatever lies over that window.</summary>
    public static void BackTo<T>(this Tester tester) where T : Window
    {
        // Does nothing if the window is already on top. The limit of five ends the loop even if
        // that window is not among the open ones.
        for (int taps = 0; taps < 5 && tester.Get<UiWindowsManager>().Top is not T; taps++) tester.Back();
    }
}

/// <summary>The player of `ModeMoment`, with something to spend on the machines.</summary>
public abstract class GamblerMoment : ModeMoment
{
    /// <summary>
    /// Only tokens and soup are given here; moments that need crystals or wicks add them in their
    /// own play.
    /// </summary>
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        var resources = account.Get<GameResourcesModule>();
        resources.Add("Token_Res", 12);
        resources.Add("Soup_Res", 400);
    }

    /// <summary>
    /// Sealed, so that a gambler can't skip the closing of pop-ups: Gamble may count on a main
    /// screen with nothing over it.
    /// </summary>
    public sealed override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        Gamble(tester);
    }

    protected abstract void Gamble(Tester tester);
}

public sealed class CarouselMoment : GamblerMoment
{
    protected override void Gamble(Tester tester)
    {
        Visit(tester, "Carousel_Spot");
        tester.Wait(1);
        // Counts down three rolls, and takes its pictures only in the first round, where `free` is
        // 3.
        for (int free = 3; free > 0; free--)
        {
            tester.TapRoll();
            if (free == 3) tester.Snap("running");
            tester.SkipToTheEnd();
            if (free == 3) tester.Snap("won");
            tester.Tap("CLAIM");
        }
        // No TapRoll follows the ad, because watching it sets off the roll by itself.
        tester.WatchAd(tester.Find<AdvertisementContainer>());
        tester.SkipToTheEnd();
        tester.Tap("CLAIM");
        tester.Snap("cooling");
        tester.Back();
        tester.Wait();
    }
}

public sealed class TombolaMoment : GamblerMoment
{
    protected override void Gamble(Tester tester)
    {
        tester.Open<MetaShopWindow>();
        tester.Reveal(tester.Find<PremiumPackView>());
        tester.Snap("shelves");
        tester.OpenBoard<MetaShopRouletteWindow>();
        tester.TapRoll(many: true);
        tester.SkipToTheEnd();
        tester.Snap("ten");
        tester.Tap("CLAIM");
        tester.Tap("NEW");
        tester.Snap("reset");
        tester.Tap("KEEP IT");
        // The question mark must belong to the roulette window, as the shop was opened before it
        // and other windows may show one too.
        tester.Tap(tester.Find<Text>(text => text.Value == "?" && text.FindUp<MetaShopRouletteWindow>() != null));
        tester.Wait();
    }
}

public sealed class SoupWheelMoment : GamblerMoment
{
    protected override void Gamble(Tester tester)
    {
        tester.OpenBoard<SupplyRunRouletteWindow>();
        tester.TapRoll(many: true);
        tester.SkipToTheEnd();
        tester.Tap("CLAIM");
        tester.Wait();
        tester.Snap("full");
        tester.Tap("SUPER");
        tester.Wait(1);
    }
}

public sealed class LanternWheelMoment : LanternNightMoment
{
    /// <summary>
    /// Play is overridden directly, so Arrive has to come first. The walk may open something over
    /// the pass window, which BackTo closes before the wheel is tapped.
    /// </summary>
    public override void Play(Tester tester)
    {
        Arrive(tester);
        tester.Get<GameResourcesModule>().Add("Wick_Res", 6);
        tester.WalkTo("GreatPumpkin_Spot");
        tester.Wait();
        tester.BackTo<HalloweenBattlePassWindow>();
        tester.Tap("Wheel");
        tester.Wait(1.5f);
        tester.Snap("wheel");
        tester.Back();
        tester.Find<HalloweenBattlePassWindow>();
    }
}

public sealed class GoldenGooseMoment : GamblerMoment
{
    protected override void Gamble(Tester tester)
    {
        tester.OpenOffer("GoldenGoose_Offer");
        // Three rounds, each stopped by hand; the picture is taken in the last, where `tickets` is
        // 1. The rewards window is awaited, not timed, because the roll runs on for a while after
        // STOP.
        for (int tickets = 3; tickets > 0; tickets--)
        {
            tester.TapRoll();
            if (tickets == 1) tester.Snap("running");
            tester.Tap("STOP");
            tester.WaitUntil(() => tester.Get<UiWindowsManager>().IsActive<RewardsWindow>());
            tester.TakeRewards();
        }
        // A fourth tap after the three rounds, with no STOP and no rewards to take.
        tester.TapRoll();
    }
}

public sealed class LostPropertyBoxMoment : GamblerMoment
{
    protected override void Gamble(Tester tester)
    {
        tester.Get<GameResourcesModule>().Add("Crystals_Res", 4000);
        tester.Open<PremiumPackWindow>();
        tester.TapRoll(many: true);
        tester.Wait(1.5f);
        tester.Snap("ten");
        tester.TakeRewards();
        // Looks at the choice twice: first without the VIP card, then with it. Buying the card may
        // open windows of its own, so BackTo clears them before the second CHOOSE.
        tester.Tap("CHOOSE");
        tester.Snap("stranger");
        tester.Back();
        tester.Do(() => tester.Get<ShopModule>().Process(tester.Get<VIPCardConfig>()));
        tester.BackTo<PremiumPackWindow>();
        tester.Tap("CHOOSE");
        // Counted from zero, so this is the fourth cell.
        tester.Tap(tester.Find<ChoosePanel>().Cells[3]);
        tester.TapRoll();
        tester.TakeRewards();
        tester.Wait(1);
    }
}

public sealed class DuckPondMoment : GamblerMoment
{
    protected override void Gamble(Tester tester)
    {
        tester.OpenOffer("DuckPond_Offer");
        tester.TapRoll();
        // The picture is taken 2.8 seconds into the roll, before a win panel is tapped away.
        tester.SitThroughReels("win");
        tester.TakeRewards();
        tester.Snap("rest");
        tester.Open<HeroRouletteQuestsWindow>();
    }
}

public sealed class LuckyDipMoment : GamblerMoment
{
    protected override void Gamble(Tester tester)
    {
        Visit(tester, "Broom_Spot");
        tester.Tap("Dip");
        tester.Snap("rest");
        for (int dip = 0; dip < 3; dip++)
        {
            tester.TapRoll();
            tester.SitThroughReels(dip == 2 ? "stopped" : null);
            // A dip may or may not leave a window open, and BackTo copes with both, so the next
            // roll starts from the same place.
            tester.BackTo<ExtraItemRouletteWindow>();
        }
        tester.Tap("Jobs");
        tester.Snap("jobs");
        tester.Spend("Grease_Res", 25);
        tester.Tap("Rota");
        tester.Wait();
        tester.Snap("rota");
        var pass = tester.Get<ExtraItemBattlePassModule>();
        // The pass is handed over in the callback, as the window is opened, and the window after
        // the offer gets the same one.
        tester.Open<ExtraDoubleBattlePassOfferWindow>(w => w.SetParameters(pass));
        tester.Snap("offer");
        tester.Back();
        tester.Open<ExtraDoubleBattlePassWindow>(w => w.SetParameters(pass));
    }
}
