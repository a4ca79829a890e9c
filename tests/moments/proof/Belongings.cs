/*
 * Finds out what an action brought a player, by comparing texts taken before and after it. Of cuts
 * each saved state into small parts and adds those of a current run, and Gained counts equal parts
 * on both sides. The two patterns decide what is ignored and where the text is cut.
 */
using System.Text.RegularExpressions;

namespace Moments;

/// <summary>All that a player has, and the run that he is in, in words that can be compared.</summary>
static partial class Belongings
{
    /// <summary>They change with any press.</summary>
    static readonly Type[] volatileStates = [typeof(OpenedWindowsTrackingState), typeof(SavesCounterState)];

    /// <summary>What the player has after `work`, and did not have before.</summary>
    public static string Gained(Tester tester, Action work)
    {
        // ToDictionary runs the lazy query now; without it the old state would be read only after
        // the work.
        var before = Of(tester).CountBy(part => part).ToDictionary();
        work();
        // Counting finds a second equal part too: once before and twice after is a gain. A changed
        // number also appears, as a new part, but losses do not.
        var more = Of(tester).CountBy(part => part).Where(part => part.Value > before.GetValueOrDefault(part.Key));
        return string.Join(", ", more.Select(part => part.Key).Order());
    }

    static IEnumerable<string> Of(Tester tester)
    {
        var scope = tester.Game.Scenes.Scope;
        var saved =
            from state in scope.TryGet<MetaCore>()?.States ?? []
            where !volatileStates.Contains(state.State.GetType())
            from part in Brackets().Split(TimesAndKeys().Replace(state.SerializedState, ""))
            select $"{state.State.GetType().Name} {part}";
        return scope.TryGet<BattleRunData>()?.Entry is { } run ? saved.Concat(PartsOf(run)) : saved;
    }

    static IEnumerable<string> PartsOf(RunEntry run) =>
    [
        $"a run in {run.levelsOrderConfig?.Id}, {run.starsCount}, {run.bossId}, {run.trainIndex}, {run.waveCapacityMultiplier}",
        .. run.enemyBoosters.SelectMany(foes => foes.Boosters).Concat(run.forAllEnemyBoosters).Concat(run.playerBoosters)
            .Select(booster => $"a run with {booster}"),
    ];

    /// <summary>
    /// Matches a quoted date with a time, or a key in lower-case hex: 8 digits, a dash and 27 more
    /// characters.
    /// </summary>
    [GeneratedRegex("\"\\d{4}-\\d\\d-\\d\\dT[^\"]*\"|[0-9a-f]{8}-[0-9a-f-]{27}")] private static partial Regex TimesAndKeys();
    [GeneratedRegex("[{}\\[\\],]+")] private static partial Regex Brackets();
}
