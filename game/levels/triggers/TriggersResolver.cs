/*
 * Keeps one channel per trigger, which Channel makes when it is first pushed or subscribed to. The
 * constructor ties game events to triggers: each listener picks the definitions whose condition
 * holds and pushes them. Features push their own through Push and PushAll, while Handle sends a
 * wave invoker's name along as the message.
 */
namespace Levels;

/// <summary>
/// Fires triggers for the game's events, and delivers every firing within one scene: at once, in the order of subscription.
/// </summary>
public sealed class TriggersResolver : IDisposable
{
    readonly Dictionary<TriggerBase, MessageBusChannel<string>> channels = [];
    readonly DefinitionsProvider definitions;
    readonly PlayerHPLessThanTrigger[] lowHealthTriggers;
    Player? hero;

    public TriggersResolver(Scope scope, DefinitionsProvider definitions, Haptics haptics)
    {
        this.definitions = definitions;
        scope.Listen<StageStartedEvent>(
            e => CheckTrigger<BeginningStageTrigger>(t => t.Stages.Length == 0 || t.Stages.Contains(e.stageNumber)));
        // With n = 5, levels 5, 10 and 15 fire. Zero is ruled out first, because the remainder
        // would throw.
        scope.Listen<NewLevelReachedEvent>(e => CheckTrigger<NLvlsUpTrigger>(t => t.n != 0 && e.NewLevel % t.n == 0));
        lowHealthTriggers = [.. definitions.GetAllOf<PlayerHPLessThanTrigger>()];
        if (lowHealthTriggers.Length > 0) scope.Listen<DamageReceiveEvent>(Handle);
        foreach (var trigger in definitions.GetAllOf<VibrationTrigger>()) Subscribe(trigger, () => haptics.PlayEmphasis(trigger.settings));
    }

    public IDisposable Subscribe(TriggerBase trigger, Action handler) => Channel(trigger).Subscribe((in _) => handler());

    /// <summary>The handler is told the invoker's name.</summary>
    public IDisposable Subscribe(StartWaveTrigger trigger, Action<string> handler) =>
        Channel(trigger).Subscribe((in name) => handler(name));

    /// <summary>Ends all subscriptions to it. A single one is ended by disposing of it.</summary>
    public void Unsubscribe(TriggerBase trigger) => channels.Remove(trigger);

    public void Push(TriggerBase trigger) => Channel(trigger).Push("");

    /// <summary>
    /// A null list pushes nothing: the comparison with a null count is false.
    /// </summary>
    public void PushAll(IReadOnlyList<TriggerBase>? triggers)
    {
        for (int i = 0; i < triggers?.Count; i++) Push(triggers[i]);
    }

    /// <summary>
    /// All start wave triggers found get the name, and it is for the listener to compare it, as
    /// ByTriggerInvokerCondition does.
    /// </summary>
    public void Handle(IStartWaveTriggerInvoker invoker)
    {
        foreach (var trigger in definitions.GetAllOf<StartWaveTrigger>()) Channel(trigger).Push(invoker.TriggerHandlerName);
    }

    public void Dispose() => channels.Clear();

    void Handle(DamageReceiveEvent hit)
    {
        // The hero is looked up through the scope of whoever was hit, and kept once found. At 50
        // percent of a maximum of 200, a hit fires the trigger below 100 but not at 100.
        if (hit.Owner is Player || (hero ??= hit.Owner.Scope.TryGet<Player>())?.Health is not { } health) return;
        foreach (var trigger in lowHealthTriggers)
            if (health.CurrentValue < health.MaxValue * (trigger.percent / 100f)) Push(trigger);
    }

    void CheckTrigger<T>(Func<T, bool> holds) where T : TriggerBase
    {
        foreach (var trigger in definitions.GetAllOf<T>().Where(holds)) Push(trigger);
    }

    MessageBusChannel<string> Channel(TriggerBase trigger) =>
        channels.TryGetValue(trigger, out var channel) ? channel : channels[trigger] = new();
}
