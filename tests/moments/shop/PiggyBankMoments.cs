/*
 * Shows the piggy banks at the dock and after a run. The first moment goes through the
 * introduction, buys the first bank and comes back a day later for the other. The second opens a
 * bank before the run, adds progress to it by hand and gives up, so that the closing screen has
 * something to count.
 */
namespace Moments;

/// <summary>The first bank is introduced and looked at; the next day it is the other one's turn.</summary>
public sealed class PiggyBankMoment : HubMoment
{
    public override void Prepare(Scope account)
    {
        // All other doors count as known, so that only the piggy bank's introduction is due.
        account.KnowDoors(except: "PiggyBank");
        account.OpenDoors("PiggyBank");
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        // The introduction comes by itself, so it is awaited and not opened.
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<PiggyBankTutorialWindow>);
        tester.Wait(2);
        tester.Snap("introduction");
        tester.Tap("Show me");
        tester.Wait(2);
        tester.Snap("piglet");
        tester.BuyInStore(tester.ButtonFor("Piglet_Shop"));
        tester.CloseAllPopUps();
        // A new day can bring pop-ups of its own, so they are closed again afterwards.
        tester.Later(TimeSpan.FromDays(1));
        tester.CloseAllPopUps();
        tester.Get<Meta.GameResources.GameResourcesModule>().Add("Coins_Res", 150);
        tester.Open<PiggyBankWindow>();
        tester.Wait(1);
    }
}

/// <summary>A run is given up after some stages: the bank gets its share of them.</summary>
public sealed class PiggyBankAfterBattleMoment() : RunMoment(2)
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.OpenDoors("PiggyBank");
        // The bank is opened and marked as shown beforehand, so its introduction does not get in
        // the way.
        account.Get<PiggyBanksModule>().TryOpenNext();
        account.Get<PiggyBanksModule>().MarkShown();
    }

    public override void Play(Tester tester)
    {
        Enter(tester);
        // Added while the run is still on, since giving up settles it.
        tester.Get<PiggyBanksModule>().AddProgressInBattle(6);
        tester.Do(tester.Get<Level>().LevelScenario.ForceFinish);
        tester.Do(tester.Get<WinLoseController>().GiveUp);
        // Long enough for the counting to be seen in the picture.
        tester.Wait(2.5f);
        tester.Snap("counted");
        tester.Tap(tester.Find<PiggyBankProgressView>());
        tester.Wait(1.5f);
    }
}
