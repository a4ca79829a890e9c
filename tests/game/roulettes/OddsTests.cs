using Tests.Game.Quests;

namespace Tests.Game.Roulettes;

/// <summary>What each machine shows is what it draws.</summary>
public sealed class OddsTests : QuestTest
{
    const int Draws = 100_000;

    RewardsApplier Applier => Game.Get<RewardsApplier>();

    [Fact]
    public void Every_board_keeps_to_the_odds_it_shows_also_when_cells_are_gone()
    {
        var module = Game.Get<PaidRouletteModule>();
        foreach (var board in Game.Get<DefinitionsProvider>().GetAllOf<PaidRoulette>())
        {
            module.SaveClaimedIndices(board.Id, [1, 7]);
            var prizes = Enumerable.Range(0, board.RewardCount).Select(index => module.GetRewardToShow(board, index).Reward!).ToArray();
            AssertOdds(module.GetOdds(board),
                () => prizes[Applier.RollRewards(board.rouletteRewards, 1, module.GetClaimedIndices(board.Id)).Single()]);
        }
    }

    [Fact]
    public void Both_machines_with_reels_keep_to_the_odds_they_show_after_their_fixed_first_prize()
    {
        var dip = Game.Get<ExtraItemRouletteModule>();
        var pond = Game.Get<HeroRouletteModule>();
        Assert.Equal("RubberDuck_Extra", Assert.Single(dip.GetOdds().Single().Lines).Reward.Id);
        Ledger.Add("Token_Res", 2);
        Assert.True(dip.TryGetRandomizedReward(byAd: false, out var first) & pond.TryGetRandomizedReward(out _));
        Assert.Equal("RubberDuck_Extra", first!.Prize.rewards.Single().resourceDefId);

        AssertOdds(dip.GetOdds().Single(), () => Roll(dip.Draw().Rewards[0]));
        foreach (var (place, table) in pond.GetOdds().Index()) AssertOdds(table, () => Roll(pond.Draw().Rewards[place]));
    }

    [Fact]
    public void The_box_keeps_to_the_odds_it_shows()
    {
        var box = Game.Get<PremiumPackConfig>();
        var tables = PremiumPackWindow.OddsOf(box, Game.Get<Odds>());
        foreach (var (table, setting) in tables.Zip([.. box.rewards, box.epicRewardSet, box.legendaryRewardSet]))
            AssertOdds(table, () => Roll(new RewardSetting(1, setting.sets)));
    }

    ResourceRewardData Roll(IRewardSetting setting) => Applier.PickRandomScaledRewards(setting, RewardSource.Roulette).Single();

    /// <summary>To within four and a half standard deviations; the game's seed is fixed.</summary>
    static void AssertOdds(OddsTable shown, Func<ResourceRewardData> draw)
    {
        var counts = Enumerable.Range(0, Draws).CountBy(_ => draw()).ToDictionary();
        Assert.Equal(shown.Lines.Count, counts.Count);
        Assert.Equal(1, shown.Lines.Sum(line => line.Share), 6);
        foreach (var (reward, share) in shown.Lines)
            Assert.Equal(share * Draws, counts[reward], tolerance: 4.5 * Math.Sqrt(Draws * share * (1 - share)));
    }
}
