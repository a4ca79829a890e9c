/*
 * Fires projectiles at dummies and checks whom they hit, how they bounce, pierce, burst and
 * spread, and how they move. Gun builds a weapon from a few named settings, the cases table joins
 * it with dummies, an optional wall and the expected losses, and A_projectile runs the rows. The
 * tests after it look at shots in flight through range.Flying and at their ends through
 * range.Impacts. The last one steps a spiral path by hand without a weapon.
 */
using static Tests.Game.Weapons.TestRange;

namespace Tests.Game.Weapons;

public sealed class ProjectileTests : IDisposable
{
    /// <summary>Where dummies stand, how far ahead a wall does, and what each dummy loses to one attack.</summary>
    sealed record Case(RangeWeaponCharacteristic Weapon, float[] Dummies, double[] Loses, float? Wall = null);

    static readonly float[] row = [0, 2, 0, 3.5f, 0, 5];

    /// <summary>
    /// The defaults describe a plain shot of 10 damage that ends at the first hit, and a case names
    /// what differs. Several settings go together: a blast above 0 turns the area damage on, a path
    /// lowers the speed from 2 to 0.2, and byDuration sets the lifetime of 0.56 seconds along with
    /// the flag that lets it rule the bounces.
    /// </summary>
    static RangeWeaponCharacteristic Gun(
        bool pierce = false, int ricochets = 0, float cone = 288,
        bool throughWalls = false, float blast = 0, float overDistance = 0, float reach = 7,
        float damageDistance = -1, TrajectoryData? path = null, float? again = null,
        float homing = 0, float spread = 0, int count = 1, float crit = 0,
        bool byDuration = false) => new()
        {
            projectilePrefab = Shot, Damage = 10, AttackDistance = reach,
            DamageDistance = damageDistance, ProjectileSpeed = path == null ? 2 : 0.2f,
            CanPierce = pierce, PierceIgnoreObstacle = throughWalls, MinPierceIntervalSameEnemy = again, PierceHalfExtents = new(0.1f, 3),
            RicochetCount = ricochets, RicochetAngle = cone,
            ShouldRicochetByAttackDuration = byDuration, OverrideProjectileLifeTime = byDuration ? 0.56f : 0,
            AttackDirectionData = byDuration ? new TargetAttackDirectionData() : null,
            aoe = blast > 0, aoeRadius = blast, aoeDamage = 4,
            OverDistanceDamageModificator = overDistance, CriticalHitChance = crit, CriticalHitMultiplier = 3,
            TrajectoryData = path, MinDistanceToCheck = path == null ? 0 : 0.4f, HomingSpeed = 0.02f, HomingMaxAngle = homing,
            ProjectileCount = count, AccuracyAngle = spread, SplitProjectilesByAccuracyAngle = true,
        };

    static readonly BoomerangTrajectoryData outAndBack = new() { Radius = 3, Width = 0.05f, RotationSpeed = 6 };

    /// <summary>
    /// Dummies are pairs of sideways and ahead, with one loss per pair. A burst adds 4 to the
    /// direct 10, so the one struck loses 14 and a neighbour 4; a critical hit triples both, to 42
    /// and 12. The ring of four over 360 degrees needs steps of 360 / 4 = 90, since 360 / 3 would
    /// put the last shot on top of the first and miss somebody. Bouncing by lifetime makes four
    /// hits although RicochetCount is 1.
    /// </summary>
    static readonly Dictionary<string, Case> cases = new()
    {
        ["stops at the first"] = new(Gun(), row, [10, 0, 0]),
        ["hits who touches the muzzle"] = new(Gun(), [0, 0.3f], [10]),
        ["stops at a wall"] = new(Gun(), [0, 4], [0], Wall: 2),
        ["does no harm beyond its damage distance"] = new(Gun(damageDistance: 2), [0, 4], [0]),
        ["pierces each once"] = new(Gun(pierce: true), row, [10, 10, 10]),
        ["pierces only as far as it flies"] = new(Gun(pierce: true, reach: 3.6f), row, [10, 10, 0]),
        ["pierces no wall"] = new(Gun(pierce: true), row, [10, 0, 0], Wall: 2.8f),
        ["pierces walls where it may"] = new(Gun(pierce: true, throughWalls: true), row, [10, 10, 10], Wall: 2.8f),
        ["goes through a wall and stops at the first"] = new(Gun(throughWalls: true), row, [10, 0, 0], Wall: 1),
        ["a boomerang hits once"] = new(Gun(pierce: true, path: outAndBack), [0, 3], [10]),
        ["a boomerang hits again after its interval"] = new(Gun(pierce: true, path: outAndBack, again: 0.25f), [0, 3], [20]),
        ["bounces once"] = new(Gun(ricochets: 1), [0, 3, 2.2f, 2.5f, 4.8f, 3], [10, 10, 0]),
        ["homes in on whom it has bounced to"] = new(Gun(ricochets: 1, homing: 30), [0, 3, 2.2f, 2.5f], [10, 10]),
        ["bounces to nobody outside its cone"] = new(Gun(ricochets: 1, cone: 90), [0, 3, 1.6f, 4.6f], [10, 0]),
        ["bounces for as long as it lives"] = new(Gun(ricochets: 1, byDuration: true), [0, 2, 2.6f, 2], [20, 20]),
        ["ends with nobody to bounce to"] = new(Gun(ricochets: 1, byDuration: true), [0, 2], [10]),
        ["bursts on all around"] = new(Gun(blast: 2), [0, 3, 1.6f, 3, 3.5f, 3], [14, 4, 0]),
        ["bursts critically, too"] = new(Gun(blast: 2, crit: 100), [0, 3, 1.6f, 3], [42, 12]),
        ["bursts on a wall"] = new(Gun(blast: 2), [0, 4], [4], Wall: 2.8f),
        ["a wide fan misses"] = new(Gun(count: 2, spread: 60), [0, 5], [0]),
        ["a wide fan that homes in hits"] = new(Gun(count: 2, spread: 60, homing: 8), [0, 5], [20]),
        ["a ring leaves out nobody"] = new(Gun(count: 4, spread: 360), [0, 3, 3, 0, 0, -3, -3, 0], [10, 10, 10, 10]),
        ["is no stronger at short range"] = new(Gun(overDistance: 3), [0, 2], [10]),
        ["is stronger at long range"] = new(Gun(overDistance: 2.8f), [0, 6.2f], [20]),
    };

