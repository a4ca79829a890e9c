using Data.Inventory;
using Meta.EquipmentSystem;
using Meta.SlotsUpgradeSystem;

namespace Meta.Might;

/// <summary>The states from which might is rated. What is left out is the player's own.</summary>
public readonly record struct MightSources(EquipmentModuleState? Equipment = null, SlotsUpgradeState? Slots = null);

/// <summary>Adds up everything that makes the hero strong. It stores nothing.</summary>
public sealed class MightRating(EquipmentModule equipment, SlotsUpgradeModule slots)
{
    public float DefaultHeroHealth => 1000;

    public Might Rate(MightSources of)
    {
        double might = 0, gearShare = 0;
        foreach (var (definition, item) in equipment.Worn<InventoryItemConfigBase>(of.Equipment))
        {
            var grade = item.ItemData.Grade;
            if (definition.GetMightSettingsForGrade(grade) == null) continue;
            might += definition.GetPowerForLevel(slots.GetLevelFromEquipTypeAndGrade(definition.EquipType, grade, of.Slots), grade);
            gearShare += definition.GetPowerPctStack(grade);
        }
        int baseMight = (int)might;
        might += might * gearShare;
        return new(baseMight, (int)might);
    }
}
