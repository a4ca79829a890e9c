namespace Data.GameResources;

/// <summary>What retired ids have become. Saves, saved rolls, letters and codes may still name them.</summary>
public sealed class ItemsMigrationMap : Definition, IDefinitionSingle
{
    public sealed class FromToData
    {
        public required string before { get; init; }
        public required string after { get; init; }
        public float stackableMultiplier { get; init; } = 1;
    }

    public IReadOnlyList<FromToData> data { get; init; } = [];

    public FromToData? PairOf(string id) => data.FirstOrDefault(pair => pair.before == id);

    /// <summary>Applies one entry of the map. The new id is not looked up again.</summary>
    public void TryMigrateID(ref string id) => id = PairOf(id)?.after ?? id;
}
