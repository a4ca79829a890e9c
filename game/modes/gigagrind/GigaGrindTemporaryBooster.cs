namespace Data.GigaGrind;

/// <summary>Boosters that the player switches on for some real time, and which grow with the advertisements watched for them.</summary>
public sealed class GigaGrindTemporaryBooster : Definition, ILocalizableItem, IDefinitionRoot
{
    [Names(Asset.Picture)] public required string Icon { get; init; }

    /// <summary>What one activation adds, and the most that may be left.</summary>
    public SerializedTime LifeTime { get; init; }
    public SerializedTime MaxLifeTime { get; init; }
    public BoosterEffectData[] Boosters { get; init; } = [];
    public PerLevel[] PerLevelData { get; init; } = [];

    /// <summary>Between two free activations.</summary>
    public SerializedTime FreeResetTime { get; init; }

    /// <summary>What its description shows for each stack.</summary>
    public float PerStackModifierForDescription { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    public PerLevel? Level(int level) => PerLevelData.FirstOrDefault(entry => entry.Level == level);

    protected override void Check(Action<string> fault)
    {
        if (PerLevelData.Length == 0) fault("it needs a level");
        PerLevelData.Select(entry => entry.Level).CheckLevels(fault);
    }

    /// <summary>`TotalAdCount`: the advertisements that lead to it from the level below.</summary>
    public sealed record PerLevel(int Level, int TotalAdCount, int BoostersStacksCount);
}
