namespace Data.Locks;

/// <summary>Open once something was bought, or when it has no price.</summary>
public sealed class ByBoughtLockCondition : Lock
{
    public required BuyableItem item { get; init; }
}

sealed class ByBoughtLockConditionEvaluator(BoughtLocksModule bought) : LockEvaluator<ByBoughtLockCondition>
{
    // What has no price cannot be bought, so its lock would stay closed for ever.
    protected override bool IsOpen(ByBoughtLockCondition condition) =>
        bought.IsBought(condition.item.Id) || condition.item is IBuyable { IsOnSale: false };
}
