/*
 * Puts one item on a fresh account, starts a battle and checks the hero's health, damage, attack
 * rate and other statistics there. Battle does the shared set-up and hands the running game to the
 * test, which disposes it. The damage, health and attack rate tests also ask HeroPreview or
 * WeaponFigures, which calculate outside the fight, so a change to one side alone makes them fail.
 */
using Moments;
using static Data.GameResources.Grade;

namespace Tests.Game.Inventory;

public class GearInBattleTests
{
    /// <summary>
    /// The item is put on before the scene loads, so the hero enters the fight with it.
    /// </summary>
    static TestGame Battle(string id, Grade grade, int level)
    {
        var game = new TestGame();
        game.Host.Scenes.Scope.RaiseSlots(level);
        game.Host.Scenes.Scope.Wear(id, grade);
        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new Levels.BattleScene()));
        game.Tester.WaitForScene();
        return game;
    }

    /// <summary>
    /// A level adds 5% up to the grade's cap: at level 9 the Common Riveter counts 5 levels, 23 *
    /// 1.25, and the Epic one all 9, 46 * 1.45. In the rows for other items the damage is still
    /// that of the Common starting weapon.
    /// </summary>
    [Theory]
    [InlineData("Riveter_Wpn", Common, 0, 1000, 23)]
    [InlineData("Riveter_Wpn", Common, 9, 1000, 23 * 1.25)]
    [InlineData("Riveter_Wpn", Epic, 9, 1000, 46 * 1.45)]
    [InlineData("PartyPopper_Spc", Epic, 9, 1000, 23 * 1.25)]
    [InlineData("WindUpKey_Gad", Common, 0, 1000, 23 * 1.08)]
    [InlineData("WindUpKey_Gad", Rare, 10, 1000, 23 * 1.25 * 1.15 * 1.2)]
    [InlineData("OvenGlove_Gad", Common, 0, 1100, 23)]
    [InlineData("OvenGlove_Gad", Legendary_Grade_1, 5, 1560, 23 * 1.25)]
    [InlineData("TeaFlask_Gad", Uncommon, 5, 1100, 23 * 1.25)]
    public void The_hero_fights_with_the_figures_that_the_windows_show(string id, Grade grade, int level, int health, double damage)
    {
        using var game = Battle(id, grade, level);
        var hero = game.Get<Player>();
        var attack = hero.WeaponDataConfig.Characteristics(hero.CurrentData.Grade);
        Assert.Equal((health, health), ((int)hero.Health!.MaxValue, (int)hero.Health.CurrentValue));
        Assert.Equal(damage, hero.EffectsHolder.Modified(ParamType.Damage, attack.Damage, attack), 3);

        using var preview = new HeroPreview(game.Host.Scenes.Scope).WithAllWeapons();
        // The grade is that of the weapon in hand, not of the tested item: in the row of the Rare
        // key, level 10 becomes 5 here.
        int weaponLevel = Math.Min(level, hero.CurrentData.Grade == Common ? 5 : level);
        Assert.Equal(health, preview.MaxHealth);
        Assert.Equal(
            damage, WeaponFigures.Of(game.Host.Scenes.Scope, hero.WeaponDataConfig, hero.CurrentData.Grade, weaponLevel).Damage, 3);
    }

    [Theory]
    [InlineData("Riveter_Wpn")]
    [InlineData("TwinStapler_Wpn")]
    [InlineData("LeafBlower_Wpn")]
    public void The_hero_attacks_as_often_as_the_windows_say(string id)
    {
        using var game = Battle(id, Common, 0);
        var scope = game.Host.Scenes.Scope;
        game.Tester.Do(() => new FiringRange(scope).SpawnDummy(0, 2.5f));
        game.Tester.Wait(2);
        int hits = 0;
        using (game.Host.Loop.Events.Listen<DamageReceiveEvent>(_ => hits++)) game.Tester.Wait(9);
        var figures = WeaponFigures.Of(scope, game.Get<Player>().WeaponDataConfig, Common, 0);
        // Without a burst an attack counts as one shot. At 2 attacks a second in bursts of 3, 54
        // hits are due in 9 seconds.
        Assert.Equal(1, hits / 9.0 / (figures.AttacksPerSecond * (figures.ShotsPerBurst ?? 1)), 0.15);
    }

    /// <summary>
    /// Of the 200 damage the glove lets 196 through to its 1100 health. The cushion's shield takes
    /// 120, leaves 80 for the health and is full again later, while the flask mends 20.
    /// </summary>
    [Theory]
    [InlineData("WindUpKey_Gad", 0, 800, 800)]
    [InlineData("OvenGlove_Gad", 0, 904, 904)]
    [InlineData("SofaCushion_Gad", 120, 920, 920)]
    [InlineData("TeaFlask_Gad", 0, 800, 820)]
    public void Gadgets_soften_a_hit_and_mend_it(string id, int shield, int afterHit, int later)
    {
        using var game = Battle(id, Common, 0);
        var hero = game.Get<Player>();
        game.Tester.Wait(1);
        game.Tester.Do(() => hero.GetDamage(new(200, "Test", null)));
        Assert.Equal((afterHit, 0), ((int)hero.Health!.CurrentValue, (int)hero.Health.ShieldsValue));
        game.Tester.Wait(8.5f);
        Assert.Equal((later, shield), ((int)hero.Health.CurrentValue, (int)hero.Health.ShieldsValue));
    }

    [Theory]
    [InlineData("PepperMill_Gad", ParamType.CriticalHitChance, 5, 11)]
    [InlineData("MagnetHat_Gad", ParamType.PickUpRadius, 2, 2.8)]
    [InlineData("MagnetHat_Gad", ParamType.ExperienceModifier, 1, 1.05)]
    public void Gadgets_change_their_statistics(string id, ParamType type, double before, double after)
    {
        using var game = Battle(id, Common, 0);
        Assert.Equal(after, game.Get<Player>().EffectsHolder.Modified(type, before), 3);
    }
}
