/*
 * Checks boosters that change health, at once or in ticks. `Names` hands the keys of `cases` to
 * It_changes_hit_points_and_ends, which wounds the dummy, arms the caster, gives the booster and
 * then waits until the dummy no longer holds it. Change, end and marks are compared together, so a
 * row fails as well when its booster stays too long. The last test covers adds that come while the
 * ticks are running.
 */
namespace Tests.Game.Boosters;

public sealed class HealthBoosterTests : BoosterBench
{
    /// <summary>What it does to a dummy at 555 of 1000 hit points, and the second in which it has ended.</summary>
    sealed record Case(
        BoosterEffectData Booster, double Change, float Ends = 0, int Stacks = 1, double Marks = 0, BoosterEffectData? OfCaster = null);

    /// <summary>
    /// A Pct modifier of 1 is a factor of 1 + 1 = 2.
    /// </summary>
    static ParamModificatorBoosterData Doubled(ParamType type) =>
        new() { parameterType = type, modificationType = ModificatorType.Pct, value = 1 };

    /// <summary>
    /// Fractions are cut, not rounded: 12.4 doubled is 24.8 and takes 24. A part of the health is
    /// not cut, as 0.1 of 555 takes 55.5. Ten ticks of 0.3 s make the usual 3 s. With two stacks
    /// that hurry, 1.65 s fits one full delay and nine halved ones, 0.3 + 9 * 0.15. Marks come with
    /// ticks 3, 6 and 9 and with the last, which makes 4.
    /// </summary>
    static readonly Cases<Case> cases = new()
    {
        ["a heal is cut to whole points"] = new(new InstantHealthChangeBoosterData { instantCount = -12.9 }, 12),
        ["a locked heal"] = new(new InstantHealthChangeBoosterData { instantCount = 50, @lock = Gate }, 0),
        ["a heal by a part, buffed"] = new(
            new InstantHealthChangePctBoosterData { instantCount = 0.1 }, 200, OfCaster: Doubled(ParamType.HealthChangePctInstantCount)),
        ["damage, buffed"] = new(new InstantDamageHealthChangeBoosterData { amount = 12.4 }, -24, OfCaster: Doubled(ParamType.Damage)),
        ["damage, not buffed"] = new(
            new InstantDamageHealthChangeBoosterData { amount = 12.9, affectedByBuffs = false }, -12, OfCaster: Doubled(ParamType.Damage)),
        ["damage by a part of the most"] = new(new InstantDamageHealthChangePctBoosterData { amount = 0.1 }, -100),
        ["damage by a part of what is left"] =
            new(new InstantDamageHealthChangePctBoosterData
            {
                amount = 0.1, TypeOfHpPctFrom = InstantDamageHealthChangePctBoosterData.HpType.Current,
            }, -55.5),
        ["healing over time, stacked"] = new(new HotHealthChangeBoosterData(), 200, Ends: 3, Stacks: 2),
        ["damage over time"] = new(new DotHealthChangeBoosterData { count = -10 }, -100, Ends: 3),
        ["summed stacks stop at the limit"] = new(
            new DotHealthChangeBoosterData { MaxStackCount = 3, StackShouldSumCount = true }, -300, Ends: 3, Stacks: 5),
        ["stacks hurry the ticks"] = new(
            new DotHealthChangeBoosterData { MaxStackCount = 2, StackShouldReduceTickDelay = true }, -100, Ends: 1.65f, Stacks: 2),
        ["no stacks to divide by"] = new(new DotHealthChangeBoosterData { StackShouldReduceTickDelay = true }, -100, Ends: 3, Stacks: 0),
        ["the caster adds ticks"] = new(
            new DotHealthChangeBoosterData { tickCount = 2 }, -40, Ends: 1.2f, OfCaster: Doubled(ParamType.HealthChangeTickCount)),
        ["every third tick and the last hand on"] = new(
            new DotHealthChangeBoosterData
            {
                EveryNTicksBoosters = [Mark], WhichEveryTickShouldApplyBoosters = 3,
                LastTickBoosters = [Mark], ShouldApplyBoostersOnLastTick = true,
            },
            -100, Ends: 3, Marks: 4),
        ["fully resisted"] = new(new DotHealthChangeBoosterData { effectTag = "Itch" }, 0),
    };

    public static TheoryData<string> Names => cases.Names;

    [Theory, MemberData(nameof(Names))]
    public void It_changes_hit_points_and_ends(string name)
    {
        var (booster, change, ends, stacks, marks, ofCaster) = cases[name];
        // Leaves 555 of 1000, so that a part of the most and a part of what is left differ, a heal
        // has room and a loss of 300 does not kill.
        Hit(Dummy, 445);
        // Present in each row, but it touches only the booster tagged "Itch". A time modifier of 1
        // takes away its whole time, so it ends at once without a tick.
        Give(Dummy, new ResistBoosterData { resistTag = "Itch", timeModifier = 1 });
        if (ofCaster != null) Give(Hero, ofCaster);
        Give(Dummy, booster, stacks);

        double start = Game.Host.Loop.GameTime;
        Tester.WaitUntil(() => !Holds(Dummy, booster));
        // Instant boosters have Ends 0 and must be gone within 0.2 s. The room above allows for
        // the steps of the loop.
        Assert.InRange(Game.Host.Loop.GameTime - start, ends - 0.01, ends + 0.2);
        Assert.Equal((555 + change, marks), (Dummy.Health!.CurrentValue, Marks(Dummy)));
    }

    [Fact]
    public void A_repeated_add_renews_the_ticks_but_does_not_put_off_the_next()
    {
        var burn = new DotHealthChangeBoosterData { tickCount = 2, tickDelay = 1 };
        for (int i = 0; i < 3; i++)
        {
            // Adds come at 0, 0.6 and 1.2 s. At 1.8 s one tick has struck, at 1 s; if each add put
            // it off, there would be none. The last add renews the two ticks, which follow at 2
            // and 3 s, so 30 is lost in total and not 20.
            Give(Dummy, burn);
            Wait(0.6f);
        }
        Assert.Equal(990, Dummy.Health!.CurrentValue);
        Wait(3);
        Assert.Equal(970, Dummy.Health.CurrentValue);
    }
}
