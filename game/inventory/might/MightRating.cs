using Data.Inventory;
using Data.Skins;
using Meta.AccountProgression;
using Meta.EquipmentSystem;
using Meta.Skins;
using Meta.SkinsProgression;
using Meta.SlotsUpgradeSystem;

namespace Meta.Might;

/// <summary>The states from which might is rated. What is left out is the player's own.</summary>
public readonly record struct MightSources(
    EquipmentModuleState? Equipment = null, SlotsUpgradeState? Slots = null, PlayerSkinsState? Heroes = null,
    AccountProgressionTreeModuleState? Talents = null, SkinsProgressionState? HeroProgress = null);

/// <summary>Adds up everything that makes the hero strong. It stores nothing.</summary>
public sealed class MightRating(
    EquipmentModule equipment, SlotsUpgradeModule slots, PlayerSkinsModule heroes, SkinsProgressionModule progression, AccountProgressionTreeModule talents,
    DefaultPlayerData defaultHero)
{
    public float DefaultHeroHealth => (float)defaultHero.characterCharacteristics.MaxHealth;

    public Might Rate(MightSources of)
    {
        double might = 0, gearShare = 0;
        foreach (var (definition, item) in equipment.Worn<InventoryItemConfigBase>(of.Equipment))
        {
            var grade = item.ItemData.Grade;
            if (definition.GetMightSettingsForGrade(grade) == null) continue;
            might += definition.GetPowerForLevel(item.ItemData.Lvl(slots, of.Slots), grade);
            gearShare += definition.GetPowerPctStack(grade);
        }
        var hero = heroes.GetCurrentSkin(of.Heroes);
        var (_, level, _, perLevel) = progression.GetDataForSkin(hero, of.HeroProgress);
        might += hero.characterCharacteristics.BasePower + talents.GetUpgradedPower(of.Talents);
        might += might * (perLevel.StartMight + perLevel.PerLevelMight * level);
        int baseMight = (int)might;

        might += might * gearShare;
        might += might * ((hero.characterCharacteristics.BasePowerPctStack ?? 0) + progression.GetPctStackEvolveMight(of.HeroProgress, of.Heroes));
        return new(baseMight, (int)might);
    }
}
