namespace Levels;

/// <summary>
/// The way out: it opens when the stage is won, pulls the loot to a hero who comes near, and leads to the next stage or the win screen.
/// </summary>
public sealed class ExitPoint : ProgressInteractionPointBase
{
    [Inject] readonly WinLoseController winLose = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly Level level = null!;
    [Inject] readonly RunProgress progress = null!;
    [Inject] readonly Node scene = null!;

    /// <summary>The name of its marker.</summary>
    [InScene<Body>] public string? viewPoint;
    /// <summary>The name of the DecorationOpener that opens with it.</summary>
    [InScene<DecorationOpener>] public string? decorationOpener;
    /// <summary>The marker pulses up to this size and back; without one it keeps still.</summary>
    public float? viewPointSizeUpValue;
    public float viewPointSizeUpTime = 0.3f, viewPointSizeDownTime = 0.6f;
    public Ease viewPointSizeUpEase = Ease.OutQuad;
    [InScene] public string[] gameObjectsToActivate = [], gameObjectsToDeactivate = [];
    public float forceCollectResourceDistance = 5, delayBetweenForceCollectCalls = 1;

    double openedAt, nextPullAt, totalHeal;
    int numberOfBoosters;

    public bool IsOpen { get; private set; }
    public override bool IsExit => true;

    /// <summary>
    /// Waits for gems that still fly to the hero, or they would stay behind, and for the choice of a card that they bring.
    /// </summary>
    protected override bool MustWait => !level.IsLastScenario
        && (Loop.TimeScale == 0 || scene.FindAll<GameResourceObject>().Any(loot => loot is { ActiveInTree: true, GameRes: null }));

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
        IsOpen = true;
        openedAt = Loop.RealTime;
        if (Find<Body>(viewPoint) is { } marker) ShowMarker(marker);
        Find<DecorationOpener>(decorationOpener)?.Open();
        Switch(gameObjectsToActivate, gameObjectsToDeactivate);
    }

    /// <summary>It no longer notices the hero.</summary>
    public void Deactivate() => IsOpen = false;

    protected override void Activate()
    {
        Deactivate();
        (string, object?)[] boosters = numberOfBoosters > 0 ? [("numberOfBoosters", numberOfBoosters)] : [];
        analytics.TrackEvent("ExitLevel",
        [
            .. boosters, ("Level", level.GetCurrentLevel()), ("HeroCurrentHp", Player.Health!.CurrentValue),
            ("TravelTime", (int)(Loop.RealTime - openedAt)), ("TotalHeal", (int)totalHeal),
        ]);
        winLose.Leave();
    }

    void ShowMarker(Body marker)
    {
        marker.Active = true;
        if (viewPointSizeUpValue is not { } size) return;
        var small = marker.Scale;
        var large = new Vector3(size);
        this.Sequence()
            .Append(this.Animate(viewPointSizeUpTime, t => marker.Scale = Vector3.Lerp(small, large, t), viewPointSizeUpEase))
            .Append(this.Animate(viewPointSizeDownTime, t => marker.Scale = Vector3.Lerp(large, small, t), Ease.InOutSine))
            .Loop(Repeat.Restart);
    }
}
