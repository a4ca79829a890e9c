/*
 * Adds a section of mode cheats to the cheat sheet, and does the work that two cheat events on the
 * account ask for. The arena action itself only calls the cheat service; levels are won when
 * ArenaUnlockedByCheat arrives, which is heard only after Start.
 */
namespace Modes;

sealed class DailyModesCheats(
    Scope account, CheatsVariables variables, ICheatService cheats, ArenaRushConfig arena, LevelPassStatisticModule wins,
    EndlessChallengeModule endless, ChallengeStatisticModule challenges, LocksResolver locks) : ICheats, IStart
{
    public void Register(CheatSheet sheet) => sheet.Section("Modes")
        .Variable(variables.MaxArenaNumber)
        .Action("All Arena Levels", () => cheats.UnlockArenaLevels(variables.MaxArenaNumber.Value))
        .Variable(variables.ChangeEndlessChallengeStage)
        .Action("Rerandom Endless Challenge", () => endless.ChangeStageAndReFill(variables.ChangeEndlessChallengeStage.Value));

    public void Start()
    {
        account.Listen<ArenaUnlockedByCheat>(OpenArenaLevels);
        account.Listen<EpisodeUnlockedByCheat>(MarkChallengeRewards);
    }

    /// <summary>Wins the levels, and forces their locks open. All else that waits for the same locks opens, too.</summary>
    void OpenArenaLevels(ArenaUnlockedByCheat e)
    {
        wins.WinAllLevels(arena.EpisodeConfig, e.MaxArenaLevel);
        // A MaxArenaLevel of 5 opens the conditions of the first four entries, passing over those
        // without one; 1 opens none.
        foreach (var leveling in arena.EpisodeConfig.leveling.Take(e.MaxArenaLevel - 1))
            if (leveling.condition is { } condition) locks.ForceOpen(condition);
    }

    void MarkChallengeRewards(EpisodeUnlockedByCheat e)
    {
        // Each number of stars has its own key, so a StarsCount of 3 marks 1, 2 and 3, and zero
        // marks nothing.
        for (int stars = 1; stars <= e.StarsCount; stars++)
            challenges.TryMarkChallengeRewardToClaim(ChallengeStatisticModule.MakeDataKey(e.Episode.id, stars));
    }
}
