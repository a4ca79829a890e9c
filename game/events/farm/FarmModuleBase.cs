namespace Meta.Farm;

/// <summary>What every farm needs.</summary>
public sealed record FarmServices(
    GameResourcesModule Resources, RewardSaveModule Rolls, RewardsApplier Applier, SavesManager Saves, ITimeProvider Clock, Scope Account,
    RandomStreams Streams);

/// <summary>
/// A row of plots that are sown for a price and ripen by the clock. What grows there, and what it yields, is each farm's own.
/// </summary>
public abstract class FarmModuleBase<TState>(TState state, FarmServices services, RewardSource source)
    : MetaModuleBase<TState>(state), IFarmModule, IStart where TState : FarmStateBase
{
    public abstract FarmConfigBase? FarmConfig { get; }

    /// <summary>Zero while the farm is shut.</summary>
    public abstract TimeSpan TimeLeft { get; }
    public bool IsOpen => TimeLeft > TimeSpan.Zero;

    /// <summary>Nothing that is sown now would ripen in time, so no coins are taken for it.</summary>
    public bool IsTooLateToSow
    {
        get
        {
            for (int i = 0; i < FarmConfig?.Crops.Count; i++)
                if (RipensInTime(FarmConfig.Crops[i])) return false;
            return true;
        }
    }

    public float MinProgressToClaimByAds => FarmConfig?.MinProgressToClaimByAds ?? 0;
    public bool CanSowPumpkins => TryGetEmptyPlaceIndex(out int place) && CanSowPumpkin(place);
    public bool ShouldShowPoi => CanSowPumpkins || CanClaimPumpkins;

    public bool CanClaimPumpkins
    {
        get
        {
            for (int place = 0; place < PlotCount; place++)
                if (CanClaimPumpkin(place)) return true;
            return false;
        }
    }

    protected FarmServices Services => services;
    protected Random Random { get; } = services.Streams[source.ToString()];
    protected DateTime Now => services.Clock.GetTime();
    protected int PlotCount => FarmConfig?.MaxPumpkinCount ?? 0;

    /// <summary>How long a plot that is sown now can grow. Crops that take longer are not sown.</summary>
    protected virtual TimeSpan TimeToRipen => TimeLeft;

    /// <summary>A plot counts as empty if the farm no longer knows what grows on it.</summary>
    public PlotInfo GetPumpkinInfo(int placeIndex) =>
        State.pumpkinsData.TryGetValue(placeIndex, out var plot) && Describe(plot.pumpkinId) is { } kind
        ? new(true, kind.GrowingTime, kind.GrowingTime - plot.startDate.Since(services.Clock), kind.Icon)
        : default;

    public string? GetPumpkinSprite(float progress) => FarmConfig?.GetPumpkinProgress(progress)?.Icon;
    public bool WasPlaceSown(int placeIndex) => GetPumpkinInfo(placeIndex).IsSown;
    public bool CanClaimPumpkin(int placeIndex) => GetPumpkinInfo(placeIndex).IsRipe;

    public bool CanSowPumpkin(int placeIndex) =>
        IsOpen && !IsTooLateToSow && placeIndex >= 0 && placeIndex < PlotCount
        && !WasPlaceSown(placeIndex) && services.Resources.Has(FarmConfig!.PriceElement);

    public bool TryGetEmptyPlaceIndex(out int placeIndex)
    {
        for (placeIndex = 0; placeIndex < PlotCount; placeIndex++)
            if (!WasPlaceSown(placeIndex)) return true;
        placeIndex = -1;
        return false;
    }

    public bool TryGetAllEmptyPlaceIndices(out List<int> placeIndices)
    {
        placeIndices = [.. Enumerable.Range(0, PlotCount).Where(place => !WasPlaceSown(place))];
        return placeIndices.Count > 0;
    }

    public bool TrySowPumpkin(int placeIndex)
    {
        if (!CanSowPumpkin(placeIndex)) return false;
        using var step = services.Saves.InOneStep();
        if (!services.Resources.TrySpend(FarmConfig!.PriceElement, source.ToString())) return false;
        State.pumpkinsData[placeIndex] = new() { pumpkinId = GetRandomCrop(), startDate = Now };
        PlotsChanged();
        return true;
    }

    public bool TryClaimPumpkin(int placeIndex) => CanClaimPumpkin(placeIndex) && Reap(placeIndex);
    public bool TryClaimPumpkinByAds(int placeIndex) => WasPlaceSown(placeIndex) && Reap(placeIndex);

    public virtual void Start() => services.Account.Listen<GameResourceCountChanged>(change =>
    {
        if (change.Resource == FarmConfig?.PriceElement.Res) services.Account.Publish(new WasFarmUpdated());
    });

    /// <summary>Null for an id that is not this farm's.</summary>
    protected abstract (TimeSpan GrowingTime, string Icon)? Describe(string id);

    protected abstract void GiveHarvest(string id);

    protected void PlotsChanged()
    {
        State.SetChanged();
        services.Account.Publish(new WasFarmUpdated());
    }

    /// <summary>Allocates nothing, because badges ask several times a second.</summary>
    protected static T? Find<T>(IReadOnlyList<T>? kinds, string id) where T : Definition
    {
        for (int i = 0; i < kinds?.Count; i++)
            if (kinds[i].Id == id) return kinds[i];
        return null;
    }

    bool RipensInTime(ICrop crop) => crop.GrowingTime < TimeToRipen;

    string GetRandomCrop() => FarmConfig!.Crops.Where(RipensInTime).ToArray().RandomElementByWeight(Random)!.Id;

    bool Reap(int placeIndex)
    {
        using var step = services.Saves.InOneStep();
        State.pumpkinsData.Remove(placeIndex, out var plot);
        GiveHarvest(plot!.pumpkinId);
        PlotsChanged();
        return true;
    }
}
