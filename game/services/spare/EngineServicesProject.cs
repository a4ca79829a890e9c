namespace Ironwake.Build.Settings;

public sealed class EngineServicesOrganization : Definition
{
    public string Name { get; init; } = "";
    public string ExternalId { get; init; } = "";
    public IReadOnlyList<EngineServicesProject> projects { get; init; } = [];
}

public sealed class EngineServicesProject : Definition
{
    public required EngineServicesOrganization organization { get; init; }
    public string Name { get; init; } = "";

    /// <summary>Its id with the engine's services; Id is only that of the definition.</summary>
    public string ExternalId { get; init; } = "";

    public string OrganizationId => organization.ExternalId;
    public string OrganizationName => organization.Name;
}
