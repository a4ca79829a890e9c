/*
 * Visits the tram and the errands. TramMoment also checks the badge beside the claim button, and
 * throws if it is off while the tram is full or on once it is empty. ErrandsMoment undoes one part
 * of the base setup to meet its door as new.
 */
namespace Moments;

public sealed class TramMoment : RushMoment
{
    protected override void Visit(Tester tester)
    {
        tester.Later(TimeSpan.FromHours(9), meetsSales: false);
        tester.Tap(tester.Find<PatrolTab>());
        tester.Wait(1.2f);
        tester.Snap("ride");
        var claim = tester.FindButton("CLAIM");
        // Kept in a variable, so that the same badge is looked at before and after the claim.
        var mark = claim.Parent!.Find<Art.Badge>()!;
        if (!mark.Active) throw new InvalidOperationException("nothing marks the full tram");
        tester.Tap(claim);
        tester.TakeRewards();
        tester.Snap("empty");
        // Checked only after the rewards are taken, when the claim has emptied the tram.
        if (mark.Active) throw new InvalidOperationException("the empty tram is marked");
        tester.Tap("Quick Tram");
        AwaitWindow<QuickPatrolWindow>(tester);
    }
}

public sealed class ErrandsMoment : RushMoment
{
    public override void Prepare(Scope account)
    {
        base.Prepare(account);
        // Has to follow the base call, or the setup there could mark the door as introduced again.
        account.Get<Meta.VisualTutorials.VisualTutorialsState>().unlocked.Remove("Errands");
    }

    protected override void Visit(Tester tester)
    {
        tester.MeetDoor("errands_title");
        tester.Tap("BATTLE");
        tester.SeeThePrizes();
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
