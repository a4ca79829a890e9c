/*
 * Fires weapons of several kinds at dummies on a test range and compares the health they lose with
 * what is expected. The cases table pairs a weapon with the places of dummies and an optional wall
 * or bench, and An_attack_hurts_whom_it_should runs its rows; the breakers table feeds the check
 * on crumbling cover. The other tests drive range step by step to look at timing, changes of
 * target, animation, self-destruction and critical hits. Both tables are static and shared, while
 * xUnit gives each test case its own range.
 */
using Moments;
using static Tests.Game.Weapons.TestRange;

namespace Tests.Game.Weapons;

public sealed class AttackTests : IDisposable
{
    /// <summary>Where dummies stand, how far ahead a wall or a low bench stands, and what each dummy loses to one attack.</summary>
    sealed record Case(BaseWeaponCharacteristics Weapon, float[] Dummies, double[] Loses, float? Wall = null, float? Bench = null);

    /// <summary>
    /// With the default time the ticks fall at 0, 0.25, 0.5 and 0.75 seconds, four hits of 10. The
    /// sector opens 45 degrees to either side: a dummy at (2, 2.2) is about 42 degrees off and hit,
    /// one at (2.4, 2) about 50 and missed.
    /// </summary>
    static SprayWeaponCharacteristic Spray(float time = 1, float? band = null, float? start = null, bool cover = false) => new()
    {
        Damage = 10, AttackDistance = 9, sprayLength = 4, sprayAngle = 90, attackTickTime = 0.25f, sprayTime = time,
        SprayWidth = band, StartSprayLength = start, enableCollision = cover,
    };

    /// <summary>
    /// One second with a tick every 0.3 gives hits at 0, 0.3, 0.6 and 0.9, hence the 40 in the
    /// table.
    /// </summary>
    static LaserWeaponCharacteristic Laser(bool through) =>
        new()
        {
            Damage = 10, AttackDistance = 9, laserLength = 6, laserWidth = 0.6f,
            attackTickTime = 0.3f, laserTime = 1, IgnoreColliding = through,
        };

    /// <summary>
    /// A blast of radius 2 around a target at 5 takes in a dummy at 6.4 but not one at 7.8. Three
    /// bounces make three blasts, not four, and cases that count blasts widen the radius so that
    /// each one reaches the dummy.
    /// </summary>
    static BallisticWeaponCharacteristic Grenade(int count = 1, int bounces = 0, float lifeTime = 5, float radius = 2) => new()
    {
        bullet = new() { shape = "jam_blob", landVfx = true, maxLifeTime = lifeTime },
        aoeDamage = 10, aoeRadius = radius, AttackDistance = 9,
        velocity = 8, speed = 4, shootsCount = count, perShootDelay = 0.1f, BounceCount = bounces, AttenuationPerBounce = 3,
    };

    static BurstRangedWeaponCharacteristic Burst() =>
        new() { projectilePrefab = Shot, Damage = 10, AttackDistance = 9, ProjectileSpeed = 9, ShotsPerBurst = 4, InBurstDelay = 0.2f };

