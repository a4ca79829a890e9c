/*
 * Asks for rescheduling whenever a restorable resource's count changes, and then plans one message
 * for the moment when energy will be full, or none if it is full already.
 */
namespace Meta.RestorableResources;

/// <summary>Tells the player when his energy is full again.</summary>
sealed class EnergyNotifications(Scope account, RestorableResourcesModule refills) : INotificationSource, IPushNotificationTrigger, IStart
{
    public event Action? OnRescheduleNotifications;

    public void Start() => account.Listen<RestorableResourceCountChanged>(_ => OnRescheduleNotifications?.Invoke());

    public void Schedule(INotificationPlan plan)
    {
        if (refills.IsRestoringEnergy(out var full)) plan.At(plan.Config.energyRestoredText, full);
    }
}
