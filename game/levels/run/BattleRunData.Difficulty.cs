namespace Levels;

// What makes this run harder, or easier, than its levels are by themselves.
partial class BattleRunData
{
    public List<BoosterEffectData> playerBoosters = [];
    public Dictionary<EnemyTag, List<BoosterEffectData>> enemyBoostersByTag = [];
    public readonly List<(BoosterEffectData Booster, int Count)> forAllEnemyBoosters = [];
    public float waveCapacityMultiplier = 1;
    public IReadOnlyList<Leveling.RewardMult>? rewardsMultipliers;
    /// <summary>Foes that follow the player's might take it to be at least this.</summary>
    public int leastMight;

    public float GetWaveCapacityMultiplier(bool isRegularWave) => isRegularWave ? waveCapacityMultiplier : 1;

    /// <summary>Changes of a statistic stack in one entry; any other booster is listed again.</summary>
    public void AddForAllBooster(BoosterEffectData booster)
    {
        int at = booster is ParamModificatorBoosterData ? forAllEnemyBoosters.FindIndex(pair => pair.Booster == booster) : -1;
        if (at < 0) forAllEnemyBoosters.Add((booster, 1));
        else forAllEnemyBoosters[at] = (booster, forAllEnemyBoosters[at].Count + 1);
    }

    /// <summary>After those that each tag has already.</summary>
    public void AddEnemyBoosters(IEnumerable<Leveling.EnemyBooster> entries)
    {
        foreach (var entry in entries)
            if (enemyBoostersByTag.TryGetValue(entry.Tag, out var boosters)) boosters.AddRange(entry.Boosters);
            else enemyBoostersByTag[entry.Tag] = [.. entry.Boosters];
    }

    public void SetDifficulty(Leveling difficulty)
    {
        waveCapacityMultiplier = difficulty.waveCapacityMultiplier;
        rewardsMultipliers = difficulty.rewardScales;
        leastMight = difficulty.leastMight;
        AddEnemyBoosters(difficulty.enemyBoosters);
        foreach (var booster in difficulty.foraAllEnemyBoosters) AddForAllBooster(booster);
    }
}
