/*
 * Rates might from a set of states in one pass, keeping running totals in locals and storing
 * nothing. `Rate` first adds up flat power, then applies the percentages one after another, so the
 * order of the lines decides the result. `Share` collects one percentage step from the account's
 * might sources.
 */
namespace Meta.Might;

/// <summary>Adds up everything that makes the hero strong. It stores nothing.</summary>
public sealed class MightRating(
    EquipmentModule equipment, SlotsUpgradeModule slots, PlayerSkinsModule heroes,
    SkinsProgressionModule progression, AccountProgressionTreeModule talents,
    DefaultPlayerData defaultHero, Lazy<IReadOnlyList<IMightSource>> sources)
{
    public float DefaultHeroHealth => (float)defaultHero.characterCharacteristics.MaxHealth;

    public Might Rate(MightSources states)
    {
        double might = 0, gearShare = 0;
        foreach (var (definition, item) in equipment.Worn<InventoryItemConfigBase>(states.Equipment))
        {
            var grade = item.ItemData.Grade;
            // Gear without might settings for its grade adds neither power nor a share.
            if (definition.GetMightSettingsForGrade(grade) == null) continue;
            might += definition.GetPowerForLevel(item.ItemData.Lvl(slots, states.Slots), grade);
            // Gear shares are summed and applied once further down: two items of 0.1 each give a
            // factor of 1.2, not 1.21.
            gearShare += definition.GetPowerPctStack(grade);
        }
        for (int i = 0; i < sources.Value.Count; i++) might += sources.Value[i].GetPower(states);
        var hero = heroes.GetCurrentSkin(states.Heroes);
        var (_, level, _, perLevel) = progression.GetDataForSkin(hero, states.HeroProgress);
        might += hero.characterCharacteristics.BasePower + talents.GetUpgradedPower(states.Talents);
        might += might * (perLevel.StartMight + perLevel.PerLevelMight * level);
        // Taken here, before any percentage but the hero's levels. The cast drops the fraction,
        // while `might` goes on unrounded.
        int baseMight = (int)might;

        might += might * gearShare;
        might += might * Share(MightStep.ExtraItemProperties, states);
        might += might * Share(MightStep.ExtraItemSets, states);
        might += might * ((hero.characterCharacteristics.BasePowerPctStack ?? 0) +
            progression.GetPctStackEvolveMight(states.HeroProgress, states.Heroes));
        might += might * Share(MightStep.Frames, states);
        return new(baseMight, (int)might);
    }

    /// <summary>
    /// Shares within one step add up; separate steps multiply each other.
    /// </summary>
    double Share(MightStep step, MightSources states)
    {
        double share = 0;
        for (int i = 0; i < sources.Value.Count; i++) share += sources.Value[i].GetShare(step, states);
        return share;
    }
}
