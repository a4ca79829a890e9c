namespace Levels;

// What all foes of the run get: from its entry, and from the cards that were taken since.
partial class BattleRunData
{
    public readonly Dictionary<EnemyTag, List<BoosterEffectData>> enemyBoostersByTag = [];
    public readonly List<(BoosterEffectData Booster, int Count)> forAllEnemyBoosters = [];

    public float GetWaveCapacityMultiplier(bool isRegularWave) => isRegularWave ? Entry.waveCapacityMultiplier : 1;

    /// <summary>Changes of a statistic stack in one entry; any other booster is listed again.</summary>
    public void AddForAllBooster(BoosterEffectData booster)
    {
        int at = booster is ParamModificatorBoosterData ? forAllEnemyBoosters.FindIndex(pair => pair.Booster == booster) : -1;
        if (at < 0) forAllEnemyBoosters.Add((booster, 1));
        else forAllEnemyBoosters[at] = (booster, forAllEnemyBoosters[at].Count + 1);
    }

    /// <summary>Adds boosters after those that the tag has already.</summary>
    public void AddEnemyBoosters(Leveling.EnemyBooster entry)
    {
        if (!enemyBoostersByTag.TryGetValue(entry.Tag, out var boosters)) enemyBoostersByTag[entry.Tag] = boosters = [];
        boosters.AddRange(entry.Boosters);
    }
}
