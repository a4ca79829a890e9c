/*
 * Keeps what testers set in one object for the application, so it survives changes of scene and
 * account. LanternCheats puts the variables on its pages. Immortality and DevelopmentThrow read
 * theirs in each tick, so a switch works at once.
 */
namespace Cheats;

/// <summary>The console's variables, for the whole run. Only the console changes them, so without `--dev` all keep these values.</summary>
public sealed class CheatsVariables
{
    /// <summary>
    /// No range is enforced here; the readers do that. LanternCheats brings LevelStars into 0 to 3
    /// and counts a negative AccountExp as 0, and a MaxEpisodeNumber of 0 means no limit. It also
    /// overwrites the two Account Tree values with the real progress.
    /// </summary>
    public readonly CheatVariable<int>
        LevelStars = new("Unlock Level Stars", 0),
        MaxEpisodeNumber = new("Unlock Max EpisodeNumber", 0),
        MaxTrainNumber = new("Unlock Max TrainNumber", 0),
        MaxArenaNumber = new("Unlock Max ArenaNumber", 0),
        Damage = new("+Heal/-Damage to player", 500),
        AccountExp = new("Account Exp to add", 100),
        AccountProgressionLevelFirst = new("Account Tree 1", 0),
        AccountProgressionLevelSecond = new("Account Tree 2", 0),
        ChangeEndlessChallengeStage = new("Endless Challenge Stage To Change", 0),
        LeaderboardPoints = new("LeaderboardPoints to add", 0),
        AdsCount = new("Ads Count to add", 0);

    public readonly CheatVariable<bool>
        KillCountDisplayEnabled = new("Kill Count Display Enabled", false),
        ImmortalityEnabled = new("Immortality Enabled", false),
        PerfmeterEnabled = new("Perfmeter Enabled", false),
        AlwaysShowEpisodeLockAnimation = new("Always Show Episode Lock Animation", false),
        UnlockLevelsInTrain = new("Unlock all levels in Train", false),
        AllowBallisticAttackOnMouseClick = new("Allow Ballistic Attack OnMouse Click", false);

    public readonly CheatVariable<string>
        AppVersionInEditor = new("App Version In Editor", "0.1"),
        LeaderboardType = new("Leaderboard Type to add points", "");

    /// <summary>
    /// Choosing a value does not switch the game's language yet: the "Change Language" action
    /// copies it into the settings.
    /// </summary>
    public readonly CheatVariable<LanguageType> Language = new("Current language", LanguageType.en);
}
