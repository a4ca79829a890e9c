namespace Levels;

/// <summary>
/// The base of all scenarios with a goal. They live within the level, and finish only once, and only while the hero stands.
/// </summary>
public abstract class LevelScenarioBase : ILevelScenario
{
    [Inject] protected readonly BattleRunData battleRunData = null!;
    [Inject] protected readonly PlayerFinder playerFinder = null!;

    protected string progressText = "--";

    public event Action? OnProgressChanged;
    public event Action? OnFinished;

    public abstract bool UpdateProgressBar { get; }
    public abstract float Progress { get; }
    public virtual bool ShowProgressContainer => true;
    public virtual bool UpdateBulletTimer => false;
    public virtual bool AllowRevive => true;
    public StageState State { get; protected set; }
    public (float Progress, string Text) ProgressData => (Progress, progressText);

    protected Level Level { get; private set; } = null!;
    /// <summary>Owns the scenario's waits and subscriptions.</summary>
    protected Node Owner { get; } = new() { Name = "scenario" };
    protected bool IsSubScenario { get; private set; }
    protected bool IsGoalReached => State == StageState.Won;
    protected bool IsHeroAlive => playerFinder.P.IsAlive;
    /// <summary>The countdown belongs to the whole scene, so an entry of a set asks the set.</summary>
    bool IsRunTimedOut => Level.LevelScenario.State == StageState.TimedOut;

    public void Start(Level level, BaseLevelData data, bool isSubScenario)
    {
        Level = level;
        IsSubScenario = isSubScenario;
        level.Add(Owner);
        Begin(data);
    }

    public virtual (List<BoosterEffectData> Boosters, List<(BoosterEffectData Booster, int Count)> ForAll) GetLevelBoostersForEnemy(
        EnemyTemplate enemy) =>
        ([], []);

    public virtual void ForceFinish() => Finish();

    public virtual void Dispose() => Owner.Destroy();

    protected abstract void Begin(BaseLevelData data);

    /// <summary>Called just before OnFinished.</summary>
    protected virtual void OnGoalReached() { }

    /// <summary>
    /// If the hero is down or out of time, the stage is won only after a revive, or else it would be won and lost at once.
    /// </summary>
    protected async void Finish()
    {
        if (IsRunTimedOut) await Owner.Until(() => !IsRunTimedOut);
        if (State is StageState.Winning or StageState.Won) return;
        State = StageState.Winning;
        if (!IsHeroAlive) await Owner.Until(() => IsHeroAlive);
        State = StageState.Won;
        OnGoalReached();
        OnFinished?.Invoke();
    }

    protected void InvokeOnProgressChanged() => OnProgressChanged?.Invoke();

    protected void ShowProgress(string text)
    {
        progressText = text;
        InvokeOnProgressChanged();
    }

    protected WaveStartConditionCreator CreateConditions(bool forExtraWaves)
    {
        var scope = Level.Scope;
        var trigger = scope.Get<DefinitionsProvider>().GetAllOf<StartWaveTrigger>().First(t => t is StartExtraWaveTrigger == forExtraWaves);
        return new(Owner, scope.Get<EnemiesContainer>(), scope.Get<TriggersResolver>(), trigger);
    }

    protected static string ClockText(TimeSpan time) => $"{time.Minutes:00}:{time.Seconds:00}";
}
