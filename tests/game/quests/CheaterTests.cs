/*
 * Tests how a player is marked as a cheater by his average gain per day. Watch starts a conditions
 * module over one state object that belongs to the test, so a second Watch acts like a later
 * launch that reads the counts left by the first. The tests then earn resources or open a
 * leaderboard on several days, and WasMarked tells the outcome.
 */
namespace Tests.Game.Quests;

public class CheaterTests : QuestTest
{
    sealed class Board : ILeaderboardPoints
    {
        public string LeaderboardType => "Base";
        public int GetFullPoints(string leaderboardType) => 250;
    }

    readonly CheaterConditionsState state = new();

    CheaterConditionsModule Watch(CheaterConditionBase condition)
    {
        var module = new CheaterConditionsModule(
            state, new() { CheaterConditions = [condition] },
            Game.Get<ShopModule>(), Game.Get<ServerManager>(), Clock, new([new Board()]), Dock);
        Do(module.Start);
        return module;
    }

    [Theory]
    [InlineData(1, false, 99, false)]
    [InlineData(1, false, 100, true)]
    [InlineData(2, false, 199, false)]
    [InlineData(1, true, 499, false)]
    [InlineData(1, true, 500, true)]
    public void The_daily_average_is_measured_against_the_threshold_for_his_kind_of_player(
        int days, bool hasPaid, int earned, bool isMarked)
    {
        // The start of the module counts today as well, hence one less. 199 over 2 days is 99.5
        // and stays below 100, while reaching the threshold exactly marks.
        state.numberOfDaysActivity = days - 1;
        Game.Get<ShopModuleState>().anyRealPurchase = hasPaid;
        var module = Watch(new CheaterConditionByResource
        {
            GameResources = [Res(Crystals)],
            OperationType = SpendOrEarnResourceTask.Type.Earn,
            RequiredCountForNotPaidPlayers = 100,
            RequiredCountForPaidPlayers = 500,
        });
        Do(() => Ledger.Add(Crystals, earned));
        // Spending it all again must not lower what counts as earned.
        Do(() => Ledger.TrySpend(Crystals, earned));
        Assert.Equal(isMarked, module.WasMarked);
    }

    [Theory]
    [InlineData("Base")]
    [InlineData("Sale")]
    public void A_board_counts_the_days_on_which_it_was_opened_and_none_marks_nobody(string type)
    {
        var condition = new CheaterConditionByLeaderboard
        {
            LeaderboardType = type, RequiredCountForNotPaidPlayers = 100, RequiredCountForPaidPlayers = 100,
        };
        var module = Watch(condition);
        Assert.False(module.WasMarked);
        // Three openings fall on two days, as 0 and 0.1 share the first. The 250 points over 2
        // days make 125, above the 100 allowed.
        foreach (double days in new[] { 0, 0.1, 1 })
        {
            SkipDays(days);
            module.UpdateNumberOfDaysActivityInLeaderboard(type);
        }
        Assert.Equal((2, true), (module.GetNumberOfDaysActivityInLeaderboard(type), Watch(condition).WasMarked));
        module.ClearNumberOfDaysActivityInLeaderboard(type);
        Assert.False(Watch(condition).WasMarked);
    }
}
