/*
 * Ties together the farm, offers and shop configs of one scheduled event, so that they change
 * together.
 */
namespace Data.TemporaryEvents;

public sealed class FarmTemporaryEventConfig : TemporaryEventConfigBase
{
    public required FarmConfig FarmConfig { get; init; }
    public required FarmOffersConfig FarmOffersConfig { get; init; }
    public required FarmShopConfig FarmShopConfig { get; init; }

    public override TemporaryEventType TemporaryEventType => TemporaryEventType.Farm;
}
