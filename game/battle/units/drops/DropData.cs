namespace Battle;

/// <summary>What falls to the floor when somebody is beaten or something is opened.</summary>
public sealed class DropData : Definition
{
    public sealed class DropSetSettings : IRandomByWeight
    {
        public int Weight { get; init; } = 1;
        public required DropSet DropSet { get; init; }
        /// <summary>The set takes part only while this is open.</summary>
        public Lock? Lock { get; init; }
    }

    public sealed class DropVariant : IRandomByWeight
    {
        public int Weight { get; init; } = 1;
        public DropElement[] Items { get; init; } = [];
        public int SpawnDistanceMultiplier { get; init; } = 1;
    }

    public sealed class DropElement
    {
        public int DropCount { get; init; } = 1;
        public required DropItemData Item { get; init; }
    }

    /// <summary>For each kill, 0 to 1. What a kill misses is added to the chance of the next.</summary>
    public float DropChance { get; init; } = 1;
    /// <summary>How many sets are drawn, unless all are taken.</summary>
    public int DropCount { get; init; } = 1;
    public bool DropAll { get; init; }
    /// <summary>Null: things are laid down instead of thrown.</summary>
    public BallisticsSettings? BallisticsSettings { get; init; }
    public IReadOnlyList<DropSetSettings> DropSettings { get; init; } = [];
}

/// <summary>Variants of which one is drawn; an empty one is a blank.</summary>
public sealed class DropSet : Definition
{
    public required IReadOnlyList<DropData.DropVariant> Variants { get; init; }
}

/// <summary>The ring within which dropped things come to lie, in metres.</summary>
public sealed class DropSpawnSettings : Definition, IDefinitionSingle
{
    public required float MinRadiusFromCenter { get; init; }
    public required float MaxRadiusFromCenter { get; init; }
}

/// <summary>Asks for loot. Without `to` it lands around `from`.</summary>
public readonly record struct ResourceDropEvent(DropData dropData, Vector3 from, Vector3 to = default);

/// <summary>Everything that lies about flies to the hero.</summary>
public readonly record struct ForceCollectResourceEvent;

/// <summary>The hero leaves the stage. Loot that still lies there is collected.</summary>
public readonly record struct StageLeftEvent;
