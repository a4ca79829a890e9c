/*
 * Defines the levels of the Lucky Dip, the price of a roll and the gifts, and checks them on
 * behalf of ExtraItemRouletteModule, which relies on there being a level and a positive roll
 * target.
 */
namespace Data.Roulettes;

public sealed class RouletteLevel
{
    /// <summary>The rolls that it takes before the player can raise the level, which gives the guaranteed reward.</summary>
    public required int RollsToOpen { get; init; }
    public required RewardSetting GuaranteedReward { get; init; }
    public required IReadOnlyList<SetWithMatch> SetsWithMatch { get; init; }
    [Names(Asset.Picture)] public required IReadOnlyList<string> AllIconsToDisplay { get; init; }
}

public sealed class ExtraItemRouletteConfig : Definition, IDefinitionSingle, IReelsConfig, IWithRewards
{
    public required PriceData.PriceElement RollPrice { get; init; }
    public HeroRouletteReward? FirstHeroRouletteReward { get; init; }

    /// <summary>The last one repeats.</summary>
    public required IReadOnlyList<RouletteLevel> RouletteLevels { get; init; }
    public required ResourceRewardData FreeOneTimeGift { get; init; }

    public string SOId => Id;
    /// <summary>
    /// Built once and then kept. It holds one list per level with only the guaranteed reward, so
    /// three levels give three lists of one.
    /// </summary>
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards =>
        field ??= [.. RouletteLevels.Select(level => new[] { level.GuaranteedReward })];

    protected override void Check(Action<string> fault)
    {
        // The module caps its index at the count minus 1, which would be -1 here.
        if (RouletteLevels.Count == 0) fault("it has no levels");
        foreach (var level in RouletteLevels)
        {
            // With 0 a level could be raised without a roll, and the window's progress would
            // divide by zero.
            if (level.RollsToOpen < 1) fault("each level needs a \"RollsToOpen\" of 1 or more");
            SetWithMatch.Check(level.SetsWithMatch, FirstHeroRouletteReward, level.AllIconsToDisplay, fault);
        }
    }
}
