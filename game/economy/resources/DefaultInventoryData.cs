namespace Data.GameResources;

/// <summary>What a new player owns, besides what he wears.</summary>
public sealed class DefaultInventoryData : Definition, IDefinitionSingle
{
    public IReadOnlyList<ResourceData> defaultInventoryResources { get; init; } = [];

    public sealed class ResourceData
    {
        public required GameResourceBase res { get; init; }
        public Grade grade { get; init; }
        public int count { get; init; } = 1;
    }
}
