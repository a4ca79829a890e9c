/*
 * Finds the pass at the lock's place and lets it answer whether the lane is purchased.
 */
namespace Data.Locks;

/// <summary>Open when the player owns that lane of that pass.</summary>
public sealed class ByBattlePassBoughtAndActiveLock : Lock
{
    public BattlePassPlaceType BattlePassPlaceType { get; init; }
    public BattlePassType BattlePassType { get; init; }
}

sealed class ByBattlePassBoughtAndActiveEvaluator(IReadOnlyList<IBattlePassModule> passes) : LockEvaluator<ByBattlePassBoughtAndActiveLock>
{
    protected override bool IsOpen(ByBattlePassBoughtAndActiveLock condition)
    {
        // The first pass with that place decides, even when its answer is false; without such a
        // pass the lock stays closed.
        for (int i = 0; i < passes.Count; i++)
            if (passes[i].Place == condition.BattlePassPlaceType) return passes[i].IsPurchased(condition.BattlePassType);
        return false;
    }
}
