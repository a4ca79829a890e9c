/*
 * Plays the offers that a player meets outside the bundles: daily offers, a gift letter, a
 * special, the bottle, the jumble sale, and those that come up during a fight. Prepare sets up the
 * account before the game runs, and Play then taps through the windows and snaps them. The two
 * fight moments share their account through inheritance, and each wakes the episode offers with a
 * trigger of its own.
 */
namespace Moments;

public sealed class SpecialsBoardMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<DailyOffersWindow>();
        tester.Snap("fresh");
        tester.Tap("FREE");
        tester.TakeRewards();
        tester.BuyInStore(tester.ButtonFor("SpecialsSnack_Shop"));
        tester.TakeRewards();
    }
}

/// <summary>The Mayor's letter comes by itself, and the bottle has washed up.</summary>
public sealed class LettersAndBottlesMoment : HubMoment
{
    /// <summary>
    /// The base preparation runs first, then two locks are forced open: the gift's first show
    /// condition, which lets the letter come, and the start lock of the bottle's offers. Further
    /// conditions of the gift, if it had any, would stay as they are.
    /// </summary>
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        var locks = account.Get<LocksResolver>();
        locks.ForceOpen(account.Get<DefinitionsProvider>().Get<DefaultGiftOffer>("Mayor_Gift").ShowConditions[0]);
        locks.ForceOpen(account.Get<MetaOffersConfig>().startLock!);
    }

    public override void Play(Tester tester)
    {
        tester.Wait(2);
        // Play never opens this window itself. Looking for it here shows that the letter came
        // unasked during the wait.
        tester.Find<DefaultGiftOfferWindow>();
        tester.Snap("letter");
        tester.Tap("CLAIM");
        tester.CloseAllPopUps();
        // The special is opened directly, so the window has to be given its offer through
        // SetParameters.
        tester.Open<DefaultSpecialOfferWindow>(window => window.SetParameters(tester.Def<DefaultSpecialOffer>("Flotsam_Special")));
        tester.Wait(1);
        tester.Snap("special");
        tester.Back();
        tester.WalkTo("Bottle_Spot");
        tester.Wait();
        tester.Find<MetaOffersWindow>();
        tester.Snap("bottle");
        tester.Back();
    }
}

public sealed class JumbleSaleMoment : CustomerMoment
{
    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        // Spending the coins comes before the picture and the tap, as both are about the purse's
        // button for a resource that has been spent.
        tester.Spend("Coins_Res", 6000);
        tester.Snap("dock");
        tester.Tap(tester.Find<ResourcesHudResourceSpendButton>());
        tester.Snap("jobs");
        tester.Tap("Stalls");
        tester.Snap("stalls");
        tester.Tap("Trail");
        tester.Tap("FREE");
        tester.TakeRewards();
    }
}

/// <summary>A fight with the campaign's offers, in which the hero is nearly done for.</summary>
public class CupOfTeaMoment : YardMoment
{
    /// <summary>
    /// The 25 crystals cover the price of 10 that the safe asks at the end of Play.
    /// LooseChangeMoment inherits them.
    /// </summary>
    public override void Prepare(Scope account) => account.Get<GameResourcesModule>().Add("Crystals_Res", 25);

    /// <summary>
    /// Brings the hero near defeat and wakes the offer. Watch goes first, so that the controller
    /// already has the campaign's set when the trigger is pushed, and all three steps run within
    /// one Do.
    /// </summary>
    public static void RunLow(Tester tester)
    {
        var health = tester.Get<Player>().Health!;
        tester.Do(() =>
        {
            tester.Get<EpisodeOfferController>().Watch(tester.Def<EpisodeOffersSet>("Campaign_Offers"));
            // The damage is a share of the maximum, not of the health left: with a maximum of 200
            // it is 170, which leaves 30 of a full bar if nothing softens the blow.
            tester.Get<Player>().GetDamage(new(health.MaxValue * 0.85, "test", null));
            tester.Get<TriggersResolver>().Push(tester.Def<TriggerBase>("LowHealth_Trigger"));
        });
        tester.Wait(0.6f);
    }

    public override void Play(Tester tester)
    {
        tester.Wait(1);
        RunLow(tester);
        tester.Snap("beckons");
        tester.Tap(tester.Find<EpisodeOfferEnticingPanel>().BuyButton);
        tester.Snap("offer");
        // Two steps back, because the offer was opened from within the fight and the safe is to be
        // shown without what lies above it.
        tester.Back();
        tester.Back();
        PriceData.PriceElement price = new(tester.Def<GameResourceBase>("Crystals_Res"), 10);
        // Offers 300 coins for the 10 crystals. The callback does nothing, so the moment ends with
        // the offer on view.
        tester.Do(() => tester.Get<ISafeSeller>().Offer(new(price, (_, _) => { }, "GoldSafe_title", "GoldSafe_desc", "coin", 300)));
        tester.Wait();
    }
}

/// <summary>The fight's offer of coins, opened.</summary>
public sealed class LooseChangeMoment : CupOfTeaMoment
{
    /// <summary>
    /// Replaces the whole course of the base class: no damage is dealt, and the trigger for the
    /// tenth level wakes the offer in place of the one for low health.
    /// </summary>
    public override void Play(Tester tester)
    {
        tester.Wait(1);
        tester.Do(() =>
        {
            tester.Get<EpisodeOfferController>().Watch(tester.Def<EpisodeOffersSet>("Campaign_Offers"));
            tester.Get<TriggersResolver>().Push(tester.Def<TriggerBase>("TenthLevel_Trigger"));
        });
        tester.Wait(0.6f);
        tester.Tap(tester.Find<EpisodeOfferEnticingPanel>().BuyButton);
        tester.Find<BuyEpisodeOfferWindow>();
    }
}
