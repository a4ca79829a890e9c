/*
 * Leads the player to places where the game offers advertisements, or a way round them, and stops
 * there. Prepare opens locks or fills the account, always after the base has done its part, and
 * Play then walks to the screen in question. The run moments begin with Enter and change the run
 * directly from there, while the hub moments open windows from the dock.
 */
namespace Moments;

/// <summary>A player who has met advertisements, and the offers that end them.</summary>
public sealed class RegularMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.Get<LocksResolver>().ForceOpen(account.Get<AdvertisementsLockConfig>().tutorialLock!);
        account.OpenDoors("Shop");
    }

    public override void Play(Tester tester)
    {
        tester.Open<AdButtonsWindow>();
        // Ads load a moment after the start, so the tap has to wait for one to be ready.
        tester.WaitForAd();
        tester.Tap("WATCH");
        tester.Snap("offer");
        tester.Back();
        tester.Back();
        tester.Open<NoAdsOffer80Window>();
        tester.Snap("sale");
        tester.Back();
        // This lock is forced only after the first sale has been shown, and before the shop opens,
        // where the button for the second one is looked up.
        tester.Do(() => tester.Get<LocksResolver>().ForceOpen(tester.Get<NoAdsConfig>().noAdsWindow50Lock));
        tester.Open<UI.Shop.MetaShopWindow>();
        tester.ButtonFor("PeaceAndQuiet50_Shop");
    }
}

/// <summary>Both end screens with their offer of more coins.</summary>
public sealed class CoinsBonusMoment() : RunMoment(2, 4)
{
    /// <summary>Enough to fill the panels.</summary>
    static readonly string[] loot =
        ["Coins_Res", "Crystals_Res", "Sandwich_Res", "Token_Res", "Memo_Res", "Fluff_Res", "Soup_Res", "Pea_Res"];

    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.Get<LocksResolver>().ForceOpen(account.Get<AdvertisementsLockConfig>().levelEndBonusBtnLock!);
    }

    /// <summary>
    /// Plays one run to its end screen and leaves that in front. A victory is forced through the
    /// level's scenario and then left; a defeat takes a knockout and a tap that declines to go on.
    /// The loot goes in after Enter, because it belongs to the run, and before the end, so that the
    /// panels have it to show.
    /// </summary>
    public void Reach(Tester tester, bool wins)
    {
        Enter(tester);
        tester.Do(() => tester.Game.Scenes.Scope.Give("Riveter_Wpn"));
        foreach (string id in loot) tester.Get<BattleRunData>().collectedResources[id] = 340;
        if (wins)
        {
            tester.Do(tester.Get<Level>().LevelScenario.ForceFinish);
            tester.Do(tester.Get<WinLoseController>().Leave);
        }
        else
        {
            KnockOut(tester);
            tester.Tap("Home for tea");
        }
        tester.Wait(1.5f);
    }

    public override void Play(Tester tester)
    {
        // The defeat gets its picture by name, and the next Reach enters a new run from there. The
        // victory screen still stands when Play returns.
        Reach(tester, wins: false);
        tester.Snap("lost");
        Reach(tester, wins: true);
    }
}

public sealed class ReviveForAnAdMoment() : RunMoment(2)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        // Nothing is tapped after the knockout, so the moment ends with the choice still open.
        KnockOut(tester);
    }
}

public sealed class CardsForAnAdMoment() : RunMoment(2)
{
    public override void Play(Tester tester)
    {
        Enter(tester);
        // Set before the cards are offered, so that the choice comes up with no free re-roll left.
        tester.Get<BattleRunData>().freeReRollsCount = 0;
        tester.Offer("9_Breakfast", "5_Grenade", "17_Skunk");
        tester.Wait(1);
    }
}

public sealed class EnergyForAnAdMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.Get<GameResourcesModule>().Add("SkipTicket_Res", 1);
    }

    public override void Play(Tester tester) =>
        tester.Open<BuyRestorableResourceWindow>(w => w.SetParameters(tester.Def<RestorableGameResource>("Energy_Res")));
}

/// <summary>What testers see: the switches for faults, and a banner.</summary>
public sealed class AdDebuggerMoment : HubMoment
{
    public override StartOptions StartedWith => new("--seed", "1", "--dev");

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(() => Cheats.CheatSheet.Of(tester.Game.Scenes.Scope).Run("Show Banner"));
        tester.Do(() => Cheats.CheatSheet.Of(tester.Game.Scenes.Scope).Run("Show Mediation Debugger"));
        tester.Wait();
        // Find throws when no toggle is on the screen, so this also proves that the debugger has
        // opened.
        tester.Tap(tester.Find<Toggle>());
    }
}
