namespace Moments;

/// <summary>A player in the gear of day 6, to whom every door is open, walks up to a mode's station.</summary>
public abstract class ModeMoment : Moment
{
    public override void Prepare(Scope account)
    {
        account.Reach(4);
        account.DressForDay(6);
        account.Get<VisualTutorialsModule>().OpenAllDoors();
        account.Get<GameResourcesModule>().Add("Crystals_Res", 500);
    }

    protected static void Visit(Tester tester, string spotId)
    {
        tester.CloseAllPopUps();
        tester.WalkTo(spotId);
        tester.Wait();
    }
}

/// <summary>Quick ways through a run, for moments and tests that are about its beginning or its end.</summary>
public static class Shortcuts
{
    public static void AwaitBattle(this Tester tester)
    {
        tester.SitThroughAnyBreak();
        tester.WaitUntil(() => tester.Game.Scenes.Scene is BattleScene);
        tester.WaitForScene();
    }

    /// <summary>Ends every stage as won and takes its exit, until the victory is shown.</summary>
    public static void WinRun(this Tester tester, Action? inEachStage = null)
    {
        for (bool last = false; !last;)
        {
            tester.WaitForScene();
            var level = tester.Get<Level>();
            var exit = level.Find<ExitPoint>()!;
            last = level.IsLastScenario;
            tester.Hero().SetInvulnerability(float.MaxValue);
            inEachStage?.Invoke();
            do tester.Do(level.LevelScenario.ForceFinish);
            while (level.LevelScenario is SetScenario { State: not StageState.Won });
            tester.Wait(2);
            tester.Hero().Position = exit.Position;
            new Pilot(tester) { IsInvulnerable = true }
                .PlayUntil(() => last ? tester.Get<EpisodeRewards>().IsPaid && !exit.IsOpen : !level.Alive);
        }
        tester.Wait(1.5f);
        if (tester.Get<UiWindowsManager>().Get<PiggyBankProgressView>() is not { } counted) return;
        tester.Tap(counted);
        tester.Wait(1.5f);
    }

    /// <summary>Leaves the screen that ends a run.</summary>
    public static void GoHome(this Tester tester)
    {
        for (int taps = 0; taps < 4 && tester.Game.Scenes.Scene is BattleScene && !tester.Get<SceneLoader>().IsLoading; taps++)
        {
            tester.Back();
            tester.SitThroughAnyBreak();
        }
        tester.WaitUntil(() => tester.Game.Scenes.Scene is HubScene);
        tester.WaitForScene();
        tester.Wait(1);
    }

    static void SitThroughAnyBreak(this Tester tester)
    {
        tester.Wait(0.1f);
        if (tester.Get<AdvertisementManager>().IsBusy) tester.SitThroughBreak();
    }
}
