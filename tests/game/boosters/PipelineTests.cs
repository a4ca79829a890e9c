/*
 * Checks how boosters change a statistic: the order of the steps, stacks, tags, locks, times and
 * resists. `Names` hands the keys of `cases` to Modifiers_change_a_statistic, which gives a row's
 * boosters to the hero and reads his damage twice, with the Spoon and against the dummy. `Mod`,
 * `Resist` and `Twice` build the rows and share the tag "Cheer", by which a resist finds its
 * modifiers. The other tests look at the holder itself: previews, announcements, refusals and
 * removal during a tick.
 */
using static Battle.ModificatorType;

namespace Tests.Game.Boosters;

public sealed class PipelineTests : BoosterBench
{
    /// <summary>What the boosters make of a damage of 100 with the Spoon, and of one of 100 against the dummy.</summary>
    sealed record Case(BoosterEffectData[] Adds, double Plain, double AgainstDummy = 100, int Stacks = 1, float Seconds = 0);

    /// <summary>
    /// The defaults leave a modifier without conditions: no tags, no lock, no end and one stack. A
    /// `most` of 0 means that stacks have no limit.
    /// </summary>
    static ParamModificatorBoosterData Mod(
        ModificatorType how, double value, int most = 1, double time = 0, string? weapon = null, string? exclude = null,
        string? enemy = null, string? enemyEffect = null, bool locked = false) => new()
        {
            parameterType = ParamType.Damage,
            modificationType = how,
            value = value,
            maxStackCount = most,
            time = time,
            weaponTag = weapon,
            excludeTag = exclude,
            enemyTag = enemy,
            enemyEffectTag = enemyEffect,
            effectTag = "Cheer",
            Lock = locked ? Gate : null,
        };

    /// <summary>
    /// The same instance twice is a repeated add and stacks in one effect, whereas two calls of
    /// `Mod` make two effects.
    /// </summary>
    static BoosterEffectData[] Twice(BoosterEffectData data) => [data, data];

    static ResistBoosterData Resist(float value = 0, float time = 0, ModificatorType how = Pct, float delay = -1) =>
        new()
        {
            resistTag = "Cheer", valueModifier = value, timeModifier = time, modificationType = how, maxStackCount = 0, startDelay = delay,
        };

    /// <summary>
    /// The order of the steps gives (100 + 10) * 2 * 1.5 / 2 = 165, however the boosters are
    /// listed. Two effects of 0.1 compound to 1.1 * 1.1 = 1.21, two stacks of one effect only add
    /// up to 1.2. A resist of 0.25 leaves 30 of 40. Two of 0.6 come to 1.2, which would turn +40
    /// into -8, so the strength stops at 0.
    /// </summary>
    static readonly Cases<Case> cases = new()
    {
        ["nothing"] = new([], 100),
        ["Pct compounds"] = new([Mod(Pct, 0.1), Mod(Pct, 0.1)], 121),
        ["PctStack is summed"] = new([Mod(PctStack, 0.1), Mod(PctStack, 0.1)], 120),
        ["the steps keep their order"] = new([Mod(InversePlus, 1), Mod(Pct, 0.5), Mod(PctStack, 1), Mod(Abs, 10)], 165),
        ["a repeated add stacks"] = new(Twice(Mod(Pct, 0.1, most: 0)), 120),
        ["one stack by default"] = new(Twice(Mod(Abs, 10)), 110),
        ["stacks stop at the limit"] = new([Mod(Abs, 10, most: 3)], 130, Stacks: 5),
        ["each stack of a repeated add counts"] = new(Twice(Mod(Abs, 10, most: 0)), 160, Stacks: 3),
        ["no stacks, no strength"] = new([Mod(Abs, 10)], 100, Stacks: 0),
        ["weapon tag"] = new([Mod(Abs, 10, weapon: "Spoon"), Mod(Abs, 1, weapon: "Fork")], 110),
        ["excluded tag"] = new([Mod(Abs, 10, exclude: "Spoon"), Mod(Abs, 1, exclude: "Fork")], 101),
        ["enemy tag"] = new([Mod(Pct, 0.5, enemy: "Regular"), Mod(Pct, 1, enemy: "Boss")], 100, 150),
        ["enemy effect"] = new([Mod(Pct, 0.5, enemyEffect: "Burn"), Mod(Pct, 1, enemyEffect: "Slow")], 100, 150),
        ["the hero's Abs must name the enemy"] = new([Mod(Abs, 5, enemyEffect: "Burn"), Mod(Abs, 7, enemy: "Regular")], 100, 107),
        ["a shut lock mutes"] = new([Mod(Abs, 10, locked: true)], 100),
        ["within its time"] = new([Mod(Abs, 10, time: 1)], 110, Seconds: 0.9f),
        ["after its time"] = new([Mod(Abs, 10, time: 1)], 100, Seconds: 1.1f),
        ["a resist weakens"] = new([Resist(value: 0.25f), Mod(Abs, 40)], 130),
        ["a resist shortens"] = new([Resist(time: 0.5f), Mod(Abs, 10, time: 1)], 100, Seconds: 0.6f),
        ["resists never flip the sign"] = new([.. Twice(Resist(value: 0.6f)), Mod(Abs, 40)], 100),
        ["an Abs resist"] = new([Resist(value: -30, how: Abs), Mod(Abs, 50)], 120),
        ["a resist waits for its delay"] = new([Resist(value: 1, delay: 2), Mod(Abs, 40)], 140, Seconds: 1),
    };

