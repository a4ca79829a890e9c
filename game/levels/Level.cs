/*
 * Chooses the stage's data and scenario and brings the stage to life. Data is fixed at
 * construction, the run's override going before the scene's own, while the scenario is resolved on
 * first use. Initialize then applies the power rule and the locks, boosts and registers the
 * enemies, and only after that starts the scenario. Enemies that are switched off at that time are
 * passed over and join later through WakeEnemy.
 */
namespace Levels;

/// <summary>The root of a stage, with the scene's objects below it. It decides what is played here, sets that up and starts it.</summary>
public sealed partial class Level(SceneData scene, BattleRunData run, Lazy<ScenarioResolver> scenarioResolver) : Body
{
    [Inject] readonly EnemiesContainer enemies = null!;
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly QuickBuffsController quickBuffs = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly ExtraItemTurretConfig turrets = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    /// <summary>
    /// Filled by the LevelScenario property. OnDestroy reads this field instead, so a level that
    /// was never started does not resolve a scenario just to dispose of it.
    /// </summary>
    ILevelScenario? levelScenario;

    public SceneData Scene => scene;
    public float playerSpeedMultiplier => scene.playerSpeedMultiplier;

    public BaseLevelData Data { get; } = run.CurrentLevelData?.overrideLevelData ?? scene.levelData;
    public ILevelScenario LevelScenario => levelScenario ??= scenarioResolver.Value.Resolve(Data);

    public bool IsLastScenario { get; } = run.Mode.IsLastStage(run);

    /// <summary>The cards offered at a level-up.</summary>
    public QuickBuffsSet? QuickBuffsSet => (Data as IQuickBuffsSetOverride)?.OverrideQuickBuffsSet ?? globals.defaultQuickBuffsSet;

    /// <summary>The object below which the pick-ups lie.</summary>
    public Node? Boosters => Children.FirstOrDefault(child => child.Name == "Boosters");

    /// <summary>
    /// Steps depend on each other: the power rule adds its boosters to the run before enemies
    /// receive the run's boosters, and the locks switch objects on or off before the active enemies
    /// are gathered.
    /// </summary>
    public void Initialize()
    {
        sounds.Music = scene.levelMusic;
        TryConsiderPowerRequirementAtStartOfEpisode();
        ActivationTransform();
        var boosters = new EnemyBoosterRule(run, quickBuffs, Data.EnemyStageBoosters, Data.ByStackLvlDependentEnemiesBoosters);
        foreach (var enemy in FindAll<Enemy>().Where(e => e.ActiveInTree).ToArray())
        {
            enemy.Initialize(null, boosters.For(enemy.Template.Tag), run.forAllEnemyBoosters);
            enemies.TryAddEnemy(enemy);
        }
        // Subscribed before Start, so that a set that finishes early is not missed.
        if (LevelScenario is SetScenario set) set.OnLocalFinished += () => ShowBuffs(set);
        LevelScenario.Start(this, Data, isSubScenario: false);
        TryShowExtraItemTurretChooseWindow();
    }

    /// <summary>Brings an enemy into play that waited in the scene, switched off.</summary>
    public void WakeEnemy(Enemy enemy)
    {
        // An enemy without Health has not been initialised yet. One that has is only switched on
        // and registered again.
        enemy.Active = true;
        if (enemy.Health == null) enemy.Initialize();
        enemies.TryAddEnemy(enemy);
    }

    protected override void OnDestroy() => levelScenario?.Dispose();

    void ActivationTransform()
    {
        // Without run data there is nothing to switch. A name that is not in the scene is logged,
        // and the stage goes on without it.
        foreach (var entry in run.CurrentLevelData?.transformActiveList ?? [])
            if (this.RecursiveFindChild(entry.TransformName) is { } found) found.Active = locks.IsUnlocked(entry.Lock);
            else Loop.Log.Error($"Объект -{entry.TransformName}- на сцене  не найден {scene.Id}");
    }

    /// <summary>Once in a run, at its start.</summary>
    void TryShowExtraItemTurretChooseWindow()
    {
        bool isFirst = run.Mode.OffersTurret && run.Mode.StageOf(run).Index <= 0;
        if (isFirst && turrets.TurretsData.Count > 0 && locks.IsUnlocked(turrets.OpenLock)) windows.Show<ExtraItemTurretChooseWindow>();
    }

    void ShowBuffs(SetScenario set)
    {
        // The index is tested first, since it may be negative and Current is then not to be read.
        // The cards are drawn when the window calls Buffs, not here.
        if (set.CurrentIndex >= 0 && set.Current.BuffsOnEnd is { } cards)
            windows.Show<ProgressionWindow>(
                w => w.SetParameters(new() { Buffs = () => quickBuffs.TakeThreeRandom(cards.quickBuffs), IsArena = true }));
    }
}
