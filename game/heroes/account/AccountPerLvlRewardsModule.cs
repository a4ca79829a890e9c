namespace Meta.AccountProgression;

public sealed class AccountPerLvlRewardsData : Definition, IDefinitionSingle
{
    public sealed class PerLvlReward
    {
        public required int lvl;
        public required IReadOnlyList<ResourceRewardData> rewards;
    }

    public required IReadOnlyList<PerLvlReward> rewardsPerLvl;
}

public sealed class AccountPerLvlRewardsModuleState : IState
{
    [Within(0)] public int lastRewardLvl { get; set; }
}

/// <summary>Hands out the gifts of the levels that were reached, one level a call.</summary>
public sealed class AccountPerLvlRewardsModule(
    AccountPerLvlRewardsModuleState state, AccountPerLvlRewardsData data,
    AccountProgressionModule account, GameResourcesModule resources, SavesManager saves)
    : MetaModuleBase<AccountPerLvlRewardsModuleState>(state)
{
    public bool CanClaimAnyRewards => State.lastRewardLvl < account.CurrentLevel;

    /// <summary>The next level, and what was given for it; null where it has no gifts or is not reached.</summary>
    public (int Level, IReadOnlyList<ResourceRewardData>? Rewards) GetRewards()
    {
        int level = State.lastRewardLvl + 1;
        if (!CanClaimAnyRewards) return (level, null);
        using var step = saves.InOneStep();
        State.lastRewardLvl = level;
        var rewards = data.rewardsPerLvl.FirstOrDefault(entry => entry.lvl == level)?.rewards;
        resources.AddRange(rewards ?? []);
        return (level, rewards);
    }
}
