/*
 * Tracks goals about ads, purchases, chests and resources spent or earned. Most count one event at
 * a time, with a filter where the task names a chest. Two measure an amount instead: DonateTask
 * turns a price into hundredths, and SpendOrEarnResourceTask takes the size of a resource change
 * in the direction it asks for.
 */
namespace Data.Tasks;

public sealed class WatchAdTask : TaskBase;

sealed class WatchAdTaskWrapper(WatchAdTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<WatchAdTask, AdWatchEvent>(data, link)
{
    protected override bool IsComplete => HasReachedTarget;
}

public sealed class BuyForRealTask : TaskBase;

sealed class BuyForRealTaskWrapper(BuyForRealTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<BuyForRealTask, BuyForRealEvent>(data, link);

/// <summary>Its target is in whole units of the store's currency, its stored count in hundredths.</summary>
public sealed class DonateTask : TaskBase
{
    /// <summary>
    /// Progress is kept as an int, so the hundredths save the part of a price after the point. The
    /// wrapper multiplies by this same number, which keeps steps and target on one scale.
    /// </summary>
    public override int StoredPerCount => 100;
}

sealed class DonateTaskWrapper(DonateTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<DonateTask, BuyForRealEvent>(data, link)
{
    /// <summary>
    /// A price of 2.5 gives a step of 250. The cast cuts off what is smaller than a hundredth.
    /// </summary>
    protected override int Step(BuyForRealEvent e) => (int)(e.LocalizedPrice * Data.StoredPerCount);
}

public sealed class BuyOrWatchAdForRestorableResourceTask : TaskBase;

sealed class BuyOrWatchAdForRestorableResourceTaskWrapper(BuyOrWatchAdForRestorableResourceTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<BuyOrWatchAdForRestorableResourceTask, RestorableResourceAdOrBuy>(data, link);

public sealed class OpenAnyChestsTask : TaskBase;

sealed class OpenAnyChestsTaskWrapper(OpenAnyChestsTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<OpenAnyChestsTask, ChestOpenedEvent>(data, link);

public sealed class OpenChestsTask : TaskBase
{
    [Names<Definition>] public required string ChestName { get; init; }
}

sealed class OpenChestsTaskWrapper(OpenChestsTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<OpenChestsTask, ChestOpenedEvent>(data, link)
{
    protected override bool Counts(ChestOpenedEvent e) => e.ChestName == Data.ChestName;
}

public sealed class SpendOrEarnResourceTask : TaskBase
{
    public enum Type { Spend = 0, Earn = 1 }

    /// <summary>
    /// Left unset, it is Spend, the zero value.
    /// </summary>
    public Type type { get; init; }
    public required IReadOnlyList<GameResourceBase> res { get; init; }

    /// <summary>How much of these resources a change has spent, or earned; 0 for any other.</summary>
    public static int Amount(in GameResourceCountChanged change, Type type, IReadOnlyList<GameResourceBase> resources) =>
        resources.Contains(change.Resource) ? Math.Max(0, type == Type.Earn ? change.Diff : -change.Diff) : 0;
}

sealed class SpendOrEarnResourceTaskWrapper(SpendOrEarnResourceTask data, TaskLink link)
    : BaseWithSubscriptionTaskWrapper<SpendOrEarnResourceTask, GameResourceCountChanged>(data, link)
{
    /// <summary>
    /// Amount is static and needs no wrapper. Spending 30 comes as a Diff of -30, which gives 30
    /// for Spend and 0 for Earn, so a change the other way never takes progress back.
    /// </summary>
    protected override int Step(GameResourceCountChanged e) => SpendOrEarnResourceTask.Amount(e, Data.type, Data.res);
}
