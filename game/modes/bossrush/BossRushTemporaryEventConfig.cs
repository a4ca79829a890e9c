namespace Data.TemporaryEvents;

public sealed class BossRushTemporaryEventConfig : TemporaryEventConfigBase
{
    public override TemporaryEventType TemporaryEventType => TemporaryEventType.BossRush;
    public required IReadOnlyList<BossConfigWithDelay> BossConfigsWithDelay { get; init; }
    public MightType MightType { get; init; } = MightType.BossDependent;
}

public sealed class BossConfigWithDelay
{
    public required BossConfig BossConfig { get; init; }
    /// <summary>After the start of the event.</summary>
    public SerializedTime DelayOpenTime { get; init; }
}
