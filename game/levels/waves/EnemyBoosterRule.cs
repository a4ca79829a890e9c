namespace Levels;

/// <summary>
/// What an enemy of a stage starts with: the stage's boosters, the run's for all and
/// for its tag, and some for each level that the hero has gained.
/// </summary>
public sealed class EnemyBoosterRule(
    BattleRunData run, QuickBuffsController quickBuffs,
    IReadOnlyList<BoosterEffectData> stageBoosters, IReadOnlyList<BoosterEffectData> lvlDependentBoosters)
{
    public List<BoosterEffectData> For(EnemyTag tag) =>
    [
        .. stageBoosters,
        .. run.enemyBoostersByTag.GetValueOrDefault(EnemyTag.All) ?? [],
        .. run.enemyBoostersByTag.GetValueOrDefault(tag) ?? [],
        .. lvlDependentBoosters.SelectMany(booster => Enumerable.Repeat(booster, quickBuffs.TotalLvlUps)),
    ];
}
