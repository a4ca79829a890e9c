namespace Meta.EndlessChallenge;

// The battle of a challenge, what its win pays, and the pass that doubles that.
partial class EndlessChallengeModule : IPurchaseHandler<ChallengeRewardsPassShopData>
{
    /// <summary>
    /// The properties with which the last battle began. The drawn ones may be gone by its end, because a new day clears them.
    /// </summary>
    public IReadOnlyList<ChallengePropertyData> ChallengePropertiesInCore { get; private set; } = [];

    public bool WasChallengePassBought => State.wasChallengePassBought;

    public IEnumerable<ChallengeProperty> ActivePropertiesInCore =>
        ChallengePropertiesInCore.Where(data => data.isActive).Select(data => GetChallengeProperty(data.propertyId)!);

    public float GetChallengePassMultiplier() => WasChallengePassBought ? 2 : 1;

    public void SaveChallengeDataForCore(IEnumerable<ChallengePropertyData> properties) => ChallengePropertiesInCore = [.. properties];

    public bool HasChallengePropertyInCore(string id) => ChallengePropertiesInCore.Contains(new(id, isActive: true));

    /// <summary>What a win with it pays, before the pass doubles it.</summary>
    public List<ResourceRewardData> GetRewards(ChallengeProperty property) =>
        property.Reward == null ? [] : rolls.GetReward(property, property.Reward, RewardSource.EndlessChallenge);

    /// <summary>Pays, and climbs a stage; the last one repeats.</summary>
    public void MarkPassedChallenge()
    {
        foreach (var property in ActivePropertiesInCore)
        {
            applier.ApplyRewards(GetRewards(property).Select(reward => reward.Scaled(GetChallengePassMultiplier())));
            rolls.RemoveAllRewards(property);
        }
        if (!WasChallengeFilled) return;
        lastWonEpisodeId = State.episodeConfigId;
        State.currentStage = Math.Min(GetCurrentStage() + 1, config.Stages.Count - 1);
        ClearChallenge();
    }

    public bool CanSell(ChallengeRewardsPassShopData item) => !WasChallengePassBought;

    /// <summary>What the episode challenges have paid so far is paid once more.</summary>
    public void Handle(ChallengeRewardsPassShopData item, Purchase purchase)
    {
        purchase.IsInVain |= WasChallengePassBought;
        if (WasChallengePassBought) return;
        State.wasChallengePassBought = true;
        State.SetChanged();
        applier.Grant(statistics.Value.GetClaimedRewards(definitions.Campaign().levelsOrderConfigs), nameof(EndlessChallengeModule));
        events.Publish(new ChallengeRewardsPassBoughtEvent());
    }
}

/// <summary>Open while the endless challenge is played with that property.</summary>
public sealed class ByEndlessChallengePropertyLock : Lock
{
    public required ChallengeProperty ChallengeProperty { get; init; }
}

sealed class ByEndlessChallengePropertyLockEvaluator(EndlessChallengeModule challenge) : LockEvaluator<ByEndlessChallengePropertyLock>
{
    protected override bool IsOpen(ByEndlessChallengePropertyLock condition) =>
        challenge.HasChallengePropertyInCore(condition.ChallengeProperty.Id);
}
