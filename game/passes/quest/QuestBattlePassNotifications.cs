namespace Meta.BattlePass;

/// <summary>Tells of the next season, and the day before of what is still to be had in this one.</summary>
sealed class QuestBattlePassNotifications(Scope account, QuestBattlePassModule pass) : INotificationSource, IPushNotificationTrigger, IStart
{
    public event Action? OnRescheduleNotifications;

    public void Start() => account.Listen<BattlePassUpdatedEvent>(e => { if (e.Pass == pass) OnRescheduleNotifications?.Invoke(); });

    public void Schedule(INotificationPlan plan)
    {
        if (pass.IsEmptyBattlePass) return;
        var end = pass.GetNextResetDate();
        var hour = plan.Config.localTimeToPushBattlePass;
        plan.OnDay(plan.Config.nextBattlePassStartText, end, hour);
        if (pass.CanPurchaseAnyPass || pass.HasRewardsToClaim) plan.OnDay(plan.Config.battlePassLastChanceText, end.AddDays(-1), hour);
    }
}
