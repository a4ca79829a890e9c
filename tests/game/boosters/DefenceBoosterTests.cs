/*
 * Checks the boosters that stand between a hit and the health: extra damage, ignored hits,
 * invulnerability, reflection, life steal and shields. Most of it is a table: `Names` hands the
 * keys of `cases` to It_changes_what_hits_do, which gives out the boosters of a row, waits,
 * strikes three times and compares both losses. The tests below it cover what such a row cannot
 * show, namely the weapon of a kill, the refilling of a shield and the boosters tied to its state.
 * `Shield` builds the shields for both.
 */
namespace Tests.Game.Boosters;

public sealed class DefenceBoosterTests : BoosterBench
{
    /// <summary>After `Seconds` the hero hits the dummy three times for 100 with the Spoon: what each of them has lost then.</summary>
    sealed record Case(
        BoosterEffectData[] OnDummy, double DummyLoses, double HeroLoses = 0, float Seconds = 0, BoosterEffectData? OnHero = null);

    /// <summary>
    /// With three adds and a limit of two stacks a hit does 100 + 2 * 5 = 110, which makes 330 in
    /// three hits.
    /// </summary>
    static readonly ExtraDamageOnDamageReceiveBoosterData soreSpot = new() { Damage = 5, MaxStackCount = 2, Time = 1 };

    /// <summary>
    /// The part is taken of 1000 hit points, so 0.25 is a shield of 250. Refilling starts after one
    /// second, longer than the three hits of a row take, so nothing grows back between them.
    /// </summary>
    static ShieldsBoosterData Shield(float part, float time = -1, bool unDeletable = false) =>
        new()
        {
            shieldsValueInPercentOfHp = part, time = time, unDeletable = unDeletable,
            timeUntilRegenStart = 1, regenPercentPerSecond = 0.5, boostersOnBreak = MarkCarrier,
        };

    /// <summary>
    /// Shields do not add up. After 0.1 and 0.2 the stronger stands alone with 200, and 300 of
    /// damage leaves a loss of 100; a sum would leave 0. The undeletable shield of 100 returns when
    /// the one of 250 has ended, so the loss is 200. A negative loss of the hero is a gain, 10 for
    /// each hit in the row of life steal.
    /// </summary>
    static readonly Cases<Case> cases = new()
    {
        ["extra damage stacks to its limit"] = new([soreSpot, soreSpot, soreSpot], 330),
        ["extra damage ends"] = new([soreSpot], 300, Seconds: 1.1f),
        ["extra damage wants its weapon"] = new([new ExtraDamageOnDamageReceiveBoosterData { Damage = 5, WeaponTags = ["Fork"] }], 300),
        ["two hits are ignored"] = new([new IgnoreDamageReceiveBoosterData { ToIgnoreAttackCount = 2 }], 100),
        ["unused ignores are taken back"] = new(
            [new IgnoreDamageReceiveBoosterData { ToIgnoreAttackCount = 2, Time = 1 }], 300, Seconds: 1.1f),
        ["invulnerable"] = new([new InvulnerabilityBoosterData { time = 1 }], 0),
        ["invulnerability ends"] = new([new InvulnerabilityBoosterData { time = 1 }], 300, Seconds: 1.1f),
        ["invulnerability is locked"] = new([new InvulnerabilityBoosterData { time = 1, @lock = Gate }], 300),
        ["reflection"] = new([new ReverseDamageBoosterData { DamagePct = 0.5 }], 300, 150),
        ["a reflection is not reflected"] = new(
            [new ReverseDamageBoosterData { DamagePct = 1 }], 300, 300, OnHero: new ReverseDamageBoosterData { DamagePct = 1 }),
        ["life steal"] = new([], 300, -30, OnHero: new VampireBoosterData()),
        ["a shield is hit first"] = new([Shield(0.25f)], 50),
        ["a shield ends"] = new([Shield(0.25f, time: 1)], 300, Seconds: 1.1f),
        ["a stronger shield replaces"] = new([Shield(0.1f), Shield(0.2f)], 100),
        ["a weaker shield is refused"] = new([Shield(0.2f), Shield(0.1f)], 100),
        ["an equal shield that lasts longer replaces"] = new([Shield(0.2f, time: 1), Shield(0.2f, time: 5)], 100, Seconds: 2),
        ["an undeletable shield comes back"] = new([Shield(0.1f, unDeletable: true), Shield(0.25f, time: 1)], 200, Seconds: 1.1f),
    };

