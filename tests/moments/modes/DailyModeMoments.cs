/*
 * Takes a player from the hub into the daily modes and, in some moments, back again. Visit closes
 * pop-ups and walks to a station, taps lead through its window, and AwaitBattle must come before a
 * Pilot plays or WinRun ends the run; GoHome then returns to the hub. ModeMoment prepares the
 * account with all doors open, except for the first visit to the Timetable, which sets up its own.
 */
namespace Moments;

public sealed class TimetableMoment : ModeMoment
{
    public override void Play(Tester tester)
    {
        Visit(tester, "Timetable_Spot");
        tester.Snap("board");
        tester.Tap(tester.Find<DailyTrialCard>(card => card.Element is ArenaRushElement));
        // The result is not used: the lookup itself is the step, aimed at the window that the tap
        // should have opened.
        tester.Find<ArenaRushWindow>();
    }
}

/// <summary>The Timetable at a player's first visit: most lines still say what opens them.</summary>
public sealed class NewTimetableMoment : Moment
{
    /// <summary>
    /// Derives from Moment and only calls Reach, without the OpenAllDoors of ModeMoment, or the
    /// locked lines would not be seen.
    /// </summary>
    public override void Prepare(Scope account) => account.Reach(4);

    public override void Play(Tester tester)
    {
        tester.CloseAllPopUps();
        tester.WalkTo("Timetable_Spot");
        tester.Wait();
    }
}

public sealed class ParcelsMoment : ModeMoment
{
    public override void Play(Tester tester)
    {
        Visit(tester, "PostVan_Spot");
        // Takes the second card, so the window must list at least two.
        tester.Tap(tester.Find<MissionHUBWindow>().Cards[1]);
        tester.Snap("window");
        tester.Tap(tester.Find<DailyMission>(card => card.IsSelected).StartButton);
        tester.AwaitBattle();
        new Pilot(tester).PlayFor(9);
        tester.Snap("battle");
        tester.WinRun();
        tester.Snap("won");
        tester.GoHome();
        tester.Find<MissionHUBWindow>();
    }
}

public sealed class SportsDayMoment : ModeMoment
{
    public override void Play(Tester tester)
    {
        Visit(tester, "Podium_Spot");
        tester.Snap("window");
        // Spending comes first so that START leads to the refill. That is why START is tapped
        // twice: once for the offer, and once for the battle after paying.
        tester.Spend("Sport_Res", 2);
        tester.Tap("START");
        tester.Snap("refill");
        tester.Tap(tester.Find<PriceButton>());
        tester.Tap("START");
        tester.AwaitBattle();
        new Pilot(tester).PlayFor(2.5f);
    }
}

public sealed class GlitterCellarMoment : ModeMoment
{
    public override void Play(Tester tester)
    {
        Visit(tester, "Crystals_Spot");
        tester.Snap("window");
        tester.Tap("START");
        tester.AwaitBattle();
        new Pilot(tester).PlayFor(1.5f);
    }
}

public sealed class SpringCleaningMoment : ModeMoment
{
    public override void Play(Tester tester)
    {
        Visit(tester, "Broom_Spot");
        tester.Snap("window");
        tester.Tap("Cleaning Pass");
        tester.Snap("pass");
        tester.Back();
        tester.Tap("Cupboard");
        tester.Tap(tester.Find<GigaGrindBoosterView>().Find<Button>()!);
        tester.Snap("cupboard");
        tester.Tap("Cleaning");
        tester.Tap("START");
        tester.AwaitBattle();
        tester.WinRun();
        tester.Snap("won");
        // Tapped while the victory screen is still up, as GoHome leaves it.
        tester.Tap("Take all apart");
        tester.GoHome();
        // Spent only after the run, just before the window is pictured again and its plus button
        // used.
        tester.Spend("Grease_Res", 15);
        tester.Wait();
        tester.Snap("back");
        // The button has no text to go by, so it is found by its picture. First throws if no
        // button shows "plus".
        tester.Tap(tester.Find<GigaGrindWindow>().FindAll<Button>().First(button => button.Find<Picture>()?.Art == "plus"));
    }
}

public sealed class OvertimeMoment : ModeMoment
{
    public override void Play(Tester tester)
    {
        Visit(tester, "Dares_Spot");
        tester.Tap(tester.Find<DifficultyCell>().Face);
        tester.Snap("confirm");
        tester.Tap("START");
        tester.AwaitBattle();
        tester.WinRun();
        tester.GoHome();
        tester.Snap("window");
        // The last cell's chest opens only a tooltip, which has to be tapped away before the first
        // cell's chest, earned by the run just won, can be taken.
        tester.Tap(tester.Find<EpisodeDifficultySetView>().FindAll<DifficultyCell>().Last().Chest);
        tester.Snap("chest");
        tester.Tap(tester.Find<ChallengeTooltipView>());
        tester.Tap(tester.Find<DifficultyCell>().Chest);
        tester.TakeRewards();
        // Asks the module that keeps the claims and not the screen, so a reward that was shown but
        // not recorded still fails the moment.
        if (!tester.Get<ChallengeStatisticModule>().WasRewardClaimed("Hospital1"))
            throw new InvalidOperationException("the chest was not taken");
        tester.Tap("DOUBLE PAY");
        tester.Wait();
    }
}

public sealed class DoubleDareMoment : ModeMoment
{
    public override void Play(Tester tester)
    {
        Visit(tester, "Dares_Spot");
        tester.Tap("Double Dare");
        tester.Snap("closed");
        tester.Tap("DRAW");
        tester.Wait(1.5f);
        tester.Tap(tester.Find<ChallengePropertyView>().Remove);
        tester.WatchAd();
        tester.Wait();
        // These two lookups belong together: one card must offer to be recovered and another must
        // not, which shows that the removal touched one card and left another as it was.
        tester.Find<ChallengePropertyView>(card => card.Recover.Active);
        tester.Find<ChallengePropertyView>(card => !card.Recover.Active);
    }
}
