namespace Meta.OverrideConfigs;

/// <summary>
/// Settings and tables that replace the usual ones for some players, chosen by when they began and by the game's version.
/// </summary>
public sealed class ConfigsOverrideData : Definition, IDefinitionSingle
{
    /// <summary>`config` is written in place; `name` is how saves remember it.</summary>
    public sealed class Pair
    {
        public required string name { get; init; }
        public required Definition config { get; init; }
        public ByLoadDateAndAppVersionLock? @lock { get; init; }
    }

    public IReadOnlyList<Pair> ConfigOverrides { get; init; } = [];

    public IEnumerable<Pair> ApplicableAt(ITimeProvider time) =>
        ConfigOverrides.Where(pair => pair.@lock?.Correct(time.GetFirstStartGameTime(), AppRoot.GameVersion) ?? true);

    protected override void Check(Action<string> fault)
    {
        if (ConfigOverrides.Any(pair => pair.config is not IDefinitionSingle)) fault("Config must be IDefinitionSingle");
    }
}

public sealed class OverrideConfigsState : StateBase
{
    public HashSet<string> usedOverrideConfigs { get; set; } = [];
}

/// <summary>Remembers which replacements ever applied to this player, also when they no longer do.</summary>
public sealed class OverrideConfigsModule(
    OverrideConfigsState state, ConfigsOverrideData overrides, ITimeProvider time) : MetaModuleBase<OverrideConfigsState>(state), IStart
{
    public void Start()
    {
        foreach (var pair in overrides.ApplicableAt(time))
            if (State.usedOverrideConfigs.Add(pair.name)) State.SetChanged();
    }

    public bool WasConfigOverridden(string configName)
    {
        Start();
        return State.usedOverrideConfigs.Contains(configName);
    }
}
