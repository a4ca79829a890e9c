/*
 * Runs the inherited Check again at each RewardsClaimedEvent, after the base Start.
 */
namespace Levels;

public sealed class UpdatedByClaimingRewardsLockByCondition : LockByCondition
{
    protected override void Start()
    {
        base.Start();
        Listen<RewardsClaimedEvent>(_ => Check());
    }
}
