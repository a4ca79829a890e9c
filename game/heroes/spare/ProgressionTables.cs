namespace Data.Progression;

// Tables that the designers keep beside those in use. No feature reads them yet.

/// <summary>A step that adds some percent, and its price.</summary>
public abstract record ProgressionCostConfig(int PctToAdd, int Cost);

[GooglePageRef("HpProgression")]
public sealed record HpProgression(int PctToAdd, int Cost) : ProgressionCostConfig(PctToAdd, Cost);

[GooglePageRef("DamageProgression")]
public sealed record DamageProgression(int PctToAdd, int Cost) : ProgressionCostConfig(PctToAdd, Cost);

/// <summary>What one step of the talents gives, and the might of each gift.</summary>
[GooglePageRef("AccountTreeUpgradeBonuses")]
public sealed record AccountTreeUpgradeBonuses(
    float Damage, int Hp, float Armor, float HealEfficiency, int DamageMight, int HPMight, int ArmorMight, int HealEfficiencyMight);

[GooglePageRef("AccountTreeUpgradeCost")]
public sealed record AccountTreeUpgradeCost(int Price);

public enum ParamTier { Base, Low, High }

/// <summary>A statistic of the hero as something that can be raised.</summary>
public sealed class HeroParamsData : Definition, ILocalizableItem, IOldShopData
{
    public required ParamType param { get; init; }
    [Names(Asset.Picture)] public required string icon { get; init; }
    public ParamTier tier { get; init; }
    /// <summary>-1: no limit.</summary>
    public int maxLevel { get; init; } = -1;
    public Lock? @lock { get; init; }
}
