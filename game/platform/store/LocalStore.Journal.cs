using static Purchasing.StoreJournalState;

namespace Purchasing;

partial class LocalStore : ITick
{
    /// <summary>How long after its payment a purchase is delivered that was not delivered at once.</summary>
    public static readonly TimeSpan Lateness = TimeSpan.FromSeconds(10);

    public Order[] OnTheirWay => State.Pending.Count == 0 ? [] : [.. State.Pending.Select(transaction => transaction.Order)];

    public void RestorePurchases()
    {
        foreach (var earlier in State.Delivered.Values.ToArray()) client.Value.Restored(earlier.Order);
        foreach (var owed in State.Pending.ToArray()) Deliver(owed);
    }

    void ITick.Tick(float dt)
    {
        if (InProcess || State.Pending is not [var oldest, ..]) return;
        // In both directions, so that a clock that was set back does not hold up the goods.
        if ((time.GetTime() - oldest.Date.Time).Duration() >= Lateness && client.Value.CanTakeLateDelivery) Deliver(oldest);
    }

    void WriteDown(Transaction transaction)
    {
        State.Pending.Add(transaction);
        State.SetChanged();
        saves.Save(sendToServer: true);
    }

    /// <summary>Giving its goods and striking it off is one step on the disk, so it is given exactly once.</summary>
    bool Deliver(Transaction transaction)
    {
        using var step = saves.InOneStep();
        if (!State.Pending.Contains(transaction)) return false;
        client.Value.Deliver(transaction.Order, transaction.Paid);
        State.Pending.Remove(transaction);
        State.Delivered[transaction.Order.InAppId] = transaction;
        State.SetChanged();
        float paid = (float)transaction.Paid;
        events.Publish(new BuyForRealEvent(transaction.Order.InAppId, paid, paid * ToUSDLocalPriceModifier));
        saves.Save(sendToServer: true);
        return true;
    }
}
