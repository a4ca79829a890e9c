namespace Meta.Might;

/// <summary>Adds up everything that makes the hero strong. It stores nothing.</summary>
public sealed class MightRating(
    EquipmentModule equipment, SlotsUpgradeModule slots, PlayerSkinsModule heroes,
    SkinsProgressionModule progression, AccountProgressionTreeModule talents,
    DefaultPlayerData defaultHero, Lazy<IReadOnlyList<IMightSource>> sources)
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
        for (int i = 0; i < sources.Value.Count; i++) might += sources.Value[i].GetPower(of);
        var hero = heroes.GetCurrentSkin(of.Heroes);
        var (_, level, _, perLevel) = progression.GetDataForSkin(hero, of.HeroProgress);
        might += hero.characterCharacteristics.BasePower + talents.GetUpgradedPower(of.Talents);
        might += might * (perLevel.StartMight + perLevel.PerLevelMight * level);
        int baseMight = (int)might;

        might += might * gearShare;
        might += might * Share(MightStep.ExtraItemProperties, of);
        might += might * Share(MightStep.ExtraItemSets, of);
        might += might * ((hero.characterCharacteristics.BasePowerPctStack ?? 0) +
            progression.GetPctStackEvolveMight(of.HeroProgress, of.Heroes));
        might += might * Share(MightStep.Frames, of);
        return new(baseMight, (int)might);
    }

    double Share(MightStep step, MightSources of)
    {
        double share = 0;
        for (int i = 0; i < sources.Value.Count; i++) share += sources.Value[i].GetShare(step, of);
        return share;
    }
}
