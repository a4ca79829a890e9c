/*
 * Measures two costs in one running game: what a kill takes when many tasks listen, and how long a
 * very long pass needs to open and scroll. Measure starts the first week's moment, closes the
 * pop-ups and runs both in turn. The extra tasks and the pass are made by hand here, and the
 * results are printed.
 */
namespace Moments;

sealed class QuestsFigure : Figure
{
    /// <summary>
    /// The printed texts name 200, 20 and 60 in words, so they must change along with these
    /// numbers.
    /// </summary>
    const int LiveTasks = 200, KillTasks = 20, PassLevels = 60;

    /// <summary>A pass twice as long as any that is shipped, with half of it open.</summary>
    sealed class LongPassWindow() : BattlePassWindowBase<LevelBattlePassLevelTemplate>("pass_level_title")
    {
        /// <summary>
        /// Has to be set in the callback of Show, because Pass hands it on unchecked.
        /// </summary>
        public IBattlePassModule Module { get; set; } = null!;

        protected override IBattlePassModule Pass => Module;
    }

    public override void Measure(string content) => new FirstWeekMoment().Start(content, game =>
    {
        var tester = new Tester(game);
        tester.CloseAllPopUps();
        MeasureKill(tester);
        MeasurePass(tester);
    });

    /// <summary>
    /// Measures a kill with 200 tasks on top of the game's own. The 4000 kills before that complete a step of the kills badge, which stays
    /// unclaimed.
    /// </summary>
    static void MeasureKill(Tester tester)
    {
        var events = tester.Get<EventBroker>();
        for (int i = 0; i < LiveTasks; i++)
        {
            // The first 20 tasks count kills but can't be completed by the 7000 published here, so
            // they go on listening. The other 180 wait for merges, which don't happen.
            TaskBase task = i < KillTasks ? new KillMonstersTask { neededCount = int.MaxValue } : new AnyMergeItemTask { neededCount = 9 };
            var state = new AdsFestivalState();
            new TaskList(tester.Get<TaskServices>(), [task], [], [], default) { Changed = state.SetChanged }.Start();
        }
        tester.Game.Scenes.Scope.Repeat<EnemyKilledEvent>(4000);
        var (seconds, bytes) = Cost(() => events.Publish(new EnemyKilledEvent()), times: 3000);
        Print("a kill heard by all lists and 200 more tasks, 20 of them about kills", $"{seconds * 1e6:0.00} µs, {bytes} bytes");
    }

    static void MeasurePass(Tester tester)
    {
        var card = tester.Get<LevelBattlePassConfig>();
        // Repeats the card's steps and numbers them from -30 to 29, so the lower half lies below
        // any account's level. With a card of 25 steps, i = 30 would copy step 5 as level 0.
        var steps = Enumerable.Range(0, PassLevels).Select(i => (Like: card.steps[i % card.steps.Count], Level: i - PassLevels / 2));
        // The steps are made anew, so that the game's own card keeps its levels.
        var config = new LevelBattlePassConfig
        {
            steps = [.. steps.Select(s => new Data.BattlePass.BattlePassStep
            {
                level = s.Level, free = s.Like.free, battlePass = s.Like.battlePass, superBattlePass = s.Like.superBattlePass,
            })],
            BattlePassShopData = card.BattlePassShopData,
            SuperBattlePassShopData = card.SuperBattlePassShopData,
        };
        var pass = new LevelBattlePassModule(
            new(), tester.Get<PassServices>(), config,
            tester.Get<Meta.AccountProgression.AccountProgressionModule>(), tester.Game.Scenes.Scope);
        ((IStart)pass).Start();

        double Frame() => Time(() =>
        {
            tester.Wait(1 / 60f);
            tester.Game.Canvas.Draw();
        });
        // The first frame is added, so that work the window leaves to its first update or drawing
        // counts too.
        double opening = Time(() => tester.Do(() => tester.Get<UiWindowsManager>().Show<LongPassWindow>(w => w.Module = pass))) + Frame();
        Print("a pass of 60 levels, opened for the first time, without painting", $"{opening * 1e3:0.0} ms");
        tester.Wait(1);
        tester.Find<Scroll>().ScrollTo(float.MaxValue, seconds: 2);
        // 120 frames of 1/60 s cover the two seconds of scrolling; the maximum shows a single
        // hitch that an average would hide.
        Print("its longest frame while it scrolls from end to end", $"{Enumerable.Range(0, 120).Max(_ => Frame()) * 1e3:0.0} ms");
    }
}
