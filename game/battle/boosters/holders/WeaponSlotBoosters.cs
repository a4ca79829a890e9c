using Data.Inventory;
using Meta.SlotsUpgradeSystem;

namespace Battle;

/// <summary>The boosters that the weapon in one of the hero's slots brings, by its grade and level.</summary>
sealed class WeaponSlotBoosters(Scope scope, SlotsUpgradeModule slots, IParamsModifier caster) : BoosterEffectsHolder(null, scope)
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
        if (!force && ReferenceEquals(item, weapon) && item.Lvl(slots) == level && item.Grade == grade) return false;
        (weapon, config, level, grade) = (item, itemConfig, item.Lvl(slots), item.Grade);
        Clear();
        foreach (var booster in config.GetMainBoostersSettingsForGrade(grade)?.MainBoosters ?? []) AddEffect(booster, caster);
        if (config.GetMightSettingsForGrade(grade) is { } might && might.StartPerLevelStacksCount + level is var stacks and > 0)
            foreach (var booster in might.PerLevelStackableBoosters) AddEffect(booster, caster, stacks);
        return true;
    }

    public void Refill() => Update(weapon, config, force: true);

    public void Empty()
    {
        Clear();
        (weapon, config) = (null, null);
    }
}
