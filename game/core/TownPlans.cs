namespace Core;

/// <summary>Shared content that waits for the features that will use it, so that the content check does not call it unused.</summary>
public sealed class TownPlans : Definition, IDefinitionSingle
{
    public IReadOnlyList<Definition> Waiting { get; init; } = [];
}
