namespace Data.Tasks;

/// <summary>A box in the shop that is paid with a task. After each claim the count starts over, with what was beyond the goal.</summary>
public sealed class AutoResetAchievement : BaseShopData, IWithSinglePassRewards, IDefinitionRoot
{
    public enum ResetMode { Day = 0, Week = 1 }

    public required TaskBase task { get; init; }
    /// <summary>A text that gets the task's target. Without it, the task's own text describes the box.</summary>
    [Names(Asset.Text)] public string? descriptionKey { get; init; }
    public IReadOnlyList<SinglePassReward> singlePassRewards { get; init; } = [];

    /// <summary>In each period, be that a day or a week. Below zero: no limit.</summary>
    public int maxClaimsPerDay { get; init; } = -1;
    public ResetMode ResetType { get; init; }

    public IReadOnlyList<SinglePassReward> SinglePassRewards => singlePassRewards;

    /// <summary>True if the task counts something that no claim uses up: the day, the player's things, or his wins of all time.</summary>
    bool StaysDoneAfterClaim => task is LoginTask { neededCount: 1 }
        or HasItemsTask or EquipExtraItemsTask or ActivateSynergiesTask or CompleteLevelTask;

    protected override void Check(Action<string> fault)
    {
        TaskBase.CheckTargets([task], fault);
        if (rewards.Count == 0 && reward is null) fault("it gives nothing");
        if (maxClaimsPerDay < 0 && StaysDoneAfterClaim) fault($"{task} is done again after each claim: this needs \"maxClaimsPerDay\"");
        if (firstPurchaseReward is not null) fault("it is never purchased, so it cannot have a first purchase");
    }
}
