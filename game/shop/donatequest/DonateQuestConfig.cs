namespace Data.DonateQuest;

/// <summary>The Tip Jar: rewards for what is spent in the store within some days.</summary>
public sealed class DonateQuestConfig : Definition, IDefinitionSingle, IWithRewards
{
    public Lock? StartLock { get; init; }
    public required SerializedTime ActiveTime { get; init; }

    /// <summary>The levels, the lowest first.</summary>
    public required IReadOnlyList<Level> Rewards { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [.. Rewards.Select(level => level.Rewards)];

    public sealed class Level
    {
        /// <summary>In US dollars.</summary>
        public required float RequiredCount { get; init; }

        /// <summary>Its row is golden.</summary>
        public bool ShouldBeGoldTicket { get; init; }
        public required IReadOnlyList<RewardSetting> Rewards { get; init; }
    }
}
