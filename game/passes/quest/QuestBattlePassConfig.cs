namespace Data.BattlePass;

public sealed class QuestBattlePassStep : PointsBattlePassStep
{
    /// <summary>What this level's row asks for the next level; the first row asks it for its own level, too.</summary>
    public PriceData.PriceElement? priceResource { get; init; }
}

/// <summary>One season of a pass that comes in seasons.</summary>
public sealed class QuestBattlePassConfig : BattlePassConfig<QuestBattlePassStep>
{
    public string seasonName { get; init; } = "";

    /// <summary>The window shows the name in place of the season's number.</summary>
    public bool shouldDisplayName { get; init; }
    public bool canBuyLvl { get; init; }
    public required int periodInDays { get; init; }

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (periodInDays < 1) fault($"a season cannot last {periodInDays} days");
        if (canBuyLvl && steps.Any(step => step.priceResource == null)) fault("levels can be bought, but one has no price");
    }
}

public sealed class QuestBattlePassConfigSet : Definition, IDefinitionSingle
{
    /// <summary>The first season begins when it opens.</summary>
    public Lock? displayLock { get; init; }
    public required IReadOnlyList<QuestBattlePassConfig> configs { get; init; }

    /// <summary>The one that each new season takes. The others stay for the seasons that players are still in.</summary>
    public int mainConfigIndex { get; init; }
    public int offerShowAfterDayCount { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }
    public required BattlePassShopData BattlePassShopData { get; init; }
    public required BattlePassShopData SuperBattlePassShopData { get; init; }
    public required BattlePassShopData DoubleBattlePassShopData { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (mainConfigIndex < 0 || mainConfigIndex >= configs.Count) fault($"there is no config number {mainConfigIndex}");
    }
}
