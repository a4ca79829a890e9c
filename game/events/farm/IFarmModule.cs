namespace Meta.Farm;

/// <summary>A plot of some farm has changed, or how much the player has of what sowing costs.</summary>
public readonly record struct WasFarmUpdated;

/// <summary>What can grow has changed, or the time of all plots.</summary>
public readonly record struct OnVegetablesUpdated;

/// <summary>`TimeLeft` is below zero once it is ripe.</summary>
public readonly record struct PlotInfo(bool IsSown, TimeSpan GrowingTime, TimeSpan TimeLeft, string? Icon)
{
    public bool IsRipe => IsSown && TimeLeft < TimeSpan.Zero;
}

/// <summary>A farm, as its plots on the screen know it.</summary>
public interface IFarmModule
{
    FarmConfigBase? FarmConfig { get; }
    float MinProgressToClaimByAds { get; }

    /// <summary>Nothing that is sown now would ripen in time.</summary>
    bool IsTooLateToSow { get; }

    bool CanSowPumpkin(int placeIndex);
    bool TrySowPumpkin(int placeIndex);
    bool TryClaimPumpkin(int placeIndex);

    /// <summary>Ends the wait, and harvests.</summary>
    bool TryClaimPumpkinByAds(int placeIndex);

    /// <summary>The picture for that stage of growth, from 0 to 1, if there is one.</summary>
    string? GetPumpkinSprite(float progress);
    PlotInfo GetPumpkinInfo(int placeIndex);
}
