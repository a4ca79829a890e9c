/*
 * Fills the Progress, Battle, Modes and Game pages, with actions that lead to ICheatService, the
 * loader, the pauses, the settings and the account's modules. The two talent tree variables are
 * tied both ways: ShowTalents copies the real progress into them, and their Changed events lead
 * through ForceTalents to an upgrade. That tie holds from Start to Dispose.
 */
namespace Cheats;

/// <summary>The console's pages for the basics of the game, in every scene. Features add their own.</summary>
sealed class LanternCheats(
    Scene scene, ICheatService cheats, CheatsVariables vars, PauseManager pauses, SceneLoader loader, BattleRunData run,
    AccountProgressionModule account, AccountProgressionTreeModule talents, IGameSettingsProvider settings)
        : ICheats, IPausable, IStart, IDisposable
{
    /// <summary>
    /// What this object last asked of the PauseManager, not whether the game as a whole is paused.
    /// </summary>
    bool isPausing;

    public void Start()
    {
        vars.AccountProgressionLevelFirst.Changed += OnFirstTreeSet;
        vars.AccountProgressionLevelSecond.Changed += OnSecondTreeSet;
    }

    public void Dispose()
    {
        // The variables live as long as the application, so a handler left here would keep this
        // object alive and upgrade talents through it after its scene has gone.
        vars.AccountProgressionLevelFirst.Changed -= OnFirstTreeSet;
        vars.AccountProgressionLevelSecond.Changed -= OnSecondTreeSet;
    }

    public void Register(CheatSheet sheet)
    {
        // Comes first, so the page opens with the real progress and not with the variables'
        // starting 0.
        ShowTalents();
        // Stars are kept within what a level can give, so 7 becomes 3. Negative experience becomes
        // 0 before the cast, as an unchecked -5 would turn into 4,294,967,295 - 4, a huge gain.
        sheet.Section("Progress")
            .Variable(vars.LevelStars).Variable(vars.MaxEpisodeNumber)
            .Action(
                "All Levels", () => cheats.UnlockAllEpisodes(Math.Clamp(vars.LevelStars.Value, 0, 3), false, vars.MaxEpisodeNumber.Value))
            .Variable(vars.AccountExp)
            .Action("Add Account Exp", () => account.AddExp((uint)Math.Max(0, vars.AccountExp.Value)))
            .Variable(vars.AccountProgressionLevelFirst).Variable(vars.AccountProgressionLevelSecond)
            .Variable(vars.AlwaysShowEpisodeLockAnimation);
        // The pause entry flips the flag and passes on the new value: the first press pauses, the
        // second lets go.
        sheet.Section("Battle")
            .Action("Finish Scenario", cheats.CompleteLevel)
            .Action("Level Up", cheats.LevelUp)
            .Action("Kill All Enemies", cheats.KillAllEnemies)
            .Action("Kill Self", cheats.KillSelf)
            .Action("Pause/Unpause", () => pauses.Pause(this, isPausing = !isPausing))
            .Variable(vars.Damage)
            .Action("Heal/Damage Player", () => cheats.HealOrDamageSelf(vars.Damage.Value))
            .Variable(vars.ImmortalityEnabled).Variable(vars.KillCountDisplayEnabled).Variable(vars.AllowBallisticAttackOnMouseClick);
        sheet.Section("Modes")
            .Variable(vars.LeaderboardPoints).Variable(vars.LeaderboardType)
            .Action("Add Leaderboard Points",
                () => cheats.ChangeLeaderboardPoints(vars.LeaderboardPoints.Value, vars.LeaderboardType.Value));
        sheet.Section("Game")
            .Action("Reload scene", Reload)
            .Variable(vars.Language).Action("Change Language", () => settings.Language = vars.Language.Value)
            .Variable(vars.PerfmeterEnabled).Variable(vars.AppVersionInEditor);
    }

    void Reload()
    {
        // In a battle the same scene starts again with the current run's data; anywhere else the
        // dock is loaded.
        if (scene is BattleScene battle) loader.RestartStage(battle.SceneName, run);
        else loader.LoadMeta();
    }

    void OnFirstTreeSet(int level) => ForceTalents(TreeType.First, level);
    void OnSecondTreeSet(int level) => ForceTalents(TreeType.Second, level);

    void ForceTalents(TreeType tree, int level)
    {
        // Stops the circle: ShowTalents sets the variables, which can raise Changed and lead back
        // here, but by then level and progress are equal.
        if (level == talents.GetProgress(tree)) return;
        talents.HackUpgrade(tree, level);
        // Shows what the tree has really reached. If a tester asks for 9 and the tree stops at 5,
        // the variable goes back to 5.
        ShowTalents();
    }

    void ShowTalents()
    {
        vars.AccountProgressionLevelFirst.Value = talents.GetProgress(TreeType.First);
        vars.AccountProgressionLevelSecond.Value = talents.GetProgress(TreeType.Second);
    }
}
