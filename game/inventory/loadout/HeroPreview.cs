/*
 * Works out booster-adjusted statistics from data alone. The constructor takes the current skin
 * and adds its start boosters; With and WithAllWeapons then pile weapon boosters onto the same
 * object, and ProcessParam applies the total, talents included, to a base value.
 */
namespace Meta.EquipmentSystem;

/// <summary>
/// The chosen hero's statistics as a run would begin with them, worked out without a hero in the scene. The caller adds the weapons.
/// </summary>
public sealed class HeroPreview : BoosterEffectsHolder
{
    readonly PlayerBaseData hero;
    readonly IParamSteps talents;

    public HeroPreview(Scope scene) : base(null, scene)
    {
        hero = scene.Get<PlayerSkinsModule>().GetCurrentSkin();
        talents = scene.Get<AccountProgressionTreeModule>();
        AddAll(scene.Get<StartBoosters>().For(hero));
    }

    /// <summary>
    /// The cast drops the fraction: 120.9 becomes 120.
    /// </summary>
    public int MaxHealth => (int)this.Modified(ParamType.MaxHealth, hero.characterCharacteristics.MaxHealth);

    /// <summary>
    /// Changes this preview and returns it, not a copy, so adding a weapon twice adds its stacks
    /// twice.
    /// </summary>
    public HeroPreview With(WeaponDataConfigBase weapon, Grade grade, int level) => AddAll(weapon.GetBoosters(grade, level));

    public HeroPreview WithAllWeapons()
    {
        foreach (var (weapon, item) in Scope.Get<EquipmentModule>().Worn<WeaponDataConfigBase>())
            With(weapon, item.ItemData.Grade, item.ItemData.Lvl(Scope.Get<SlotsUpgradeModule>()));
        return this;
    }

    /// <summary>
    /// Both sources are summed first and applied once, so talents do not compound on the boosters.
    /// </summary>
    public override void ProcessParam(ParamType type, ref double value, BaseWeaponCharacteristics? weapon, Unit? enemy) =>
        value = (GetSteps(type, TagsOf(weapon), enemy) + talents.GetSteps(type, TagsOf(weapon), enemy)).ApplyTo(value);

    HeroPreview AddAll(IEnumerable<(BoosterEffectData Booster, int Stacks)> boosters)
    {
        foreach (var (booster, stacks) in boosters) AddEffect(booster, stackCount: stacks);
        return this;
    }
}
