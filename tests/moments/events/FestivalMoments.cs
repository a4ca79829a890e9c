/*
 * Plays through two winter games and tours both festivals' passes. Revels holds the shared steps:
 * Tour walks from the start window through the pass, while GoBathing closes the windows, hands out
 * toys and walks to the tub. Foam and Piece find the view of a cell, so the moments can ask a game
 * module which cell matters and then tap what is drawn there. The modules decide when a loop ends,
 * and a wrong outcome is thrown as an InvalidOperationException.
 */
namespace Moments;

/// <summary>A made-up player's ways through the festivals.</summary>
public static class Revels
{
    /// <summary>From the start window into the pass, then along the arrow to the station, and through its three pages.</summary>
    public static void Tour(Tester tester, string spotId, string resource)
    {
        tester.Wait();
        var windows = tester.Get<UiWindowsManager>();
        tester.WaitUntil(() => windows.Top is FestivalStartWindow);
        tester.Wait();
        tester.Snap("start");
        tester.Tap("LET'S SEE");
        tester.Wait();
        // Only checks that the pass has opened; the view is not kept.
        tester.Find<FestivalTopView>();
        tester.CloseAllPopUps();
        // The guide's goal is compared with the station's own position, so the tour fails if the
        // arrow points elsewhere. This comes after the pop-ups are closed and before the walk.
        if (tester.Get<DockGuide>().Goal != tester.Station(spotId).Position)
            throw new InvalidOperationException("the arrow does not lead there");
        // Progress and 135 of the festival's resource are added before the walk, so the pass and
        // its tasks have something to show on arrival.
        tester.Game.Scenes.Scope.DoMostOfADay();
        tester.Get<GameResourcesModule>().Add(resource, 135);
        tester.WalkTo(0, 14);
        tester.Snap("dock");
        tester.WalkTo(spotId);
        tester.Snap("pass");
        tester.Tap("Offers");
        tester.Snap("offers");
        tester.Tap("Tasks");
    }

    /// <summary>
    /// Both tub games start here, with two buckets, one brush and as many snowballs as the caller
    /// needs. Arrive comes first, since open windows would be in the way of the walk.
    /// </summary>
    public static void GoBathing(this Tester tester, int snowballs)
    {
        FestiveMoment.Arrive(tester);
        var resources = tester.Get<GameResourcesModule>();
        resources.Add("Snowball_Res", snowballs);
        resources.Add("Bucket_Res", 2);
        resources.Add("BathBrush_Res", 1);
        tester.WalkTo("Bathtub_Spot");
    }

    public static SeaBattleElement Foam(this Tester tester, FieldCell cell) => tester.Find<SeaBattleElement>(view => view.Cell == cell);
    public static SnowView Piece(this Tester tester, FieldCell cell) => tester.Find<SnowView>(view => view.Cell == cell);
    public static void TakeToy(this Tester tester, string id) =>
        tester.Tap(tester.Find<SeaBattleBoosterButton>(toy => toy.Booster.resource.Id == id));
}

public sealed class LanternNightTourMoment : LanternNightMoment
{
    public override void Play(Tester tester)
    {
        Revels.Tour(tester, "GreatPumpkin_Spot", "Lantern_Res");
        tester.Back();
        // Tour ended on the Tasks page, so reopening the last tab must bring up the quests window,
        // which is looked for below.
        tester.Do(() => tester.Get<HalloweenTabsHelper>().OpenLastTabHalloweenWindow());
        tester.Wait();
        tester.Find<HalloweenQuestsWindow>();
    }
}

public sealed class SnowedInTourMoment : SnowedInMoment
{
    public override void Play(Tester tester) => Revels.Tour(tester, "Fir_Spot", "Snowflake_Res");
}

/// <summary>Fields are played to their ends until a prize is due.</summary>
public sealed class SnowballPairsMoment : SnowedInMoment
{
    public override void Play(Tester tester)
    {
        tester.GoBathing(snowballs: 60);
        var game = tester.Get<MatchTwoModule>();
        tester.Tap("Snowball Pairs");
        tester.Snap("empty");
        // Plays field after field until the module has a reward to claim. If one were due already,
        // no field would be played and no hint pictured.
        for (int field = 0; !game.CanClaimAnyRewards; field++)
        {
            tester.Tap("NEW FIELD");
            // Waits for the game to highlight a piece of its biggest chain. Only the first field's
            // hint is pictured.
            tester.WaitUntil(() => tester.Piece(game.GetBiggestSnowChain().First()).IsHighlighted);
            if (field == 0) tester.Snap("hint");
            // The chain is asked for anew on each pass, because every tap changes the field. The
            // piece must have settled before it is tapped.
            while (game.HasPair)
            {
                var piece = tester.Piece(game.GetBiggestSnowChain().First());
                tester.WaitUntil(() => piece.IsSettled);
                tester.Tap(piece);
                tester.Wait(0.3f);
            }
        }
        tester.Wait(1);
        tester.Snap("played");
        tester.Tap("NEW FIELD");
        tester.Wait(1);
        // Clicks one piece of the new field and ends 0.3 later, so the last view is of the field
        // just after the click.
        tester.Do(tester.Piece(game.GetBiggestSnowChain().First()).Click);
        tester.Wait(0.3f);
    }
}

/// <summary>A bucket, a brush, and snowballs until the tub is empty.</summary>
public sealed class BathtubBattleMoment : SnowedInMoment
{
    public override void Play(Tester tester)
    {
        tester.GoBathing(snowballs: 30);
        var game = tester.Get<SeaBattleModule>();
        var board = game.GetField();
        tester.TakeToy("Bucket_Res");
        // The bucket goes to the first cell of the longest boat: of boats with 2, 4 and 3 cells,
        // the one with 4.
        tester.Tap(tester.Foam(board.Figures.MaxBy(boat => boat.Count)!.First()));
        tester.TakeToy("BathBrush_Res");
        tester.Do(tester.Foam(new(3, 5)).Click);
        tester.Wait(0.3f);
        tester.Snap("splash");
        tester.TakeToy("Snowball_Res");
        // The filter runs lazily, just before each tap, so cells opened by the bucket, the brush
        // or an earlier snowball are skipped and cost no snowball.
        foreach (var cell in board.Figures.SelectMany(boat => boat).Concat(board.Resources).Where(cell => !game.WasCellOpened(cell)))
            tester.Tap(tester.Foam(cell));
        tester.Wait(1);
        tester.Snap("found");
        // By now all the boats' cells are open, so tapping a boat's first cell collects its reward
        // rather than throwing at it.
        foreach (var boat in board.Figures)
        {
            tester.Tap(tester.Foam(boat.First()));
            tester.TakeRewards();
        }
        tester.Snap("empty");
        tester.Tap("RUN A NEW BATH");
        // A new bath must have something left to find; a count of 0 means that the button did
        // nothing.
        if (game.GetRemainCount() == 0) throw new InvalidOperationException("no new bath was run");
    }
}
