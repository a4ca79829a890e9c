namespace Meta.Tasks;

/// <summary>Counts for one task until it is disposed of: by its owner, or by itself when it completes.</summary>
public interface ITaskWrapper : IDisposable
{
    string TaskId { get; }
}

/// <summary>What joins a wrapper to its owner, who alone keeps the count, and to the game's events.</summary>
readonly record struct TaskLink(Func<int> ProgressGetter, Action<int> ProgressSetter, Action? OnComplete, EventBroker Events);

abstract class TaskWrapper(TaskBase task, TaskLink link) : ITaskWrapper
{
    readonly List<IDisposable> subscriptions = [];

    public string TaskId => task.Id;
    protected bool IsDisposed { get; private set; }
    protected int Target => task.neededCount;

    protected int Progress
    {
        get => link.ProgressGetter();
        set => link.ProgressSetter(value);
    }

    /// <summary>
    /// Compares exactly, so that a task that goes on counting completes only once. If a count jumps past its target, the owner notices it.
    /// </summary>
    protected virtual bool IsComplete => task.CountOf(Progress) == Target;

    protected bool HasReachedTarget => Target != TaskBase.OpenEnded && Progress >= Target;

    /// <summary>Begins to listen, and may complete at once.</summary>
    public abstract void Start();

    public void Dispose()
    {
        IsDisposed = true;
        foreach (var subscription in subscriptions) subscription.Dispose();
        subscriptions.Clear();
    }

    protected void Hold(IDisposable subscription) => subscriptions.Add(subscription);
    protected void Listen<TEvent>(Action<TEvent> handler) => Hold(link.Events.Listen(handler));

    protected void Add(int step)
    {
        if (step != 0 && !IsDisposed) Store(int.CreateSaturating((long)Progress + step));
    }

    protected void Store(int count)
    {
        Progress = count;
        CheckComplete();
    }

    protected void CheckComplete()
    {
        if (IsDisposed || !IsComplete) return;
        if (!task.keepTrackingProgressAfterCompletion) Dispose();
        link.OnComplete?.Invoke();
    }
}

abstract class TaskWrapper<TTask>(TTask data, TaskLink link) : TaskWrapper(data, link) where TTask : TaskBase
{
    protected TTask Data { get; } = data;
}

/// <summary>Counts one kind of event.</summary>
abstract class BaseWithSubscriptionTaskWrapper<TTask, TEvent>(TTask data, TaskLink link) : TaskWrapper<TTask>(data, link)
    where TTask : TaskBase
{
    public override void Start()
    {
        Listen<TEvent>(Handle);
        CheckComplete();
    }

    protected virtual bool Counts(TEvent e) => true;
    protected virtual int Step(TEvent e) => 1;

    protected virtual void Handle(TEvent e)
    {
        if (Counts(e)) Add(Step(e));
    }
}

/// <summary>Counts what the player has now, so its count can fall again.</summary>
abstract class RecountingTaskWrapper<TTask, TEvent>(TTask data, TaskLink link) : TaskWrapper<TTask>(data, link) where TTask : TaskBase
{
    protected sealed override bool IsComplete => HasReachedTarget;

    public override void Start()
    {
        Listen<TEvent>(_ => Store(Count()));
        Store(Count());
    }

    protected abstract int Count();
}
