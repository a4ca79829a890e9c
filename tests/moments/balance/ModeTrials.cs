/*
 * Measures how the typical pilot fares in single steps of each battle mode, on an account prepared
 * for that step. `Steps` pairs a name and a gear day with a delegate that starts the battle and
 * tells whether it began. A `Trial` readies the account in `Prepare`; `Play` then reads the might,
 * starts the step and lets a `Pilot` fight it out, leaving both results in `Report`. Where a
 * mode's `TryStart` takes no difficulty or stage, a Start helper sets it on the mode's module
 * beforehand.
 */
namespace Moments;

/// <summary>
/// One step of a mode. `Day` chooses the gear: mostly that of the day on which a typical player meets the mode, so it changes with the
/// mode's door. The mode's last step is played in the same gear.
/// </summary>
public sealed record ModeStep(string Name, int Day, Func<Scope, bool> Start)
{
    /// <summary>The first episode that the player has not won.</summary>
    public int Episode { get; init; } = 4;
}

/// <summary>The first and the last step of every mode, played by the typical pilot without revives.</summary>
public static class ModeTrials
{
    /// <summary>
    /// Building this table starts nothing, as the delegates run only inside `Trial.Play`. The first
    /// spread gives ten steps, five names in two grades each. "Double Dare 3" reads the stage count
    /// when it starts, so it stays the last stage if the config grows.
    /// </summary>
    public static readonly ModeStep[] Steps =
    [
        .. new[] { "Fragile", "Express", "Heavy", "Registered", "Bulk" }.SelectMany(name => new ModeStep[]
        {
            new($"{name} Common", 1, dock => StartMission(dock, name, Grade.Common)),
            new($"{name} Epic", 1, dock => StartMission(dock, name, Grade.Epic)),
        }),
        new("Express Rare", 1, dock => StartMission(dock, "Express", Grade.Rare)),
        new("Express Epic, day 4", 4, dock => StartMission(dock, "Express", Grade.Epic)),
        new("Express Common, day 8", 8, dock => StartMission(dock, "Express", Grade.Common)),
        new("Express Epic, day 8", 8, dock => StartMission(dock, "Express", Grade.Epic)),
        new("Express Common, day 21", 21, dock => StartMission(dock, "Express", Grade.Common)),
        new("Sports Day 1", 3, dock => StartArena(dock, 1)),
        new("Sports Day 3", 3, dock => StartArena(dock, 3)),
        new("Sports Day 3, day 11", 11, dock => StartArena(dock, 3)),
        new("Glitter Cellar", 4, dock => dock.Get<GemFarmMode>().TryStart()),
        new("Cleaning 1", 6, dock => StartGrind(dock, 1)),
        new("Cleaning 5", 6, dock => StartGrind(dock, 5)),
        new("Overtime E1 *", 8, dock => dock.Get<EpisodeChallengeMode>().TryStart(dock.Episode(1), stars: 1)),
        new("Overtime E12 ***", 8, dock => dock.Get<EpisodeChallengeMode>().TryStart(dock.Episode(12), stars: 3)),
        new("Double Dare 1", 11, dock => StartDare(dock, stage: 0)) { Episode = 12 },
        new("Double Dare 2", 11, dock => StartDare(dock, stage: 1)) { Episode = 12 },
        new("Double Dare 3", 11, dock => StartDare(dock, dock.Get<EndlessChallengeConfig>().Stages.Count - 1)) { Episode = 12 },
        .. RushTrials.Steps,
    ];

    public sealed record Outcome(int Might, RunReport Report);

    public sealed class Trial(ModeStep step, int seed) : Moment, ITrial<Outcome>
    {
        /// <summary>
        /// Null until `Play` has finished; a step that does not start throws and leaves it null.
        /// </summary>
        public Outcome Report { get; private set; } = null!;

        public override void Prepare(Scope account)
        {
            account.Reach(step.Episode);
            account.DressForDay(step.Day);
            account.Get<NoAdsModule>().Grant();
        }

        public override void Play(Tester tester)
        {
            tester.Wait(0.1f);
            // Read before the battle starts, so it is the might that the hero brings along.
            int might = tester.Get<MightModule>().GetCurrentMight().defaultMight;
            bool started = false;
            tester.Do(() => started = step.Start(tester.Game.Scenes.Scope));
            if (!started) throw new InvalidOperationException($"{step.Name} does not start");
            Report = new(might, new Pilot(tester, seed, Skill.Typical).PlayRun());
        }
    }

    static bool StartMission(Scope dock, string name, Grade grade) =>
        dock.Get<MissionMode>().TryStart(new(dock.Get<DefinitionsProvider>().Get<Mission>(name + "_Mission"), grade));

    static bool StartArena(Scope dock, int difficulty)
    {
        // Counts up from where the account stands, so `difficulty` is met only on an account at 1:
        // for 3 it increments twice, for 1 not at all.
        for (int i = 1; i < difficulty; i++) dock.Get<ArenaRushModule>().IncrementDifficulty();
        return dock.Get<ArenaRushMode>().TryStart();
    }

    static bool StartGrind(Scope dock, int difficulty)
    {
        var grind = dock.Get<GigaGrindModule>();
        // The argument is two less than the difficulty: 5 passes 3, and the guard keeps 1 from
        // passing -1. `SetDifficulty` below takes the number unshifted.
        if (difficulty > 1) grind.SetPassedAndGetRewards(difficulty - 2);
        grind.SetDifficulty(difficulty);
        return dock.Get<GigaGrindMode>().TryStart();
    }

    static bool StartDare(Scope dock, int stage)
    {
        // Stages count from 0 here, so "Double Dare 1" passes 0.
        dock.Get<EndlessChallengeModule>().ChangeStageAndReFill(stage);
        return dock.Get<EndlessChallengeMode>().TryStart();
    }
}
