/*
 * Describes a boss rush event as a list of bosses, each arriving at its own delay after the start.
 */
namespace Data.TemporaryEvents;

public sealed class BossRushTemporaryEventConfig : TemporaryEventConfigBase
{
    public override TemporaryEventType TemporaryEventType => TemporaryEventType.BossRush;
    public required IReadOnlyList<BossConfigWithDelay> BossConfigsWithDelay { get; init; }
    public MightType MightType { get; init; } = MightType.BossDependent;

    protected override void Check(Action<string> fault)
    {
        // An event of 100 seconds rejects a boss delayed by 100 but accepts 99. One fault names
        // the first late boss only.
        if (BossConfigsWithDelay.FirstOrDefault(boss => boss.DelayOpenTime.Seconds >= EventDuration.Seconds) is { } late)
            fault($"{late.BossConfig.Id} comes only after the end");
    }
}

public sealed class BossConfigWithDelay
{
    public required BossConfig BossConfig { get; init; }
    /// <summary>The time from the start of the event until the boss arrives.</summary>
    public SerializedTime DelayOpenTime { get; init; }
}
