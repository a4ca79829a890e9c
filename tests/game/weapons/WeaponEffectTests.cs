/*
 * Checks weapon effects by their dots: a test sets off an effect through a weapon, an effect
 * player or Effects itself, lets time pass where needed, and reads the dots that Draw yields. The
 * constructor turns effects on first, since the tests depend on them being shown. The last test
 * looks at the projectile instead, to see which muzzle it left from.
 */
namespace Tests.Game.Weapons;

/// <summary>What is seen of a weapon's shots, read from the dots that would be drawn.</summary>
public sealed class WeaponEffectTests : IDisposable
{
    readonly TestRange range = new();

    public WeaponEffectTests() => Effects.Shown = true;

    Effects Effects => range.Get<View>().Effects;

    public void Dispose() => range.Dispose();

    /// <summary>
    /// Draws into a new list, so each call gives the dots of that moment and counts do not add up
    /// between calls.
    /// </summary>
    List<Sprite> Dots()
    {
        List<Sprite> dots = [];
        Effects.Draw(dots);
        return dots;
    }

    [Theory]
    [InlineData(null, 2)]
    [InlineData(0.15f, 1)]
    [InlineData(0f, 0)]
    public void An_ultimate_effect_goes_with_the_muzzle_until_it_is_let_go(float? delay, float metresCarried)
    {
        var settings = new UltimateWeaponVFXSettings
        {
            vfx = "pipes_skirl", weaponType = UltimateWeaponVFXManager.WeaponType.Ultimate, enableUnParentDelay = delay,
        };
        var weapon = range.Hero.Add(new Weapon(new() { ultimateEffects = settings }));
        var attack = new SprayWeaponCharacteristic { attackTickTime = 1, sprayLength = 1 };
        weapon.Initialize(range.Hero.Parameters, attack, range.Hero, null, null, "test", WeaponType.Ultimate);
        weapon.IsEnable = true;
        range.Tester.WaitUntil(() => weapon.AttackCount > 0);
        // Taken once the attack has begun and before the hero moves; exactly one dot is expected,
        // so its shift is that of the effect.
        float before = Assert.Single(Dots()).Place.X;

        // The hero steps one metre after about 0.1 and again after about 0.2 seconds. An effect
        // let go at 0.15 follows the first step only, one let go at 0 follows neither, and one
        // without a delay follows both.
        for (int step = 0; step < 2; step++)
        {
            range.Wait(0.1f);
            range.Hero.Position += Vector3.UnitX;
        }
        range.Wait(0.1f);
        Assert.Equal(metresCarried, Assert.Single(Dots()).Place.X - before, 0.01f);
    }

    [Fact]
    public void Fog_swells_towards_its_size_and_no_further()
    {
        // Count, lifetime and size are read from the effect itself, so the test still holds when
        // the art is retuned.
        var fog = range.Get<IArt>().Effect("horn_muzzle")!.Parts.OfType<Spray>().Single(spray => spray.Swells != null);
        Effects.Play("horn_muzzle", range.PointAt(0, 2));
        // Near the end of its life the fog is almost fully grown, but no dot has gone yet. With a
        // MaxSize of 2, each must measure from 1.8 to 2.
        range.Wait(fog.Seconds * 0.95f);
        Assert.Equal(fog.Count, Dots().Count);
        Assert.All(Dots(), dot => Assert.InRange(dot.Place.W, fog.Swells!.MaxSize * 0.9f, fog.Swells.MaxSize));
    }

    [Fact]
    public void Hit_effects_keep_an_interval_and_those_of_acid_do_not()
    {
        // Both lists name the same effect, so the number of dots tells only how often it was
        // played.
        var player = range.Hero.Add(
            new UnitEffectPlayer(new() { hitEffectTemplates = ["pipes_skirl"], acidHitEffectTemplates = ["pipes_skirl"] }));
        range.Tester.Do(() =>
        {
            for (int i = 0; i < 3; i++)
            {
                player.PlayAcidHitEffect();
                player.PlayHitEffect();
            }
        });
        // All six calls come without a wait between them: three acid effects show, but only the
        // first of the three hits. That hit follows an acid effect, so acid does not use up the
        // interval.
        Assert.Equal(3 + 1, Dots().Count);
    }

    [Fact]
    public void An_attack_can_be_moved_to_another_muzzle_that_its_owner_has()
    {
        var hero = range.Hero;
        var side = hero.Add(new Body { Name = "side", Position = new(2, 1, 0) });
        var config = new RangeWeaponCharacteristic { projectilePrefab = TestRange.Shot, ProjectileSpeed = 1, AttackDistance = 5 };
        using var attack = Weapon.CreatWeaponAttackBehaviour(hero.Parameters, config, hero, hero, hero, "test", isMain: false);
        // The order matters: the unknown name is tried last, and the shot below still leaves from
        // "side", so a failed override keeps the earlier muzzle.
        Assert.Equal([true, false], [attack.TryOverrideProjectileStartTr("side"), attack.TryOverrideProjectileStartTr("nowhere")]);
        range.Tester.Do(attack.AttackForward);
        // Compared without any wait after the attack, because the projectile would otherwise have
        // left the muzzle.
        Assert.Equal(side.WorldPosition, Assert.Single(range.Flying).Position);
    }
}
