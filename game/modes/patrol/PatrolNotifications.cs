namespace Meta.PatrolSystem;

/// <summary>Reminds a player who knows the tram when it is full.</summary>
sealed class PatrolNotifications(Scope account, PatrolModule patrol, VisualTutorialsModule doors)
    : INotificationSource, IPushNotificationTrigger, IStart
{
    public event Action? OnRescheduleNotifications;

    public void Start() => account.Listen<PatrolClaimedEvent>(_ => OnRescheduleNotifications?.Invoke());

    public void Schedule(INotificationPlan plan)
    {
        if (doors.IsShown("Tram")) plan.At(plan.Config.patrolFinishedText, patrol.GetPatrolFinishTime());
    }
}
