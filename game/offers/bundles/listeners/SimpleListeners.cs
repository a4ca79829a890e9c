/*
 * Listeners that each wait for one situation and call MarkAsReadyToShow when it arises. Those
 * given an EventBroker subscribe in their constructor and judge the event in Handle; the others
 * poll in Update. Where an event listener also overrides Update, it is to take something back: a
 * ready offer that is no longer needed, or a count that no longer holds.
 */
namespace Meta.BundleOffersSystem;

/// <summary>A talent was learnt, and the next one is open but too dear.</summary>
sealed class AccountTreeUpgradeNotEnoughBundleOfferListener : BundleOfferListener<AccountTreeUpgradeNotEnoughBundleOffer>
{
    [Inject] readonly AccountProgressionTreeModule tree = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly BundleOffersModule bundles = null!;

    public AccountTreeUpgradeNotEnoughBundleOfferListener(
        AccountTreeUpgradeNotEnoughBundleOffer bundle, Action? onReady, EventBroker events)
        : base(bundle, onReady) => Subscription = events.Listen<AccountProgressionTreeUpdatedEvent>(Handle);

    /// <summary>Withdraws the offer if the player can afford the talent before it is shown.</summary>
    public override void Update()
    {
        // The tree is asked only while the offer waits to be shown.
        if (!bundles.IsReadyToShow(Bundle) || !tree.CanUpgrade(TreeType.First)) return;
        // Readiness is held both by this listener and by the module, so it is withdrawn from both.
        MarkAsNotReady();
        bundles.RemoveReadyToShowAdaptiveBundle(Bundle.Id);
    }

    void Handle(AccountProgressionTreeUpdatedEvent update)
    {
        if (update.column != TreeType.First) return;
        // At the end of the tree Next is null, the pattern fails and nothing is offered.
        if (tree.GetCurrProgress(TreeType.First) is { Available: true, Next: { } next } && !resources.Has(next.price)) MarkAsReadyToShow();
    }
}

/// <summary>
/// Trusts the flag in the event and looks up no prices or resources itself.
/// </summary>
sealed class ItemUpgradeNotEnoughBundleOfferListener : BundleOfferListener<ItemUpgradeNotEnoughBundleOffer>
{
    public ItemUpgradeNotEnoughBundleOfferListener(ItemUpgradeNotEnoughBundleOffer bundle, Action? onReady, EventBroker events)
        : base(bundle, onReady) => Subscription = events.Listen<ItemUpgradedEvent>(Handle);

    void Handle(ItemUpgradedEvent upgrade)
    {
        if (!upgrade.HasEnoughForNextUpgrade) MarkAsReadyToShow();
    }
}

/// <summary>Only what is spent during one stay in the shop counts.</summary>
sealed class ResourcesSpentWhileInShopBundleOfferListener : BundleOfferListener<ResourcesSpentWhileInShopBundleOffer>
{
    [Inject] readonly UiWindowsManager windows = null!;
    /// <summary>
    /// One sum for all the listed resources: amounts of different kinds are added together.
    /// </summary>
    int currentCount;

    public ResourcesSpentWhileInShopBundleOfferListener(ResourcesSpentWhileInShopBundleOffer bundle, Action? onReady, EventBroker events)
        : base(bundle, onReady) => Subscription = events.Listen<GameResourceCountChanged>(Handle);

    public override void Update()
    {
        // Leaving the shop is found by polling: the first update without the shop window starts
        // the sum afresh.
        if (currentCount > 0 && !windows.IsActive<MetaShopWindow>()) currentCount = 0;
    }

    void Handle(GameResourceCountChanged change)
    {
        // Spending 30 arrives as a Diff of -30; gains and zero changes are ignored.
        if (change.Diff >= 0 || !Bundle.resourcesToSpend.Contains(change.Resource) || !windows.IsActive<MetaShopWindow>()) return;
        // Diff is negative here, so subtracting it adds. With a count of 100, changes of -60 and
        // -50 give 60, then 110, and the second makes the offer ready.
        currentCount -= change.Diff;
        if (currentCount >= Bundle.count) MarkAsReadyToShow();
    }
}

sealed class SubscriptionDroneBundleOfferListener(SubscriptionDroneBundleOffer bundle, Action? onReady)
    : BundleOfferListener<SubscriptionDroneBundleOffer>(bundle, onReady)
{
    [Inject] readonly DroneModule drones = null!;

    public override void Update()
    {
        // IsReady comes first, so the drones are no longer asked about once the offer is ready.
        if (!IsReady && !drones.IsAnySubDronesActive()) MarkAsReadyToShow();
    }
}

sealed class FrameOfferBundleOfferListener(FrameBundleOffer bundle, Action? onReady)
    : BundleOfferListener<FrameBundleOffer>(bundle, onReady)
{
    [Inject] readonly BundleOffersModule bundles = null!;

    public override void Update()
    {
        // The creator asks about the cooldown before it adds a listener, so under it the first
        // update is normally enough.
        if (!IsReady && bundles.IsCooldownComplete(Bundle)) MarkAsReadyToShow();
    }
}

/// <summary>The player looks at the event's window at the right time of the event.</summary>
sealed class TemporaryEventBundleOfferListener(TemporaryEventBundleOffer bundle, Action? onReady)
    : BundleOfferListener<TemporaryEventBundleOffer>(bundle, onReady)
{
    [Inject] readonly TemporaryEventsModule schedules = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly ITimeProvider time = null!;

    public override void Update()
    {
        if (IsReady) return;
        // Ties each kind of event to the window that must be open. A new kind needs its own case,
        // or the first update throws.
        switch (Bundle.Event)
        {
            case BossRushTemporaryEventConfig:
                if (windows.IsActive<BossRushChooseWindow>()) Check<BossRushTemporaryEventConfig>();
                break;
            case SupplyRunTemporaryEventConfig:
                if (windows.IsActive<SupplyRunWindow>()) Check<SupplyRunTemporaryEventConfig>();
                break;
            default:
                throw new InvalidOperationException($"{Bundle.Event} has no window to watch");
        }
    }

    void Check<TKind>() where TKind : TemporaryEventConfigBase
    {
        // Another event of the same kind may be running; only the bundle's own counts.
        if (schedules.Current<TKind>() != Bundle.Event) return;
        if (!schedules.TryGetStartDate(schedules.CurrentScheduleOf<TKind>(), out var start)) return;
        var elapsed = time.GetTime() - start;
        // Both ends belong to the range: with 24 to 48 hours, exactly 24 and exactly 48 both pass.
        // Before the start elapsed is negative.
        if (elapsed >= Bundle.MinTimeFromStart && elapsed <= Bundle.MaxTimeFromStart) MarkAsReadyToShow();
    }
}
