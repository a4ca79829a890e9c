/*
 * Checks two modes built on finished episodes: Overtime, which replays an episode at one of
 * several stars, and the Dares, a drawn episode with properties that make it harder. The first
 * tests follow rewards from the win to the claim, with and without the pass, counting keys through
 * an event listener. Others inspect the configs for dares without a matching enemy and for
 * difficulties worked out between given ones. The last ones cover drawing, rerolling and what a
 * win pays across the change of day.
 */
using Moments;

namespace Tests.Game.Modes;

public sealed class ChallengeTests : ModeTest
{
    /// <summary>
    /// Filled only after CountKeys was called, and only by gains, so keys that are spent do not
    /// lower it.
    /// </summary>
    int keys;

    EndlessChallengeModule Dares => Get<EndlessChallengeModule>();
    EpisodeChallengeMode Overtime => Get<EpisodeChallengeMode>();
    ChallengeStatisticModule Statistics => Get<ChallengeStatisticModule>();
    EpisodeConfig Hospital => Game.Host.Scenes.Scope.Episode(1);

    /// <summary>Counts the keys as they come, because the pockets use them up on arrival.</summary>
    void CountKeys() => Get<EventBroker>().Listen<Meta.GameResources.GameResourceCountChanged>(
        change => keys += change is { Resource.Id: "SpareKey_Res", Diff: > 0 } ? change.Diff : 0);

    void BuyPass() => Tester.Do(() => Get<ShopModule>().Process(All.Get<ChallengeRewardsPassShopData>()));

    /// <summary>
    /// Star 2 is refused before star 1, and star 1 can be swept once. Of the three claims the first
    /// comes too early and the third too late, so 10 keys arrive. The pass pays 10 more for that
    /// star, once, and star 2 with the pass adds 30: 10 + 10 + 30 = 50.
    /// </summary>
    [Fact]
    public void Stars_open_one_by_one_pay_once_and_the_pass_pays_back_once()
    {
        JoinClub();
        CountKeys();
        Tester.Do(() =>
        {
            Statistics.ClaimRewards(Hospital, 1);
            Assert.Equal(
                (false, true, false), (Overtime.TrySweep(Hospital, 2), Overtime.TrySweep(Hospital, 1), Overtime.TrySweep(Hospital, 1)));
            Statistics.ClaimRewards(Hospital, 1);
            Statistics.ClaimRewards(Hospital, 1);
        });
        Assert.Equal((10, 1), (keys, Overtime.GetUnLockedMaxStarIndex(Hospital)));

        BuyPass();
        BuyPass();
        Assert.Equal(20, keys);
        Tester.Do(() =>
        {
            Overtime.TrySweep(Hospital, 2);
            Statistics.ClaimRewards(Hospital, 2);
        });
        Assert.Equal(50, keys);
    }

    /// <summary>
    /// With nothing to collect, the list opens at the first episode whose star is missing. A
    /// waiting chest at index 5 goes before it.
    /// </summary>
    [Fact]
    public void The_list_opens_on_a_chest_that_waits_before_a_star_that_was_never_won()
    {
        var episodes = All.Campaign().levelsOrderConfigs;
        Assert.Equal(0, Overtime.GetFirstRewardOrMission(episodes));
        Tester.Do(() => Statistics.TryMarkChallengeRewardToClaim(ChallengeStatisticModule.MakeDataKey(episodes[5].id, 1)));
        Assert.Equal(5, Overtime.GetFirstRewardOrMission(episodes));
    }

    [Fact]
    public void After_the_last_episode_the_ferry_sends_the_player_where_something_is_left_for_him()
    {
        using (var newcomer = new TestGame()) Assert.Null(newcomer.Get<IFurtherWork>().SuggestionKey);
        Assert.Equal("episode_next_overtime", Get<IFurtherWork>().SuggestionKey);
        // Star counts run from 1 up to and including DifficultySetSize. Wins are entered for the
        // last level of each episode, until Overtime has nothing left to offer and the suggestion
        // moves on to the dares.
        foreach (var episode in All.Campaign().levelsOrderConfigs)
            for (int stars = 1; stars <= EpisodeChallengeConfig.DifficultySetSize; stars++)
                Get<LevelPassStatisticModule>().OnLevelWin(episode.levels[^1], stars, silence: true, EpisodeType.None);
        Assert.Equal("episode_next_dare", Get<IFurtherWork>().SuggestionKey);
    }

    /// <summary>
    /// Double Dare draws one of the last three episodes that were won. Whoever can play it has won the fourth, so the first never comes.
    /// </summary>
    [Fact]
    public void Whom_a_dare_is_about_comes_in_every_episode_that_it_can_be_drawn_for()
    {
        // Pairs each dare with the enemy tags it boosts, leaving out the tag that means all
        // enemies. The query then gathers the tags of the starting and later waves of each episode
        // and lists the pairs without a match, so a failure names the dare, the tag and the
        // episode.
        var about = All.GetAllOf<ChallengeProperty>().SelectMany(dare => dare.EnemyBoosters, (dare, foes) => (dare.Id, foes.Tag))
            .Where(pair => pair.Tag != EnemyTag.All).ToArray();
        (from episode in All.Campaign().levelsOrderConfigs.Where(episode => episode.episodeNumber > 1)
         let tags = episode.Stages.Select(stage => All.Get<SceneData>(stage.sceneName).levelData).OfType<BattleLevelData>()
             .SelectMany(level => level.StartSpawnData.Concat(level.LevelStagesData.Select(part => part.WaveData)))
             .SelectMany(wave => wave.EnemyTags).ToHashSet()
         from pair in about
         where !tags.Contains(pair.Tag)
         select $"{pair.Id} is about {pair.Tag}, and {episode.Id} has none").AssertNone();
    }

