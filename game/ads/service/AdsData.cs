namespace Services.Advertisements.Common;

// The names of these three go into logs and analytics.
public enum AdFormat { Reward = 0, Interstitial = 1, Banner = 2, AppOpen = 3 }

/// <summary>Skipped: shown, but nothing was earned. Failed: not shown.</summary>
public enum AdsResult { Skipped = 0, Failed = 1, Finished = 2 }
public enum AdsFailedReason { Internal = 0, TooOften = 1, Controller = 2 }

/// <summary>
/// What the player saw. The callback around it says whether the request was handled: to refuse one that comes too soon is a success.
/// </summary>
public readonly record struct AdsData(string? PlacemenId, AdsResult AdsResult, AdsFailedReason FailedReason = AdsFailedReason.Internal)
{
    public override string ToString() => AdsResult == AdsResult.Failed ? $"{AdsResult} ({FailedReason})" : AdsResult.ToString();
}

/// <summary>Announces a showing. Both in seconds.</summary>
public readonly record struct OnRequestData(float TimeToShow, float RequestTimeOutSec = 0);

/// <summary>One paid impression.</summary>
public record struct AdsRevenueData
{
    public AdsRevenueData(string networkName, double revenue, string currency = "USD")
    {
        SdkName = networkName;
        NetworkName = networkName;
        Revenue = revenue;
        Currency = currency;
    }

    public string? SdkName { get; set; }
    public string? NetworkName { get; set; }
    public string? Placement { get; set; }
    public AdFormat AdFormat { get; set; }
    public string? AdUnitIdentifier { get; set; }
    public string? Unit { get; set; }
    public double Revenue { get; set; }
    public string? Currency { get; set; }
}
