using IronwakeServerShared.Services;

namespace Purchasing;

/// <summary>What the local store has sold. It is saved together with the goods, so the two cannot disagree.</summary>
public sealed class StoreJournalState : StateBase
{
    /// <summary>Paid and still owed, the oldest first.</summary>
    public List<Transaction> Pending { get; set; } = [];

    /// <summary>The last delivered one of each product.</summary>
    public Dictionary<string, Transaction> Delivered { get; set; } = [];

    /// <summary>`ExpireDate`: of a subscription.</summary>
    public sealed record Transaction(
        Guid Id, Order Order, decimal Paid, TimeMark Date,
        [property: Since(nameof(Transaction.Date))] DateTime ExpireDate, bool IsFreeTrial);
}
