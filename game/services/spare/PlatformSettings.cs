/*
 * Describes projects, platforms and build targets as definitions that are filled in when created.
 * A target refers to one platform and reads that platform's id and names through it, so they are
 * not stored twice.
 */
namespace Ironwake.Build.Settings;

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
    /// <summary>
    /// The target's own name; it stays empty if not set and does not fall back on
    /// PlatformDisplayName.
    /// </summary>
    public string DisplayName { get; init; } = "";

    public string PlatformId => platform.Id;
    public string PlatformName => platform.Name;
    public string PlatformDisplayName => platform.DisplayName;
}
