/*
 * Decides for each kind of lock condition whether it is met, by comparing what a statistics module
 * has recorded with what the condition asks. The evaluators keep no results, so each answer
 * follows the module's present state.
 */
namespace Episodes;

sealed class LevelWinsLockEvaluator(LevelPassStatisticModule wins) : LockEvaluator<ByLvlLockCondition>
{
    /// <summary>
    /// Reaching the count is enough: with lvlPassCount 2 the second win opens it.
    /// </summary>
    protected override bool IsOpen(ByLvlLockCondition condition) =>
        wins.WinCount(condition.lvlName, condition.starsCount) >= condition.lvlPassCount;
}

sealed class EpisodeStartsLockEvaluator(EpisodeStartStatisticModule starts) : LockEvaluator<ByEpisodeStartedCountLock>
{
    protected override bool IsOpen(ByEpisodeStartedCountLock condition) =>
        starts.GetEpisodeStartedCount(condition.episodeId) >= condition.startedCount;
}

sealed class PrevEpisodeTypeLockEvaluator(LevelPassStatisticModule wins) : LockEvaluator<ByPrevEpisodeTypeLock>
{
    /// <summary>
    /// An exact match, not a threshold, so this lock can close again when the previous type
    /// changes.
    /// </summary>
    protected override bool IsOpen(ByPrevEpisodeTypeLock condition) => wins.PrevEpisodeType == condition.PreviousEpisodeType;
}

sealed class ChestsClaimedLockEvaluator(LevelScenarioProgressModule progress) : LockEvaluator<ByProgressRewardsClaimedLock>
{
    /// <summary>
    /// The claimed count is the left operand; swapping the two would turn a "less" into a
    /// "greater".
    /// </summary>
    protected override bool IsOpen(ByProgressRewardsClaimedLock condition) =>
        condition.ComparisonSign.Compare(progress.GetRewardsClaimedCount(condition.EpisodeConfig), condition.RewardsCount);
}

sealed class EpisodeDeathsLockEvaluator(PlayerDeathCounterModule deaths) : LockEvaluator<ByPlayerDeathOnEpisodeLock>
{
    protected override bool IsOpen(ByPlayerDeathOnEpisodeLock condition)
    {
        int count = deaths.GetDeathCountOnEpisode(condition.EpisodeId);
        // Great and Less are strict: for a DeathCount of 3 they open from 4 and up to 2. An
        // unknown comparison throws instead of passing for a closed lock.
        return condition.TypeOfCompare switch
        {
            ByPlayerDeathOnEpisodeLock.CompareType.Equal => count == condition.DeathCount,
            ByPlayerDeathOnEpisodeLock.CompareType.Great => count > condition.DeathCount,
            ByPlayerDeathOnEpisodeLock.CompareType.Less => count < condition.DeathCount,
            _ => throw new ArgumentOutOfRangeException(nameof(condition)),
        };
    }
}
