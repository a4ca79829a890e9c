/*
 * Chains levels into one, and may hold other sets among them. Check refuses an empty set and one
 * that leads back to itself, while CheckAgainst hands the scene down to each level.
 */
namespace Data.LevelData;

/// <summary>Several levels, played one after another in one scene.</summary>
public sealed class LevelDataSet : BaseLevelData, IMainResourcesOverrider
{
    public BaseLevelDataWithRewards[] LevelDataCollection { get; init; } = [];
    public GameResourceBase? mainResOverride;

    public GameResourceBase? OverrideMainResource => mainResOverride;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (LevelDataCollection is []) fault("a set needs levels");
        // Only nested sets are followed, as other kinds of level are filtered out.
        if (this.LeadsToItself(static set => set.LevelDataCollection.Select(level => level.LevelData).OfType<LevelDataSet>()))
            fault("it holds itself");
    }

    internal override void CheckAgainst(SceneCheck scene)
    {
        // A nested set recurses here, so a set within itself would never finish.
        foreach (var level in LevelDataCollection) level.LevelData.CheckAgainst(scene);
    }
}

/// <summary>One level of a set.</summary>
public sealed class BaseLevelDataWithRewards
{
    public required BaseLevelData LevelData { get; init; }
    public LevelingReward? LevelingReward { get; init; }
    /// <summary>The cards offered when it is won.</summary>
    public QuickBuffsSet? BuffsOnEnd { get; init; }
}
