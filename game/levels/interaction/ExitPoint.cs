using Battle;
using Meta.StageProgress;

namespace Levels;

/// <summary>The way out: it opens when the stage is won, pulls the loot to a hero who comes near, and leads to the next stage or the win screen.</summary>
public sealed class ExitPoint : ProgressInteractionPointBase
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly SceneLoader sceneLoader = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly RunProgress progress = null!;

    /// <summary>The names of its marker and of what opens.</summary>
    public string? viewPoint, decorationOpener;
    public string[] gameObjectsToActivate = [], gameObjectsToDeactivate = [];
    public float forceCollectResourceDistance = 5, delayBetweenForceCollectCalls = 1;

    double openedAt, nextPullAt, totalHeal;
    int numberOfBoosters;

    public bool IsOpen { get; private set; }
    public override bool IsExit => true;

    protected override void Awake()
    {
        Listen<WeaponTakenEvent>(_ => numberOfBoosters++);
        Listen<EffectTakenEvent>(_ => numberOfBoosters++);
        if (level.LevelScenario is { IsFinished: true } and not MetaLevelScenario) ActivateExitPoint();
        else level.LevelScenario.OnFinished += ActivateExitPoint;
    }

    protected override void Start() => Player.Health!.OnValueChanged += (_, _, diff) => totalHeal += Math.Max(0, diff);

    protected override void Update(float dt)
    {
        if (!IsOpen || !Player.IsAlive || progress.IsChestComing) return;
        base.Update(dt);
        if (Dist >= forceCollectResourceDistance || Loop.GameTime < nextPullAt) return;
        nextPullAt = Loop.GameTime + delayBetweenForceCollectCalls;
        Publish(new ForceCollectResourceEvent());
    }

    public void ActivateExitPoint()
    {
        (IsOpen, openedAt) = (true, Loop.RealTime);
        if (Find<Node>(viewPoint) is { } marker) marker.Active = true;
        Find<DecorationOpener>(decorationOpener)?.Open();
        Switch(gameObjectsToActivate, gameObjectsToDeactivate);
    }

    protected override void Activate()
    {
        IsOpen = false;
        (string, object?)[] boosters = numberOfBoosters > 0 ? [("numberOfBoosters", numberOfBoosters)] : [];
        analytics.TrackEvent("ExitLevel",
        [
            .. boosters, ("Level", level.GetCurrentLevel()), ("HeroCurrentHp", Player.Health!.CurrentValue),
            ("TravelTime", (int)(Loop.RealTime - openedAt)), ("TotalHeal", (int)totalHeal),
        ]);
        DoExitAction();
    }

    void DoExitAction()
    {
        if (level.IsLastScenario) run.Mode.ShowVictory(level.Scope);
        else sceneLoader.LoadScene(new BattleScene(run.Mode.NextStage(run)));
    }
}