    /// <summary>
    /// Dummies lists pairs, sideways then ahead, and Loses has one number per pair. A band of 1 on
    /// a spray of length 4 hurts from 3 to 4, so the dummy at 2 is spared. A spray growing from 0
    /// is 0, 1, 2 and 3 long at its four ticks: a dummy at 1.5 is caught by the last two, one at
    /// 2.6 by the last. The burst of sprays makes 3 times 2 ticks of 10.
    /// </summary>
    static readonly Dictionary<string, Case> cases = new()
    {
        ["a burst fires all its shots"] = new(Burst(), [0, 3], [40]),
        ["a spray ticks at once and then in its rhythm, within its sector"] = new(
            Spray(), [0, 2, 2, 2.2f, 2.4f, 2, 0, 4.3f], [40, 40, 0, 0]),
        ["a spray reaches the rim of whom it is aimed at"] = new(Spray(), [0, 4.3f], [40]),
        ["a spray hits whoever has the muzzle in his belly"] = new(Spray(), [0, -0.3f], [40]),
        ["a spray without time does nothing"] = new(Spray(time: 0), [0, 2], [0]),
        ["a band spares who is near"] = new(Spray(band: 1), [0, 2, 0, 3.5f], [0, 40]),
        ["a growing spray comes late to who is far"] = new(Spray(start: 0), [0, 1.5f, 0, 2.6f], [20, 10]),
        ["a spray goes through walls"] = new(Spray(), [0, 3], [40], Wall: 1.5f),
        ["a spray that heeds cover stops at walls"] = new(Spray(cover: true), [0, 3, 2, 2.2f], [0, 40], Wall: 1.5f),
        ["a spray that heeds cover goes over a bench"] = new(Spray(cover: true), [0, 3], [40], Bench: 1.5f),
        ["a burst of sprays"] = new(
            new BurstSprayWeaponCharacteristic
            {
                Damage = 10, AttackDistance = 9, sprayLength = 4, sprayAngle = 90, attackTickTime = 0.1f, sprayTime = 0.2f,
                ShotsPerBurst = 3, InBurstDelay = 0.2f,
            },
            [0, 2], [60]),
        ["a beam ends behind the first"] = new(Laser(through: false), [0, 2, 0, 4], [40, 0]),
        ["a beam that goes through takes the row, and whoever it grazes"] = new(
            Laser(through: true), [0, 2, 0.7f, 4, 1, 5.2f, 0, 6.4f, 0, 7.6f], [40, 40, 0, 40, 0]),
        ["a grenade flies over a wall and blasts all around"] = new(Grenade(), [0, 5, 0, 6.4f, 0, 7.8f], [10, 10, 0], Wall: 2.5f),
        ["a volley of grenades"] = new(Grenade(count: 3), [0, 5], [30]),
        ["a grenade explodes with each bounce"] = new(Grenade(bounces: 3, radius: 6), [0, 5], [30]),
        ["a grenade explodes only once when its time runs out"] = new(Grenade(bounces: 3, lifeTime: 0.2f, radius: 9), [0, 5], [10]),
        ["a bite hits only its target"] = new(
            new MeleeWeaponCharacteristic { Damage = 10, AttackDistance = 2, DamageDistance = 2 }, [0, 1.2f, 1, 1.6f], [10, 0]),
        ["a bite falls short of who is too far"] = new(
            new MeleeWeaponCharacteristic { Damage = 10, AttackDistance = 5, DamageDistance = 1 }, [0, 3], [0]),
    };

    static readonly Dictionary<string, BaseWeaponCharacteristics> breakers = new()
    {
        ["shots"] = Burst(), ["a spray"] = Spray(), ["a beam"] = Laser(through: false),
        ["a beam that goes through"] = Laser(through: true), ["blasts"] = Grenade(count: 3),
    };

    readonly TestRange range = new();

    public static TheoryData<string> Cases => [.. cases.Keys];

    public static TheoryData<string> Breakers => [.. breakers.Keys];

    public void Dispose() => range.Dispose();

    [Theory, MemberData(nameof(Breakers))]
    public void Cover_crumbles_under(string what)
    {
        // ToArray puts the walls up now; the lazy Select would not build them until the assertion,
        // after the shots. Both stand in the same place, and an attack must deal the 2 knocks that
        // fell the first but stay short of 100.
        var walls = new[] { 2, 100 }.Select(knocks => range.Wall(0, 1.8f, 0.6f, new CrumblingCover { knocks = knocks })).ToArray();
        range.SpawnDummy(0, 3);
        range.Fire(breakers[what]);
        Assert.Equal([false, true], walls.Select(wall => wall.Active));
    }

    [Theory, MemberData(nameof(Cases))]
    public void An_attack_hurts_whom_it_should(string rule)
    {
        var (weapon, places, loses, wall, bench) = cases[rule];
        var dummies = range.SpawnDummies(places);
        if (wall is { } ahead) range.Wall(0, ahead);
        if (bench is { } low) range.Put(0, low, new Collider(Solid.Box(1, 1, 0.4f).Standing(), Layers.Default));
        // The time must outlast the slowest attack in the table, because the weapon is then
        // expected to be idle and its landing marks gone.
        range.Fire(weapon, seconds: 2.5f);
        Assert.Equal(loses, HealthLost(dummies));
        Assert.False(range.Weapon.IsAttacking);
        Assert.DoesNotContain(range.Tester.Game.Scenes.Root.FindAll<LandingMark>(), mark => mark.Active);
    }

