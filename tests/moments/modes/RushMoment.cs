namespace Moments;

/// <summary>
/// A player for whom the tram, the train and the two events are open, and nothing else of the town. It is early in the day.
/// </summary>
public abstract class RushMoment : Moment
{
    public override void Prepare(Scope account)
    {
        account.Reach(4);
        account.Get<Meta.DailyRewards.DailyRewardsState>().claimedDays = [.. Enumerable.Range(1, 7)];
        account.DressFor(3);
        account.OpenDoors("Tram", "Parcels", "Events", "Train", "Errands");
        var clock = account.Get<ITimeProvider>();
        clock.SyncTime(SystemTimer.GetTicks(), clock.GetDay().AddDays(1).AddHours(10));
        account.Get<Meta.PatrolSystem.PatrolState>().lastClaimTime = clock.GetTime();
        for (int i = 0; i < EventsBegun; i++) account.Get<TemporaryEventsModule>().StartNextEvent(0);
    }

    /// <summary>1: the Staff Meeting is on, 2: the Soup Run.</summary>
    protected virtual int EventsBegun => 1;

    public sealed override void Play(Tester tester)
    {
        tester.Wait();
        Visit(tester);
    }

    protected abstract void Visit(Tester tester);

    protected static void Give(Tester tester, string id, int count) =>
        tester.Do(() => tester.Get<GameResourcesModule>().Add(tester.Get<DefinitionsProvider>().Get<GameResourceBase>(id), count));

    protected static T AwaitWindow<T>(Tester tester) where T : Window
    {
        tester.WaitUntil(tester.Get<UiWindowsManager>().IsActive<T>, what: typeof(T).Name);
        tester.Wait(0.8f);
        return tester.Find<T>();
    }
}
