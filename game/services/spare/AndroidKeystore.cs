namespace Ironwake.Build.Settings;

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
