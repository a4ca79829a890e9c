/*
 * Brings up small windows and notices of the services, each over a dock that has been cleared
 * first. QuietDockMoment prepares the account and closes what pops up; each moment calls base.Play
 * before its own steps, since a leftover pop-up could cover what it shows or take its taps. Most
 * of them end with a wait, so that the result is on the screen when Play returns.
 */
namespace Moments;

/// <summary>The dock of a player who has won the first episode, and to whom nothing pops up.</summary>
public abstract class QuietDockMoment : Moment
{
    /// <summary>
    /// Replaces the inherited preparation instead of adding to it.
    /// </summary>
    public override void Prepare(Scope account) => account.Reach(2);

    public override void Play(Tester tester)
    {
        // The wait comes first, so that pop-ups due on arrival are there to be closed.
        tester.Wait();
        tester.CloseAllPopUps();
    }
}

public sealed class RateUsMoment : QuietDockMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Do(() => tester.Get<RateUsController>().Show(null));
        tester.Wait(1.6f);
    }
}

public sealed class RateUsGiftMoment : QuietDockMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Do(() => tester.Get<RateUsController>().ShowWithOffer(null));
        tester.Wait();
        // ElementAt counts from zero, so this is the fourth star.
        tester.Tap(tester.Game.Canvas.FindAll<RateUsStar>().ElementAt(3));
    }
}

public sealed class LinkRewardMoment : QuietDockMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Do(() => tester.Get<LocalAppLinks>().Follow("ironwake://gift/ahoy"));
        // Following the link does not show the window at once, so its arrival is awaited before
        // the second in which it settles.
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<DeepLinkRewardWindow>);
        tester.Wait(1);
    }
}

public sealed class InvitationMoment : QuietDockMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Do(tester.Game.Canvas.Find<MenuPanel>()!.Show);
        tester.Wait();
    }
}

public sealed class AskForRemindersMoment : QuietDockMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Open<NotificationsOnWindow>();
    }
}

/// <summary>
/// Not sealed, because PlatformAchievementsMoment goes on from where this one ends.
/// </summary>
public class AchievementToastMoment : QuietDockMoment
{
    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Do(() => tester.Get<AchievementSystem>().Unlock(AchievementSystem.AchievementTheFirstStep));
        tester.Wait(1);
    }
}

public sealed class PlatformAchievementsMoment : AchievementToastMoment
{
    public override void Play(Tester tester)
    {
        // This also unlocks the first achievement, so the list opens with one already earned.
        base.Play(tester);
        tester.Do(tester.Get<IPlatformAchievements>().ShowUI);
        tester.Wait(3);
    }
}

public sealed class ConsoleMoment : QuietDockMoment
{
    /// <summary>
    /// The console is asked for under the development options, not those the other moments start
    /// with.
    /// </summary>
    public override StartOptions StartedWith => Development;

    public override void Play(Tester tester)
    {
        base.Play(tester);
        tester.Game.Input.Console = true;
        tester.Wait();
        // Each page gets a picture under its own name. The first page comes last, so the console
        // is left on it.
        foreach (var page in new[] { "Give", "Battle", "Services", DebugConsole.FirstPage })
        {
            tester.Tap(page);
            tester.Snap(page);
        }
    }
}
