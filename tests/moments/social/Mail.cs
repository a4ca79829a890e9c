namespace Moments;

/// <summary>At the dock, signed in at the game's own server.</summary>
public abstract class OnlineHubMoment : HubMoment
{
    public override bool Online => true;

    /// <summary>
    /// Waits until a claim is answered, and its gift can be shown. That takes real time, because the claim is saved on another thread
    /// before it is sent.
    /// </summary>
    protected static void AwaitGift(Tester tester)
    {
        tester.WaitInRealTimeUntil(() => !tester.Get<ServerGifts>().HasUnansweredClaims);
        tester.WaitUntil(() => !tester.Get<UiWindowsManager>().IsActive<UI.Connection.ServerRequestBlockerWindow>());
        tester.Wait();
    }

    protected static void OpenFromMenu(Tester tester, string words)
    {
        tester.Wait();
        tester.Tap(tester.Find<Button>(button => button.Find<Picture>()?.Art == "hub_menu"));
        tester.Snap("menu");
        tester.Tap(tester.Find<UI.Hub.HubButton>(button => button.FindAll<Text>().Any(text => text.Key == words)));
    }
}

/// <summary>The welcome letter and one of Penny's: one is read and claimed.</summary>
public sealed class MailMoment : OnlineHubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        var all = account.Get<DefinitionsProvider>();
        ResourceRewardData[] left =
            [new(all.Get<GameResourceBase>("Crystals_Res"), 40), new(all.Get<GameResourceBase>("Riveter_Wpn"), 2, Grade.Rare)];
        account.Get<LocalMailModule>().Post(all.Get<LocalMailItem>("LeftBehind_Mail"), left);
    }

    public override void Play(Tester tester)
    {
        OpenFromMenu(tester, "mail_title");
        tester.Tap(tester.Find<MailPreview>(row => row.Position.Y < 0 && row.FindAll<Picture>().Any(picture => picture.Art == "gift")));
        tester.Snap("letter");
        tester.Tap("CLAIM");
        AwaitGift(tester);
        tester.Wait(2);
        tester.Do(tester.Find<RewardsWindow>().Close);
        tester.Wait();
        tester.Tap("Back");
    }
}

/// <summary>The store delivers when the festival is over, and a letter brings the worth of its pass.</summary>
public sealed class PaidBackMoment : OnlineHubMoment
{
    const string Pass = "LanternNightRoyal_Shop";

    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        var now = account.Get<ITimeProvider>().GetTime();
        account.Get<StoreJournalState>().Pending.Add(new(Guid.NewGuid(), new(Pass, Pass, ""), 9.99m, now, now, false));
    }

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Later(LocalStore.Lateness);
        tester.CloseAllPopUps();        // the first purchase has its gift all the same
        OpenFromMenu(tester, "mail_title");
        tester.Tap(tester.Find<MailPreview>());
    }
}

/// <summary>A code pays once, and is then refused.</summary>
public sealed class CodesMoment : OnlineHubMoment
{
    public override void Play(Tester tester)
    {
        tester.Wait();
        int before = tester.Get<GameResourcesModule>().Count("Coins_Res");
        Redeem();
        tester.Wait(1);
        tester.Tap("THANKS!");
        Redeem();
        tester.Find<Text>(text => text.Key == "codes_used");
        if (tester.Get<GameResourcesModule>().Count("Coins_Res") != before + 100)
            throw new InvalidOperationException("the code did not pay once");

        void Redeem()
        {
            tester.Do(() => tester.Get<UiWindowsManager>().Show<PromoCodesPanel>());
            tester.Wait();
            tester.Type(tester.Find<TextInput>(), "a hoy!");
            tester.Tap("Redeem");
            AwaitGift(tester);
        }
    }
}
