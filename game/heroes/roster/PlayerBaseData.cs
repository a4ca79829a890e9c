namespace Data.Skins;

/// <summary>A hero: what it is in battle, how it is shown, and how it grows.</summary>
public abstract class PlayerBaseData : Definition, ILocalizableItem, IDefinitionRoot
{
    /// <summary>False: it is not listed, though whoever owns it keeps it.</summary>
    public bool Enabled = true;
    /// <summary>Its invitations.</summary>
    public SkinCardResource? CardRes;
    public required CharacterCharacteristics characterCharacteristics;
    /// <summary>What it fights with while no main weapon is equipped.</summary>
    public required WeaponDataConfig weaponData;
    public required CharacterLook CharacterModel;
    [Names(Asset.Picture)] public required string PortraitImage;
    public PlayerAbilityData? AbilityData, AbilityData2, AbilityData3;
    public Grade Grade;
    /// <summary>The shape that stands around it in the gear window.</summary>
    [Names(Asset.Shape)] public string? HeroEnvironment;
    /// <summary>For its card in the crew's list, the gear window, and the three screens about it.</summary>
    public PortraitOverride? CardPortraitOverride, InventoryPortraitOverride,
        SelectPortraitOverride, InfoPortraitOverride, UpgradePortraitOverride;
    /// <summary>On its card, in place of the first ability's icon.</summary>
    [Names(Asset.Picture)] public IReadOnlyList<string>? HeroCardInfoOverride;
    public MoveBarData MoveBarIndicatorData = new();
    public required SkinProgressionConfig ProgressionConfig;

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    protected override void Check(Action<string> fault)
    {
        if (Grade is not (Grade.Common or Grade.Uncommon or Grade.Rare or Grade.Epic or Grade.Legendary))
            fault($"heroes of the grade {Grade} have no prices");
    }
}

/// <summary>A hero who has to be invited.</summary>
public sealed class PlayerData : PlayerBaseData
{
    public int CardsToUnlock;
    /// <summary>Sells the hero to a player who lacks the invitations.</summary>
    public BaseShopData? ShopData;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (CardRes == null) fault("a hero who is invited needs a CardRes");
        if (ShopData is not (null or IHeroShopData)) fault("its ShopData must be a HeroByInGameShopData or a HeroByRealShopData");
    }
}

/// <summary>The hero whom every player has from the start.</summary>
public sealed class DefaultPlayerData : PlayerBaseData, IDefinitionSingle
{
    /// <summary>Opens the heroes window.</summary>
    public Lock? SkinsWindowLock;
    [Names(Asset.Text)] public string? OpensKey => SkinsWindowLock?.DescLocalizationKey;
}

/// <summary>An invitation: with enough of them a hero joins, and later gets stars.</summary>
public sealed class SkinCardResource : GameResource
{
    public required PlayerBaseData playerBaseData { get; init; }
}
