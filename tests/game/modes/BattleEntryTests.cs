using Moments;

namespace Tests.Game.Modes;

public sealed class BattleEntryTests : ModeTest
{
    [Fact]
    public void A_second_press_pays_nothing_and_a_kill_in_the_battle_costs_only_the_entry()
    {
        Enter(() => Get<ArenaRushMode>().TryStart() && Get<ArenaRushMode>().TryStart());
        Assert.Equal(1, Count("Sport_Res"));

        Tester.Do(() => Get<SavesManager>().Save().Wait());
        using var next = Game.AfterKill();
        Assert.Equal(1, next.Get<ArenaRushModule>().GetAvailableTriesCount());
    }

    [Theory]
    [InlineData("Nowhere_Scene", false)]
    [InlineData(BattleScene.Yard, true)]
    public void A_battle_that_cannot_be_built_gives_the_fee_back_at_the_dock(string scene, bool beginningFails)
    {
        var entry = Get<BattleEntry>();
        var arena = Get<ArenaRushModule>();
        Tester.Do(() => entry.TryStart(new(new(EpisodeType.GoldMine, null))
        {
            Scene = scene,
            Fee = new(arena.TrySpendTry, arena.RefundTry),
            Begun = () => Assert.False(beginningFails),
        }));
        Assert.Equal(1, arena.GetAvailableTriesCount());

        Tester.WaitUntil(() => !entry.IsEntering && Game.Host.Scenes.Scene is HubScene);
        Tester.WaitForScene();
        Assert.Equal(2, arena.GetAvailableTriesCount());
        Assert.NotEmpty(Game.TakeFaults());
    }
}
