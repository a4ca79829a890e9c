/*
 * Checks boosters that hand out other boosters when something happens: kills, hits, shots, time,
 * distance, stacks, a death or an aura. One theory runs a table of cases: it gives the hero a
 * booster, lets the case's event happen once for each expected digit, and notes her mark count
 * each time. The other tests build their own scene of dummies and compare health or marks, because
 * there the question is who is reached and how often. The small helpers at the end cause the
 * events, some by a real kill, others by putting a message straight on the hero's event bus.
 */
using Moments;
using Counter = Battle.ByCounterDependentBoosterData.Type;

namespace Tests.Game.Boosters;

public sealed class TriggerBoosterTests : BoosterBench
{
    /// <summary>
    /// The hero holds it while something happens again and again, 0.3 s apart: the
    /// marks she has after each time, and whether it is still held.
    /// </summary>
    sealed record Case(BoosterEffectData Booster, Action<TriggerBoosterTests> Happens, string Marks, bool Stays = true);

    /// <summary>
    /// They are fields because the table needs the same object twice: once as the booster given at
    /// the start, once in the action that gives it again. For `lasting` the start is stack 1, so
    /// the first repetition makes 2 and the second makes 3, which gives a mark; three more make the
    /// second mark, hence "01112". A stack of `fleeting` is gone after 0.12 s, before the next
    /// comes 0.3 s later, so three never meet.
    /// </summary>
    static readonly ByStackActivatedBoosterData
        lasting = new() { NeededStackCount = 3, LifeTime = 1, Boosters = MarkHero },
        fleeting = new() { NeededStackCount = 3, LifeTime = 0.12f, Boosters = MarkHero };

    /// <summary>
    /// Each digit is the total after one repetition, so "001112" means that the third and the sixth
    /// kill each brought a mark. In the metres case steps of 0.7 pass 1 at 1.4 and the count
    /// restarts from zero, giving "0112"; with the 0.4 carried over it would be "0122". In the
    /// health case three hits of 250 bring the hero to 0.75, 0.5 and 0.25 of her health: the upper
    /// bound belongs to the range and the lower does not, hence "010".
    /// </summary>
    static readonly Cases<Case> cases = new()
    {
        ["every third kill"] = new(new EnemyKilledBoosterData { killCount = 3, boostersForTargets = MarkHero }, t => t.Kill(), "001112"),
        ["kills by the named weapon"] = new(
            new EnemyKilledBoosterData { WeaponTags = ["Spoon"], boostersForTargets = MarkHero }, t => t.Kill(Spoon), "12"),
        ["kills without a weapon"] = new(
            new EnemyKilledBoosterData { WeaponTags = ["Spoon"], boostersForTargets = MarkHero }, t => t.Kill(), "00"),
        ["kills by drones"] = new(new EnemyKilledByDroneBoosterData { boostersForTargets = MarkHero }, t => t.Kill(tag: "Drone"), "12"),
        ["kills by others"] = new(new EnemyKilledByDroneBoosterData { boostersForTargets = MarkHero }, t => t.Kill(), "00"),
        ["hits, with a cooldown"] = new(
            new OnHitBoosterData { hitsToTake = 1.5f, cooldownTime = 0.5f, boosters = MarkHero }, t => t.Hit(t.Hero, 1), "011122"),
        ["a revive"] = new(new AfterReviveBoosterData { boosters = MarkHero }, t => t.Hero.ReviveSilently(0, 1), "12"),
        ["every stage"] = new(new AddBoostersEveryStageBoosterData
        {
            Boosters = [new() { Booster = Mark, Count = 2 }, new() { Booster = Mark, Lock = Gate }],
        },
            t => t.NextStage(), "46"),
        ["a special weapon's use"] = new(
            new AfterSpecialWeaponUseBoosterData { weaponTags = ["SPECIAL"], boosters = MarkHero }, t => t.UsePopper(), "1"),
        ["not a special weapon's use when it waits for the ultimate one"] = new(
            new AfterSpecialWeaponUseBoosterData
            {
                weaponType = AfterSpecialWeaponUseBoosterData.Type.Ultimate, boosters = MarkHero,
            }, t => t.UsePopper(), "0"),
        ["seconds"] = new(Counting(Counter.Time, 0.5f), _ => { }, "0112"),
        ["metres, and the overshoot is lost"] = new(Counting(Counter.Distance, 1), t => t.Hero.Position -= Vector3.UnitZ * 0.7f, "0112"),
        ["shots, twice at most"] = new(Counting(Counter.ShotsCount, 2, most: 2), t => t.Shoot(), "011222", false),
        ["critical hits"] = new(Counting(Counter.CriticalShotsCount, 2), t => t.Impacts(CriticalType.None, CriticalType.Critical), "011"),
        ["a modifier for two shots"] = new(
            new ParamModificatorBoosterData
            {
                parameterType = ParamType.DnaModifier, value = 1, maxShotsCount = 2,
            }, t => t.Shoot(), "10", false),
        ["a full count waits for its lock"] = new(
            new ByCounterDependentBoosterData { CounterValue = 0.2f, MaxActivationsCount = 1, ActivationLock = Gate, Boosters = MarkHero },
            t => t.SetGate(t.times == 2), "001", false),
        ["three stacks at once"] = new(lasting, t => t.Give(t.Hero, lasting), "01112", false),
        ["stacks wear off"] = new(fleeting, t => t.Give(t.Hero, fleeting), "0000", false),
        ["health ranges"] = new(
            new HealthDependentBoosterData
            {
                healthRangeBoostersList = [new() { minExclusive = 0.25f, maxInclusive = 0.5f, boostersForTargets = MarkHero }],
            },
            t => t.Hit(t.Hero, 250), "010"),
        ["on every hit"] = new(new WeaponBoosterData { chance = 1, booster = [Mark] }, t => t.Strike(CriticalType.None), "12"),
        ["on hits of the main weapon"] = new(new WeaponBoosterData
        {
            chance = 1, booster = [Mark], mustUseOnlyWithMainWeapon = true,
        }, t => t.Strike(CriticalType.None), "00"),
        ["on hits, for a time"] = new(
            new WeaponBoosterData { chance = 1, booster = [Mark], time = 0.5f }, t => t.Strike(CriticalType.None), "122", false),
        ["on critical hits"] = new(new CriticalBoosterData { boosters = MarkHero },
            t => t.Strike(t.times == 1 ? CriticalType.Critical : CriticalType.None), "011"),
    };

