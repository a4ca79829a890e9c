/*
 * Checks a missions config and reports the first fault as a message, which FindFault returns and
 * Validate throws. Stages are checked one by one first, then each distinct grade that they name.
 * Nothing is changed on the way, so the order only decides which message comes out.
 */
using static Data.Missions.MissionsConfig;

namespace Data.Missions;

/// <summary>Makes sure that every stage can draw a full display, and that every drawing can be placed.</summary>
public static class MissionsValidator
{
    public static void Validate(MissionsConfig config)
    {
        if (FindFault(config) is { } fault) throw new InvalidOperationException(fault);
    }

    /// <summary>The first one; null when all is well.</summary>
    public static string? FindFault(MissionsConfig config)
    {
        // Stages are sought by number, not by position, so the numbers must run from 0 to Count -
        // 1. A number used twice leaves another one missing and can't pass: 0, 1, 1 lacks 2.
        for (int number = 0; number < config.MissionStages.Count; number++)
            if (CheckStage(config, number) is { } fault) return fault;
        var grades = config.MissionStages.SelectMany(stage => stage.MissionRandomSettings).Select(entry => entry.Grade).Distinct();
        return grades.Select(grade => CheckGrade(config.Missions, grade)).FirstOrDefault(fault => fault != null);
    }

    static string? CheckStage(MissionsConfig config, int number)
    {
        var stages = config.MissionStages.Where(stage => stage.NumberOfStage == number).ToArray();
        if (stages.Length == 0) return $"MissionsConfig doesn't contain stage with number {number}";

        var entries = stages.SelectMany(stage => stage.MissionRandomSettings).ToArray();
        HashSet<Grade> grades = [];
        if (entries.FirstOrDefault(entry => !grades.Add(entry.Grade)) is { } duplicate)
            return $"Stage with number {number} has many {duplicate.Grade} grades, grades must be unique in stage!";

        // A grade without weight is never drawn, however many of it there may be.
        int sum = entries.Where(entry => entry.Weight > 0).Sum(entry => entry.MaxDropDownCount);
        // For a display of 4, weighted grades with limits 3 and 2 sum to 5 and pass. If the second
        // had weight 0, the sum would be 3 and the stage would fail.
        return sum >= MAX_MISSION_FOR_DISPLAY_COUNT
            ? null
            : $"sum dropCount {sum} of grades in stage with number {number} "
                + $"is less than max mission for display {MAX_MISSION_FOR_DISPLAY_COUNT}";
    }

    static string? CheckGrade(IReadOnlyList<Mission> missions, Grade grade)
    {
        // Keeps a mission if it has settings for the grade and excludes none of those kept before
        // it, so the order of the list matters. The kept ones must fill a whole display without
        // help from other grades.
        List<Mission> compatible = [];
        foreach (var mission in missions)
            if (mission.GetMissionSettings(grade) != null && !compatible.Exists(mission.Excludes)) compatible.Add(mission);
        if (compatible.Count >= MAX_MISSION_FOR_DISPLAY_COUNT) return null;
        return $"Current grade {grade} count in missions is less than max mission for display {MAX_MISSION_FOR_DISPLAY_COUNT}. "
            + $"Available missionTags: {string.Concat(compatible.Select(mission => mission.Tag + ";"))}";
    }
}
