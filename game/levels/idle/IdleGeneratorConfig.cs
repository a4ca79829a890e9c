namespace Data.IdleGenerators;

/// <summary>A machine that fills up with a resource, whether the game runs or not.</summary>
public sealed class IdleGeneratorConfig : Definition, ILocalizableItem, IDefinitionRoot
{
    /// <summary>The pick-ups that it pours out, of 1, 10 and 100 units.</summary>
    public required GameResourceObjectData one, ten, hundred;
    public BallisticsSettings flight = new();
    [Names(Asset.Picture)] public required string icon;
    public Config defaultConfig = new();
    public Lock? generatorLock;
    public LevelingConfig[] leveling = [];

    public GameResourceBase Resource => one.resource!;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    /// <summary>What it makes at that level; beyond the last, as at the last.</summary>
    public Config At(int level) => level <= 0 || leveling.Length == 0
        ? defaultConfig : leveling[Math.Min(level, leveling.Length) - 1].config;

    protected override void Check(Action<string> fault)
    {
        if (one.resource == null || ten.resource != one.resource || hundred.resource != one.resource)
            fault("its pick-ups must give one resource");
        if ((one.count, ten.count, hundred.count) != (1, 10, 100)) fault("its pick-ups must give 1, 10 and 100");
    }

    public sealed class Config
    {
        public SerializedTime intervalInSeconds = 200;
        public uint countPerInterval = 34, generatorCapacity = 1800;

        /// <summary>From empty to full, rounded down to whole periods.</summary>
        public TimeSpan FillTime => (TimeSpan)intervalInSeconds * (countPerInterval == 0 ? 0 : generatorCapacity / countPerInterval);
    }

    public sealed class LevelingConfig
    {
        public required Config config;
        public required PriceData price;
    }
}