    /// <summary>
    /// Counts the finished repetitions, so an action sees 0 during the first one. Some actions
    /// choose by it: the gate opens only at `times == 2`, which is why that case expects "001".
    /// xUnit builds a new instance for each case, so it starts at zero.
    /// </summary>
    int times;

    /// <summary>
    /// Only the names go to xUnit, since `Case` is private and holds delegates; the test looks the
    /// case up again by its name.
    /// </summary>
    public static TheoryData<string> Names => cases.Names;

    [Theory, MemberData(nameof(Names))]
    public void It_hands_out_its_boosters_when_its_time_has_come(string name)
    {
        var (booster, happens, expected, stays) = cases[name];
        Give(Hero, booster);
        Wait();
        string marks = "";
        // The length of the expected string decides how often the event happens, so a longer
        // string also makes a longer test.
        for (; times < expected.Length; times++)
        {
            happens(this);
            Wait(0.3f);
            marks += Marks(Hero);
        }
        Assert.Equal((expected, stays), (marks, Holds(Hero, booster)));
    }

    [Fact]
    public void A_burn_that_is_used_again_starts_afresh_and_one_that_hops_on_at_a_death_is_another()
    {
        // Four stacks with summed counts take 4 x 300 = 1200 at one tick, more than the 1000
        // health of Dummy, whose death passes the burn on. The neighbour must get a fresh single
        // stack: two ticks of 300 leave 400.
        var burn = new DotHealthChangeBoosterData { count = 300, tickCount = 2, MaxStackCount = 0, StackShouldSumCount = true };
        var neighbour = SpawnDummy(1, 3);
        Give(Dummy, new MobDeathBoosterData { boostersOnDeath = To(BoosterTarget.EnemiesInRadius, burn, 2) });
        Give(Dummy, burn, stacks: 4);
        Wait(1.5f);
        var third = SpawnDummy(-3, 3);
        Give(third, burn);
        Wait(0.2f);
        // The first tick is not immediate: 0.2 s after being given, the burn has taken nothing
        // yet. It is the same object that has already run on Dummy, so a remembered tick count
        // would show here or in the 400 below.
        Assert.Equal(1000, third.Health!.CurrentValue);
        Wait(1);
        Assert.Equal((400, 400), (neighbour.Health!.CurrentValue, third.Health.CurrentValue));
    }

    [Fact]
    public void A_booster_that_hurts_its_carrier_for_being_hit_does_not_answer_itself()
    {
        Give(Dummy, new OnHitBoosterData
        {
            boosters = To(BoosterTarget.AttackTarget, new InstantDamageHealthChangeBoosterData { amount = 10 }),
        });
        Hit(Dummy, 1);
        // 1000 - 1 for the hit - 10 for the answer. If the answer counted as a hit too, more tens
        // would be missing.
        Assert.Equal(989, Dummy.Health!.CurrentValue);
    }

