using Battle;

namespace Data.Modes;

/// <summary>Boosters that the player switches on for some real time, and which grow with the advertisements watched for them.</summary>
public sealed class GigaGrindTemporaryBooster : Definition, ILocalizableItem
{
    [Names(Asset.Picture)] public required string Icon { get; init; }
    /// <summary>What one activation adds, and the most that may be left.</summary>
    public SerializedTime LifeTime { get; init; }
    public SerializedTime MaxLifeTime { get; init; }
    public BoosterEffectData[] Boosters { get; init; } = [];
    public PerLevel[] PerLevelData { get; init; } = [];
    /// <summary>Between two free activations.</summary>
    public SerializedTime FreeResetTime { get; init; }

    public sealed record PerLevel(int Level, int TotalAdCount, int BoostersStacksCount);
}
