namespace Meta.ExtraItemSets;

/// <summary>Works out which set bonuses the worn extra items give. It stores nothing.</summary>
public sealed class ExtraItemSetsModule(EquipmentModule equipment, GlobalExtraItemConfig config)
{
    /// <summary>Each once, though several kinds may share it.</summary>
    IEnumerable<ExtraItemSetConfig> Sets => config.AllExtraItemObjects.Select(item => item.Set).OfType<ExtraItemSetConfig>().Distinct();

    /// <summary>The points of `set`. `loadout`: another player's; null for the player's own.</summary>
    public int CalculateSetBonus(ExtraItemSetConfig? set, EquipmentModuleState? loadout = null) =>
        equipment.Worn<ExtraItemObject>(loadout).Where(worn => worn.Definition.Set == set)
            .Sum(worn => worn.Definition.StatsAt(worn.Item.ItemData.Grade)?.SetBonus ?? 0);

    public IEnumerable<(ExtraItemSetConfig.Config Level, bool Opened)> GetBonuses(
        ExtraItemSetConfig? set, EquipmentModuleState? loadout = null)
    {
        int points = CalculateSetBonus(set, loadout);
        foreach (var level in set?.Data ?? []) yield return (level, points >= level.BonusCount);
    }

    public int GetOpenedCount(ExtraItemSetConfig? set) => GetBonuses(set).Count(bonus => bonus.Opened);

    /// <summary>How many set bonuses are active.</summary>
    public int GetActiveSetCount() => OpenLevels().Count();

    public float GetPowerPctStackFromSets(EquipmentModuleState? loadout = null) =>
        OpenLevels(loadout).Sum(level => level.PowerPctStack ?? 0);

    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetBoostersForSets() =>
        OpenLevels().SelectMany(level => level.Boosters).Select(booster => (booster, 1));

    IEnumerable<ExtraItemSetConfig.Config> OpenLevels(EquipmentModuleState? loadout = null) =>
        Sets.SelectMany(set => GetBonuses(set, loadout)).Where(bonus => bonus.Opened).Select(bonus => bonus.Level);
}
