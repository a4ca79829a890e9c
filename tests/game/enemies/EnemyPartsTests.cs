/*
 * Tries out what an enemy carries or brings along: extra hit points, behaviours of its own, a loot
 * sign, summoned children and the target indicator, and also a weapon that is dropped as loot.
 * Each test works on its own TestRange, where dummies stand before the hero, changes go through
 * Tester.Do and time passes by waiting. The template has to be complete before the dummy is
 * spawned from it.
 */
using Moments;
using Tests.Game.Weapons;

namespace Tests.Game.Enemies;

public sealed class EnemyPartsTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for every test, so each one gets a fresh range, which Dispose
    /// closes afterwards.
    /// </summary>
    readonly TestRange range = new();

    public void Dispose() => range.Dispose();

    static EnemyTemplate Dummy(Action<EnemyTemplate> change)
    {
        var template = FiringRange.DummyOf(1000);
        change(template);
        return template;
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(-1, true)]
    public void A_shield_stops_only_the_shots_that_meet_it(float side, bool hurt)
    {
        // The shield's place is relative to the dummy: side 1 puts it 1 m in front, side -1 the
        // same distance behind.
        var shield = new HitPointData { at = new(0, 0.75f, side), radius = 0.6f, noDamagable = true };
        var dummy = range.SpawnDummy(0, 4, Dummy(template => template.additionalHitPoints = [shield]));
        // The dummy must face the hero before the shot, or front and back would not tell whether
        // the shield is in the line of fire.
        range.Tester.Do(() => dummy.RotateTo(range.Hero.Position, instantly: true));
        range.Fire(range.Hero.WeaponDataConfig.Characteristics(default));
        Assert.Equal(hurt, TestRange.HealthLost(dummy) > 0);
    }

    [Fact]
    public void Its_own_behaviours_run_until_it_has_sunk()
    {
        var dummy = range.SpawnDummy(0, 4, Dummy(template =>
        {
            template.mbToDisableOnDeath = [new Probe()];
            template.disableDisappearAfterDeath = true;
        }));
        // Taken from the dummy and not from the template, since the one on the living enemy is
        // what counts.
        var probe = dummy.Get<Probe>()!;
        Assert.True(probe.Enabled);
        range.Tester.Do(() => dummy.AutoKill(silently: true));
        range.Tester.WaitUntil(() => !probe.Enabled);
    }

    [Fact]
    public void The_sign_of_special_loot_is_not_worn_in_the_next_life()
    {
        var template = FiringRange.DummyOf(10);
        var lucky = range.SpawnDummy(0, 4, template);
        range.Tester.Do(() => lucky.OverrideDropData(new(), new() { name = "glow", markRadius = 1 }));
        Assert.True(lucky.Find<Attachment>()!.ActiveInTree);
        range.Tester.Do(() => lucky.AutoKill(silently: true));
        // The object is given out again only when it is inactive, and the next line relies on
        // getting the same one.
        range.Tester.WaitUntil(() => !lucky.Active);

        Assert.Same(lucky, range.SpawnDummy(0, 4, template));
        Assert.DoesNotContain(lucky.FindAll<Attachment>(), sign => sign.ActiveInTree);
    }

    [Fact]
    public void A_summon_with_a_parent_goes_with_it()
    {
        var caller = range.SpawnDummy(0, 4);
        range.Tester.Do(() => caller.AddEffect(
            new SpawnBoosterData { ToSpawn = [FiringRange.DummyOf(10)], Count = 1, RadiusToSpawn = 2, shouldHasParent = true }));
        // The called one must have arrived before its position is noted, or its own arrival would
        // mix with the caller's shift.
        range.Wait(1);
        var called = range.Tester.Game.Scenes.Root.FindAll<Enemy>().Single(enemy => enemy != caller);
        var before = called.Position;
        caller.Position += Vector3.UnitX * 2;
        range.Wait(0.1f);
        // The last argument is a tolerance: the child may stray 0.3 m from the full 2 m.
        Assert.Equal(2, called.Position.X - before.X, 0.3);
    }

    [Fact]
    public void A_weapon_can_be_dropped_and_is_taken_when_it_lies()
    {
        var weapon = new SceneObject
        {
            behaviours = [new LocationWeapon
            {
                // The body is named here and has to match the name of the child object below.
                data = range.Get<DefinitionsProvider>().Get<Data.Inventory.WeaponDataConfig>("HotSauce_Wpn"), body = "thing",
            }],
            objects = [new() { name = "thing", what = new() }],
        };
        var set = new DropSet { Variants = [new() { Items = [new() { Item = new LocationDropData { item = weapon } }] }] };
        range.Tester.Do(() =>
            range.Get<DropSpawnController>().Drop(new() { DropSettings = [new() { DropSet = set }] }, range.PointAt(0, 5)));
        range.Wait(0.1f);
        // Putting the hero on the spot where the weapon lies is enough for the pick-up, with no
        // input at all.
        range.Hero.Position = range.Tester.Game.Scenes.Root.Find<LocationWeapon>()!.Position;
        range.Wait(0.1f);
        Assert.Equal("HotSauce_Wpn", range.Hero.WeaponDataConfig.Id);
    }

    [Fact]
    public void Whom_the_hero_aims_at_is_pointed_at_from_the_edge_of_the_screen()
    {
        var dummy = range.SpawnDummy(0, 4);
        range.Tester.Do(() => dummy.SetActiveTargetIndicator(true));
        Assert.True(dummy.Get<TargetWithIndicator>()!.Enabled);
        range.Tester.Do(() => dummy.SetActiveTargetIndicator(false));
        Assert.False(dummy.Get<TargetWithIndicator>()!.Enabled);
    }

    /// <summary>
    /// Does nothing by itself; the test only reads its Enabled flag.
    /// </summary>
    sealed class Probe : SceneBehaviour;
}
