/*
 * Checks the player's records: level wins, episode starts and best times, claimed chests and
 * furthest progress, with two pure calculations at the end. The fact tests build a fresh TestGame,
 * call modules from it or construct them around hand-filled state, then compare the saved state
 * itself.
 */
using Moments;

namespace Tests.Game.Episodes;

public class StatisticsTests
{
    [Fact]
    public void Wins_are_counted_for_each_difficulty_apart_and_open_their_locks()
    {
        using var game = new TestGame();
        var state = game.Get<LevelPassStatisticState>();
        var told = new List<LevelPassedEvent>();
        var won = game.Get<DefinitionsProvider>().Get<ByLvlLockCondition>("Won_E01_Lock");
        game.Host.Scenes.Scope.Listen<LevelPassedEvent>(told.Add);

        // Two stars are stored under "E01_L3#2" and leave the lock shut; zero stars use the bare
        // "E01_L3", after which it opens. Only the first call reaches the listener, as the second
        // is silent.
        game.Get<LevelPassStatisticModule>().OnLevelWin("E01_L3", starsCount: 2, silence: false, EpisodeType.EpisodeChallenge);
        Assert.False(game.Get<LocksResolver>().IsUnlocked(won));
        game.Get<LevelPassStatisticModule>().OnLevelWin("E01_L3", starsCount: 0, silence: true, EpisodeType.EpisodeDefault);

        Assert.True(game.Get<LocksResolver>().IsUnlocked(won));
        Assert.Equal(new() { ["E01_L3#2"] = 1, ["E01_L3"] = 1 }, state.Data);
        Assert.Equal([new("E01_L3", 1, 2, EpisodeType.EpisodeChallenge)], told);
    }

    [Fact]
    public void Saves_that_count_by_episode_number_are_carried_over_and_only_a_better_time_replaces_theirs()
    {
        using var game = new TestGame();
        var definitions = game.Get<DefinitionsProvider>();
        game.Get<LevelPassStatisticModule>().OnLevelWin("E01_L1", 0, true, EpisodeType.EpisodeDefault);
        var startState = new EpisodeStartStatisticState { startData = { [3] = 5 } };
        var passState = new EpisodePassStatiscticState { passData = { [2] = Minutes(6) } };

        // The constructors convert the old saves, so the states must be filled beforehand. The
        // numbered dictionaries end up empty, and the 5 starts under number 3 do not survive as a
        // 5.
        _ = new EpisodeStartStatisticModule(startState, game.Get<LevelPassStatisticModule>(), definitions);
        var passes = new EpisodePassStatisticModule(passState, definitions);
        passes.OnEpisodeWin("Harbour", Minutes(7));

        Assert.Equal(new() { ["Hospital"] = 1, ["Exchange"] = 1 }, startState.newStartData);
        Assert.Equal((0, 0, Minutes(6)), (startState.startData.Count, passState.passData.Count, passes.BestEpisodeTime("Harbour")));
        passes.OnEpisodeWin("Harbour", Minutes(4));
        Assert.Equal(Minutes(4), passes.BestEpisodeTime("Harbour"));

        static TimeSpan Minutes(int minutes) => TimeSpan.FromMinutes(minutes);
    }

    [Fact]
    public void Asking_about_a_chest_does_not_claim_it_and_the_best_progress_never_sinks()
    {
        using var game = new TestGame();
        var progress = game.Get<LevelScenarioProgressModule>();
        var episode = game.Host.Scenes.Scope.Episode(1);

        progress.MarkRewardsWasClaimed(episode, 1);
        progress.TryUpdateMaxProgress(episode, 0.375f);
        progress.TryUpdateMaxProgress(episode, 0.2f);

        // Stages 0 and 2 are asked about before the count is read, so a query that recorded a
        // claim would raise it above 1.
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(stage => progress.WasRewardsClaimed(episode, stage)));
        Assert.Equal((1, 0.375f), (progress.GetRewardsClaimedCount(episode), progress.GetMaxProgress(episode)));
        Assert.Same(progress.GetChestViewSettings(false, 1), progress.GetChestViewSettings(false, 11));
    }

    /// <summary>
    /// With 1000 required, the normal band runs from 1000 - 20% = 800 to 1000 + 10% = 1100, both
    /// ends included.
    /// </summary>
    [Theory, InlineData(799, PowerMode.HARD), InlineData(800, PowerMode.NORMAL),
        InlineData(1100, PowerMode.NORMAL), InlineData(1101, PowerMode.EASY)]
    public void An_episode_is_as_hard_as_the_player_is_off_its_power(int might, PowerMode mode) =>
        Assert.Equal(mode, new PowerRequirement
        {
            requiredPower = 1000, easyOffsetFromNormalInPercent = 0.1f, hardOffsetFromNormalInPercent = 0.2f,
        }.GetMode(might));

    /// <summary>
    /// The numbers fit four packed stages of 0.13 and a present one of 1 - 4 * 0.13 = 0.48. Half of
    /// stage 3 is then 0.26 + 0.48 + 0.065 = 0.805.
    /// </summary>
    [Theory, InlineData(0, 1f, 0.13f), InlineData(2, 0.5f, 0.5f), InlineData(3, 0.5f, 0.805f), InlineData(4, 1f, 1f)]
    public void The_present_stage_stretches_between_the_packed_ones(int stage, float within, float place) =>
        Assert.Equal(place, LevelRewardProgressBar.Place(stage, within, passed: 2, count: 5), 0.001f);
}
