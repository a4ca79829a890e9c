namespace Meta.VisualTutorials;

/// <summary>The console's first page: the short ways to see all of the game.</summary>
sealed class DoorCheats(
    Scope scope, VisualTutorialsModule doors, TutorialModule tutorials, ICheatService cheats, AccountProgressionModule account,
    AccountPerLvlRewardsModule levelGifts, GlobalCurrencySettings currencies, SceneLoader loader) : ICheats, IStart
{
    /// <summary>No door needs a higher level, except those that also wait for a later day.</summary>
    const int HighLevel = 30;

    public void Start() => scope.Listen<EpisodeUnlockedByCheat>(_ => tutorials.SetMainMetaTutorsCompleted());

    public void Register(CheatSheet sheet) => sheet.Section(DebugConsole.FirstPage)
        .Action("Open All Doors", OpenAllDoors)
        .Action("Unlock Everything", UnlockEverything)
        .Action("Give Riches", GiveRiches)
        .Note("Open All Doors: every station and tab, for good.\n" +
            $"Unlock Everything: that, all episodes and level {HighLevel}.\nGive Riches: coins, crystals and energy.");

    void OpenAllDoors()
    {
        doors.OpenAllDoors();
        loader.LoadMeta();
    }

    void UnlockEverything()
    {
        while (account is { CurrentLevel: < HighLevel, ExpToNextLevelLeft: > 0 }) account.AddExp((uint)account.ExpToNextLevelLeft);
        while (levelGifts.CanClaimAnyRewards) levelGifts.GetRewards();      // or else each level would show its window
        doors.OpenAllDoors();
        cheats.UnlockAllEpisodes(starsCount: 0, includeBosses: false, maxEpisodeNumber: 0);
    }

    void GiveRiches()
    {
        cheats.GiveRes(currencies.softCurrency.Id, 1_000_000, Grade.Common);
        cheats.GiveRes(currencies.hardCurrency.Id, 50_000, Grade.Common);
        cheats.GiveRes(currencies.energyCurrency.Id, 500, Grade.Common);
    }
}
