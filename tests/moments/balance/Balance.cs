/*
 * Plays whole games without pictures, one for each seed, and prints tables of the results. Print
 * picks the method for a table and hands it a filter, `wanted`, which the method asks about its
 * row names. The table methods pass a factory of trials to Play, which runs them in parallel and
 * returns their reports. Most tables then go through Row, which sums up the reports in one line.
 */
using System.Collections.Concurrent;

namespace Moments;

/// <summary>Lets the pilot play over many seeds and prints how it fared. docs/balance.md says what the tables should show.</summary>
public sealed partial class Balance(string content, int seeds)
{
    /// <summary>Heroes are compared in this episode, because the gear for its might includes their first star.</summary>
    const int HeroesEpisode = 7;
    /// <summary>The first episode for which a player has both ultimate weapons.</summary>
    const int UltimatesEpisode = 9;

    /// <summary>
    /// Used to list the rows; the games themselves are started from `content`, one for each trial.
    /// </summary>
    readonly DefinitionsProvider definitions = new GameContent(content).Definitions;

    /// <summary>`only` chooses rows by parts of their names: those that have them all, or else any of them. False when none has.</summary>
    public bool Print(string table, string[] only)
    {
        bool hasRows = false;
        Action<Func<string, bool>> print = table switch
        {
            "episodes" => Episodes,
            "careers" => Careers,
            "weapons" => Weapons,
            "campaign" => Campaign,
            "ultimates" => Ultimates,
            "heroes" => Heroes,
            "cards" => Cards,
            "modes" => Modes,
            "offers" => Offers,
            _ => throw new UnknownWordException($"there is no table of {table}"),
        };
        // The strict pass comes first, and the loose one runs only if it found nothing. For the
        // parts "E05" and "E06" no row of `campaign` has both, so the second pass plays the rows
        // of either episode. Without parts, All is true for any row, and the whole table is
        // printed.
        print(row => Has(row, only.All(part => IsIn(part, row))));
        if (!hasRows) print(row => Has(row, only.Any(part => IsIn(part, row))));
        if (!hasRows) Console.WriteLine($"no row of {table} has {string.Join(" or ", only)}");
        return hasRows;

        static bool IsIn(string part, string row) => row.Contains(part, StringComparison.OrdinalIgnoreCase);

        // Besides answering, it notes that a row was found, which decides on the second pass and
        // on the result of Print. A table therefore has to ask for its rows through `wanted`.
        bool Has(string row, bool isWanted)
        {
            hasRows |= isWanted;
            return isWanted;
        }
    }

    void Episodes(Func<string, bool> wanted)
    {
        Heading("episode, skill");
        foreach (var episode in definitions.NumberedEpisodes())
            foreach (var skill in Skill.All.Where(skill => wanted($"{episode} {skill}")))
                Row($"{episode} {skill}", Play(seed => new Trials.Run(episode.episodeNumber, skill, seed)));
    }

    void Modes(Func<string, bool> wanted)
    {
        Heading("mode, typical (might)");
        foreach (var step in ModeTrials.Steps.Where(step => wanted(step.Name)))
        {
            var runs = Play(seed => new ModeTrials.Trial(step, seed));
            // The might in the row's name is taken from one run, so there must be at least one
            // seed.
            Row($"{step.Name} ({runs[0].Might})", runs.ConvertAll(run => run.Report));
        }
    }

    void Weapons(Func<string, bool> wanted)
    {
        Heading("episode 3, typical");
        foreach (var weapon in definitions.GetAllOf<WeaponDataConfig>().Where(weapon => wanted(weapon.Id)))
            Row(weapon.Id, Play(seed => new Trials.Run(3, Skill.Typical, seed, weapon.Id)));
    }

    /// <summary>
    /// How many runs each main weapon wins in the episodes after the third, in the gear for their might. Their crowds are denser and
    /// quicker, so a weapon that does well in the table `weapons`, which plays the third, can fall behind here.
    /// </summary>
    void Campaign(Func<string, bool> wanted)
    {
        foreach (var weapon in definitions.GetAllOf<WeaponDataConfig>())
        {
            // Episodes are filtered before they are played, so unwanted ones cost no time. ToArray
            // plays the rest once, although the result is read several times below. With 20 seeds
            // and 4 episodes the total is out of 80.
            var won = definitions.NumberedEpisodes().Select(episode => episode.episodeNumber)
                .Where(episode => episode > 3 && wanted($"{weapon.Id} E{episode:00}"))
                .Select(episode => (Episode: episode,
                    Count: Play(seed => new Trials.Run(episode, Skill.Typical, seed, weapon.Id)).Count(run => run.Won)))
                .ToArray();
            if (won.Length == 0) continue;
            Console.WriteLine($"{weapon.Id,-24} {won.Sum(row => row.Count),3}/{seeds * won.Length,-3} "
                + string.Concat(won.Select(row => $"  E{row.Episode:00} {row.Count,2}")));
        }
    }

    void Ultimates(Func<string, bool> wanted)
    {
        Heading($"episode {UltimatesEpisode}, typical");
        foreach (var weapon in definitions.GetAllOf<InventoryItemConfigBase>()
            .Where(item => item.EquipType == EquipType.UltimateWeapon && wanted(item.Id)))
            Row(weapon.Id, Play(seed => new Trials.Run(UltimatesEpisode, Skill.Typical, seed, weapon.Id)));
    }

