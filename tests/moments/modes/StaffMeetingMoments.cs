/*
 * Plays the Staff Meeting from its announcement to a win, to a loss and past its end, and buys
 * from its shop. The fights share one pattern: wait for the battle scene, set the free revives of
 * the run, then let a Pilot play to a given score. Only StaffMeetingMoment starts with no event
 * begun; the others keep the base value of 1, with the meeting already on.
 */
namespace Moments;

public sealed class StaffMeetingMoment : RushMoment
{
    protected override int EventsBegun => 0;

    protected override void Visit(Tester tester)
    {
        AwaitWindow<TemporaryEventsInfoWindow>(tester);
        tester.Snap("begins");
        tester.Tap("LET'S GO");
        tester.Snap("bosses");
        // Asks for a boss whose countdown exists but is hidden. A boss view without any countdown
        // does not match, because null fails the pattern.
        tester.Find<BossView>(boss => boss.Find<CountdownView>() is { Active: false });
        tester.Tap("ATTEND");
        tester.Tap("START");
        tester.WaitForScene();
        // Keeps the pilot in the fight despite falls, so that the run can go on to the win screen.
        tester.Get<Levels.BattleRunData>().freeRevives = 99;
        var pilot = new Pilot(tester);
        pilot.PlayUntil(() => tester.Get<BossRushModule>().GetCurrentScore() > 30);
        tester.Snap("fight");
        pilot.PlayRun();
        AwaitWindow<BossRushWinScreen>(tester);
        tester.Snap("won");
        tester.Back();
        tester.WaitForScene();
        AwaitWindow<BossRushWindow>(tester);
        tester.Tap(tester.Find<BossRushRewardPoint>());
        tester.TakeRewards();
    }
}

public sealed class StaffMeetingLostMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        tester.Do(() => tester.Get<Modes.BossRushMode>()
            .TryStart(tester.Get<DefinitionsProvider>().Get<BossConfig>("OldCrabby_Boss"), difficulty: 3));
        tester.Wait();
        tester.WaitForScene();
        var run = tester.Get<Levels.BattleRunData>();
        var pilot = new Pilot(tester);
        run.freeRevives = 99;
        pilot.PlayUntil(() => tester.Get<BossRushModule>().GetCurrentScore() > 60);
        // Uses the same run object as above: 99 revives until the score passes 60, none for the
        // fall that must lose the fight.
        run.freeRevives = 0;
        tester.Fall();
        tester.Find<LoseScreen>();
        tester.Find<BossScoreView>();
    }
}

/// <summary>The meeting ends while its window is open: rewards can still be taken, but no boss can be fought.</summary>
public sealed class StaffMeetingOverMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.Open<BossRushChooseWindow>();
        // TimeLeft is read before the clock moves, so the jump covers just what remains of the
        // meeting while the window stays open.
        tester.Later(tester.Get<BossRushModule>().TimeLeft, meetsSales: false);
        tester.Wait(0.7f);
        tester.Snap("bosses");
        tester.Tap("REWARDS");
        tester.Find<BossRushWindow>();
    }
}

public sealed class StationeryCupboardMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        // The purse is filled first, so that the offer is shown with the memos already there.
        Give(tester, "Memo_Res", 70);
        tester.Open<BossShopWindow>();
        tester.Tap(tester.ButtonFor("MeetingCoupons_Shop"));
        tester.TakeRewards();
    }
}
