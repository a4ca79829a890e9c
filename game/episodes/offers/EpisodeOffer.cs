namespace Data.Episodes;

/// <summary>Help that is offered in the middle of a fight, for an advertisement or a price.</summary>
public class EpisodeOffer : Definition, ILocalizableItem
{
    public Lock? @lock { get; init; }
    /// <summary>Its name in analytics, and the end of its advertisement's placement.</summary>
    public required string defId { get; init; }
    [Names(Asset.Picture)] public required string iconImage { get; init; }
    public required PriceData.PriceElement offerPrice { get; init; }
    public IReadOnlyList<BoosterEffectData> boosterEffects { get; init; } = [];
    /// <summary>Claims in a run; 0 or less: no limit.</summary>
    public int receiveLimit { get; init; }
    /// <summary>Seconds for which it is offered at the edge of the screen.</summary>
    public required int displayTime { get; init; }
    public float repeatDisplayTimeDelay { get; init; }
    /// <summary>If triggered during the gap after another offer, it waits until that is over. Without this it is dropped.</summary>
    public bool canAddToQueue { get; init; }
    /// <summary>Of the offers that wait, the one with the lowest priority number is shown.</summary>
    public int displayPriority { get; init; }
    public required IReadOnlyList<TriggerBase> offerTriggers { get; init; }
    public bool shouldWaitInputAfterClose { get; init; } = true;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
}

/// <summary>Its first booster heals. Taken just after a fall, it lets the hero get up with that much health.</summary>
public sealed class HpEpisodeOffer : EpisodeOffer
{
    /// <summary>Seconds for which it is still offered after a fall.</summary>
    public float delayAfterDeathPerSec { get; init; }
    /// <summary>Claims by advertisement in a run.</summary>
    public int adLimit { get; init; }
}

/// <summary>`resourceCount` must say what its boosters pay. What the player's progress adds to that is paid as well.</summary>
public sealed class ResourceEpisodeOffer : EpisodeOffer
{
    public required int resourceCount { get; init; }
    public required GameResourceBase resource { get; init; }
}

public sealed class EpisodeOffersSet : Definition, IDefinitionRoot
{
    public SerializedTime minDelayBetweenDisplay { get; init; }
    public IReadOnlyList<EpisodeOffer> episodeOffers { get; init; } = [];
}
