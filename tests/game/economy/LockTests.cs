/*
 * Checks the answers of LocksResolver. The rows of Pairs are evaluated in one prepared state,
 * those of Deeds before and after an action in a running yard. Reflection over the assembly of
 * Lock finds kinds that lack an evaluator or a row, and StrangeLock with BrokenEvaluator supplies
 * the errors.
 */
using Moments;
using Lock = Data.Locks.Lock;

namespace Tests.Game.Economy;

public partial class LockTests : EconomyTest
{
    sealed class StrangeLock : ILock;

    sealed class BrokenEvaluator(bool closedOnError) : LockEvaluator<StrangeLock>
    {
        public override bool ClosedOnError => closedOnError;
        protected override bool IsOpen(StrangeLock condition) => throw new InvalidOperationException();
    }

    LocksResolver Locks => Game.Get<LocksResolver>();

    [Fact]
    public void Each_kind_says_open_and_closed()
    {
        // The limits in Pairs are built around these ten coins and the two hours below, so both
        // come before the call.
        Ledger.Add(Coins, 10);
        Game.Later(TimeSpan.FromHours(2));
        Assert.All(Pairs(), pair => Assert.Equal((true, false), (Locks.IsUnlocked(pair.Open), Locks.IsUnlocked(pair.Closed))));
    }

    [Fact]
    public void Each_kind_opens_with_its_deed_and_not_before()
    {
        Game = Game.Restart(new YardMoment());
        // Pairs has just the closed side of this kind. The open side needs a current level, which
        // the yard has.
        Assert.True(Locks.IsUnlocked(new ByCurrentLevelDataLock { LevelDataName = Game.Get<Level>().Data.Id }));
        foreach (var (condition, deed) in Deeds(Game.Host.Scenes.Scope))
        {
            Assert.False(Locks.IsUnlocked(condition), $"the deeds before it have opened the {condition.GetType().Name}");
            Game.Tester.Do(deed);
            // A lock may open a little after its deed, so it gets up to three seconds.
            Game.Tester.WaitUntil(() => Locks.IsUnlocked(condition), seconds: 3, condition.GetType().Name);
        }
    }

    [Fact]
    public void Every_kind_has_its_evaluator_and_every_kind_in_the_data_its_case_here()
    {
        var kinds = typeof(Lock).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(ILock)) && !type.IsAbstract).ToArray();
        Assert.All(kinds, kind => Assert.True(Locks.CanEvaluate(kind), $"there is no LockEvaluator<{kind.Name}>"));
        // Types are enough here: the deeds are not run, and Closed is taken because Open may be
        // null.
        var tried = Pairs().Select(pair => pair.Closed)
            .Concat(Deeds(Game.Host.Scenes.Scope).Select(row => row.Lock)).Select(one => one.GetType());
        Assert.All(kinds.Where(kind => kind.IsAssignableTo(typeof(Lock))).Except(tried),
            kind => Assert.Fail($"{kind.Name} needs a row in LockTests.Cases.cs"));
    }

    [Fact]
    public void An_unknown_kind_is_an_error_and_a_failing_one_only_closes_where_it_says_so()
    {
        Assert.Equal(typeof(StrangeLock).FullName,
            Assert.Throws<ArgumentOutOfRangeException>(() => Locks.IsUnlocked(new StrangeLock())).ParamName);
        LocksResolver With(bool closedOnError) => new(new(() => [new BrokenEvaluator(closedOnError)]), Game.Get<Log>());
        Assert.Throws<InvalidOperationException>(() => With(false).IsUnlocked(new StrangeLock()));
        Assert.False(With(true).IsUnlocked(new StrangeLock()));
        // The single fault belongs to the evaluator that closes on error; the calls that threw
        // have logged none.
        Assert.Single(Game.TakeFaults());
    }
}
