/*
 * Fits the shared farm base to the festival: it supplies the time left and each pumpkin's growing
 * time and picture, and grants the rewards at harvest.
 */
namespace Meta.Halloween;

public sealed class PumpkinFarmState : FarmStateBase;

/// <summary>The festival's pumpkins. Nothing clears their plots: what is left this year is ripe the next.</summary>
public sealed class PumpkinFarmModule(PumpkinFarmState state, FarmServices services, PumpkinFarmConfig config, HalloweenModule festival)
    : FarmModuleBase<PumpkinFarmState>(state, services, Source)
{
    const RewardSource Source = RewardSource.PumpkinFarm;

    public override PumpkinFarmConfig FarmConfig => config;

    public override TimeSpan TimeLeft => festival.IsOn ? festival.GetTimeUntilReset() : TimeSpan.Zero;

    protected override (TimeSpan, string)? Describe(string id) =>
        Find(config.Pumpkins, id) is { } kind ? (kind.GrowingTime, kind.Icon) : null;

    protected override void GiveHarvest(string id)
    {
        // The id must name a pumpkin of the config; Describe, in contrast, answers null for an
        // unknown one.
        var kind = Find(config.Pumpkins, id)!;
        Services.Applier.Grant(Services.Rolls.GetRewards(kind, kind.Rewards, Source), Source);
        // This must follow the grant, which still needs the rolls of this kind.
        Services.Rolls.RemoveAllRewards(kind);
    }
}
