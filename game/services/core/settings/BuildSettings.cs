namespace Ironwake.Build.Settings;

/// <summary>
/// The services that this build has. Without any, the game runs on its own. Of the build's settings, the game reads only this.
/// </summary>
public sealed class ServiceBuildSettings : Definition, IDefinitionSingle
{
    public ServiceSettingsCollection? Settings { get; init; }
}

public static class BuildSettingsConst
{
    public const string Root = "Build Settings", Sdk = Root + "/Sdk", Export = Root + "/Export";
}

public sealed class ProjectSettings : Definition
{
    public string Name { get; init; } = "";
    public string DisplayName { get; init; } = "";
    public string PassportLink { get; init; } = "";
    public string FolderLink { get; init; } = "";
}

public sealed class PlatformSettings : Definition
{
    public string Name { get; init; } = "";
    public string DisplayName { get; init; } = "";
}

public sealed class PlatformsCollection : Definition
{
    public IReadOnlyList<PlatformSettings> Platforms { get; init; } = [];
}

public sealed class TargetPlatform : Definition
{
    public required PlatformSettings platform { get; init; }
    public string DisplayName { get; init; } = "";

    public string PlatformId => platform.Id;
    public string PlatformName => platform.Name;
    public string PlatformDisplayName => platform.DisplayName;
}

/// <summary>Passwords come from the environment of whoever signs a build. A file that has one is refused.</summary>
public sealed class AndroidKeystore : Definition
{
    public string Path { get; init; } = "";
    public IReadOnlyList<AndroidKeystoreAlias> aliases { get; init; } = [];

    public static string? Password => Environment.GetEnvironmentVariable("IRONWAKE_KEYSTORE_PASSWORD");
}

public sealed class AndroidKeystoreAlias : Definition
{
    public required AndroidKeystore Keystore { get; init; }
    public string Name { get; init; } = "";
    public string creationDate { get; init; } = "";
    public string SHA1 { get; init; } = "";
    public string sha256 { get; init; } = "";

    public static string? Password => Environment.GetEnvironmentVariable("IRONWAKE_KEY_PASSWORD");
}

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
