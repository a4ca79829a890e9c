namespace Data.Locks;

/// <summary>Open once something was bought, or when it has no price.</summary>
public sealed class ByBoughtLockCondition : Lock
{
    public required BuyableItem item { get; init; }
}

sealed class ByBoughtLockConditionEvaluator(BoughtLocksModule bought) : LockEvaluator<ByBoughtLockCondition>
{
    protected override bool IsOpen(ByBoughtLockCondition condition) => bought.IsBought(condition.item.Id) || !IsOnSale(condition.item);

    /// <summary>Nothing could open what cannot be bought.</summary>
    static bool IsOnSale(IBuyable item) => item.IsOnSale;
}
