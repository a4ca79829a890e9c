namespace Moments;

/// <summary>What each episode took until it was won for the first time.</summary>
public sealed class CampaignLog
{
    /// <summary>Level and might are those that it began with, `Minutes` were played by its end.</summary>
    public sealed record Attempt(int Level, int Might, double Minutes, RunReport Report)
    {
        public override string ToString() =>
            $"{Level}/{Might} {(Report.Won ? "won" : $"lost in stage {Report.Stage}")} after {Minutes:0} min";
    }

    readonly Dictionary<string, List<Attempt>> tries = [];

    public void Note(string episode, Attempt attempt)
    {
        if (!tries.TryGetValue(episode, out var earlier)) earlier = tries[episode] = [];
        if (!earlier.Exists(before => before.Report.Won)) earlier.Add(attempt);
    }

    public void Print()
    {
        Console.WriteLine("\ntries, each with level/might at its start, and the minutes played by its end");
        foreach (var (episode, attempts) in tries) Console.WriteLine($"{episode,10}: {string.Join(", ", attempts)}");
    }
}
