/*
 * Plays three visits to the Soup Run: after its end, during it, and across the whole event. All of
 * them override EventsBegun with 2, so that the base class starts events until the Soup Run is on
 * before Visit begins. Time is moved with tester.Later, and the windows that this brings up are
 * awaited before anything in them is tapped.
 */
namespace Moments;

/// <summary>A Soup Run has ended, and its prize is taken.</summary>
public sealed class SoupPotMoment : RushMoment
{
    protected override int EventsBegun => 2;

    protected override void Visit(Tester tester)
    {
        tester.Later(TimeSpan.FromDays(3), meetsSales: false);
        tester.WalkTo("Soup_Spot");
        tester.Snap("resting");
        tester.WalkTo("Timetable_Spot");
        tester.Wait();
        tester.Snap("timetable");
        // Opening the board is what brings up the unclaimed prize, so the rewards window is
        // awaited next.
        tester.Do(() => tester.Get<UiWindowsManager>().Show<SupplyRunWindow>());
        AwaitWindow<LeaderboardRewardsWindow>(tester);
        tester.Tap("CLAIM");
    }
}

public sealed class SoupRunMoment : RushMoment
{
    protected override int EventsBegun => 2;

    protected override void Visit(Tester tester)
    {
        tester.WalkTo("Soup_Spot");
        tester.Wait();
        tester.Snap("board");
        // Told by its picture and by the window above it, so that a shop button elsewhere on the
        // screen does not match.
        tester.Tap(tester.Find<Button>(button => button.FindUp<SupplyRunWindow>() != null && button.Find<Picture>()?.Art == "shop"));
        tester.Snap("kitchen");
        tester.Back();
        // Empties the tries completely, because the extra run for an advertisement is wanted here,
        // not an ordinary one.
        tester.Do(() => { while (tester.Get<Meta.SupplyRunTriesController.SupplyRunsModule>().TrySpend()) { } });
        tester.Wait();
        tester.Tap("ONE MORE RUN");
        tester.Snap("seconds");
        tester.WatchAd();
        tester.Tap("RUN");
        new Pilot(tester).PlayFor(12);
    }
}

/// <summary>The board over a whole event: a climb on the second day, and the prize before the next meeting.</summary>
public sealed class SoupBoardMoment : RushMoment
{
    protected override int EventsBegun => 2;

    protected override void Visit(Tester tester)
    {
        // This score is what makes him climb, so it must be there before the day passes.
        Give(tester, "Soup_Res", 240);
        tester.Later(TimeSpan.FromDays(1), meetsSales: false);
        AwaitWindow<SupplyRunPlaceInfoWindow>(tester);
        tester.Snap("before");
        // Timed to the climb: 0.8 seconds from AwaitWindow, then 1.1 and 1.5 more, catch its
        // start, middle and end.
        tester.Wait(1.1f);
        tester.Snap("landing");
        tester.Wait(1.5f);
        tester.Snap("after");
        tester.Tap("LET'S GO");
        tester.Back();
        tester.Later(TimeSpan.FromDays(3), meetsSales: false);
        AwaitWindow<LeaderboardRewardsWindow>(tester);
        tester.Snap("prize");
        tester.Tap("CLAIM");
        tester.Tap("OK");
        // After the prize is closed, the next event must announce itself; this wait is the last
        // check.
        AwaitWindow<TemporaryEventsInfoWindow>(tester);
    }
}
