/*
 * Checks when the fee for a battle is taken, kept or given back. Some tests start a real mode and
 * read its tickets; others hand BattleEntry their own Fee, made of three callbacks: whether it can
 * be paid, the payment and the refund. The fee is due when the battle begins, not when the button
 * is pressed, so a kill before that point costs nothing. Failed starts end at the dock, and the
 * tests wait for the HubScene before they count.
 */
using Moments;

namespace Tests.Game.Modes;

public sealed class BattleEntryTests : ModeTest
{
    [Fact]
    public void A_second_press_pays_nothing_and_a_kill_in_the_battle_costs_only_the_entry()
    {
        // Both calls must return true for Enter to succeed, so the second press is accepted
        // although it takes no second ticket.
        Enter(() => Get<ArenaRushMode>().TryStart() && Get<ArenaRushMode>().TryStart());
        Assert.Equal(1, Count("Sport_Res"));

        // The save is waited for before the kill, so the next game starts from the state inside
        // the battle.
        Tester.Do(() => Get<SavesManager>().Save().Wait());
        using var next = Game.AfterKill();
        Assert.Equal(1, next.Get<ArenaRushModule>().GetAvailableTriesCount());
    }

    /// <summary>The mode's window comes back right under the finger that sent the hero home.</summary>
    [Theory, InlineData("Sports Day 1"), InlineData("Cleaning 1"), InlineData("Double Dare 1")]
    public void Who_taps_on_after_a_run_begins_another_only_after_a_pause(string mode)
    {
        Enter(() => ModeTrials.Steps.Single(step => step.Name == mode).Start(Game.Host.Scenes.Scope));
        Tester.Do(Get<WinLoseController>().GiveUp);
        Tester.Wait(1);
        int begun = 0;
        using var heard = Game.Host.Loop.Events.Listen<RunStartedEvent>(_ => begun++);
        Game.Host.Input.Pointer = Tester.FindButton("TO THE DOCK").CanvasPosition;
        // Four taps of 0.4 seconds each hit the same spot. The first goes home and the rest land
        // on the mode's window, where they must start nothing; only a tap after a quiet second
        // does.
        for (int taps = 0; taps < 4; taps++) TapThere();
        Assert.Equal(0, begun);
        Tester.Wait(1);
        TapThere();
        Assert.Equal(1, begun);

        void TapThere()
        {
            Game.Host.Input.Down = true;
            Tester.Wait(0.1f);
            Game.Host.Input.Down = false;
            Tester.Wait(0.3f);
        }
    }

    [Fact]
    public void A_kill_on_the_way_into_the_battle_costs_nothing()
    {
        Tester.Do(() => Assert.True(Get<ArenaRushMode>().TryStart()));
        Tester.Do(() => Get<SavesManager>().Save().Wait());
        // The save was made while the entry was still under way, so the next game must find both
        // tickets.
        Assert.True(Get<BattleEntry>().IsEntering);
        using var next = Game.AfterKill();
        Assert.Equal(2, next.Get<ArenaRushModule>().GetAvailableTriesCount());
    }

    /// <summary>
    /// One battle names a scene that cannot be loaded; the other has a proper scene but fails in
    /// OnBegun. Both must refund.
    /// </summary>
    [Theory]
    [InlineData("Nowhere_Scene", false)]
    [InlineData(BattleScene.Yard, true)]
    public void A_battle_that_cannot_be_built_gives_the_fee_back_at_the_dock(string scene, bool beginningFails)
    {
        var entry = Get<BattleEntry>();
        var arena = Get<ArenaRushModule>();
        int left = 0;
        Tester.Do(() => entry.TryStart(new(new(EpisodeType.GoldMine, null))
        {
            Scenes = [scene],
            Fee = new(() => arena.CanSpendTries, arena.TrySpendTry, arena.RefundTry),
            OnBegun = () =>
            {
                left = arena.GetAvailableTriesCount();
                // The assertion serves as the failure: in the second case it throws after the fee
                // was taken.
                Assert.False(beginningFails);
            },
        }));
        Tester.WaitUntil(() => !entry.IsEntering && Game.Host.Scenes.Scene is HubScene);
        Tester.WaitForScene();
        // One ticket left inside OnBegun proves that the fee had been paid by then, so the 2
        // afterwards come from a refund and not from a fee that was never taken.
        Assert.Equal(1, left);
        Assert.Equal(2, arena.GetAvailableTriesCount());
        Assert.NotEmpty(Game.TakeFaults());
    }

    [Fact]
    public void A_fee_that_is_gone_when_the_battle_begins_leads_home_and_is_not_given_back()
    {
        int refunds = 0;
        Tester.Do(() => Get<BattleEntry>().TryStart(new(new(EpisodeType.GoldMine, null))
        {
            Scenes = [BattleScene.Yard],
            Fee = new(() => true, () => false, () => refunds++),
        }));
        Tester.WaitUntil(() => !Get<BattleEntry>().IsEntering && Game.Host.Scenes.Scene is HubScene);
        Tester.WaitForScene();
        Assert.Equal(0, refunds);
        Assert.NotEmpty(Game.TakeFaults());
    }
}
