using System.Diagnostics.CodeAnalysis;

namespace Data.Shop;

/// <summary>Something on sale, whatever it is paid with.</summary>
public interface IShopData : IWithRewards
{
    string Id { get; }
    bool HasFirstPurchaseReward => FirstPurchaseReward is { resCount: > 0 };
    bool HasSingleReward => SingleReward is not null;
    ResourceRewardData? FirstPurchaseReward { get; }
    ResourceRewardData? SingleReward { get; }

    /// <summary>When there are any, they are given in place of the single reward.</summary>
    IReadOnlyList<IRewardSetting> MultipleRewards { get; }
    bool TriggerChestOpenedEvent { get; }

    /// <summary>How often it can be bought in all.</summary>
    int MaxPurchases => int.MaxValue;

    IReadOnlyList<ResourceRewardData> GetLockedRewards(LocksResolver locks);

    /// <summary>The source that its rewards are scaled for, when shown and when given, if it is sold from `asked`.</summary>
    RewardSource GetRewardSource(RewardSource asked) => asked;

    bool IsChest([NotNullWhen(true)] out Chest? chest) =>
        (chest = MultipleRewards.Count == 0 ? SingleReward?.resource as Chest : null) != null;
}

/// <summary>Its first purchases give these, one entry each, in place of its usual rewards.</summary>
public interface IWithSinglePassRewards
{
    IReadOnlyList<SinglePassReward> SinglePassRewards { get; }
}

public interface IByAd
{
    enum ResetMode { Day = 0, Week = 1 }

    ResetMode PeriodType { get; }

    /// <summary>0 or less: no limit.</summary>
    int MaxCountPerPeriod { get; }
}

public interface IWithAlternativePrice
{
    /// <summary>Taken first, whenever the player has it.</summary>
    PriceData.PriceElement? AlternativePrice { get; }

    /// <summary>Taken next; in place of an advertisement only when the period's are used up.</summary>
    PriceData.PriceElement? LowPriorityAlternativePrice { get; }
}

public interface IByInGame
{
    PriceData.PriceElement Price { get; }
}

public interface IByReal
{
    string InAppId { get; }
    float PriceRUB { get; }
    ProductType ProductType { get; }
}

public interface IByRealWithMultipleIDs
{
    /// <summary>Further ids under which the store knows the same item.</summary>
    IReadOnlyList<string> MultipleInAppIds { get; }
}