    [Fact]
    public void A_death_sets_off_a_chain_in_which_everybody_is_served_once()
    {
        var blast = new MobDeathBoosterData
        {
            boostersOnDeath = To(BoosterTarget.EnemiesInRadius, new InstantDamageHealthChangeBoosterData { amount = 100 }, 2),
        };
        // Dummy's blast kills this one, whose own blast then reaches `beyond`, 1.5 away from it.
        // `between` is near enough to both and loses 100 twice, while `beyond` loses it once.
        var frail = SpawnDummy(1.5f, 3, health: 50);
        var beyond = SpawnDummy(3, 3);
        var between = SpawnDummy(0.7f, 4);
        Give(Dummy, blast);
        Give(frail, blast);
        Hit(Dummy, 1000);
        Assert.Equal((false, 900, 800), (frail.IsAlive, beyond.Health!.CurrentValue, between.Health!.CurrentValue));
    }

    [Theory]
    [InlineData(BoosterTarget.Player, 0, "1000")]
    [InlineData(BoosterTarget.PlayerAndAllies, 0, "1000")]
    [InlineData(BoosterTarget.AttackTarget, 0, "0100")]
    [InlineData(BoosterTarget.EnemiesInRadius, 1.5f, "0101")]
    [InlineData(BoosterTarget.ClosestEnemies, 2.9f, "0101")]
    [InlineData(BoosterTarget.RandomEnemies, 9, "0111")]
    [InlineData(BoosterTarget.RandomEnemies, 0, "0000")]
    public void A_group_reaches_its_targets(BoosterTarget target, float variable, string marked)
    {
        // The order fixes the meaning of the digits: hero, Dummy, the one at -3, the one at 1.5.
        // So "0101" is Dummy, the target of the attack, with its neighbour on the right.
        Unit[] units = [Hero, Dummy, SpawnDummy(-3, 3), SpawnDummy(1.5f, 3)];
        Tester.Do(() => Hero.BoosterEffectsApplier.Process(To(target, Mark, variable), Dummy));
        Assert.Equal(marked, string.Concat(units.Select(Marks)));
    }

    [Fact]
    public void An_aura_holds_for_as_long_as_one_stands_in_it_and_it_lasts()
    {
        Give(Hero, new AuraBoosterData { Radius = 3, Time = 2, Fractions = [Fraction.Enemy], AuraBoosters = [Mark] });
        Give(Hero, new AuraBoosterData { Radius = 9, Fractions = [Fraction.Enemy], Tags = [EnemyTag.Boss], AuraBoosters = [Mark] });
        string marks = "";
        // The step of 2 takes the hero out of the radius and -2 brings her back, hence "101". The
        // fourth reading is at about 1.8 s and the fifth at 2.25 s, past the aura's 2 s, so the
        // last digit is 0. The wider aura asks for a boss and must add nothing.
        foreach (float step in (float[])[0, 2, -2, 0, 0])
        {
            Hero.Position += Vector3.UnitZ * step;
            Wait(0.45f);
            marks += Marks(Dummy);
        }
        Assert.Equal(("10110", 0), (marks, Marks(Hero)));
    }

    /// <summary>
    /// With the default of -1 a case can activate repeatedly; a positive `most` ends the booster
    /// after that many activations.
    /// </summary>
    static ByCounterDependentBoosterData Counting(Counter what, float value, int most = -1) =>
        new() { CounterType = what, CounterValue = value, MaxActivationsCount = most, Boosters = MarkHero };

    void Shoot() => Hero.UnitEventBus.PushMessage(new OnShoot(Spoon, WeaponType.Main));
    /// <summary>
    /// Each kill has its own victim with 1 health, so Dummy stays alive and the action can be
    /// repeated.
    /// </summary>
    void Kill(BaseWeaponCharacteristics? with = null, string? tag = null) => Hit(SpawnDummy(2, 3, health: 1), 1, Hero, with, tag);
    void Strike(CriticalType critical) =>
        Hero.Parameters.ProcessWeaponBoosters(Spoon, Hero.BoosterEffectsApplier, Dummy.Position, Dummy, false, critical, Hero);
    void UsePopper() => Tester.Do(() => new FiringRange(Game.Get<Scope>()).Take(Defined<WeaponDataConfigBase>("PartyPopper_Spc")));

    void Impacts(params CriticalType[] kinds)
    {
        foreach (var kind in kinds) Hero.UnitEventBus.PushMessage(new OnImpactMessage(default, Spoon, true, kind));
    }
}
