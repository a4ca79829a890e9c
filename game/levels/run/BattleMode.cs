namespace Levels;

/// <summary>
/// How the runs of one kind differ from a plain episode. This class itself describes the plain episode; a mode overrides what differs, and
/// is added to the account with AddAs. Stages and end screens ask `run.Mode`, and do not check for a certain mode.
/// </summary>
/// <param name="drops">The source by which its drops grow with the player's progress; null: they do not grow.</param>
public class BattleMode(EpisodeType type, RewardSource? drops)
{
    public EpisodeType Type => type;
    public RewardSource? Drops => drops;

    /// <summary>False: its defeats do not count towards the locks that weaken an episode's foes after several defeats.</summary>
    public virtual bool CountsDefeats => true;

    /// <summary>A run begins with the choice of a turret, once turrets are unlocked.</summary>
    public virtual bool OffersTurret => true;

    /// <summary>The run's countdown is shown as a ring of bullets.</summary>
    public virtual bool ShowsBulletTimer => false;

    public virtual bool ShowsTrackAfterBoss => true;
    public virtual bool ShowsTrackInSetScenario => true;

    /// <summary>From this many time-outs in a stage on, no revive is offered.</summary>
    public virtual int TimeOutLimit => 2;

    public virtual bool PaysExperience(BattleRunData run) => run.starsCount < 1;

    /// <summary>The HUD shows the track of stages. Without it, their chests do not come either.</summary>
    public virtual bool ShowsTrack(BattleRunData run) => run.starsCount == 0;

    /// <summary>The index of the stage that is being played, -1 outside a run, and the number of stages.</summary>
    public virtual (int Index, int Count) StageOf(BattleRunData run) => run.CurrLevelData;

    /// <summary>True also for a scene that was opened outside a run.</summary>
    public virtual bool IsLastStage(BattleRunData run) =>
        run.levelsOrderConfig is not { } episode || run.currentLevelDataIndex == episode.levels.Count - 1;

    /// <summary>Moves the run on, and gives the scene to load.</summary>
    public virtual string NextStage(BattleRunData run)
    {
        run.currentLevelDataIndex++;
        return run.CurrentLevelData!.sceneName;
    }

    /// <summary>Null: the usual scenario for the class of the data.</summary>
    public virtual ILevelScenario? CreateScenario(BaseLevelData data) => null;

    /// <summary>What makes the foes of a stage as strong as they are.</summary>
    public virtual EnemyBoosterRule BoostersOf(BattleLevelData data, BattleRunData run, QuickBuffsController cards) =>
        new(run, cards, data.EnemyStageBoosters, data.ByStackLvlDependentEnemiesBoosters);

    /// <summary>Called when a stage is won, before the hero leaves it.</summary>
    public virtual void OnStageWon(Level level) { }

    /// <summary>How reports name the stage: "E-4_L-2_D-1" is the third level of episode 4 at difficulty 1.</summary>
    public virtual string Label(BattleRunData run, Level level) =>
        run.levelsOrderConfig == null ? "NA" : $"{EpisodeLabel(run)}_L-{run.currentLevelDataIndex ?? 0}_D-{run.starsCount}";

    /// <summary>How the summary of a defeat names the stage. A bonus level has no number.</summary>
    public virtual string StageTitle(BattleRunData run, Level level, ITexts texts)
    {
        string title = texts[level.Data.TitleLocalizationKey];
        return run.IsBonusLevel(run.CurrentLevelData) ? title : $"{StageOf(run).Index + 1}. {title}";
    }

    /// <summary>
    /// Called when the last stage is won, to note that and to pay for it, in the same save as the win and before the episode's own rewards.
    /// What is given here appears among the run's loot: `ApplyRewards` is enough, and `Grant` would show it twice.
    /// </summary>
    public virtual void OnRunWon(BattleRunData run) { }

    /// <summary>Called when the run may end here, although a revive can still follow: notes what counts either way.</summary>
    public virtual void OnPossibleDefeat(BattleRunData run) { }

    /// <summary>The hero has left the last stage. The way home follows.</summary>
    public virtual Task ShowVictory(Scope battle)
    {
        if (battle.Get<BattleRunData>().levelsOrderConfig == null) return Task.CompletedTask;
        return battle.Get<UiWindowsManager>().Show<WinScreen>().WaitForClaim();
    }

    public virtual DefeatSummary CreateDefeatSummary() => new SecondStateLoseScreen();

    /// <summary>Back at the dock: brings up the window from which the run began. Done when that has closed.</summary>
    public virtual Task Reopen(UiWindowsManager windows) => Task.CompletedTask;

    protected string EpisodeLabel(BattleRunData run) => $"{type.ToString()[0]}-{run.levelsOrderConfig?.episodeNumber}";

    /// <summary>The Label for modes whose levels are all played in one scene.</summary>
    protected string SetLabel(BattleRunData run, Level level) =>
        $"{EpisodeLabel(run)}_L-{(level.LevelScenario as SetScenario)?.CurrentIndex ?? 0}";
}

/// <summary>The modes by their kind. One that nobody has added plays like an episode.</summary>
public sealed class BattleModes(Lazy<IReadOnlyList<BattleMode>> modes)
{
    readonly Dictionary<EpisodeType, BattleMode> byType = [];

    public BattleMode this[EpisodeType type] => byType.TryGetValue(type, out var mode) ? mode : byType[type] = Find(type);

    BattleMode Find(EpisodeType type) => modes.Value.SingleOrDefault(mode => mode.Type == type) ?? new(type, RewardSource.EpisodeDefault);
}
