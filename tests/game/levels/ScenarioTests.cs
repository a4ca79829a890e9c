/*
 * Plays short levels built from a few waves and checks how they progress, end, restart and pay.
 * stage.Play starts one level or a list of them, and may take an action that changes the run
 * before it begins, such as the one Timed makes. The tests then beat foes, knock the hero out or
 * let time pass, and read the result from the scenario's progress, the run's data and
 * stage.Finishes, which counts wins. Later tests cover the pit stop between fights, with its cards
 * and its shop, whose purchases last for the run.
 */
using Moments;
using static Tests.Game.Stages.Stage;

namespace Tests.Game.Stages;

public sealed class ScenarioTests : IDisposable
{
    readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The smallest level there is to win: its wave comes when no foe is left, which is so at the
    /// start. The number given to Wave is strength to spend and not a head count, though for these
    /// foes of strength 1 the two agree.
    /// </summary>
    BattleLevelData OneFidget => stage.Battle(WhenLeft(0, Wave(1)));

    /// <summary>
    /// Makes a start action that gives the run a time limit. "with" copies the entry and replaces
    /// only the finish rule, so whatever else was chosen stays. A revive then grants the critical
    /// time times its multiplier, 2 × 1.5 = 3 s.
    /// </summary>
    static Action<BattleRunData> Timed(int seconds, TimeOutCondition outcome) => run => run.Begin(run.Entry with
    {
        finishScenarioData = new FinishByTimerData
        {
            LevelDurationSec = seconds, CriticalTime = 2, MultiplierOnCritTimeAfterRevive = 1.5f, WhenTimerOutShould = outcome,
        },
    });

    [Theory]
    [InlineData(TimeOutCondition.Win, 1)]
    [InlineData(TimeOutCondition.None, 0)]
    [InlineData(TimeOutCondition.Lose, 0)]
    public void A_time_out_ends_as_its_rule_says(TimeOutCondition outcome, int finishes)
    {
        var timeOuts = stage.Record<TimeOutEvent>();
        stage.Play(OneFidget, Timed(3, outcome));
        Assert.Equal("00:03", stage.Scenario.ProgressData.Text);
        stage.Tester.WaitUntil(() => timeOuts.Count > 0, 4);
        // The scenario is finished under each of the three rules, but only Win counts as a finish.
        Assert.Equal((outcome, finishes, true), (timeOuts[0].TimeOutCondition, stage.Finishes, stage.Scenario.IsFinished));
        Assert.Equal(outcome == TimeOutCondition.Lose, stage.Get<UiWindowsManager>().IsActive<LoseScreen>());
        // After a win or a loss the hero can no longer be knocked out; under None the time-out
        // decides nothing, and she can still fall.
        stage.KnockOutHero();
        Assert.Equal(outcome != TimeOutCondition.None, stage.Hero.IsAlive);
    }

    [Fact]
    public void The_clock_shows_the_time_left_also_when_a_foe_falls_and_when_all_have()
    {
        stage.Play(stage.Battle(WhenLeft(0, Wave(2))), Timed(60, TimeOutCondition.Lose));
        for (int fallen = 0; fallen < 2; fallen++)
        {
            stage.Beat(1);
            // A time under ten minutes begins with 0, while a count of foes or waves such as "1/2"
            // would not. The second round checks the same once the level is won.
            Assert.StartsWith("0", stage.Scenario.ProgressData.Text);
        }
        Assert.True(stage.Scenario.IsFinished);
    }

