namespace Meta.ExtraInventory;

/// <summary>What the worn extra items do for the hero: in a run, and in her might.</summary>
sealed class ExtraItemPowers(EquipmentModule equipment, ExtraItemsRandomStatsModule stats, ExtraItemSetsModule sets)
    : IStartBoosterSource, IMightSource
{
    public StartBoosterStep Step => StartBoosterStep.ExtraItems;

    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetStartBoosters() => equipment.GetEquippedExtraItemsObjects()
        .SelectMany(worn => stats.GetOrCreateRandomStatData(worn.Guid, worn.Grade, worn.Item).Concat(sets.GetBoostersForSets()));

    public double GetPower(MightSources states) => Properties(states).Sum(own => own.Property.MightPerStack * own.Stacks);

    public double GetShare(MightStep step, MightSources states) => step switch
    {
        MightStep.ExtraItemProperties => Properties(states).Sum(own => own.Property.PctMight ?? 0),
        MightStep.ExtraItemSets => sets.GetPowerPctStackFromSets(states.Equipment),
        _ => 0,
    };

    /// <summary>The server does not tell another player's properties, so they are drawn anew each time, and not stored.</summary>
    IEnumerable<(RandomProperty Property, int Stacks)> Properties(MightSources states) =>
        equipment.Worn<ExtraItemObject>(states.Equipment).SelectMany(worn =>
    {
        var kind = worn.Definition;
        var grade = worn.Item.ItemData.Grade;
        return states.IsForeign
            ? ExtraItemsRandomStatsModule.Resolve(stats.GenerateProperties(grade, kind), grade, kind)
            : stats.GetPropertyData(worn.Item.Guid, grade, kind);
    });
}
