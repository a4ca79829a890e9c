using Data.Locks;
using Meta.Locks;
using static Data.Locks.CompositeLock.Type;
using Lock = Data.Locks.Lock;

namespace Tests.Game.Economy;

public class LockTests : EconomyTest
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
        Ledger.Add(Coins, 10);
        Game.Later(TimeSpan.FromHours(2));
        var (now, day) = (Game.Get<ITimeProvider>().GetTime(), TimeSpan.FromDays(1));
        static CompositeLock Of(CompositeLock.Type type, params Lock[] locks) => new() { type = type, locks = locks };
        ByGameResourceCountLock Has(ComparisonSign sign, int count) => new() { Resource = Res(Coins), ComparisonSign = sign, Count = count };
        ByCurrentTimeLock Until(DateTime time) => new() { Mode = ByCurrentTimeLock.CompareMode.Great, Time = time };

        (Lock? Open, Lock Closed)[] cases =
        [
            (null, Of(OR)),
            (Of(AND), Of(NOT)),
            (Of(AND, Open, Open), Of(AND, Open, Closed)),
            (Of(OR, Closed, Open), Of(OR, Closed, Closed)),
            (Of(NOT, Open, Closed), Of(NOT, Open, Open)),
            (Has(ComparisonSign.LessThen, 11), Has(ComparisonSign.LessThen, 10)),
            (Has(ComparisonSign.LessOrEqualThen, 10), Has(ComparisonSign.LessOrEqualThen, 9)),
            (Has(ComparisonSign.EqualThen, 10), Has(ComparisonSign.EqualThen, 11)),
            (Has(ComparisonSign.MoreThen, 9), Has(ComparisonSign.MoreThen, 10)),
            (Has(ComparisonSign.MoreOrEqualThen, 10), Has(ComparisonSign.MoreOrEqualThen, 11)),
            (new ByCurrentTimeLock { Time = now - day }, new ByCurrentTimeLock { Time = now + day }),
            (Until(now + day), Until(now - day)),
            (new ByTimeFromFirstStartLock { time = 3600 }, new ByTimeFromFirstStartLock { time = 3 * 3600 }),
            (new ByLoadDateRangeLock { minDateTime = now - day, maxDateTime = now }, new ByLoadDateRangeLock { minDateTime = now, maxDateTime = now + day }),
            (new ByCurrentSceneLock { sceneName = Game.Host.Scenes.Scene!.ToString() }, new ByCurrentSceneLock { sceneName = "Ward_Scene" }),
            (new ByCurrentPlatformLock { CurrentPlatform = default }, new ByCurrentPlatformLock { CurrentPlatform = ByCurrentPlatformLock.Platform.IPhone }),
            (new ByApplicationInstaller { validInstallers = ["store", ""] }, new ByApplicationInstaller { validInstallers = ["store"] }),
            (new ByPackageNameLock { targetPackageName = "Ironwake" }, new ByPackageNameLock { targetPackageName = "Other" }),
            (new ByAccountLvlLockCondition { lvl = 1 }, new ByAccountLvlLockCondition { lvl = 2 }),
        ];
        Assert.All(cases, pair => Assert.Equal((true, false), (Locks.IsUnlocked(pair.Open), Locks.IsUnlocked(pair.Closed))));
    }

    [Fact]
    public void Every_kind_of_lock_in_the_game_has_its_evaluator() =>
        Assert.All(typeof(Lock).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(ILock)) && !type.IsAbstract), kind => Assert.True(Locks.CanEvaluate(kind)));

    [Fact]
    public void An_unknown_kind_is_an_error_and_a_failing_one_only_closes_where_it_says_so()
    {
        Assert.Equal(typeof(StrangeLock).FullName, Assert.Throws<ArgumentOutOfRangeException>(() => Locks.IsUnlocked(new StrangeLock())).ParamName);
        LocksResolver With(bool closedOnError) => new(new(() => [new BrokenEvaluator(closedOnError)]), Game.Get<Log>());
        Assert.Throws<InvalidOperationException>(() => With(false).IsUnlocked(new StrangeLock()));
        Assert.False(With(true).IsUnlocked(new StrangeLock()));
        Assert.Single(Game.TakeFaults());
    }
}
