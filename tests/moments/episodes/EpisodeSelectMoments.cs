/*
 * Walks over the episode map in two ways: one moment follows a newly opened episode and looks into
 * its chest, the other photographs episodes 12 down to 1. Both hide the hub's windows before they
 * tap BATTLE, and both take the cell drawn at more than 0.9 of its size for the current one.
 */
namespace Moments;

/// <summary>The map as a player sees it who has just won the first episode.</summary>
public sealed class EpisodeUnlockedMoment : Moment
{
    /// <summary>
    /// Reach counts from 0, so episodes 0 and 1 are won.
    /// </summary>
    public override void Prepare(Scope account) => account.Reach(2);

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(tester.Get<UiWindowsManager>().HideAll);
        tester.Wait();
        tester.Snap("hub");
        tester.Tap("BATTLE");
        tester.Wait(0.2f);
        tester.Snap("falling");
        tester.SeeThePrizes();
        tester.Tap(tester.Find<EpisodeCell>(cell => cell.Scale.X > 0.9f).Find<EpisodeRewardPoint>()!);
        tester.Snap("chest");
        tester.Tap(tester.Find<UnlockGroupView>());
        tester.Drag(tester.Find<EpisodeCell>(cell => cell.Scale.X > 0.9f), new(-600, 0));
        tester.Wait(1);
    }
}

/// <summary>Every episode on the map, with what it promises.</summary>
public sealed class AddressesMoment : Moment
{
    public override void Prepare(Scope account) => account.Reach(12);

    public override void Play(Tester tester)
    {
        tester.Wait();
        tester.Do(tester.Get<UiWindowsManager>().HideAll);
        tester.Wait();
        tester.Tap("BATTLE");
        tester.SeeThePrizes();
        // The names of the pictures rely on the map opening at episode 12; each drag to the right
        // then brings up the one before.
        for (int episode = 12; episode > 0; episode--)
        {
            tester.Snap($"episode{episode}-");
            tester.Drag(tester.Find<UI.Episodes.EpisodeCell>(cell => cell.Scale.X > 0.9f), new(600, 0));
            tester.Wait(1);
        }
    }
}
