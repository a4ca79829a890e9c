namespace Episodes;

/// <summary>Leads to the dock in its present dressing, and a newcomer to the tutorial's levels first.</summary>
sealed class WayHome(
    TutorData tutor, LocksResolver locks, LevelPassStatisticModule wins, TutorialModule tutorials,
    IReadOnlyList<IDockDressing> dressings) : IWayHome
{
    public Scene Home() =>
        new HubScene(dressings.Select(dressing => dressing.SceneName).FirstOrDefault(name => name != null) ?? HubScene.Everyday);

    public bool TryLoadTutorial(SceneLoader loader)
    {
        if (locks.IsUnlocked(tutor.tutorCondition) || locks.IsUnlocked(tutor.tutorLvlsLock)) return false;
        int next = tutor.tutorLevels.levels.ToList().FindIndex(level => wins.WinCount(level, starsCount: 0) < 1);
        if (next >= 0) loader.LoadInFreshRun(tutor.tutorLevels, next, EpisodeType.EpisodeDefault);
        return next >= 0;
    }

    public void CheckForMetaTutorsComplete()
    {
        if (locks.IsUnlocked(tutor.tutorCondition)) tutorials.SetMainMetaTutorsCompleted();
    }

    /// <summary>
    /// Counts the tutorial as won. It asks for the win and not for the lock, because the testers' console opens locks only until the game
    /// ends.
    /// </summary>
    public void SkipTutorial()
    {
        if (wins.WinCount(tutor.tutorLvlsLock.lvlName, starsCount: 0) > 0) return;
        wins.OnLevelWin(tutor.tutorLvlsLock.lvlName, starsCount: 0, silence: true, EpisodeType.EpisodeDefault);
    }
}