    [Fact]
    public void After_a_time_out_there_is_one_more_chance_and_the_stage_can_still_be_won()
    {
        var timeOuts = stage.Record<TimeOutEvent>();
        stage.Play(OneFidget, Timed(1, TimeOutCondition.None));
        stage.Tester.WaitUntil(() => timeOuts.Count == 1);
        Assert.True(stage.Scenario.AllowRevive);
        // AddTimeAfterRevive belongs to the scenario with a timer, hence the cast. It sets 2 × 1.5
        // = 3 s on the clock and makes the finished scenario run again.
        stage.Tester.Do(((LevelScenarioWithTimer)stage.Scenario).AddTimeAfterRevive);
        Assert.Equal((3, false), (stage.Run.timeUntilFinish.TotalSeconds, stage.Scenario.IsFinished));
        stage.Tester.WaitUntil(() => timeOuts.Count == 2);
        Assert.False(stage.Scenario.AllowRevive);
        // The second time-out allows no further revive, but under None it isn't a loss either, so
        // beating the foe still wins.
        stage.Beat();
        Assert.Equal(1, stage.Finishes);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_beats_the_last_foe_in_the_last_second_has_won_only_after_a_revive(bool inSet)
    {
        stage.Play(inSet ? new LevelDataSet { LevelDataCollection = [new() { LevelData = OneFidget }] }
            : OneFidget, Timed(5, TimeOutCondition.Lose));
        var timeOuts = stage.Record<TimeOutEvent>();
        // The last foe falls while the time-out is being announced, so winning and losing meet in
        // the same moment.
        stage.Level.Listen<TimeOutEvent>(_ => stage.Enemies.GetAvailableEnemies[0].AutoKill(silently: true));
        stage.Tester.WaitUntil(() => timeOuts.Count == 1);
        stage.Tester.Wait();
        // The loss comes first: no win is counted and nothing is paid, although no foe is left.
        // Only the revive lets the win through, once. The row with a set checks that the wrapping
        // scenario keeps to this as well.
        Assert.Equal((0, false), (stage.Finishes, stage.Get<EpisodeRewards>().IsPaid));
        stage.Tester.Tap(stage.Tester.FindButton("MORE TIME"));
        stage.Tester.Wait();
        Assert.Equal((1, true), (stage.Finishes, stage.Get<EpisodeRewards>().IsPaid));
    }

    [Fact]
    public void The_countdown_rests_while_the_hero_is_down_and_carries_over_to_the_next_level()
    {
        stage.Play([OneFidget, OneFidget], Timed(60, TimeOutCondition.Lose));
        stage.KnockOutHero();
        stage.Tester.Wait(1.3f);
        // The hero falls before any time has gone, so the clock must still be at exactly 60 after
        // 1.3 s.
        Assert.Equal(60, stage.Run.timeUntilFinish.TotalSeconds);
        stage.ReviveHero();
        stage.Tester.Wait(3);
        stage.Beat();
        // Five seconds after the win must not count. Only the 3 s of play and the moment of the
        // beating do, which leaves 55 to 57; with these five the clock would be at 52 or less.
        stage.Stand(0, 0, 5);
        var left = stage.Run.timeUntilFinish;
        Assert.InRange(left.TotalSeconds, 55, 57);
        stage.Hero.Position = stage.Level.Find<ExitPoint>()!.Position;
        stage.AwaitNextScene();
        // An exact match: the next level takes over the time that was left and doesn't begin again
        // at 60.
        Assert.Equal(left, stage.Run.timeUntilFinish);
    }

    [Fact]
    public void A_boss_level_ends_with_its_last_boss_whoever_else_is_left()
    {
        // Twice the strength of one boss buys two of them, and the second wave adds two common
        // foes who are never beaten here.
        stage.Play(new BossLevelData
        {
            EnemyTemplates = stage.Foes, StartSpawnData = [Wave(stage.Foe("MatronNope").Strength * 2, EnemyTag.Boss), Wave(2)],
        });
        stage.Tester.WaitUntil(() => stage.Enemies.GetAvailableBosses.Count == 2);
        stage.Tester.Wait(0.1f);
        stage.Beat(1, enemy => enemy.Tag == EnemyTag.Boss);
        // Progress counts the bosses alone: one of two is 0.5, whatever the other foes do.
        Assert.Equal((0.5f, 0), (stage.Scenario.ProgressData.Progress, stage.Finishes));
        stage.Beat(1, enemy => enemy.Tag == EnemyTag.Boss);
        // The win clears away the foes who are left, so the count is 0 although nobody beat them.
        Assert.Equal((1f, 1, 0), (stage.Scenario.ProgressData.Progress, stage.Finishes, stage.Enemies.EnemiesCount));
    }

    [Theory, InlineData(7), InlineData(37), InlineData(101)]
    public void The_bar_of_a_boss_leaves_after_any_number_of_blows(int part)
    {
        stage.Play(new BossLevelData
        {
            EnemyTemplates = stage.Foes, StartSpawnData = [Wave(stage.Foe("MatronNope").Strength, EnemyTag.Boss)],
        });
        // Waits until the boss walks towards the target, so that the blows don't fall while he is
        // still appearing.
        stage.Tester.WaitUntil(() => stage.Enemies.GetAvailableBosses is [{ CurrentState: MoveToTargetAIState }]);
        var boss = stage.Enemies.GetAvailableBosses[0];
        // The blows are uneven on purpose, each 0.137 of the first larger than the one before, so
        // the health passes through values that aren't round. Together they ask for 8.055 parts:
        // about 8% of the health when a part is 1/101, 22% at 1/37, and more than all of it at
        // 1/7.
        for (int i = 0; i < 6; i++)
            stage.Tester.Do(() => boss.GetDamage(new(boss.Health!.MaxValue / part * (1 + i * 0.137), "test", null)));
        stage.Beat(1);
        stage.Tester.Wait(6);
        Assert.Empty(stage.Tester.Game.Canvas.FindAll<BossHealth>());
    }

    [Fact]
    public void A_boss_who_is_still_appearing_is_waited_for_and_gets_a_bar_below_which_the_countdown_stays()
    {
        // The same wave is used twice, at the start and again as a later stage of the level, so
        // two single bosses come one after the other.
        var boss = Wave(stage.Foe("MatronNope").Strength, EnemyTag.Boss);
        stage.Play(new BossLevelData { EnemyTemplates = stage.Foes, StartSpawnData = [boss], LevelStagesData = [After("4", boss)] },
            Timed(600, TimeOutCondition.Lose));
        // The first boss is beaten as soon as the second exists and is still appearing. A level
        // that looked only at bosses ready to fight would see none and end here.
        stage.Tester.WaitUntil(() => stage.Enemies.EnemiesCount == 2);
        stage.Beat(1);
        stage.Tester.Wait(7);
        Assert.Equal(0, stage.Finishes);
        var bar = stage.Tester.Find<BossHealth>().Children.OfType<Element>().Single();
        // With a limit of 600 s the clock reads 09 minutes by now, which tells it from the other
        // texts.
        var countdown = stage.Tester.Find<Text>(text => text.Value.StartsWith("09:"));
        Assert.Equal((true, 1, 1), (bar.Active, bar.Alpha, countdown.FindUp<Element>()!.Alpha));
        // Y grows upwards on the canvas, so the countdown must lie under the lower edge of the
        // bar, its centre less half its height.
        Assert.True(countdown.CanvasPosition.Y < bar.CanvasPosition.Y - bar.Size.Y / 2);
    }

    [Fact]
    public void A_restart_keeps_what_the_entry_chose_and_nothing_that_came_since()
    {
        var tougher = MoreHealth(1);
        stage.Play(new BattleLevelData
        {
            EnemyTemplates = stage.Foes, LevelStagesData = [WhenLeft(0, Wave(1))], CanRestartAfterDeath = true,
        }, run =>
        {
            // Timed goes first and the booster is added to the entry it left. Both steps copy the
            // current entry, so the second keeps the time limit of the first.
            Timed(60, TimeOutCondition.Lose)(run);
            run.Begin(run.Entry with { forAllEnemyBoosters = [tougher] });
        });
        var entry = stage.Run.Entry;
        // Given during the run and not by the entry, so the restart has to forget this second
        // copy.
        stage.Run.AddForAllBooster(tougher);
        // CanRestartAfterDeath makes a defeat load the stage anew, without a button to press.
        stage.KnockOutHero();
        stage.AwaitNextScene();
        // The entry is the very same object, the clock is full again and the booster counts once,
        // not twice.
        Assert.Same(entry, stage.Run.Entry);
        Assert.Equal("01:00", stage.Scenario.ProgressData.Text);
        Assert.Equal([(tougher, 1)], stage.Run.forAllEnemyBoosters);
    }

    [Fact]
    public void A_stage_that_loads_while_the_game_is_put_aside_waits_for_the_player()
    {
        stage.Tester.Do(() => stage.Get<SceneLoader>().LoadScene(new BattleScene()));
        // Put aside after the load is asked for and before the scene is there, so the pause has to
        // be in force when the new scene arrives.
        stage.Tester.Game.PutAside(true);
        stage.Tester.WaitForScene();
        Assert.True(stage.Get<PauseManager>().IsPause);
    }

    [Fact]
    public void An_endless_level_grows_by_cycles_and_is_won_by_lasting_even_after_a_revive()
    {
        var wave = new EndlessWaveData { waveCapacity = 1, enemies = [stage.Foe("Fidget")], endCycleNum = 3 };
        stage.Play(new EndlessBattleLevelData
        {
            growth = 2,
            LevelDurationSec = 5,
            levelStagesData = [new() { ConditionType = WaveStartConditionType.TimeDelay, ConditionValue = "0.5", WaveData = wave }],
        });
        Assert.Equal("00:04", stage.Scenario.ProgressData.Text);
        stage.Tester.Wait(3.6f);
        // Three cycles have come, with 1, 5 and 13 foes, and as none was beaten they add up to 19.
        Assert.Equal(1 + 5 + 13, stage.Enemies.EnemiesCount);
        stage.KnockOutHero();
        // This brings the time since the start to the full 5 s, but a hero who is down doesn't win
        // by lasting.
        stage.Tester.Wait(1.4f);
        Assert.Equal(0, stage.Finishes);
        stage.ReviveHero();
        stage.Tester.Wait(1.2f);
        stage.Tester.Do(stage.Scenario.ForceFinish);
        // However the end of the time and ForceFinish meet, exactly one win is counted and no foe
        // is left.
        Assert.Equal((1, 0), (stage.Finishes, stage.Enemies.EnemiesCount));
    }

    [Fact]
    public void A_set_plays_its_entries_in_turn()
    {
        var ended = stage.Record<StageEndedEvent>();
        stage.Play(new LevelDataSet
        {
            LevelDataCollection = [new() { LevelData = OneFidget }, new() { LevelData = stage.Battle(WhenLeft(0, Wave(2))) }],
        });
        stage.Beat();
        // Beating the first entry starts the second at once, in the same scene: its two foes are
        // already there, the progress is half, and no win is counted yet.
        Assert.Equal(((0.5f, "1/2"), 2, 0), (stage.Scenario.ProgressData, stage.Enemies.EnemiesCount, stage.Finishes));
        stage.Beat();
        Assert.Equal(((1f, "2/2"), 1), (stage.Scenario.ProgressData, stage.Finishes));
        // Each entry announces its own end, with its place in the set counted from 0.
        Assert.Equal([0, 1], ended.Select(e => e.stageIndex));
    }

    [Fact]
    public void Only_the_last_round_of_a_stage_has_a_last_wave()
    {
        var rounds = new LevelDataSet { LevelDataCollection = [new() { LevelData = OneFidget }, new() { LevelData = OneFidget }] };
        stage.Play([rounds, OneFidget]);
        // The first round has just one wave, which is the last of its own data, yet the banner
        // must not call it so, because another round follows in the same stage.
        Assert.Equal("stage_wave", Called());
        stage.Beat();
        Assert.Equal("stage_last_wave", Called());

        // Reads the key of the banner's text, so the check doesn't depend on the language.
        string? Called() => stage.Tester.Find<WaveBanner>().Find<Text>()!.Key;
    }

    [Fact]
    public void A_winning_time_out_ends_the_whole_set()
    {
        stage.Play(new LevelDataSet { LevelDataCollection = [new() { LevelData = OneFidget }, new() { LevelData = OneFidget }] },
            Timed(3, TimeOutCondition.Win));
        stage.Tester.Wait(4);
        // The time runs out during the first entry. It must win the whole set and not move on to
        // the second entry, whose foe would make the count 1.
        Assert.Equal((1, 0), (stage.Finishes, stage.Enemies.EnemiesCount));
    }

    [Fact]
    public void The_giga_grind_deals_its_drops_over_its_stages_and_adds_one_guest_to_each()
    {
        var drop = stage.Get<GigaGrindRewardsByGrade>()[Grade.Rare].Drop;
        var guest = stage.Foe("Snapper");
        // A probability of 1 makes the guest certain, and with one enemy to draw from it is sure
        // to be this one.
        var leveling = new GigaGrindLevelingData
        {
            Rewards = [new(Grade.Rare, 4, 4)], RandomEnemyProbability = 1, RandomEnemies = new() { Enemies = [new(guest, 1)] },
        };
        var plan = new GigaGrindPlan(leveling, LevelNumber: 7, ["Yard_Scene", "Yard_Scene"]);
        var level = stage.Battle(WhenLeft(0, Wave(3)));
        stage.Play([level, level], run => run.Begin(run.Entry with { episodeType = EpisodeType.GigaGrind, modeData = plan }));
        foreach (int carriers in new[] { 3, 2 })
        {
            // Four foes stand in each stage: three of the wave and the guest. Those who carry a
            // drop are known by having the settings of the Rare grade.
            Assert.Equal(
                (4, carriers), (stage.Enemies.EnemiesCount, stage.Enemies.GetAvailableEnemies.Count(enemy => enemy.DropSettings == drop)));
            // The second level is the last, so there is no next scene to wait for.
            if (stage.Run.currentLevelDataIndex == 1) break;
            stage.Beat();
            stage.Hero.Position = stage.Level.Find<ExitPoint>()!.Position;
            stage.AwaitNextScene();
        }
        Assert.Equal("P_7_S-1", stage.Level.GetCurrentLevel());
    }

    [Fact]
    public void A_pit_stop_offers_no_card_beyond_its_maximum()
    {
        QuickBuff once = stage.Def<QuickBuff>("10_Umbrella_QB"), more = stage.Def<QuickBuff>("12_Plaster_QB");
        var unit = stage.Def<PitStopLevelData>("PitStop_Level").angelData[0].unit;
        // The card with a maximum is the only one in the first slot and shares the third, so once
        // it is taken the first slot has nothing to offer and the third only the other card.
        var angel = stage.Put(new PitStopAngelUnit(new() { unit = unit, firstSlot = [once], thirdSlot = [once, more] }), 0, -8);
        stage.Tester.TakeCards("10_Umbrella");
        // The pick is random, so it is repeated: if both cards were still drawn with equal
        // chances, 20 picks would hardly ever miss the used-up one.
        for (int i = 0; i < 20; i++) Assert.All(angel.PickRandomBuffs(), card => Assert.Equal(more, card.Buff));
    }

    [Fact]
    public void A_pit_stop_is_finished_by_the_first_visit_and_its_shop_sells()
    {
        var resources = stage.Get<GameResourcesModule>();
        var coins = "Coins_Res";
        stage.Play([stage.Def<BaseLevelData>("PitStop_Level"), OneFidget], scene: "PitStop_Scene");
        // Tops the coins up, or down, to exactly 1000, whatever the account began with.
        stage.Tester.Do(() => resources.Add(coins, 1000 - resources.Count(coins)));
        double health = stage.Hero.Health!.MaxValue;
        var shop = stage.Level.Find<PitStopShopUnit>()!;
        stage.Stand(shop.Position.X, shop.Position.Z + 1.5f, 1);
        Assert.Equal(1, stage.Finishes);

        var socks = stage.Get<UiWindowsManager>().Get<UI.Shop.ShopWindow>()!.FindAll<PriceButton>().Last();
        stage.Tester.Tap(socks);
        // The second tap must buy nothing. One piece costs 600, so 400 coins are left, too few for
        // another, and the health rises by 10% once.
        stage.Tester.Tap(socks);
        Assert.Equal((400, Math.Round(health * 1.1)), (resources.Count(coins), stage.Hero.Health.MaxValue));
        stage.Tester.Back();
        // Closing the window ends the shop for this visit.
        Assert.False(shop.Alive);

        var angel = stage.Level.Find<PitStopAngelUnit>()!;
        Assert.Equal(3, angel.PickRandomBuffs().Distinct().Count());
        stage.Stand(angel.Position.X, angel.Position.Z, 1);
        // The visit to the angel opens its cards but adds no second finish: the shop had already
        // finished the level.
        Assert.Equal((true, 1), (stage.Get<UiWindowsManager>().IsActive<ProgressionWindow>(), stage.Finishes));
    }

    [Fact]
    public void A_kiosk_sells_no_meal_to_the_unhurt()
    {
        stage.Play([stage.Def<BaseLevelData>("PitStop_Level"), OneFidget], scene: "PitStop_Scene");
        var hero = stage.Hero;
        stage.Tester.Do(() => hero.AddEffect(MoreHealth(0.0007)));         // the maximum has a fraction now, and hit points have none
        var shop = stage.Level.Find<PitStopShopUnit>()!;
        stage.Stand(shop.Position.X, shop.Position.Z + 1.5f, 1);
        var goods = stage.Get<UiWindowsManager>().Get<UI.Shop.ShopWindow>()!;
        // Whole hit points can lie a fraction below the maximum, and this must not count as being
        // hurt, so only two goods are on offer.
        Assert.Equal(2, goods.FindAll<PriceButton>().Count(button => button.ActiveInTree));
        stage.Tester.Do(() => hero.Health!.SetHealth(hero.Health.MaxValue / 2));
        stage.Tester.Wait(1);
        // The open window follows the health: at half of it the meal joins the others without a
        // new visit.
        Assert.Equal(3, goods.FindAll<PriceButton>().Count(button => button.ActiveInTree));
    }

    [Fact]
    public void A_kiosk_sells_three_of_each_in_a_run_and_says_what_they_add_up_to()
    {
        var stop = stage.Def<BaseLevelData>("PitStop_Level");
        var resources = stage.Get<GameResourcesModule>();
        stage.Play([stop, stop, OneFidget], scene: "PitStop_Scene");
        stage.Tester.Do(() => resources.Add("Coins_Res", 5000 - resources.Count("Coins_Res")));
        double health = stage.Hero.Health!.MaxValue;
        var socks = EnterKiosk();
        // Four taps for three sales. The money would do for more, so it is the limit that stops
        // the fourth.
        for (int i = 0; i < 4; i++) stage.Tester.Tap(socks.Find<PriceButton>()!);
        AssertSoldOut();

        stage.Tester.Back();
        stage.Hero.Position = stage.Level.Find<ExitPoint>()!.Position;
        stage.AwaitNextScene();
        // A new scene has a new window, so the row is looked up again. AssertSoldOut reads this
        // variable and would otherwise look at the old row.
        socks = EnterKiosk();
        AssertSoldOut();

        ShopViewElement EnterKiosk()
        {
            var shop = stage.Level.Find<PitStopShopUnit>()!;
            stage.Stand(shop.Position.X, shop.Position.Z + 1.5f, 1);
            return stage.Get<UiWindowsManager>().Get<UI.Shop.ShopWindow>()!.FindAll<ShopViewElement>().Last();
        }

        void AssertSoldOut()
        {
            // Three pieces at 600 take 1800 of the 5000 coins and add 10% each to the health
            // measured before the first. The same numbers must hold at the second stop, since the
            // count belongs to the run and not to the shop.
            Assert.Equal((3200, Math.Round(health * 1.3)), (resources.Count("Coins_Res"), stage.Hero.Health!.MaxValue));
            Assert.Contains(socks.FindAll<Text>(), text => text is { ActiveInTree: true, Value: "So far: +30%" });
            Assert.True(socks.Grey);
        }
    }

    [Fact]
    public void A_kiosk_counts_only_what_it_sold_and_sells_nothing_in_vain()
    {
        var hero = stage.Hero;
        stage.Tester.Do(() => stage.Get<GameResourcesModule>().Add("Coins_Res", 1000));
        (BoosterEffectData Booster, string Expected)[] kinds =
        [
            (Speed(limit: 0), "3, So far: +30%"),
            (Speed(limit: 2), "1, So far: +10%"),
            (Speed(limit: 1), "0, "),
            (Speed(limit: 0, time: 0.1), "3, "),
            (new PierceBoosterData(), "0, "),
            (new InvulnerabilityBoosterData { time = 0.1f }, "3, "),
        ];
        foreach (var (booster, expected) in kinds)
        {
            var goods = new BuyableBoosterData { icon = "", booster = booster, price = new(stage.Def<GameResourceBase>("Coins_Res"), 1) };
            var row = stage.Get<ShopElementsFactory>().CreateShopElementFor(goods, "");
            stage.Tester.Do(() => hero.AddEffect(booster));         // as a card would
            int sold = 0;
            stage.Tester.Do(() => { while (row.TryBuy()) sold++; });
            stage.Tester.Wait();
            Assert.Equal(expected, $"{sold}, {row.ExtraInfo}");
        }

        static ParamModificatorBoosterData Speed(int limit, double time = 0) => new()
        {
            parameterType = ParamType.MoveSpeed, modificationType = ModificatorType.PctStack, value = 0.1,
            maxStackCount = limit, time = time,
        };
    }

    [Fact]
    public void Who_walks_between_teapot_and_kiosk_meets_one_after_the_other()
    {
        stage.Play([stage.Def<BaseLevelData>("PitStop_Level"), OneFidget], scene: "PitStop_Scene");
        var windows = stage.Get<UiWindowsManager>();
        var angel = stage.Level.Find<PitStopAngelUnit>()!;
        var shop = stage.Level.Find<PitStopShopUnit>()!;
        var between = (angel.Position + shop.Position) / 2;
        stage.Stand(between.X, between.Z, 1);
        Assert.Equal((true, false), (windows.IsActive<ProgressionWindow>(), windows.IsActive<UI.Shop.ShopWindow>()));

        stage.Tester.Tap(windows.Get<ProgressionWindow>()!.Cards[0]);
        stage.Tester.Wait(2);
        Assert.Equal((false, true), (windows.IsActive<ProgressionWindow>(), windows.IsActive<UI.Shop.ShopWindow>()));
    }
}
