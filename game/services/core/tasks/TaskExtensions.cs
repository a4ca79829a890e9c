namespace Services;

/// <summary>Times are the loop's real time, so they go on in a pause, and a test that steps the loop steps them too.</summary>
public static class TaskExtensions
{
    public static async Task<(T1, T2)> WhenAll<T1, T2>(Task<T1> task1, Task<T2> task2)
    {
        await Task.WhenAll(task1, task2);
        return (task1.Result, task2.Result);
    }

    /// <summary>Counts whole milliseconds. Below 1 it does not wait at all.</summary>
    public static Task Delay(this Owner owner, float milliseconds) =>
        milliseconds < 1 ? Task.CompletedTask : owner.WaitReal((int)milliseconds / 1000f).AsTask();

    /// <summary>Hands the result to a callback, for callers that do not await.</summary>
    public static async void Then<T>(this Task<T> task, Action<T>? callback)
    {
        var result = await task;
        callback?.Invoke(result);
    }
}

public static class TaskTimeoutExtensions
{
    /// <summary>Whether the task ended in time, however it ended. It is never cancelled.</summary>
    public static async ValueTask<bool> EndsWithin(this Task task, Owner owner, TimeSpan timeout)
    {
        var loop = owner.Loop;
        double due = loop.RealTime + timeout.TotalSeconds;
        if (!task.IsCompleted) await owner.Until(() => task.IsCompleted || loop.RealTime >= due);
        return task.IsCompleted;
    }

    /// <summary>A task that is late or cancelled is logged, and counts as the default value. Its other faults pass through.</summary>
    public static async Task<T?> WithTimeout<T>(this Task<T> task, Owner owner, TimeSpan timeout, string? context = null)
    {
        if (await task.EndsWithin(owner, timeout) && !task.IsCanceled) return await task;
        owner.Loop.Log.Error($"{context ?? "Task"} timed out after {timeout.TotalSeconds:0}s");
        return default;
    }
}
