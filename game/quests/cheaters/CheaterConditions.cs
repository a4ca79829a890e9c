/*
 * Describes which daily averages count as implausible. CheaterConditionsModule picks the event to
 * count by a condition's class, and throws on a class it has no case for, so a new subclass needs
 * a case there.
 */
namespace Meta.CheatersMarking;

public sealed class CheaterConditionsConfig : Definition, IDefinitionSingle
{
    public IReadOnlyList<CheaterConditionBase> CheaterConditions { get; init; } = [];
}

/// <summary>Something that nobody honest does this often on an average day.</summary>
public abstract class CheaterConditionBase : Definition
{
    /// <summary>
    /// Limits are averages per active day, and reaching one is enough: 30 counted in 3 days meets a
    /// limit of 10.
    /// </summary>
    public required float RequiredCountForNotPaidPlayers { get; init; }
    public required float RequiredCountForPaidPlayers { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (RequiredCountForNotPaidPlayers <= 0 || RequiredCountForPaidPlayers <= 0)
            fault("its counts must be above 0, or every player is a cheater");
    }
}

public sealed class CheaterConditionByLeaderboard : CheaterConditionBase
{
    /// <summary>
    /// Stands for the main board's type when the list of boards is empty.
    /// </summary>
    public const string MainType = "Base";

    public string LeaderboardType { get; init; } = MainType;
}

public sealed class CheaterConditionByPremiumPackOpenCount : CheaterConditionBase;

public sealed class CheaterConditionByResource : CheaterConditionBase
{
    public required IReadOnlyList<GameResourceBase> GameResources { get; init; }
    public SpendOrEarnResourceTask.Type OperationType { get; init; }
}

public sealed class CheaterConditionByShopDataBoughtCount : CheaterConditionBase
{
    public required IReadOnlyList<ShopDataWithCount> ShopDataList { get; init; }

    /// <summary>
    /// Matches by Id and takes the first entry; null means the item isn't listed, and its purchase
    /// adds nothing.
    /// </summary>
    public ShopDataWithCount? GetShopDataWithCount(IShopData item) => ShopDataList.FirstOrDefault(entry => entry.ShopData.Id == item.Id);
}

public sealed class ShopDataWithCount
{
    public required BaseShopData ShopData { get; init; }

    /// <summary>What one purchase adds to the count, however many packs it has.</summary>
    public int AddCountForSingleBuy { get; init; } = 1;
}