    [Fact]
    public void What_a_star_has_rolled_is_kept_for_its_episode()
    {
        // The one random reward serves all three stars, so differing results come from separate
        // rolls and not from differing configs.
        var random = new LevelingReward { rewards = [new(20, [All.Get<RewardsSet>("Coupons_Rewards")], shouldBeSaved: true)] };
        var config = new EpisodeChallengeConfig
        {
            Stars = [new(0, random), new(0, random), new(0, random)], LeastMight = 1, HealthExponent = 1, DamageExponent = 1,
        };
        var statistics = new ChallengeStatisticModule(
            new(), config, Dares, Get<RewardSaveModule>(), Get<RewardsApplier>(), Get<SavesManager>());
        string Look(int episode, int stars) => string.Join(", ", statistics.GetRewards(Game.Host.Scenes.Scope.Episode(episode), stars));

        string[] LookAtAll() => [Look(1, stars: 1), Look(1, stars: 2), Look(2, stars: 1)];

        // The first look rolls and the second must repeat it. Three distinct texts show that a
        // roll is kept per episode and per star, not shared between them.
        string[] seen = LookAtAll();
        Assert.Equal(3, seen.Distinct().Count());
        Assert.Equal(seen, LookAtAll());
    }

    [Fact]
    public void A_star_makes_the_foes_those_for_more_might_and_its_defeat_counts_for_nothing()
    {
        Enter(() => Overtime.TryStart(Hospital, stars: 1));
        var enemies = Get<EnemiesContainer>();
        // The list pattern also covers an empty container, so the wait lasts until there is a
        // first enemy and it is active.
        Tester.WaitUntil(() => enemies.GetAvailableEnemies is [{ IsActive: true }, ..]);
        var foe = enemies.GetAvailableEnemies[0];
        // Health is compared with the template's base value, so the range measures the raise by
        // the star alone.
        Assert.InRange(foe.Health!.MaxValue / foe.Template.enemyData.MaxHealth, 8, 11);

        LoseAndGoHome();
        Assert.Equal((0, false), (Get<PlayerDeathCounterModule>().GetAllDeathsCount(), Statistics.HasRewardToClaim));
        Assert.True(Windows.IsActive<EpisodeChallengeWindow>());
    }

    /// <summary>
    /// The episode brings a single difficulty of its own. It serves as the hardest, star 3, with
    /// its might of 5000, and the lower stars are worked out below it in rising order. Asking twice
    /// for star 2 must give the same object, not an equal new one.
    /// </summary>
    [Fact]
    public void An_episode_s_own_difficulties_count_however_few_and_so_does_their_might()
    {
        var own = new Leveling { leastMight = 5000 };
        var rule = All.Get<EpisodeChallengeConfig>();
        var episode = new EpisodeConfig { id = "Own", levels = Hospital.levels, leveling = [own] };
        Assert.Equal((own, 5000), (rule.LevelingOf(episode, 3), rule.MightFor(episode, 3)));
        Assert.Same(rule.LevelingOf(episode, 2), rule.LevelingOf(episode, 2));
        Assert.InRange(rule.MightFor(episode, 2), rule.MightFor(episode, 1) + 1, 4999);
    }

    [Fact]
    public void One_dare_may_be_off_and_the_episode_is_redrawn_once()
    {
        Assert.Equal((true, false), (Dares.TryFillChallenge(raiseEvent: false), Dares.TryFillChallenge(raiseEvent: false)));
        // Switching off the third property turns the first back on, because only one may be off at
        // a time.
        Dares.RemoveProperty(0);
        Dares.RemoveProperty(2);
        Assert.Equal([true, true, false], Dares.GetCurrentChallengeData().Properties.Select(data => data.isActive));

        Assert.Equal((true, false), (Dares.TryReroll(), Dares.TryReroll()));
        // A draw is random, so a single one could differ from the last by luck; twenty in a row
        // make a repeat likely to show.
        for (int draw = 0; draw < 20; draw++)
        {
            var before = Dares.GetCurrentChallengeData().Episode;
            Dares.PickRandomEpisode(raiseEvent: false);
            Assert.NotEqual(before, Dares.GetCurrentChallengeData().Episode);
        }
    }

    /// <summary>
    /// The win pays 10 keys in both cases. If the day ends during the battle, the stage falls back
    /// to 0 instead of staying at 2, but the payment still follows the dares that were on at the
    /// start.
    /// </summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void A_win_pays_the_dares_that_were_on_even_when_the_day_ended_meanwhile(bool dayEnds, int stageAfter)
    {
        BuyPass();
        Dares.ChangeStageAndReFill(2);
        var played = Dares.GetCurrentChallengeData().Episode;
        Dares.RemoveProperty(1);
        // Counting starts after the pass was bought and the dares were filled, so only the keys of
        // the win are in the sum.
        CountKeys();
        Enter(Get<EndlessChallengeMode>().TryStart);
        Assert.True(Get<BattleRunData>().Entry.waveCapacityMultiplier >= 1.2f);
        if (dayEnds) Game.Later(TimeSpan.FromDays(1));

        Tester.WinRun();
        Tester.GoHome();
        Assert.Equal((10, stageAfter, false), (keys, Dares.GetCurrentStage(), Dares.WasChallengeFilled));
        Assert.True(Windows.IsActive<EndlessChallengeWindow>());
        // This part runs only while the day lasts: an episode that was won must not be drawn again
        // on the same day.
        for (int draw = 0; draw < 20 && !dayEnds; draw++)
        {
            Dares.ChangeStageAndReFill(0);
            Assert.NotEqual(played, Dares.GetCurrentChallengeData().Episode);
        }
    }
}
