using Cheats;
using Data.Modes;
using Meta.EndlessChallenge;
using Meta.Locks;

namespace Modes;

sealed class DailyModesCheats(ArenaRushConfig arena, EndlessChallengeModule challenge, LocksResolver locks, CheatsVariables variables) : ICheats
{
    public void Register(CheatSheet sheet) => sheet.Section("Modes")
        .Variable(variables.MaxArenaNumber)
        .Action("All Arena Levels", OpenArenaLevels)
        .Variable(variables.ChangeEndlessChallengeStage)
        .Action("Rerandom Endless Challenge", () => challenge.ChangeStageAndReFill(variables.ChangeEndlessChallengeStage.Value));

    /// <summary>Whatever else waits for the same locks opens with them.</summary>
    void OpenArenaLevels()
    {
        foreach (var leveling in arena.EpisodeConfig.leveling.Take(variables.MaxArenaNumber.Value - 1))
            if (leveling.condition is { } condition) locks.ForceOpen(condition);
    }
}
