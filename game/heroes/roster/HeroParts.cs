namespace Data.Skins;

/// <summary>A hero's shapes, sounds and effects.</summary>
public sealed class CharacterLook
{
    /// <summary>With both hands on a weapon, for battle.</summary>
    [Names(Asset.Shape)] public required string Shape;
    /// <summary>At ease, for the dock and for windows.</summary>
    [Names(Asset.Shape)] public required string HomeShape;
    public UnitSounds Sounds = new();
    public UnitEffects Effects = new();
    /// <summary>How a hit feels in the player's hands.</summary>
    public EmphasisVibrationSettings? Vibration;
}

/// <summary>Something a hero can do, as the windows tell it.</summary>
public sealed class PlayerAbilityData : Definition, ILocalizableItem
{
    [Names(Asset.Picture)] public required string abilityIcon;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
}

/// <summary>A bar from 0 to 1 that fills while the hero runs. Speeds are shares of it a second.</summary>
public sealed class MoveBarData
{
    public float FillSpeed = 0.1f;
    public float ClearSpeed = 0.1f;
    public float ClearSpeedWhenMaxReached = 0.05f;
    /// <summary>They begin when the bar is full, and end when it is empty.</summary>
    public IReadOnlyList<BoosterEffectData> OnMaxReachedBoosters = [];
    public Lock? DisplayLock;
}
