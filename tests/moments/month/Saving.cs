using System.Diagnostics;

namespace Moments;

/// <summary>What it costs to save every state of a player at once: on the frame, and until the disk has it.</summary>
public static class Saving
{
    const double MostOnTheFrame = 5, MostInAll = 50;
    const int Rounds = 21;

    /// <summary>
    /// A state that is written whether it has changed or not. SetChanged would not do, because some states track no changes.
    /// </summary>
    sealed class AlwaysWritten(IStateWrapper state) : IStateWrapper
    {
        public string TypeName => state.TypeName;
        public IState State => state.State;
        public string SerializedState => state.SerializedState;
        public string SavedText => state.SavedText;
        public bool HasUntrackedChange => true;

        public string TakeChange() => SerializedState;
    }

    /// <summary>`save`: a folder that `month` has kept of that day; it is left as it is. False when a median is too long.</summary>
    public static bool Measure(string content, string save, int day)
    {
        var life = new Life(content);
        List<(double Frame, double All)> times = [];
        life.CopyFrom(save);
        var troubles = life.PlaySitting(Month.NightOf(day), seed: 1, tester =>
        {
            var states = tester.Get<MetaCore>().States;
            Console.WriteLine($"{states.Count} states, {states.Sum(state => state.SerializedState.Length) / 1024} kB of text");
            for (int round = 0; round < Rounds; round++) times.Add(SaveEverything(tester));
        });
        life.End();
        troubles.ForEach(Console.WriteLine);

        double frame = Figure.Median(times.Select(time => time.Frame));
        double all = Figure.Median(times.Select(time => time.All));
        Console.WriteLine($"saving everything: {all:0.0} ms, of which {frame:0.0} on the frame (medians of {Rounds})");
        Console.WriteLine($"the first time: {times[0].All:0.0} ms, of which {times[0].Frame:0.0} on the frame");
        return troubles.Count == 0 && frame < MostOnTheFrame && all < MostInAll;
    }

    static (double Frame, double All) SaveEverything(Tester tester)
    {
        tester.Wait(0.1f);
        IStateWrapper[] states = [.. tester.Get<MetaCore>().States.Select(state => new AlwaysWritten(state))];

        var watch = Stopwatch.StartNew();
        var written = tester.Get<LocalSaveProvider>().Save(states);
        double frame = watch.Elapsed.TotalMilliseconds;
        return written.Result ? (frame, watch.Elapsed.TotalMilliseconds) : throw new InvalidOperationException("the save was refused");
    }
}