    [Fact]
    public void A_burst_goes_on_to_the_next_target_and_ends_with_the_last()
    {
        // One shot of 10 kills such a dummy, so a burst of four spends one shot on each and ends
        // with two left over.
        var weak = FiringRange.DummyOf(health: 10);
        int volleys = 0;
        Enemy[] dummies = [range.SpawnDummy(0, 2, weak), range.SpawnDummy(2, 3, weak)];
        range.Weapon.OnAttackBehaviourShoot += () => volleys++;
        range.Fire(Burst());
        Assert.Equal(2, volleys);
        Assert.DoesNotContain(dummies, dummy => dummy.IsAlive);
    }

    [Fact]
    public void The_reload_sets_the_pace_also_after_a_swap_in_its_middle()
    {
        var dummy = range.SpawnDummy(0, 1.5f);
        // Damage of 1 makes the health lost a count of attacks: at 0, 1 and 2 seconds, then at 3.
        var bite = new MeleeWeaponCharacteristic { Damage = 1, AttackDistance = 2, AttackDelay = 1 };
        range.Arm(bite);
        range.Wait(2.5f);
        Assert.Equal(3, HealthLost(dummy));
        // Arming again at 2.5 seconds must keep the half second left of the reload. A full reload
        // from here would end at 3.5, after the check at 3.4, and the count would stay at 3.
        range.Arm(bite);
        range.Wait(0.9f);
        Assert.Equal(4, HealthLost(dummy));
    }

    [Fact]
    public void A_slow_machine_attacks_as_often()
    {
        var dummy = range.SpawnDummy(0, 1.5f);
        range.Arm(new MeleeWeaponCharacteristic { Damage = 1, AttackDistance = 2, AttackDelay = 0.35f });
        // 150 frames of 1/15 second are 10 seconds, room for the first attack and 28 more at 0.35.
        // If each reload were rounded up to whole frames it would take 0.4, and only about 25
        // would fit.
        for (int i = 0; i < 150; i++) range.Tester.Game.Frame(1 / 15f);
        Assert.Equal(29, HealthLost(dummy));
    }

    [Fact]
    public void A_spray_doubles_its_bonus_against_an_enemy_with_a_critical_hit()
    {
        var dummy = range.SpawnDummy(0, 2);
        range.Boost(new ParamModificatorBoosterData
        {
            parameterType = ParamType.Damage, modificationType = ModificatorType.Abs, value = 5, enemyTag = dummy.UnitDamageTag,
        });
        range.Arm(new SprayWeaponCharacteristic
        {
            Damage = 10, AttackDistance = 9, sprayLength = 4, sprayAngle = 90, attackTickTime = 1, sprayTime = 2, CriticalHitChance = 100,
        });
        // Stops at the first tick; the next is a second away. The bonus is part of what the
        // critical hit doubles: (10 + 5) * 2 = 30, where a bonus added afterwards would give 25.
        range.Tester.WaitUntil(() => HealthLost(dummy) > 0);
        Assert.Equal(30, HealthLost(dummy));
    }

    [Fact]
    public void Between_its_ticks_a_beam_is_drawn_as_far_as_it_reaches()
    {
        var dummy = range.SpawnDummy(0, 2);
        var beam = Laser(through: false);
        // Laser builds a new object on each call, so giving this one an effect leaves the shared
        // tables untouched.
        beam.effect = new() { shape = "tape_beam" };
        range.Arm(beam);
        range.Tester.WaitUntil(() => HealthLost(dummy) > 0);
        var drawn = range.Tester.Get<Node>().Find<AttackStream>()!;
        Assert.InRange(drawn.Length, 1, 3);
        // With the dummy out of the way the beam must be drawn at its full length of 6 at once,
        // although the loss of 10 shows that no second tick has come.
        dummy.Position += 4 * Vector3.UnitX;
        range.Wait(0.02f);
        Assert.Equal((6, 10), (drawn.Length, HealthLost(dummy)));
    }

