using Data.Episodes;
using Engine.Files;

namespace Levels;

// How reports name the battle that is being played.
partial class Level
{
    [Inject] readonly PreferencesProvider preferences = null!;

    /// <summary>How many stages were ever begun on this machine.</summary>
    public int BattleNumber
    {
        get => preferences.Read(nameof(BattleNumber), 0);
        set => preferences.Write(nameof(BattleNumber), value);
    }

    /// <summary>"E-4_L-2_D-1" is the third level of episode 4 at difficulty 1.</summary>
    public string GetCurrentLevel()
    {
        if (run.episodeType == EpisodeType.GigaGrind && run.GetExtraData<GigaGrindBattleRunData>() is { } grind)
            return $"P_{grind.LevelNumber}_S-{grind.CurrentStage}";
        if (run.levelsOrderConfig is not { episodeNumber: var number }) return "NA";
        var (episode, index) = ($"{run.episodeType.ToString()[0]}-{number}", run.currentLevelDataIndex ?? 0);
        return run.episodeType switch
        {
            EpisodeType.BossRush => $"B_{run.idForAnalytics}_D-{number}",
            EpisodeType.SupplyRun or EpisodeType.ArenaRush => $"{episode}_L-{(LevelScenario as SetScenario)?.CurrentIndex ?? 0}",
            EpisodeType.GoldMine or EpisodeType.GemMine => run.episodeType.ToString(),
            EpisodeType.Mission => run.idForAnalytics,
            EpisodeType.EndlessChallenge => $"{episode}_L-{index}_Endless",
            _ => $"{episode}_L-{index}_D-{run.starsCount}",
        };
    }
}
