/*
 * Turns a stage's condition type and text value into an object that raises OnComplete when its
 * wave may begin. WavesFlow makes the conditions while it fills its queue, and activates each only
 * when its wave is armed. It must subscribe before it calls Activate, since a condition can
 * complete within that call.
 */
using System.Globalization;

namespace Levels;

/// <summary>What a wave waits for. It completes at most once.</summary>
public interface IWaveStartCondition
{
    event Action? OnComplete;
    void Activate();
}

/// <summary>Makes start conditions from their data. None of them outlives `owner`.</summary>
public sealed class WaveStartConditionCreator(
    Owner owner, EnemiesContainer enemies, TriggersResolver triggers, StartWaveTrigger startWaveTrigger)
{
    /// <summary>
    /// The invariant culture reads "1.5" alike on every device. A malformed number throws here,
    /// while the queue is being filled, and not when the wave is armed.
    /// </summary>
    public IWaveStartCondition GetCondition(WaveStartConditionType type, string value) => type switch
    {
        WaveStartConditionType.EnemyLeftCount =>
            new EnemyLeftCountCondition(owner, enemies, int.Parse(value, CultureInfo.InvariantCulture)),
        WaveStartConditionType.TimeDelay => new TimeDelayCondition(owner, float.Parse(value, CultureInfo.InvariantCulture)),
        WaveStartConditionType.ByTriggerInvoker => new ByTriggerInvokerCondition(owner, triggers, startWaveTrigger, value),
        _ => throw new InvalidOperationException("Use unknown WaveStartConditionType!"),
    };
}

sealed class TimeDelayCondition(Owner owner, float delay) : IWaveStartCondition
{
    public event Action? OnComplete;

    public async void Activate()
    {
        await owner.WaitGame(delay);
        OnComplete?.Invoke();
    }
}

sealed class EnemyLeftCountCondition(Owner owner, EnemiesContainer enemies, int count) : IWaveStartCondition
{
    bool isChecked;

    public event Action? OnComplete;

    public void Activate()
    {
        enemies.OnEnemyCountChanged += Check;
        // The count may be low enough already, with no change to come that would tell so: for a
        // count of 3 and 3 enemies left, this completes at once.
        Check(enemies.EnemiesCount);
    }

    void Check(int left)
    {
        if (isChecked || left > count) return;
        // Set before OnComplete, whose handler can spawn enemies and so change the count. The flag
        // also stops a call from a notification already under way, which unsubscribing does not.
        isChecked = true;
        enemies.OnEnemyCountChanged -= Check;
        if (owner.Alive) OnComplete?.Invoke();
    }
}

sealed class ByTriggerInvokerCondition(
    Owner owner, TriggersResolver triggers, StartWaveTrigger trigger, string ownerName) : IWaveStartCondition
{
    IDisposable? subscription;

    public event Action? OnComplete;

    public void Activate() => owner.Hold(subscription = triggers.Subscribe(trigger, Check));

    void Check(string invoker)
    {
        // The trigger is shared by the invokers, so other names arrive here too and must leave the
        // subscription in place.
        if (invoker != ownerName) return;
        // Ended before OnComplete, so that a push of the same name from its handlers cannot
        // complete this twice.
        subscription!.Dispose();
        OnComplete?.Invoke();
    }
}
