/*
 * Defines a lock without settings, whose evaluator asks the board whether a supply run was ever
 * opened.
 */
namespace Data.Locks;

public sealed class SupplyRunLeaderboardEverOpenedLock : Lock;

sealed class SupplyRunLeaderboardEverOpenedLockEvaluator(SupplyRunLeaderboardModule board)
    : LockEvaluator<SupplyRunLeaderboardEverOpenedLock>
{
    protected override bool IsOpen(SupplyRunLeaderboardEverOpenedLock condition) => board.WasSupplyRunEverOpened();
}
