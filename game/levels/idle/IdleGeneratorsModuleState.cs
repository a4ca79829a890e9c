namespace Meta.IdleDnaGenerator;

public sealed class IdleGeneratorsModuleState : StateBase
{
    public Dictionary<string, IdleGeneratorState> data { get; set; } = [];
}

public sealed class IdleGeneratorState
{
    public bool isUnlocked { get; set; }

    /// <summary>The end of the last whole period that was counted.</summary>
    public TimeMark lastCheckedTime { get; set; }
    public long currentCount { get; set; }
    public int level { get; set; }

    /// <summary>Taken out of the machine, and not yet picked up.</summary>
    public long pouredCount { get; set; }
}