    readonly TestRange range = new();

    public static TheoryData<string> Cases => [.. cases.Keys];

    public void Dispose() => range.Dispose();

    [Theory, MemberData(nameof(Cases))]
    public void A_projectile(string rule)
    {
        var (weapon, places, loses, wall) = cases[rule];
        var dummies = range.SpawnDummies(places);
        if (wall is { } ahead) range.Wall(0, ahead, width: 0.6f);
        range.Fire(weapon);
        Assert.Equal(loses, HealthLost(dummies).Select(lost => Math.Round(lost)));
        // A shot that has done its work must also be gone, not just harmless.
        Assert.Empty(range.Flying);
    }

    [Fact]
    public void A_fan_is_even_and_a_single_shot_strays_within_the_accuracy()
    {
        range.SpawnDummy(0, 6);
        // With no time to run, the angles are read before a shot can hit something and vanish.
        // Five shots over 40 degrees lie 40 / 4 = 10 apart, from -20 to 20.
        range.Fire(Gun(count: 5, spread: 40), seconds: 0);
        Assert.Equal([-20, -10, 0, 10, 20], Angles().Order());
        range.Wait(1);

        var strays = new List<int>();
        for (int i = 0; i < 30; i++)
        {
            range.Fire(Gun(spread: 40), seconds: 0);
            // AddRange reads the lazy Angles at once, while the shot is in the air. The wait after
            // it clears the range, so the next round sees its own shot alone.
            strays.AddRange(Angles());
            range.Wait(0.6f);
        }
        // A single shot may stray by the whole accuracy to either side, where the fan uses half.
        // Thirty random shots are expected to pass 20 on both sides but never 40.
        Assert.InRange(strays.Min(), -40, -21);
        Assert.InRange(strays.Max(), 21, 40);

        // Straight ahead is a yaw of 180, so subtracting it leaves the deviation from the aim.
        IEnumerable<int> Angles() => range.Flying.Select(shot => (int)MathF.Round(Bearing.Yaw(shot.Forward) - 180));
    }

    [Fact]
    public void A_shot_into_the_void_flies_seven_times_its_speed_and_still_tells_its_impact()
    {
        range.Weapon.ShouldAttackForward = true;
        // The speed of 2 times seven is 14 a second, so the shot should be 4.2 away after 0.3
        // seconds. It covers its reach of 7 in half a second, and by 0.6 it must have reported an
        // impact without a unit.
        range.Fire(Gun(), seconds: 0.3f);
        Assert.Equal(14 * 0.3f, range.Flying.Single().Position.FastXZDist(range.Hero.Position), 0.3f);
        range.Wait(0.3f);
        Assert.False(range.Impacts.Single().IsUnitHit);
    }

    [Fact]
    public void A_shot_outlives_its_owner()
    {
        var spitter = range.SpawnDummy(0, 6, Moments.FiringRange.DummyOf(10, Gun()));
        spitter.MainWeapon!.IsEnable = true;
        range.Tester.WaitUntil(() => range.Flying.Length > 0);
        // The owner has to die after its shot has left and before it lands, hence the wait for a
        // flying shot just above.
        range.Tester.Do(() => spitter.AutoKill(silently: true));
        range.Wait(1);
        Assert.Equal(10, HealthLost(range.Hero));
    }

    [Theory]
    [InlineData(Orientation.Vertical)]
    [InlineData(Orientation.Horizontal)]
    public void A_spiral_grows_with_each_step_up_to_its_limit(Orientation orientation)
    {
        var data = new SpiralTrajectoryData
        {
            Orientation = orientation, InCircle = true, Radius = 2, RadiusIncreaseDelta = 0.1f, ShouldHaveRadiusLimit = true,
            RotationSpeed = 9, MaxRotationSpeed = 3,
        };
        var path = data.CreateTrajectoryBehaviour();
        var body = new Body { Position = range.Hero.Position + new System.Numerics.Vector3(0, 1, 1) };
        path.Initialize(range.Hero, body);
        var start = path.Center;
        // The step takes the position that was just computed, so the two calls must stay in this
        // order with the same time.
        for (int i = 0; i < 30; i++)
        {
            Assert.True(path.TryGetFuturePositionAndRotateBody(0.1f, out var future));
            path.DoMoveStep(0.1f, future);
        }
        // Thirty increments of 0.1 could add 3 without a limit; the distance instead settles at
        // 2.1, one increment above Radius.
        Assert.Equal(2.1f, (body.Position - path.Center).Length(), 0.01f);
        // The steps add up to 3 seconds, in which the centre of a horizontal spiral moves 3 along
        // Z, while that of a vertical one keeps its Z.
        Assert.Equal(orientation == Orientation.Horizontal ? 3 : 0, path.Center.Z - start.Z, 0.01f);
    }
}
