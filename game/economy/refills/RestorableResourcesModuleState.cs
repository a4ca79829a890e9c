namespace Meta.RestorableResources;

/// <summary>The clocks and the stocks of batches, by the id of the resource. The amounts themselves are the ledger's.</summary>
public sealed class RestorableResourcesModuleState : StateBase
{
    public Dictionary<string, Settings> data { get; set; } = [];

    public sealed class Settings
    {
        public TimeMark StartRefreshTime;
        public int AvailableAdRecoveryPoints;
        public TimeMark LastAdRefreshTime;
        public int AvailablePurchases;
        public TimeMark LastPurchaseRefreshTime;
    }
}
