namespace Ironwake.Build.Settings;

/// <summary>
/// The services that this build has. Without any, the game runs on its own. Of the build's settings, the game reads only this.
/// </summary>
public sealed class ServiceBuildSettings : Definition, IDefinitionSingle
{
    public ServiceSettingsCollection? Settings { get; init; }
}
