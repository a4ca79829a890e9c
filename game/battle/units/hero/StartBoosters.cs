namespace Battle;

/// <summary>What the player has earned between battles, as the boosters with which a hero starts a run.</summary>
public sealed class StartBoosters(
    ForAllSkinsBoostersConfig forAll, LocksResolver locks,
    SkinsProgressionModule progression, EquipmentModule equipment, SlotsUpgradeModule slots,
    AccountProgressionTreeModule talents, Scope scope)
{
    /// <summary>In the order in which they are given. Windows that show a hero's statistics go by the same list.</summary>
    public IEnumerable<(BoosterEffectData Booster, int Stacks)> For(PlayerBaseData skin) =>
        EarnedBoosters(skin).Concat(DroneAndFrameBoosters());

    /// <summary>Hit points keep their share when the maximum grows, so the hero starts with all of them.</summary>
    public void Apply(Player hero, BattleRunData run)
    {
        foreach (var (booster, stacks) in EarnedBoosters(hero.PlayerData)) hero.BoosterEffectsApplier.Process(
            hero, booster, stacks, hero.UnitDamageTag);
        foreach (var (booster, stacks) in DroneAndFrameBoosters()) hero.AddEffect(booster, stacks, hero.UnitDamageTag);
        foreach (var booster in run.Entry.playerBoosters) hero.AddEffect(booster, 1, hero.UnitDamageTag);
        foreach (var (booster, stacks) in FromSources(hero.Scope, StartBoosterStep.Mode)) hero.BoosterEffectsApplier.Process(
            hero, booster, stacks, hero.UnitDamageTag);
    }

    /// <summary>
    /// Those boosters for all heroes that are locked now. The choice of a turret, at the start of a run, can unlock some of them.
    /// </summary>
    public IReadOnlyList<BoosterConfig> LockedBoosters() => [.. forAll.Boosters.Where(entry => !locks.IsUnlocked(entry.Lock))];

    public void ApplyOpened(Player hero, IReadOnlyList<BoosterConfig> closedBefore)
    {
        foreach (var entry in closedBefore)
            if (locks.IsUnlocked(entry.Lock)) hero.BoosterEffectsApplier.Process(hero, entry.Booster, entry.Count, hero.UnitDamageTag);
    }

    IEnumerable<(BoosterEffectData Booster, int Stacks)> EarnedBoosters(PlayerBaseData skin)
    {
        var (_, level, step, perLevel) = progression.GetDataForSkin(skin);
        var characteristics = skin.characterCharacteristics;
        foreach (var entry in forAll.Boosters)
            if (locks.IsUnlocked(entry.Lock)) yield return (entry.Booster, entry.Count);
        foreach (var booster in characteristics.BoosterResists.Concat(characteristics.FromStartBoosters)
            .Concat(step.Boosters).Concat(perLevel.StartBoosters))
            yield return (booster, 1);
        if (level > 0)
            foreach (var booster in perLevel.PerLevelBoosters) yield return (booster, level);
        foreach (var (gadget, item) in equipment.Worn<GadgetObject>())
            foreach (var entry in gadget.GetBoosters(
                item.ItemData.Grade, slots.GetLevelFromEquipTypeAndGrade(gadget.EquipType, item.ItemData.Grade))) yield return entry;
        foreach (var entry in FromSources(scope, StartBoosterStep.ExtraItems)) yield return entry;
        foreach (var booster in talents.GetBoosters()) yield return (booster, 1);
    }

    IEnumerable<(BoosterEffectData Booster, int Stacks)> DroneAndFrameBoosters() =>
        FromSources(scope, StartBoosterStep.Drones).Concat(FromSources(scope, StartBoosterStep.Frames));

    static IEnumerable<(BoosterEffectData Booster, int Stacks)> FromSources(Scope within, StartBoosterStep step) =>
        within.Get<IReadOnlyList<IStartBoosterSource>>()
            .Where(source => source.Step == step).SelectMany(source => source.GetStartBoosters());
}
