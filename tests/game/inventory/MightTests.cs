/*
 * Checks the might of an account, the lagging might that follows it, and the effect that might has
 * on a battle. Expected values are worked out by hand from what is worn and how far the slots are
 * raised. The lagging might also depends on the game's clock, and the battle effect on the moment
 * at which the run began.
 */
using Moments;

namespace Tests.Game.Inventory;

public sealed class MightTests : IDisposable
{
    readonly TestGame game = new();

    Scope Account => game.Host.Scenes.Scope;
    MightModule Might => game.Get<MightModule>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Might_counts_grades_and_capped_levels_and_its_maximum_never_falls()
    {
        Assert.Equal(new(100, 100), Might.GetCurrentMight());
        Account.RaiseSlots(7);
        Account.Wear("OvenGlove_Gad", Grade.Epic);
        // 60 is the might of an empty account. The Common riveter adds 40 and 2 for each of its 5
        // allowed levels; the Epic glove adds 30 and 1 for each of the 7 levels, which are below
        // its cap. The sum is 147, and 110 without the glove.
        const int Expected = 60 + (40 + 2 * 5) + (30 + 7);
        Assert.Equal(Expected, Might.GetMaxUpdatedMight().defaultMight);
        game.Get<EquipmentModule>().UnEquip(EquipType.ArmorGadget);
        Assert.Equal((110, Expected), (Might.GetCurrentMight().defaultMight, Might.GetMaxUpdatedMight().defaultMight));
        Assert.Equal(60, Might.GetCurrentMight(new(new EquipmentModuleState(), new SlotsUpgradeState())).defaultMight);
    }

    /// <summary>
    /// Asking for the Mission value fixes it at 75 for the day, so the two steps move only the
    /// general one, to 81. A day later the mode takes a new value.
    /// </summary>
    [Fact]
    public void The_lagging_might_follows_in_steps_and_a_mode_keeps_its_own_for_the_day()
    {
        Assert.Equal(75, Lagging(EpisodeType.Mission));
        Might.TryIterateLaggingMight("Hospital");
        Might.TryIterateLaggingMight("Hospital");
        Assert.Equal((81, 75), (Lagging(EpisodeType.None), Lagging(EpisodeType.Mission)));
        game.Later(TimeSpan.FromDays(1));
        Assert.Equal(90, Lagging(EpisodeType.Mission));

        int Lagging(EpisodeType type) => Might.GetLaggingMightForMode(type).defaultMight;
    }

    [Fact]
    public void Enemies_are_scaled_by_the_might_with_which_the_stage_began()
    {
        var run = game.Get<BattleRunData>();
        run.Begin(run.Entry with { mightType = MightType.None });
        Assert.Equal(1, Effect(FormulaType.A));
        run.Begin(run.Entry with { mightType = MightType.Current });
        Assert.Equal((0, 0), (Effect(FormulaType.A), Effect(FormulaType.B)));
        Account.Wear("Riveter_Wpn", Grade.Epic);
        // The better weapon does not count yet, because the run still uses the might taken at
        // Begin. Loading the battle scene takes it anew.
        Assert.Equal(0, Effect(FormulaType.A));

        game.Tester.Do(() => game.Get<SceneLoader>().LoadScene(new BattleScene()));
        game.Tester.WaitForScene();
        Assert.Equal((0.4, 0.15), (Effect(FormulaType.A), Effect(FormulaType.B)));

        // Rounded, because the tuples are compared exactly.
        double Effect(FormulaType formula) => Math.Round(Might.GetEffectByPlayerMight(run, formula, useBaseMight: false), 3);
    }
}
