namespace Tests.Game.Ads;

static class Answers
{
    /// <summary>Fails where waiting would hang: the game only moves when the test steps it.</summary>
    public static T Answer<T>(this Task<T> task) =>
        task.IsCompleted ? task.GetAwaiter().GetResult() : throw new TimeoutException("no answer yet");
}
