namespace Services;

/// <summary>Lets one piece of work through at a time, in the order of their coming, however each ends.</summary>
public sealed class Gate
{
    Task last = Task.CompletedTask;

    public async Task<T> Pass<T>(Func<Task<T>> work)
    {
        var before = last;
        var mine = new TaskCompletionSource();
        last = mine.Task;
        try
        {
            await before;
            return await work();
        }
        finally { mine.SetResult(); }
    }
}
