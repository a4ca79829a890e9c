using Battle;
using Data.GameResources;
using Data.Inventory;
using Data.Locks;

namespace Data.Skins;

/// <summary>A hero: what it is in battle, how it is shown, and how it grows.</summary>
public abstract class PlayerBaseData : Definition, ILocalizableItem
{
    /// <summary>False: it is not listed, though whoever owns it keeps it.</summary>
    public bool Enabled = true;
    /// <summary>Its invitations.</summary>
    public SkinCardResource? CardRes;
    public required CharacterCharacteristics characterCharacteristics;
    /// <summary>What it fights with while no main weapon is equipped.</summary>
    public required WeaponDataConfig weaponData;
    public required CharacterLook CharacterModel;
    public required string PortraitImage;
    public PlayerAbilityData? AbilityData, AbilityData2, AbilityData3;
    public Grade Grade;
    /// <summary>The shape that stands around it on the podium.</summary>
    public string? HeroEnvironment;
    public MoveBarData MoveBarIndicatorData = new();
    public required SkinProgressionConfig ProgressionConfig;

    public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => Id + "_desc";

    protected override void Check(Action<string> fault)
    {
        if (Grade is not (Grade.Common or Grade.Uncommon or Grade.Rare or Grade.Epic or Grade.Legendary)) fault($"heroes of the grade {Grade} have no prices");
    }
}

/// <summary>A hero who has to be invited.</summary>
public sealed class PlayerData : PlayerBaseData
{
    public int CardsToUnlock;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (CardRes == null) fault("a hero who is invited needs a CardRes");
    }
}

/// <summary>The hero whom every player has from the start.</summary>
public sealed class DefaultPlayerData : PlayerBaseData, IDefinitionSingle
{
    /// <summary>Opens the heroes window.</summary>
    public Lock? SkinsWindowLock;
}

/// <summary>An invitation: with enough of them a hero joins, and later gets stars.</summary>
public sealed class SkinCardResource : GameResource
{
    public required PlayerBaseData playerBaseData { get; init; }
}

/// <summary>A hero's shapes, sounds and effects.</summary>
public sealed class CharacterLook
{
    /// <summary>With both hands on a weapon, for battle.</summary>
    public required string Shape;
    /// <summary>At ease, for the dock and for windows.</summary>
    public required string HomeShape;
    public UnitSounds Sounds = new();
    public UnitEffects Effects = new();
    /// <summary>How a hit feels in the player's hands.</summary>
    public EmphasisVibrationSettings? Vibration;
}

/// <summary>Something a hero can do, as the windows tell it.</summary>
public sealed class PlayerAbilityData : Definition, ILocalizableItem
{
    public required string abilityIcon;

    public string TitleLocalizationKey => Id + "_title";
    public string DescLocalizationKey => Id + "_desc";
}

/// <summary>A bar from 0 to 1 that fills while the hero runs. Speeds are shares of it a second.</summary>
public sealed class MoveBarData
{
    public float FillSpeed = 0.1f;
    public float ClearSpeed = 0.1f;
    public float ClearSpeedWhenMaxReached = 0.05f;
    /// <summary>Last from a full bar to an empty one.</summary>
    public IReadOnlyList<BoosterEffectData> OnMaxReachedBoosters = [];
    public Lock? DisplayLock;
}

/// <summary>Boosters that every hero starts a run with.</summary>
public sealed class ForAllSkinsBoostersConfig : Definition, IDefinitionSingle
{
    public sealed class BoosterConfig
    {
        public Lock? Lock;
        public required BoosterEffectData Booster;
        public int Count = 1;
    }

    public IReadOnlyList<BoosterConfig> Boosters = [];
}
