namespace Roulettes;

/// <summary>What all boards and reels work with.</summary>
public sealed record SpinServices(
    GameResourcesModule Resources, RewardsApplier Applier, RewardSaveModule Rolls, PrizesModule Prizes, Odds Odds, SavesManager Saves,
    EventBroker Events, RandomStreams Streams);
