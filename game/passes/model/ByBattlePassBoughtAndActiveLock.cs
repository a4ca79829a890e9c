namespace Data.Locks;

/// <summary>That lane of that pass is owned.</summary>
public sealed class ByBattlePassBoughtAndActiveLock : Lock
{
    public BattlePassPlaceType BattlePassPlaceType { get; init; }
    public BattlePassType BattlePassType { get; init; }
}

sealed class ByBattlePassBoughtAndActiveEvaluator(IReadOnlyList<IBattlePassModule> passes) : LockEvaluator<ByBattlePassBoughtAndActiveLock>
{
    protected override bool IsOpen(ByBattlePassBoughtAndActiveLock condition)
    {
        for (int i = 0; i < passes.Count; i++)
            if (passes[i].Place == condition.BattlePassPlaceType) return passes[i].IsPurchased(condition.BattlePassType);
        return false;
    }
}
