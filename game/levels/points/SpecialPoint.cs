/*
 * Switches a prepared set of objects and enemies, once per point. Awake lists the point with its
 * manager and hooks up the triggers that its flags choose. Those triggers, like a direct call, end
 * in Activate, where IsActivated lets only the first through.
 */
namespace Levels;

/// <summary>A switch of the scene that works once: at the finish, at a time-out, or when an enemy's behaviour asks for it.</summary>
public sealed class SpecialPoint : ScenePoint
{
    [Inject] readonly SpecialPointManager manager = null!;
    [Inject] readonly Level level = null!;

    [InScene] public string[] gameObjectsToActivate = [], gameObjectsToDeactivate = [];
    [InScene<Enemy>] public string[] enemiesToActivate = [], enemiesToKill = [];
    public bool activateOnScenarioFinish, activateOnTimerEnd;

    public bool IsActivated { get; private set; }

    protected override void Awake()
    {
        manager.Add(this);
        if (activateOnScenarioFinish) level.LevelScenario.OnFinished += Activate;
        if (activateOnTimerEnd) Listen<TimeOutEvent>(Handle);
    }

    /// <summary>
    /// The point leaves the list only here and not on being disabled, so a disabled point can still
    /// be found.
    /// </summary>
    protected override void OnDestroy() => manager.Remove(this);

    void Handle(TimeOutEvent _)
    {
        if (level.LevelScenario is LevelScenarioWithTimer { ShouldActivateSpecialPointsWhenTimeOut: true }) Activate();
    }

    public void Activate()
    {
        if (IsActivated) return;
        // Set before the switching, so that a call which comes back here while it runs does
        // nothing.
        IsActivated = true;
        Switch(gameObjectsToActivate, gameObjectsToDeactivate);
        foreach (var enemy in FindEach<Enemy>(enemiesToActivate)) level.WakeEnemy(enemy);
        foreach (var enemy in FindEach<Enemy>(enemiesToKill)) enemy.AutoKill(silently: false);
    }
}

public sealed class SpecialPointManager(Random random) : PointManager<SpecialPoint>(random);