    public static TheoryData<string> Names => cases.Names;

    [Theory, MemberData(nameof(Names))]
    public void It_changes_what_hits_do(string name)
    {
        var (onDummy, dummyLoses, heroLoses, seconds, onHero) = cases[name];
        // Half-way down, the hero has room to gain from life steal as well as to lose from
        // reflection.
        Hero.Health!.SetHealth(500);
        if (onHero != null) Give(Hero, onHero);
        foreach (var booster in onDummy) Give(Dummy, booster);
        // Between the adds and the hits, so that a booster with a time of 1 has run out after 1.1
        // seconds.
        Wait(seconds);
        for (int i = 0; i < 3; i++)
        {
            Tester.Do(() => Dummy.GetDamage(new(100, "test", "Player") { From = Hero, Weapon = Spoon }));
            Wait(0.3f);     // the hero is safe for a moment after a hit
        }
        Assert.Equal((dummyLoses, heroLoses), (1000 - Dummy.Health!.CurrentValue, 500 - Hero.Health.CurrentValue));
    }

    [Fact]
    public void A_last_hit_keeps_its_weapon_although_a_booster_hurts_in_between()
    {
        var killers = new List<BaseWeaponCharacteristics?>();
        using var kills = Game.Host.Loop.Events.Listen<EnemyKilledEvent>(kill => killers.Add(kill.KilledByWeapon));
        var pinch = new InstantDamageHealthChangeBoosterData { amount = 5 };
        // The pinch hurts the dummy from within the blow that kills it. The kill must still be
        // reported once, and with the Spoon, not with the weaponless pinch.
        Give(Dummy, new OnHitBoosterData { boosters = To(BoosterTarget.AttackTarget, pinch) });
        Hit(Dummy, 2000, Hero, Spoon);
        Assert.Equal([Spoon], killers);
    }

    [Fact]
    public void A_shield_refills_after_its_pause_and_only_its_first_break_hands_out_boosters()
    {
        var health = Dummy.Health!;
        Give(Dummy, Shield(0.2f));
        Hit(Dummy, 200);
        Wait(0.9f);
        // The shield of 200 is broken at 0 s and still empty at 0.9 s. At 2 s it has refilled for
        // one second at half its size, which is 100, and restoring a quarter adds 50.
        Assert.Equal(0, health.ShieldsValue);
        Wait(1.1f);
        Assert.Equal(100, health.ShieldsValue, 5.0);
        Give(Dummy, new RestoreShieldsBoosterData { restorePercent = 0.25 });
        Assert.Equal(150, health.ShieldsValue, 5.0);
        Hit(Dummy, 200);
        // The second blow of 200 breaks the shield of 150 again, yet the mark of the first break
        // remains the only one.
        Assert.Equal(1, Marks(Dummy));
    }

    [Fact]
    public void Boosters_follow_the_state_of_the_shield()
    {
        // Three instances of one kind, so that `Held` reads them with one query and still shows
        // which state handed them out.
        BoosterEffectData full = new PierceBoosterData(), damaged = new PierceBoosterData(), broken = new PierceBoosterData();
        const BoosterTarget Self = BoosterTarget.AttackTarget;
        Give(Dummy, new ShieldBreakBoosterData
        {
            onFullShield = To(Self, full), onDamagedShield = To(Self, damaged), onBrokenShield = To(Self, broken),
        });
        Assert.Empty(Held());
        Give(Dummy, Shield(0.2f));
        Assert.Equal([full], Held());
        // 199 of 200 leaves one point, which still counts as damaged; the next point breaks the
        // shield.
        Hit(Dummy, 199);
        Assert.Equal([damaged], Held());
        Hit(Dummy, 1);
        Assert.Equal([broken], Held());

        IEnumerable<BoosterEffectData> Held() => Dummy.EffectsHolder.BoostersDataOf<PierceBoosterData>();
    }
}
