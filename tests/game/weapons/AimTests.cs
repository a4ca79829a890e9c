/*
 * Checks how weapons choose a direction or a target before they shoot: cycles of fixed angles,
 * angles relative to the owner, a sweeping angle and the search for targets. The tests build a
 * behaviour from its data and the settings of Gun, then ask it for an angle or, through Aim and
 * Found, for a target. xUnit makes a new instance for each test case, so range starts fresh and
 * Dispose ends it.
 */
using Moments;

namespace Tests.Game.Weapons;

public sealed class AimTests : IDisposable
{
    readonly TestRange range = new();

    public void Dispose() => range.Dispose();

    static RangeWeaponCharacteristic Gun(int count = 1, float spread = 0) =>
        new() { projectilePrefab = TestRange.Shot, AttackDistance = 6, ProjectileCount = count, AccuracyAngle = spread };

    static TargetAttackDirectionBehaviour Aim(Unit owner, TargetType type = TargetType.Closest) =>
        (TargetAttackDirectionBehaviour)Weapon.CreatAttackDirectionBehaviour(
            new TargetAttackDirectionData { targetType = type }, owner, Gun());

    /// <summary>
    /// Runs the game for the given time, then searches once. A failed search counts as null,
    /// whatever AttackTarget may still hold.
    /// </summary>
    Unit? Found(AttackDirectionBehaviour aim, float after = 0.02f)
    {
        range.Wait(after);
        return aim.TryFindAttackDirection() ? aim.AttackTarget : null;
    }

    /// <summary>
    /// Expected shots lie 90 above the configured angles. Three shots between 0 and 90 are 90 / 4 =
    /// 22.5 apart, which gives 112, 135 and 157 once fractions are dropped. Five projectiles split
    /// over 0, 20 and 60 leave one per gap, at its middle: 10 and 40. Where one attack ends the
    /// cycle, three projectiles over two angles wrap round to the first: 90, 100, 90.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 90 }, 1, false, false, false, new[] { 90, 180 })]
    [InlineData(new[] { 0, 90 }, 2, false, false, false, new[] { 90, 90, 180, 180 })]
    [InlineData(new[] { 0, 90 }, 3, true, false, false, new[] { 112, 135, 157 })]
    [InlineData(new[] { 0, -90 }, 3, true, false, false, new[] { 68, 45, 23 })]
    [InlineData(new[] { 0, 20, 60 }, 5, true, true, false, new[] { 100, 130 })]
    [InlineData(new[] { 0, 10, 20, 30 }, 2, false, false, true, new[] { 90, 90 })]
    [InlineData(new[] { 0, 10 }, 3, false, true, true, new[] { 90, 100, 90 })]
    public void A_cycle_of_angles_ends_with_its_pause(int[] angles, int projectiles, bool between, bool split, bool oneAttack, int[] shots)
    {
        var aim = (AngleAttackDirectionBehaviour)Weapon.CreatAttackDirectionBehaviour(new AbsAngleAttackDirectionData
        {
            absAnglesCycles = [new() { absAngles = angles }], cooldownAfterCycle = 1,
            shouldAttackBetweenAngles = between, shouldSplitProjectilesByAngles = split,
            shouldGoToNextCycleAfterProjectileCount = oneAttack,
        }, range.Hero, Gun(projectiles));
        // The cap of 20 ends the loop should the cycle never pause.
        var taken = new List<int>();
        while (taken.Count < 20 && aim.TryAdvance()) taken.Add(aim.AttackAngle);
        Assert.Equal(shots, taken);

        aim.Tick(0.9f);
        Assert.False(aim.TryAdvance());
        aim.Tick(0.2f);
        Assert.True(aim.TryAdvance());
    }

    [Fact]
    public void A_relative_angle_turns_with_the_owner()
    {
        var aim = new RelativeAngleAttackDirectionBehaviour(new() { absAnglesCycles = [new() { absAngles = [15] }] }, range.Hero, Gun());
        aim.TryAdvance();
        // The heading changes after the advance, so the angle must be worked out when it is read:
        // 60.5 + 15 = 75.5, cut to 75.
        range.Hero.Heading = 60.5f;
        Assert.Equal(75, aim.AttackAngle);
    }

    /// <summary>
    /// The sweep starts at minus the accuracy. In 1.75 seconds it covers 35 degrees: 20 up to +10,
    /// then 15 back to -5.
    /// </summary>
    [Theory]
    [InlineData(10, 0.5f, 0)]
    [InlineData(10, 1, 10)]
    [InlineData(10, 1.75f, -5)]
    [InlineData(0, 1, 0)]
    public void The_sweep_goes_to_and_fro(float accuracy, float seconds, float angle)
    {
        var sweep = new SequentialAngleChangeByAccuracyAngleBehaviour(
            new() { rotationSpeed = 20 }, range.Hero.Parameters, Gun(spread: accuracy));
        sweep.FixedTick(seconds);
        Assert.Equal(angle, sweep.AttackAngle, 0.001f);
    }

    [Fact]
    public void The_hero_keeps_a_target_for_a_while_and_tells_when_it_is_gone()
    {
        var aim = Aim(range.Hero);
        var told = new List<Unit?>();
        aim.OnTargetChanged += told.Add;
        range.SpawnDummy(0, 7);
        Assert.Null(Found(aim));
        var far = range.SpawnDummy(0, 5);
        Assert.Same(far, Found(aim));
        var near = range.SpawnDummy(2.5f, 0);
        Assert.Same(far, Found(aim));
        // The nearer dummy takes over once the update interval has passed; a shorter wait leaves
        // the far one in place.
        Assert.Same(near, Found(aim, after: range.Get<BattleGlobals>().updateTargetInterval));
        range.Tester.Do(() => { near.AutoKill(silently: true); far.AutoKill(silently: true); });
        Assert.Null(Found(aim, after: 5));
        Assert.Equal([far, near, null], told);
    }

    [Fact]
    public void A_free_line_beats_nearness_and_the_largest_beats_both_for_who_asks_for_it()
    {
        range.Wall(0, 1.5f);
        var hidden = range.SpawnDummy(0, 2.5f);
        Assert.Same(hidden, Found(Aim(range.Hero)));
        var free = range.SpawnDummy(3.5f, 0);
        // It stands 5 away, 3 aside and 4 ahead, so it is the farthest of the three but still
        // within the attack distance of 6.
        var large = range.SpawnDummy(-3, 4, FiringRange.DummyOf(health: 2_000_000_000));
        Assert.Same(free, Found(Aim(range.Hero)));
        Assert.Same(large, Found(Aim(range.Hero, TargetType.MaxHp)));
    }

    [Fact]
    public void A_creature_takes_an_ally_before_the_hero_unless_its_priorities_say_otherwise()
    {
        var creature = range.SpawnDummy(0, 2);
        var fellow = range.SpawnDummy(1.5f, 2);
        var aim = Aim(creature);
        Assert.Same(range.Hero, Found(aim));
        var ally = range.SpawnDummy(0, 6, FiringRange.DummyOf(100, side: Fraction.Allies));
        Assert.Same(ally, Found(aim));
        aim.PriorityOfTargets = [new() { targetFractions = [Fraction.Player] }];
        Assert.Same(range.Hero, Found(aim));
        // No boss is about, so the first entry matches nobody and the search falls through to the
        // second.
        aim.PriorityOfTargets =
            [new() { targetFractions = [Fraction.Enemy], targetEnemyTags = [EnemyTag.Boss] }, new() { targetFractions = [Fraction.Enemy] }];
        Assert.Same(fellow, Found(aim));
    }
}
