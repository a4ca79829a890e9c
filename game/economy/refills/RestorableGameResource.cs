namespace Data.GameResources;

/// <summary>
/// Something that comes back by itself, one at a time, up to a cap: energy, tickets. A GameResourceView shows how many there are and when
/// the next one comes, and leads to more.
/// </summary>
public sealed class RestorableGameResource : GameResource
{
    public required int defaultMaxCount { get; init; }
    public required SerializedTime defaultTimeToRestoreOneSec { get; init; }
    public AdRestoreSettings adSettings { get; init; } = new();
    public BuyPriceRestoreSettings priceSettings { get; init; } = new();

    /// <summary>True when the player can get more at once, for a price or an advertisement.</summary>
    public bool HasOffer => priceSettings.price != null || adSettings.maxAdCount > 0;

    /// <summary>The last open one replaces the defaults.</summary>
    public IReadOnlyList<SettingsOverride> SettingsOverrides { get; init; } = [];

    public (TimeSpan Interval, int Cap) GetSettings(LocksResolver locks)
    {
        for (int i = SettingsOverrides.Count - 1; i >= 0; i--)
            if (locks.IsUnlocked(SettingsOverrides[i].@lock))
                return (SettingsOverrides[i].timeToRestoreOneSec, SettingsOverrides[i].maxCount);
        return (defaultTimeToRestoreOneSec, defaultMaxCount);
    }

    protected override void Check(Action<string> fault)
    {
        if (priceSettings is { maxBuyCount: > 0, price: null }) fault("it can be bought, but has no price");
    }

    /// <summary>An interval of a day or more is a fault: a player who played in the evening could not play the next morning.</summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (SettingsOverrides.Select(settings => settings.timeToRestoreOneSec).Prepend(defaultTimeToRestoreOneSec)
            .Any(interval => interval >= TimeSpan.FromDays(1)))
            fault("it comes back a day after it was spent, not with the new day: "
                + "let it take some hours, or an IDailyResettable fill it up");
    }
}

/// <summary>A batch for watching an advertisement.</summary>
public sealed class AdRestoreSettings
{
    public int maxAdCount { get; init; }
    public SerializedTime timeToRestoreOneAdTimeSec { get; init; }
    public int countPerAd { get; init; }
    [Names(Asset.Picture)] public string? icon { get; init; }
}

/// <summary>A batch for a price.</summary>
public sealed class BuyPriceRestoreSettings
{
    public PriceData.PriceElement? price { get; init; }
    public int maxBuyCount { get; init; }
    public SerializedTime timeToRestoreOneBuyTimeSec { get; init; }
    public int countPerBuy { get; init; }
    [Names(Asset.Picture)] public string? icon { get; init; }
}

public sealed class SettingsOverride
{
    public Lock? @lock { get; init; }
    public required SerializedTime timeToRestoreOneSec { get; init; }
    public required int maxCount { get; init; }
}
