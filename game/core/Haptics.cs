namespace Core;

/// <summary>A jolt in the player's hands.</summary>
public sealed record EmphasisVibrationSettings(float EmphasisAmplitude, float EmphasisFrequency);

/// <summary>Plays jolts where the machine can and the player wants it.</summary>
public sealed class Haptics(Machine machine)
{
    public bool Supported => machine.Rumble != null;
    public bool Enabled { get; set; }

    public void PlayEmphasis(EmphasisVibrationSettings jolt)
    {
        if (Enabled) machine.Rumble?.Invoke(jolt.EmphasisAmplitude, jolt.EmphasisFrequency);
    }
}
