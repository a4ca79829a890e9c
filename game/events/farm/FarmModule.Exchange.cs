namespace Meta.Farm;

/// <summary>What the basket is opened for: to look, to choose what to give, or what to get.</summary>
public enum InventoryMode { None = 0, SellMode = 1, BuyMode = 2 }

/// <summary>The counts are 0 until both are chosen.</summary>
public readonly record struct VegetableExchange(Vegetable? Give, int GiveCount, Vegetable? Receive, int ReceiveCount);

// The exchange of one vegetable for another. What the player has chosen for it is not saved.
partial class FarmModule
{
    string firstPartExchangeVegetableId = "", secondPartExchangeVegetableId = "";

    public bool CanExchange => GetExchangeInfo() is { Give: { } give, GiveCount: > 0 and var count }
        && GetResourceCount(give.Resource) >= count;

    public void SaveExchange(Vegetable vegetable, InventoryMode mode)
    {
        if (mode == InventoryMode.None) return;
        if (mode == InventoryMode.SellMode) firstPartExchangeVegetableId = vegetable.Id;
        else secondPartExchangeVegetableId = vegetable.Id;
        Services.Account.Publish(new OnTradersUpdated());
    }

    public void ClearExchangeData() => firstPartExchangeVegetableId = secondPartExchangeVegetableId = "";

    /// <summary>The smallest counts at which both sides are worth the same.</summary>
    public VegetableExchange GetExchangeInfo()
    {
        var give = Find(FarmConfig?.Vegetables, firstPartExchangeVegetableId);
        var receive = Find(FarmConfig?.Vegetables, secondPartExchangeVegetableId);
        if (give == null || receive == null) return new(give, 0, receive, 0);
        int divisor = (int)BigInteger.GreatestCommonDivisor(give.SellCost, receive.BuyCost);
        return new(give, receive.BuyCost / divisor, receive, give.SellCost / divisor);
    }

    public bool TryExchange()
    {
        if (!CanExchange) return false;
        var deal = GetExchangeInfo();
        using var step = Services.Saves.InOneStep();
        Services.Resources.TrySpend(deal.Give!.Resource.Id, deal.GiveCount);
        Services.Resources.Add(deal.Receive!.Resource, deal.ReceiveCount);
        Services.Account.Publish(new OnTradersUpdated());
        return true;
    }
}
