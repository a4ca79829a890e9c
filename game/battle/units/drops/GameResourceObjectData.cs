namespace Battle;

/// <summary>A kind of pick-up: a gem, a coin, a heart.</summary>
public sealed class GameResourceObjectData : DropItemData
{
    [Names(Asset.Shape)] public required string shape;
    public float size = 1;
    [Names(Asset.Sound)] public string? pickUpSoundName;
    [Names(Asset.Effect)] public string? pickUpEffect;

    /// <summary>Seconds after which it is gone.</summary>
    public float lifeTime = float.PositiveInfinity;
    /// <summary>Seconds in which it only lies there.</summary>
    public float pickupDelay;
    /// <summary>Metres a second at the rim of the hero's reach; near the hero it is twice as fast.</summary>
    public float moveSpeed = 10;
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 50;

    public uint hpHeal;
    public bool giveExp = true;
    public int expCount;
    public GameResourceBase? resource;
    public int count;
    public Grade grade;
    /// <summary>Its multiplier scales the amount, instead of that of the run's mode.</summary>
    public RewardSource? overrideRewardSource;

    public override DropItem Make() => new GameResourceObject(this);
}