    void Heroes(Func<string, bool> wanted)
    {
        Heading($"episode {HeroesEpisode}, typical");
        foreach (var hero in definitions.GetAllOf<Data.Skins.PlayerBaseData>().Where(hero => wanted(hero.Id)))
            Row(hero.Id, Play(seed => new Trials.Run(HeroesEpisode, Skill.Typical, seed, hero: hero.Id)));
    }

    void Cards(Func<string, bool> wanted)
    {
        // Gold cards drop out before `wanted` is asked, so naming one does not count as finding a
        // row.
        string[] ids = [.. definitions.GetAllOf<QuickBuff>().Where(card => !card.isGold && wanted(card.Id)).Select(card => card.Id)];
        if (ids.Length == 0) return;
        Console.WriteLine($"{"card",-24} seconds  damage taken");
        // The null in front plays the same stages without a card, as the line "none" to compare
        // the others with. It is there whatever the filter says.
        foreach (string? id in ids.Prepend(null))
        {
            var stages = Play(seed => new Trials.Card(id, seed));
            Console.WriteLine(
                $"{id ?? "none",-24} {stages.Average(stage => stage.Seconds),7:0} "
                + $"{stages.Average(stage => stage.HealthLost) * 100,11:0} %");
        }
    }

    void Careers(Func<string, bool> wanted)
    {
        foreach (var skill in Skill.All.Where(skill => wanted(skill.Name)))
        {
            var careers = Play(seed => new FirstHour.Trial(skill, seed));
            Heading($"{skill} (might)");
            // Tries from the fourth on share a row: tries 4, 5 and 9 all become "try 4+". The keys
            // are tuples, so rows are sorted by episode and then by try.
            foreach (var tries in careers.SelectMany(career => career.Runs)
                .GroupBy(run => (run.Episode, Try: Math.Min(run.Try, 4))).OrderBy(tries => tries.Key))
                Row($"E{tries.Key.Episode:00} try {tries.Key.Try}{(tries.Key.Try == 4 ? "+" : "")} ({tries.Average(run => run.Might):0})",
                    [.. tries.Select(run => run.Report)]);
            // The minutes are those of the careers in which it happened, and the count tells how
            // many did. A low average with "2 of 20" is thus rare rather than early for everyone.
            foreach (var first in careers.SelectMany(career => career.Firsts)
                .GroupBy(pair => pair.Key, pair => pair.Value).OrderBy(first => first.Average()))
                Console.WriteLine(
                    $"  minute {first.Average(),2:0} ({first.Min():0}-{first.Max():0}), {first.Count()} of {seeds}: {first.Key}");
            // The sum is divided by the number of seeds, not of careers that have the thing, so a
            // lack counts as zero: 30 held in one career of 10 prints as 3.
            var holdings = careers.SelectMany(career => career.Holdings).GroupBy(pair => pair.Key, pair => pair.Value);
            Console.WriteLine(
                $"  in the end: {string.Join(", ", holdings.Select(held => $"{held.Key} {held.Sum() / (double)seeds:0}"))}\n");
        }
    }

    static void Heading(string what) => Console.WriteLine($"{what,-24}   won   minutes  cards  lowest health  lost in stage");

    /// <summary>Minutes, cards and health are those of the runs that were won.</summary>
    static void Row(string name, List<RunReport> runs)
    {
        var won = runs.FindAll(run => run.Won);
        // Average throws on an empty list, so a row without a victory shows zeros.
        double Mean(Func<RunReport, double> of) => won.Count == 0 ? 0 : won.Average(of);
        // Defeats by stage: "3: 2" means that two runs were lost in stage 3.
        var lost = runs.Where(run => !run.Won).CountBy(run => run.Stage)
            .OrderBy(stage => stage.Key).Select(stage => $"{stage.Key}: {stage.Value}");
        Console.WriteLine($"{name,-24} {won.Count,3}/{runs.Count,-3} {Mean(run => run.Seconds) / 60,7:0.0} {Mean(run => run.Cards),6:0.0} "
            + $"{Mean(run => run.LowestHealth) * 100,12:0} %  {string.Join(", ", lost)}".TrimEnd());
    }

    /// <summary>
    /// Games differ in length, so without buffering a free thread takes the next seed instead of
    /// being stuck with a batch. Seeds run from 1 to `seeds`, but the reports come in no promised
    /// order, so an index does not tell the seed. Trials run side by side and must not share what
    /// they change.
    /// </summary>
    List<TReport> Play<TReport>(Func<int, ITrial<TReport>> make) =>
        [.. Partitioner.Create(Enumerable.Range(1, seeds), EnumerablePartitionerOptions.NoBuffering)
            .AsParallel().Select(seed => Play(make(seed), seed))];

    TReport Play<TReport>(ITrial<TReport> trial, int seed)
    {
        // A trial has to be a Moment as well, or this cast throws.
        var moment = (Moment)trial;
        moment.Start(content, game =>
        {
            // Hooked up before play begins. Errors go to the error stream with their seed, which
            // keeps them out of the tables and tells which game to repeat.
            game.Loop.Log.Written += line =>
            {
                if (line.Kind == LogKind.Error) Console.Error.WriteLine($"seed {seed}: {line.Text} {line.Error}");
            };
            moment.Play(new(game));
        }, new("--seed", $"{seed}"));
        // Read after Start has returned, since the report is filled in while the moment plays.
        return trial.Report;
    }
}
