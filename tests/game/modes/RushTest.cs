using Moments;
using Tests.Game.Economy;

namespace Tests.Game.Modes;

/// <summary>At the dock at ten in the morning, on the first day of the Staff Meeting (1) or of the Soup Run (2).</summary>
public abstract class RushTest : EconomyTest
{
    sealed class Morning(int eventsBegun) : RushMoment
    {
        protected override int EventsBegun => eventsBegun;
        protected override void Visit(Tester tester) { }
    }

    protected RushTest(int eventsBegun = 1)
    {
        Game.Dispose();
        Game = new(new Morning(eventsBegun));
    }

    protected Tester Tester => Game.Tester;
    protected UiWindowsManager Windows => Game.Get<UiWindowsManager>();

    protected int Count(string id) => Ledger.Count(id);

    protected void Enter(Func<bool> start)
    {
        Tester.Do(() => Assert.True(start()));
        Tester.AwaitBattle();
    }
}
