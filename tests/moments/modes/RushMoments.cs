/*
 * Plays scripted visits to the tram, the errands, the night train and the two events, and takes
 * snapshots on the way. RushMoment.Prepare sets the account up, then Play waits once and hands
 * over to the Visit of the concrete class. A Visit is a strict sequence: a tap relies on the
 * window or scene that the steps before it have brought up. The scripts hold no assertions of
 * their own, so reaching the last step is the check.
 */
namespace Moments;

/// <summary>
/// A player for whom the tram, the train and the two events are open, and nothing else of the town. It is early in the day.
/// </summary>
public abstract class RushMoment : Moment
{
    /// <summary>
    /// The order matters: the clock is moved first, then the tram's last claim is stamped and the
    /// events are started, so that both count from the new time. Subclasses that change the account
    /// further call this first.
    /// </summary>
    public override void Prepare(Scope account)
    {
        account.Reach(4);
        // The second argument of Range is a count, so this marks days 1 to 7 as claimed.
        account.Get<Meta.DailyRewards.DailyRewardsState>().claimedDays = [.. Enumerable.Range(1, 7)];
        account.DressFor(3);
        foreach (string id in new[] { "Level5_Lock", "Level11_Lock", "Level18_Lock", "Level20_Lock", "Won_E04_Lock" })
            account.Get<LocksResolver>().ForceOpen(account.Get<DefinitionsProvider>().Get<Data.Locks.Lock>(id));
        var clock = account.Get<ITimeProvider>();
        // Ten hours into the next day. The nine hours that TramMoment lets pass then end at 19:00,
        // still on the same day.
        clock.SyncTime(SystemTimer.GetTicks(), clock.GetDay().AddDays(1).AddHours(10));
        // Read after the jump. A stamp from before it would lie on the previous day, and the tram
        // would have been filling for hours already.
        account.Get<Meta.PatrolSystem.PatrolState>().lastClaimTime = clock.GetTime();
        // Each call moves on by one event: with 0 the loop does nothing, with 2 the second call
        // goes past the Staff Meeting to the Soup Run.
        for (int i = 0; i < EventsBegun; i++) account.Get<TemporaryEventsModule>().StartNextEvent(0);
    }

    /// <summary>1: the Staff Meeting is on, 2: the Soup Run.</summary>
    protected virtual int EventsBegun => 1;

    /// <summary>
    /// Sealed, so that the opening wait comes before every Visit; a moment puts its own steps into
    /// Visit.
    /// </summary>
    public sealed override void Play(Tester tester)
    {
        tester.Wait();
        Visit(tester);
    }

    protected abstract void Visit(Tester tester);

    /// <summary>
    /// Looks the resource up by its definition id and adds to what the player already holds, inside
    /// tester.Do like the other direct calls that change the game during a visit.
    /// </summary>
    protected static void Give(Tester tester, string id, int count) =>
        tester.Do(() => tester.Get<GameResourcesModule>().Add(tester.Get<DefinitionsProvider>().Get<GameResourceBase>(id), count));

    /// <summary>
    /// Waits for the window to become active, then 0.8 seconds more before a snapshot or a tap
    /// follows. Callers that only need to know that the window came ignore the result.
    /// </summary>
    protected static T Await<T>(Tester tester) where T : Window
    {
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<T>, what: typeof(T).Name);
        tester.Wait(0.8f);
        return tester.Find<T>();
    }
}

public sealed class TramMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        // Prepare stamped the last claim at the current time, so without this jump the tram would
        // have gathered next to nothing to claim.
        tester.Later(TimeSpan.FromHours(9));
        tester.Tap(tester.Find<PatrolTab>());
        tester.Wait(1.2f);
        tester.Snap("ride");
        tester.Tap("CLAIM");
        tester.TakeRewards();
        tester.Snap("empty");
        tester.Tap("Quick Tram");
        // The visit ends here: that the window opens is all that is asked of the quick ride.
        Await<QuickPatrolWindow>(tester);
    }
}

public sealed class ErrandsMoment : RushMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        // Removed after the base call, so that nothing done there can put it back. The door then
        // counts as not yet introduced, which the MeetDoor step at the start of the visit needs.
        account.Get<Meta.VisualTutorials.VisualTutorialsState>().unlocked.Remove("Errands");
    }

    protected override void Visit(Tester tester)
    {
        tester.MeetDoor("errands_title");
        tester.Tap("BATTLE");
        tester.SeeThePrizes();
        // Moves the carousel directly to index 2 instead of dragging it.
        tester.Find<Carousel<Data.Episodes.EpisodeConfig, UI.Episodes.EpisodeCell>>().GoTo(2);
        tester.Wait();
        tester.Snap("map");
        tester.Tap("Errands");
        tester.WatchAd();
        tester.Tap("SEND");
        tester.Snap("paid");
        tester.TakeRewards();
    }
}

public sealed class NightTrainMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        var train = tester.Get<TrainEnterModule>();
        // Passed before the walk, so that the window already has a reward to claim when it opens.
        train.MarkPassedLevel(1);
        tester.WalkTo("NightTrain_Spot");
        tester.Wait(1.2f);
        tester.Snap("waiting");
        tester.Tap("CLAIM");
        tester.TakeRewards();
        tester.Wait(1);
        tester.Snap("next");
        // A long, quick drag, 3600 units in 0.4 seconds, followed by a wait so that the scrolling
        // can settle before the snapshot.
        tester.Drag(tester.Find<TrainEnterWindow>(), new(0, -3600), seconds: 0.4f);
        tester.Wait(1.5f);
        tester.Snap("engine");
        // The battle is begun with the Enter input and not with a button; the pilot takes over
        // after the wait.
        tester.Game.Input.Enter = true;
        tester.Wait();
        new Pilot(tester).PlayFor(7);
    }
}

