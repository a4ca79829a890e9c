/*
 * Defines the supply run event with its episode and board, the settings for tries and
 * advertisements, and the shop's offers. The event's check compares the board's period and cycle
 * with the length of the event, since the two are configured apart.
 */
namespace Data.TemporaryEvents;

public sealed class SupplyRunTemporaryEventConfig : TemporaryEventConfigBase
{
    public override TemporaryEventType TemporaryEventType => TemporaryEventType.SupplyRun;
    public required EpisodeConfig EpisodeConfig { get; init; }
    public required SupplyRunLeaderboardConfig LeaderboardConfig { get; init; }

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (TimeSpan.FromDays(LeaderboardConfig.periodInDays) > FullLength)
            fault("its board would still be on when the next event clears it");
        var cycle = TimeSpan.FromDays(Math.Max(1, LeaderboardConfig.CycleDays));
        // The first cycle start at or after the event's duration must not come before FullLength.
        // With a 7-day cycle and a 5-day duration that start is day 7, so a FullLength of 7 days
        // passes and one of 10 is a fault.
        if (cycle * Math.Ceiling((TimeSpan)EventDuration / cycle) < FullLength) fault("its board would run again, with no run to play");
    }
}

/// <summary>The settings of the supply runs. The counts are for one day.</summary>
public sealed class SupplyRunsGlobalConfig : Definition, IDefinitionSingle
{
    public int maxTriesCount { get; init; }
    public required PriceData.PriceElement priceToBuyOneTry { get; init; }
    public int maxAdsAvailable { get; init; } = 2;
    public MightType mightType { get; init; }
    public IReadOnlyList<SupplyRunOffer> offers { get; init; } = [];
}

public sealed class SupplyRunOffer
{
    public required SupplyRunShopConfig shopData { get; init; }
    /// <summary>The percentage on its badge; 0 for no badge.</summary>
    public int saleCount { get; init; }
}
