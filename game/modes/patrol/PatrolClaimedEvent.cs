/*
 * Tells listeners of a claim, even one whose Rewards are empty.
 */
namespace Meta.PatrolSystem;

public enum PatrolType { Default = 0, Quick = 1 }

public readonly record struct PatrolClaimedEvent(PatrolType Type, IReadOnlyList<ResourceRewardData> Rewards);
