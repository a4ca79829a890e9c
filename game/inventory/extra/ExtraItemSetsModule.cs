namespace Meta.ExtraItemSets;

/// <summary>
/// What the worn extra items come to as sets. It stores nothing.
/// </summary>
public sealed class ExtraItemSetsModule(EquipmentModule equipment, GlobalExtraItemConfig config) : IExtraItemSets
{
    /// <summary>Each once, though several kinds may share it.</summary>
    IEnumerable<ExtraItemSetConfig> Sets => config.AllExtraItemObjects.Select(item => item.Set).OfType<ExtraItemSetConfig>().Distinct();

    /// <summary>Its points.</summary>
    public int CalculateSetBonus(ExtraItemSetConfig? set) =>
        equipment.GetEquippedExtraItemsObjects().Where(worn => worn.Item.Set == set)
            .Sum(worn => worn.Item.StatsAt(worn.Grade)?.SetBonus ?? 0);

    public IEnumerable<(ExtraItemSetConfig.Config Level, bool Opened)> GetBonuses(ExtraItemSetConfig? set)
    {
        int points = CalculateSetBonus(set);
        foreach (var level in set?.Data ?? []) yield return (level, points >= level.BonusCount);
    }

    public int GetOpenedCount(ExtraItemSetConfig? set) => GetBonuses(set).Count(bonus => bonus.Opened);
    public int GetActiveSetCount() => OpenLevels().Count();
    public float GetPowerPctStackFromSets() => GetPowerPctStackFromSets(null);

    public float GetPowerPctStackFromSets(EquipmentModuleState? of)
    {
        var points = equipment.Worn<ExtraItemObject>(of).ToLookup(
            worn => worn.Definition.Set, worn => worn.Definition.StatsAt(worn.Item.ItemData.Grade)?.SetBonus ?? 0);
        return Sets.SelectMany(set => set.Data.Where(level => points[set].Sum() >= level.BonusCount))
            .Sum(level => level.PowerPctStack ?? 0);
    }

    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetBoostersForSets() =>
        OpenLevels().SelectMany(level => level.Boosters).Select(booster => (booster, 1));

    IEnumerable<ExtraItemSetConfig.Config> OpenLevels() =>
        Sets.SelectMany(GetBonuses).Where(bonus => bonus.Opened).Select(bonus => bonus.Level);
}
