namespace Services;

public enum DummyDelayTypes { None = 0, Network = 1, UserInput = 2, EditorButton = 100 }

/// <summary>A stand-in's yes or no: at once, after a delay, or when a tester presses a button in the console.</summary>
public sealed class DummyTaskResult(DummyDelays delays, DummyDelayTypes delayType = DummyDelayTypes.None)
{
    public sealed class TaskResult(int id, string? name, double startTime)
    {
        readonly TaskCompletionSource<bool> answer = new();

        public int Id => id;
        public string Name => name ?? $"{id}";
        public double StartTime => startTime;
        public Task<bool> Task => answer.Task;

        /// <summary>
        /// The first answer counts; the Try methods make later presses do nothing.
        /// </summary>
        public void Accept() => answer.TrySetResult(true);
        public void Decline() => answer.TrySetResult(false);
        public void Exception() => answer.TrySetException(new InvalidOperationException("DummyTaskResult"));
    }

    public List<TaskResult> Tasks { get; } = [];

    public async Task<bool> GetTask(string? name = null)
    {
        if (delayType == DummyDelayTypes.EditorButton) return await CreateTaskResult(name).Task;
        if (delayType != DummyDelayTypes.None) await GetDummyDelay();
        return true;
    }

    /// <summary>Waits in the same way, and gives `result` whatever the answer was.</summary>
    public async Task<T> GetTask<T>(string name, T result)
    {
        // The yes or no is dropped, but an exception chosen by the tester still reaches the
        // caller.
        await GetTask(name);
        return result;
    }

    /// <summary>
    /// Throws for None and EditorButton, which have no delay; GetTask handles both before it comes
    /// here.
    /// </summary>
    public Task GetDummyDelay() => delayType switch
    {
        DummyDelayTypes.Network => delays.Network(),
        DummyDelayTypes.UserInput => delays.UserInput(),
        _ => throw new ArgumentException(nameof(delayType)),
    };

    TaskResult CreateTaskResult(string? name)
    {
        // The id is the place in the shared list, so with two pending this becomes 3. It also
        // serves as the name when none is given.
        var result = new TaskResult(delays.Pending.Count + 1, name, delays.Now);
        Tasks.Add(result);
        delays.Pending.Add(result);
        return result;
    }
}
