/*
 * Lets the pilot play each episode once per seed and prints a table of how the runs went. Print
 * spreads the seeds over threads; Play starts a separate game for each, with a Trial that enters
 * the episode and keeps the pilot's report.
 */
using Data.Episodes;

namespace Moments;

/// <summary>How hard the episodes are for the pilot, in typical gear and without revives.</summary>
public static class Balance
{
    /// <summary>One whole run of an episode.</summary>
    public sealed class Trial(int episode, int seed) : RunMoment(episode)
    {
        public RunReport? Report { get; private set; }

        public override void Play(Tester tester)
        {
            Enter(tester);
            Report = new Pilot(tester, seed).PlayRun();
        }
    }

    public static void Print(string content, int seeds)
    {
        Console.WriteLine("episode          won   minutes   cards   lost in stage");
        foreach (var episode in new GameContent(content).Definitions.GetAllOf<EpisodeConfig>())
        {
            var runs = Enumerable.Range(1, seeds).AsParallel().Select(seed => Play(content, episode.episodeNumber, seed)).ToList();
            var won = runs.FindAll(run => run.Won);
            // Average throws on an empty list, so an episode without a win shows zeros. Minutes
            // and cards count won runs only.
            var (minutes, cards) = won.Count == 0 ? (0, 0) : (won.Average(run => run.Seconds) / 60, won.Average(run => run.Cards));
            string lost = string.Join(' ', runs.Where(run => !run.Won).Select(run => run.Stage).Order());
            Console.WriteLine($"{episode,-14} {won.Count,2}/{seeds,-2} {minutes,9:0.0} {cards,7:0.0}   {lost}");
        }
    }

    static RunReport Play(string content, int episode, int seed)
    {
        var trial = new Trial(episode, seed);
        trial.Start(content, game =>
        {
            // Goes to the error stream, apart from the table, and names the run because several
            // play at once.
            game.Loop.Log.Written += line => { if (line.Kind == LogKind.Error) Console.Error.WriteLine($"episode {episode}, seed {seed}: {line.Text} {line.Error}"); };
            trial.Play(new(game));
        }, new("--seed", $"{seed}"));
        // Trial.Play sets the report as its last step, so it is there once the run has come to its
        // end.
        return trial.Report!;
    }
}
