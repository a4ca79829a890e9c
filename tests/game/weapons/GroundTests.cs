/*
 * Checks the geometry on the ground: the outline of attack indicators behind walls, areas that
 * hurt or heal at intervals, and the arcs of thrown things. The indicator tests go through Show,
 * which sets up the hero's weapon and returns its indicator, and Reaches, which turns the outline
 * into distances. The arc tests call BallisticsUtils directly and follow the velocity it returns
 * along its path.
 */
using static Tests.Game.Weapons.TestRange;

namespace Tests.Game.Weapons;

/// <summary>Attack indicators, damage areas and arcs.</summary>
public sealed class GroundTests : IDisposable
{
    readonly TestRange range = new();

    public void Dispose() => range.Dispose();

    AttackIndicator Show(BaseWeaponCharacteristics config)
    {
        range.Weapon.Initialize(range.Hero.Parameters, config, range.Hero, null, null, "test");
        range.Weapon.ActivateAttackIndicator(shouldAlwaysUpdate: true, shouldConsiderObstacles: true);
        return range.Weapon.Get<AttackIndicator>()!;
    }

    /// <summary>
    /// Gives the horizontal distance of each vertex from the hero in outline order, rounded to 0.1,
    /// so 0 is a corner at his feet.
    /// </summary>
    double[] Reaches(AttackIndicator indicator) => [.. indicator.Vertices.Select(v => Math.Round(v.FastXZDist(range.Hero.Position), 1))];

    [Fact]
    public void A_sector_leaves_out_what_walls_hide_as_they_come()
    {
        var indicator = Show(new SprayWeaponCharacteristic { sprayLength = 6, sprayAngle = 80, attackTickTime = 1 });
        Assert.Equal([0, 6, 6], Reaches(indicator));
        range.Wall(0, 2.2f);
        range.Wait(0.1f);
        // The wall cuts a notch into the rim: out at 6, in to 2.1 along the wall, out to 6 again.
        Assert.Equal([0, 6, 6, 2.1, 2.1, 6, 6], Reaches(indicator));
        // This wall stands in the shadow of the first and must leave the outline as it is.
        range.Wall(0, 4.2f);
        range.Wait(0.1f);
        Assert.Equal([0, 6, 6, 2.1, 2.1, 6, 6], Reaches(indicator));
    }

    [Fact]
    public void A_lane_ends_just_behind_a_wall_and_a_delayed_hide_is_not_called_off()
    {
        range.Wall(0, 3.2f);
        // The lane is so thin that its corners lie practically on the middle line, and their
        // distance equals its length.
        var indicator = Show(new LaserWeaponCharacteristic { laserLength = 10, laserWidth = 0.01f, attackTickTime = 1 });
        Assert.Equal([0, 3.5, 3.5, 0], Reaches(indicator));
        range.Weapon.DeactivateAttackIndicator(0.5f);
        // Activating again must not cancel the pending hide: still shown after 0.4 seconds, gone
        // after 0.6.
        range.Weapon.ActivateAttackIndicator(false, false);
        range.Wait(0.4f);
        Assert.True(indicator.IsActivated);
        range.Wait(0.2f);
        Assert.False(indicator.IsActivated);
    }

    [Fact]
    public void An_area_acts_on_the_sides_it_names_once_for_each_area_they_stand_in()
    {
        var dummies = range.SpawnDummies([0, 2, 2, 2.5f, -3, 5]);
        // Both areas are centred on the first dummy. Two ticks of 5 in 2.5 seconds cost it 20, as
        // it stands in both, and the second 10, as it stands in the circle alone. The hero is in
        // the circle too, but only enemies are to be hurt.
        range.Put(0, 2, new DamageArea { radius = 2.5f }, new DamageArea { box = new(1, 2, 1) },
            new DamageAreaHub { damage = -5, damageInterval = 1, canDamageEnemy = true });
        range.Wait(2.5f);
        Assert.Equal([20, 10, 0, 0], HealthLost([.. dummies, range.Hero]));

        // Lowers the health first so that one tick, a quarter of the maximum, has room to show.
        range.Hero.Health!.SetHealth(100);
        range.Put(0, 0, new DamageArea { radius = 1 },
            new DamageAreaHub { heal = 0.25f, isPct = true, healInterval = 1, canHealFractions = [Fraction.Player] });
        range.Wait(1.5f);
        Assert.Equal(100 + range.Hero.Health.MaxValue / 4, range.Hero.Health.CurrentValue);
    }

    [Theory]
    [InlineData(6, 12)]
    [InlineData(30, 1)]         // too slow to get there
    [InlineData(0, 5)]          // straight up
    public void An_arc_lands_on_its_target(float distance, float speed)
    {
        Vector3 from = new(1, 1.5f, 2), to = new(1 + distance, 0, 2);
        foreach (var launch in new[]
        {
            BallisticsUtils.LaunchVelocity(from, to, speed, 9.81f), BallisticsUtils.LaunchVelocityXYZ(from, to, speed, 0.5f, 9.81f)
        })
            Assert.Equal(0, Vector3.Distance(
                to, BallisticsUtils.PointAt(from, launch, 9.81f, BallisticsUtils.FlightTime(from, launch, 9.81f))), 0.01f);
    }

    [Fact]
    public void The_best_arc_is_the_flattest_that_clears_the_wall()
    {
        var from = range.PointAt(0, 0) + Vector3.UnitY;
        var to = range.PointAt(0, 6);
        var colliders = range.Get<Colliders>();
        Assert.True(BallisticsUtils.FindBestVelocityXYZ(colliders, from, to, 12, 9.81f, 1, 0, Layers.ObstacleHit, out var free));
        range.Wall(0, 3);
        // Makes sure the wall really blocks the first arc; otherwise the second search would prove
        // nothing.
        Assert.True(BallisticsUtils.WillCollideMidAir(colliders, from, free, Layers.ObstacleHit, 1, 9.81f));
        Assert.True(BallisticsUtils.FindBestVelocityXYZ(colliders, from, to, 12, 9.81f, 1, 0, Layers.ObstacleHit, out var over));
        // Dividing 3 by the forward speed gives the time at which the arc is above the wall. The
        // upper bound of 2.6 rules out needlessly steep arcs.
        Assert.InRange(BallisticsUtils.PointAt(from, over, 9.81f, 3 / -over.Z).Y, 2, 2.6f);
    }
}