    public static TheoryData<string> Names => cases.Names;

    [Theory, MemberData(nameof(Names))]
    public void Modifiers_change_a_statistic(string name)
    {
        var (adds, plain, againstDummy, stacks, seconds) = cases[name];
        // Gives the dummy an effect tagged "Burn" for the rows with `enemyEffect`. The tag alone
        // matters; it has no value and concerns another statistic.
        Give(Dummy, new ParamModificatorBoosterData { parameterType = ParamType.MoveSpeed, effectTag = "Burn" });
        foreach (var booster in adds) Give(Hero, booster, stacks);
        Wait(seconds);

        double damage = 100;
        // Takes up boosters that name the enemy and passes over the plain ones, which is why
        // AgainstDummy stays at 100 in most rows.
        Hero.EffectsHolder.ProcessDamageByTag(Dummy, ref damage);
        Assert.Equal(plain, Hero.EffectsHolder.Modified(ParamType.Damage, 100, Spoon), 4);
        Assert.Equal(againstDummy, damage, 4);
    }

    /// <summary>
    /// The level multiplies the value, as in 5 * 2 = 10. The type decides on the percent sign:
    /// damage is shown without it although it is a Pct, a critical multiplier with it although it
    /// is an Abs. Of -12.5 the half is dropped.
    /// </summary>
    [Theory]
    [InlineData(Pct, ParamType.MoveSpeed, 0.15, 1, "+15%")]
    [InlineData(Abs, ParamType.Armor, 5, 2, "+10")]
    [InlineData(Pct, ParamType.Damage, -0.125, 1, "-12")]
    [InlineData(Abs, ParamType.CriticalHitMultiplier, 0.5, 1, "+50%")]
    public void A_modifier_says_what_it_does(ModificatorType how, ParamType type, double value, int level, string text) =>
        Assert.Equal(text, new ParamModificatorBoosterData
        {
            modificationType = how, parameterType = type, value = value,
        }.GetInfoForLevel(level, false));

    [Fact]
    public void A_weapons_boosters_count_in_battle_but_not_in_a_preview_of_another_item()
    {
        var holder = Hero.EffectsHolder;
        var weapon = new WeaponDataConfig
        {
            weaponCharacteristics = Spoon,
            weaponPrefab = new(),
            mightGradeSettingsConfig = Defined<MightGradeSettingsConfig>("Main_Might"),
            perGradeSettings = [new() { grade = Grade.Common, mainBoosters = [Mark] }],
        };
        // A holder without a unit stands for the boosters of the other item. It accepts the marks
        // but answers a shield with null.
        using var preview = new BoosterEffectsHolder(null, Game.Get<Scope>());
        preview.AddEffect(Mark, stackCount: 10);
        Assert.Null(preview.AddEffect(new ShieldsBoosterData()));

        // From here the weapon's own mark counts for the hero. In the preview it must be left out,
        // or the result would be 11 and not 10.
        holder.UpdateMainWeapon(weapon.AsZeroLevelWeaponData, weapon);
        double previewed = 0;
        holder.ProcessParam(ParamType.DnaModifier, false, ref previewed, null, preview);
        Assert.Equal((1, 10), (Marks(Hero), previewed));

        // The boosters of a weapon must go when the hero takes up another.
        Tester.Do(Hero.Hands.HoldNewestClaim);
        Assert.Equal(0, Marks(Hero));
    }

    [Fact]
    public void Only_the_first_add_is_announced_and_enemies_refuse_the_heros_kinds()
    {
        int announced = 0;
        using var listening = Game.Host.Loop.Events.Listen<EffectTakenEvent>(_ => announced++);
        Give(Hero, Mark);
        Give(Hero, Mark);
        // The second add goes to an effect that is already there, so it is not announced.
        Assert.Equal(1, announced);
        Assert.Throws<ArgumentOutOfRangeException>(() => Dummy.AddEffect(new LevelUpBoosterData()));
    }

    [Fact]
    public void An_effect_that_removes_an_older_one_in_its_tick_leaves_the_others_alone()
    {
        // The burn's only tick takes the dummy out of the range in which it has the mark, which lies before both in the list.
        var watch = new HealthDependentBoosterData
        {
            healthRangeBoostersList = [new() { minExclusive = 0.5f, maxInclusive = 1, boostersForTargets = MarkCarrier }],
        };
        var burn = new DotHealthChangeBoosterData { count = 600, tickCount = 1 };
        var bystander = Mod(Abs, 1);
        // The order of the adds is part of the test. The burn takes 600 and leaves 0.4 of the
        // health, below the bound of 0.5, so the mark is taken away while the burn is in its tick.
        // A loop that went on by the old index would then be off by one and could hit the
        // bystander.
        foreach (var booster in (BoosterEffectData[])[watch, burn, bystander]) Give(Dummy, booster);
        Wait(0.4f);
        Assert.Equal([watch, bystander], Dummy.EffectsHolder.Effects.Select(effect => effect.Data));
    }
}