    [Fact]
    public void An_endless_spray_ends_when_the_weapon_is_switched_off()
    {
        var dummy = range.SpawnDummy(0, 2);
        // A time of -1 has no end. In 2.1 seconds the ticks from 0 to 2 make nine, so 90, and the
        // second after switching off must add nothing.
        range.Arm(Spray(time: -1));
        range.Wait(2.1f);
        range.Weapon.IsEnable = false;
        range.Wait(1);
        Assert.Equal((90, false), (HealthLost(dummy), range.Weapon.IsAttacking));
    }

    sealed class SlowAnimator(Owner owner) : IAnimatorForAttack
    {
        public ValueTask PlayAttackAnimation() => owner.Wait(0.5f);
    }

    [Fact]
    public void The_shot_waits_for_the_animation_and_goes_ahead_when_its_target_is_gone()
    {
        var dummy = range.SpawnDummy(3, 0);
        // Initialize is called directly here to hand in the animator, which delays the first shot
        // to 0.5 seconds, after the check at 0.4.
        range.Weapon.Initialize(range.Hero.Parameters, Burst(), range.Hero, new SlowAnimator(range.Hero), null, "test");
        range.Weapon.IsEnable = true;
        range.Wait(0.4f);
        Assert.Empty(range.Impacts);
        range.Tester.Do(() => dummy.AutoKill(silently: true));
        range.Wait(1.2f);
        // Ahead of the hero is towards negative Z. The dummy stood at his side, so impacts more
        // than 5 ahead show that the four shots flew straight on and not to where it had been.
        Assert.Equal(4, range.Impacts.Count(impact => impact.Position.Z < range.Hero.Position.Z - 5));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_who_blow_up_hurt_the_hero_once_each_whoever_set_them_off(bool bySelf)
    {
        // The bombs stand 1.3 from the hero, inside the radius of 2, and deal 100 each. A bomb
        // that went off twice, by its weapon and again by its death, would push the loss above
        // 200.
        var template = FiringRange.DummyOf(
            10, new KamikazeWeaponCharacteristic { aoe = true, aoeRadius = 2, aoeDamage = 100, AttackDistance = 2 });
        Enemy[] bombs = [range.SpawnDummy(-1.3f, 0, template), range.SpawnDummy(1.3f, 0, template)];
        foreach (var bomb in bombs)
            range.Tester.Do(() => { if (bySelf) bomb.MainWeapon!.IsEnable = true; else bomb.AutoKill(silently: false); });
        range.Wait(5);
        Assert.Equal(200, HealthLost(range.Hero));

        var reused = range.SpawnDummy(0, 1.3f, template);
        // No time passes before the check, so a death that is not silent must set off the blast at
        // once.
        range.Tester.Do(() => reused.AutoKill(silently: false));
        Assert.Equal(300, HealthLost(range.Hero));
    }

    /// <summary>
    /// Chance above 100 counts towards a second critical once the booster is on: 150 gives a sure
    /// critical and a double in about half of the hits.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0, 0)]
    [InlineData(30, false, 300, 0)]
    [InlineData(150, false, 1000, 0)]
    [InlineData(150, true, 1000, 500)]
    public void Critical_hits_keep_closely_to_their_chance(float chance, bool mayDouble, int criticals, int doubles)
    {
        if (mayDouble) range.Boost(new DoubleCriticalBoosterData());
        var bite = new MeleeWeaponCharacteristic { CriticalHitChance = chance, CriticalHitMultiplier = 3 };
        var attacker = new Attacker(range.Hero, range.Hero.Parameters, bite, "test", isMain: true);
        // ToList rolls the thousand hits once; without it each assertion below would roll them
        // anew.
        var dealt = Enumerable.Range(0, 1000).Select(_ =>
        {
            double damage = 10;
            return (Kind: attacker.CheckCritical(ref damage), Damage: damage);
        }).ToList();
        // Independent rolls at 30 percent would scatter by about 14 in a thousand, so a margin of
        // 1 demands that CheckCritical evens out its results. Doubles get a margin of 15 percent.
        Assert.InRange(dealt.Count(hit => hit.Kind != CriticalType.None), criticals - 1, criticals + 1);
        Assert.InRange(dealt.Count(hit => hit.Kind == CriticalType.MultiCritical), doubles * 0.85, doubles * 1.15);
        Assert.All(
            dealt, hit => Assert.Equal(hit.Kind switch { CriticalType.None => 10, CriticalType.Critical => 30, _ => 60 }, hit.Damage));
    }
}