/// <summary>
/// Shows the train after a full round: each carriage is passed and its rewards taken, and only then
/// is the first one won again.
/// </summary>
public sealed class NightTrainAgainMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        var train = tester.Get<TrainEnterModule>();
        foreach (int number in train.GetCarriagesNumbers())
        {
            train.MarkPassedLevel(number);
            // Claimed one carriage at a time, with its rewards taken at once, so that they do not
            // pile up over the next claim.
            tester.Do(() => train.TryClaimRewards(number));
            tester.TakeRewards();
        }
        // Has to come after the loop, when no carriage has rewards left, and before the window
        // opens, so that the window shows the new round.
        train.OnCarriageWon(1);
        tester.Open<TrainEnterWindow>();
        tester.Wait(1.2f);
        tester.Snap("round");
        tester.Tap(tester.Find<InfoButton>());
        tester.Wait();
    }
}

public sealed class StaffMeetingMoment : RushMoment
{
    /// <summary>
    /// Prepare starts no event, so the meeting begins during the visit and its info window comes up
    /// without a tap.
    /// </summary>
    protected override int EventsBegun => 0;

    protected override void Visit(Tester tester)
    {
        Await<TemporaryEventsInfoWindow>(tester);
        tester.Snap("begins");
        tester.Tap("LET'S GO");
        tester.Snap("bosses");
        tester.Tap("ATTEND");
        tester.Tap("START");
        tester.WaitForScene();
        // Set only once the battle scene is there, because it belongs to the run. With 99 revives
        // a fall does not end the fight before the score is reached.
        tester.Get<Levels.BattleRunData>().freeRevives = 99;
        var pilot = new Pilot(tester);
        pilot.PlayUntil(() => tester.Get<BossRushModule>().GetCurrentScore() > 30);
        tester.Snap("fight");
        // Plays on from the snapshot to the end of the run, which the win screen below depends on.
        pilot.PlayRun();
        Await<BossRushWinScreen>(tester);
        tester.Snap("won");
        tester.Back();
        tester.WaitForScene();
        Await<BossRushWindow>(tester);
        tester.Tap(tester.Find<BossRushRewardPoint>());
        tester.TakeRewards();
    }
}

public sealed class StaffMeetingLostMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        // Starts the fight through the mode itself, with a fixed boss and difficulty, and so skips
        // the windows that StaffMeetingMoment goes through.
        tester.Do(() => tester.Get<Modes.BossRushMode>()
            .TryStart(tester.Get<DefinitionsProvider>().Get<BossConfig>("OldCrabby_Boss"), difficulty: 3));
        tester.Wait();
        tester.WaitForScene();
        var run = tester.Get<Levels.BattleRunData>();
        var pilot = new Pilot(tester);
        run.freeRevives = 99;
        pilot.PlayUntil(() => tester.Get<BossRushModule>().GetCurrentScore() > 60);
        // The revives carry the pilot past a score of 60, then they are taken away so that the
        // next fall is final. Left at 99, they would keep the lose screen from coming.
        run.freeRevives = 0;
        tester.Fall();
        tester.Find<LoseScreen>();
        tester.Find<BossScoreView>();
    }
}

public sealed class StationeryCupboardMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        // Given before the shop opens, so that the window is built with the 70 already in the
        // purse.
        Give(tester, "Memo_Res", 70);
        tester.Open<BossShopWindow>();
        tester.Tap(tester.ButtonFor("MeetingCoupons_Shop"));
        tester.TakeRewards();
    }
}

/// <summary>The day after a Soup Run.</summary>
public sealed class SoupPotMoment : RushMoment
{
    protected override int EventsBegun => 2;

    protected override void Visit(Tester tester)
    {
        // Lets three days pass, which takes the Soup Run that Prepare began past its end.
        tester.Later(TimeSpan.FromDays(3));
        tester.WalkTo("Soup_Spot");
        tester.Snap("resting");
        tester.WalkTo("Timetable_Spot");
        tester.Wait();
        tester.Snap("timetable");
        // The board is asked for, but the window awaited is that of the prize, which is still to
        // be claimed.
        tester.Do(() => tester.Get<UiWindowsManager>().Show<SupplyRunWindow>());
        Await<LeaderboardRewardsWindow>(tester);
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
        // Found by its picture. The FindUp test keeps out buttons outside this window, and a
        // button without a picture gives null, which does not equal "shop".
        tester.Tap(tester.Find<Button>(button => button.FindUp<SupplyRunWindow>() != null && button.Find<Picture>()?.Art == "shop"));
        tester.Snap("kitchen");
        tester.Back();
        // Spends tries until TrySpend returns false, however many there were. Only with none left
        // is the offer of one more run tapped below.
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
        // Given before the day passes, so that the score can lift his place by the second day.
        Give(tester, "Soup_Res", 240);
        tester.Later(TimeSpan.FromDays(1));
        Await<SupplyRunPlaceInfoWindow>(tester);
        tester.Snap("before");
        // Await has already waited 0.8 seconds, so the three snapshots fall at about 0.8, 1.9 and
        // 3.4 seconds after the window came up: before, during and after the climb.
        tester.Wait(1.1f);
        tester.Snap("landing");
        tester.Wait(1.5f);
        tester.Snap("after");
        tester.Tap("LET'S GO");
        tester.Back();
        // With the day above this makes four days since the start, so the event is over and its
        // prize is due.
        tester.Later(TimeSpan.FromDays(3));
        Await<LeaderboardRewardsWindow>(tester);
        tester.Snap("prize");
        tester.Tap("CLAIM");
        tester.Tap("OK");
        Await<TemporaryEventsInfoWindow>(tester);
    }
}
