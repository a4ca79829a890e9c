namespace Data.Settings;

public sealed class AudioConfig : Definition, IDefinitionSingle
{
    /// <summary>How many copies of one sound are heard at once.</summary>
    public int maxSameSounds { get; init; } = 4;
    /// <summary>Where the sliders stand for a new player.</summary>
    public float defaultVolumeValue { get; init; } = 0.8f;
}

/// <summary>Where the makers can be reached. An address that is null is not offered.</summary>
public sealed class ContactConfig : Definition, IDefinitionSingle
{
    public string? mail { get; init; }
    public string? privacyPolicyUrl { get; init; }
    public string? storeUrl { get; init; }
}
