namespace Moments;

public static class Boarding
{
    /// <summary>
    /// Waits until the boards have been through one more round with the server: in real time, because another thread saves what is sent.
    /// </summary>
    public static void AwaitRound(this Tester tester)
    {
        var manager = tester.Get<GlobalLeaderboardManager>();
        int before = manager.Rounds;
        tester.Do(() => tester.Game.Loop.Events.Publish(new GameAside(false)));
        tester.WaitInRealTimeUntil(() => manager.Rounds > before);
    }

    public static void Cheer(this Tester tester, int count)
    {
        tester.Do(() => tester.Get<GameResourcesModule>().Add("Cheer_Res", count));
        tester.AwaitRound();
    }
}

/// <summary>At the dock, three days into a week of the Cheer Chart.</summary>
public abstract class CheeringMoment : OnlineHubMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        account.OpenDoors("Radio");
    }

    protected static void OpenChart(Tester tester)
    {
        tester.Wait();
        tester.AwaitRound();
        tester.Later(TimeSpan.FromDays(3));
        tester.Cheer(40);
        tester.CloseAllPopUps();
        tester.Snap("dock");
        tester.Tap(tester.Find<LeaderboardPanel>());
    }

    protected static void ComeBackWith(Tester tester, int cheers)
    {
        tester.Back();
        tester.Cheer(cheers);
        tester.Tap(tester.Find<LeaderboardPanel>());
        tester.Wait(1);
        tester.Snap($"flight{cheers}");
        tester.WaitUntil(() => !tester.Find<GlobalLeaderboardScrollRect>().IsAnimating);
    }
}

/// <summary>The player's row flies up the list, and then takes a step of the podium.</summary>
public sealed class CheerChartMoment : CheeringMoment
{
    public override void Play(Tester tester)
    {
        OpenChart(tester);
        ComeBackWith(tester, 80);
        tester.Snap("landed");
        tester.Tap(tester.Find<GlobalLeaderboardPlaceView>(row => row.ItemData?.userData.NickName == "The Vicar"));
        tester.Find<UI.Profile.TownsfolkWindow>();
        tester.Snap("neighbour");
        tester.Back();
        ComeBackWith(tester, 400);
        tester.Tap(tester.Find<Picture>(picture => picture.Art == "stage_chest_gold"));
        tester.Find<GlobalLeaderboardPlaceInfoWindow>();
    }
}

/// <summary>The week ends while the chart is closed. Its last list comes with the prize, and the new week after that.</summary>
public sealed class CheerChartPrizeMoment : CheeringMoment
{
    public override void Play(Tester tester)
    {
        OpenChart(tester);
        var windows = tester.Get<UiWindowsManager>();
        tester.Cheer(900);
        tester.CloseAllPopUps();
        tester.Later(TimeSpan.FromDays(4.1));
        tester.AwaitRound();
        ShowChart();
        tester.WaitUntil(windows.IsActive<GlobalLeaderboardWindow>);
        tester.Wait(0.15f);
        tester.Snap("list");
        tester.WaitInRealTimeUntil(windows.IsActive<GlobalLeaderboardRewardsWindow>);
        tester.Wait(1);
        tester.Snap("prize");
        tester.CloseAllPopUps();
        ShowChart();
        tester.Wait(1);

        void ShowChart() => tester.Do(() => tester.Get<GlobalLeaderboardManager>().ShowGlobalLeaderboardWindow("Base"));
    }
}

/// <summary>Energy is spent during the Jumble Sale, and counts on its board.</summary>
public sealed class SaleBoardMoment : CheeringMoment
{
    public const int Schedule = 2;

    public override void Play(Tester tester)
    {
        tester.Wait();
        var resources = tester.Get<GameResourcesModule>();
        tester.Do(() =>
        {
            tester.Game.Scenes.Scope.OpenDoors("JumbleSale");
            tester.Get<TemporaryEventsModule>().StartNextEvent(Schedule);
            resources.Add("Energy_Res", 70);
        });
        tester.Spend("Energy_Res", 70);
        tester.AwaitRound();
        tester.CloseAllPopUps();
        tester.Tap(tester.Find<UI.ResourceSpend.ResourcesHudResourceSpendButton>());
        tester.Tap("Board");
        tester.Find<GlobalLeaderboardPlaceView>(row => row.ItemData?.userData is { IsYou: true, Points: 70 });
    }
}
