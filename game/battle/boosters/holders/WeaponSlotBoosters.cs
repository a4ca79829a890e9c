namespace Battle;

/// <summary>The boosters that the weapon in one of the hero's slots brings, by its grade and level.</summary>
sealed class WeaponSlotBoosters(EquipType slot, Scope scope, SlotsUpgradeModule slots, IParamsModifier caster)
    : BoosterEffectsHolder(null, scope)
{
    IInventoryData? weapon;
    WeaponDataConfigBase? config;
    int level;
    Grade grade;

    /// <summary>True when it was filled anew.</summary>
    public bool Update(IInventoryData? item, WeaponDataConfigBase? itemConfig, bool force)
    {
        if (item == null || itemConfig == null)
        {
            Empty();
            return false;
        }
        int itemLevel = slots.GetLevelFromEquipTypeAndGrade(slot, item.Grade);
        if (!force && ReferenceEquals(item, weapon) && itemLevel == level && item.Grade == grade) return false;
        weapon = item;
        config = itemConfig;
        level = itemLevel;
        grade = item.Grade;
        Clear();
        foreach (var (booster, stacks) in config.GetBoosters(grade, level)) AddEffect(booster, caster, stacks);
        return true;
    }

    public void Refill() => Update(weapon, config, force: true);

    public void Empty()
    {
        Clear();
        weapon = null;
        config = null;
    }
}
