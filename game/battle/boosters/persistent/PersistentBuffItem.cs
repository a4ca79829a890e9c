namespace Data.GameResources;

/// <summary>
/// Something that the player owns, whose boosters the hero has in every battle. Its grade is always that of its definition.
/// </summary>
public class PersistentBuffItem : GameResource, IUnStackableItem
{
    public BoosterEffectData[] Boosters { get; init; } = [];
    /// <summary>False: an offer gives it without showing it among the rewards.</summary>
    public bool ShowInRewardsWindow { get; init; } = true;

    public override bool ShowInInventory => false;

    public IInventoryData ToUnStackableInventoryData(Grade grade) => new BaseInventoryDataWithoutLevel(Id, Grade);
}

/// <summary>A drone that follows the hero.</summary>
public abstract class BaseDronePersistentBuffItem : PersistentBuffItem
{
    /// <summary>The shape that is seen beside the hero in the hub.</summary>
    [Names(Asset.Shape)] public required string DronePrefab { get; init; }

    /// <summary>Its kills are shown, and add to the might.</summary>
    public virtual bool CountsKills => true;
}

/// <summary>A drone for some time after its activation, or for good.</summary>
public sealed class DronePersistentBuffItem : BaseDronePersistentBuffItem
{
    public SerializedTime? ExpiredTime { get; init; }
    public bool ShouldDisplayKillCount { get; init; }
    public override bool CountsKills => ShouldDisplayKillCount;
}

/// <summary>A drone for as long as a subscription runs. It always counts its kills.</summary>
public sealed class BySubscriptionDronePersistentBuffItem : BaseDronePersistentBuffItem;

/// <summary>A frame around the player's portrait.</summary>
public sealed class FramePersistentBuffItem : PersistentBuffItem
{
    public SerializedTime? ExpiredTime { get; init; }
    /// <summary>The share that it adds to the might of whoever owns it.</summary>
    public float BasePowerPctStack { get; init; }

    public override string TooltipTextDesc => DescLocalizationKey;
}
