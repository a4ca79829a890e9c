namespace Moments;

/// <summary>Brings a player forward without playing: events, locks and levels.</summary>
public static class Chores
{
    public static void Repeat<TEvent>(this Scope scope, int times, TEvent happened = default!)
    {
        for (int i = 0; i < times; i++) scope.Publish(happened);
    }

    public static void ForceOpen(this Scope account, string lockId) =>
        account.Get<LocksResolver>().ForceOpen(account.Get<DefinitionsProvider>().Get<Data.Locks.Lock>(lockId));

    /// <summary>Opens these doors, whatever their locks ask for.</summary>
    public static void OpenDoors(this Scope account, params string[] doors)
    {
        foreach (string door in doors)
            account.Get<LocksResolver>().ForceOpen(account.Get<DefinitionsProvider>().Get<VisualTutorialItem>(door + "_Door").@lock);
    }

    /// <summary>Closes windows until the main screen has been left alone for a while.</summary>
    public static void CloseAllPopUps(this Tester tester)
    {
        for (tester.Wait(2); !tester.Get<UiWindowsManager>().IsHudOnTop; tester.Wait(2)) tester.Back();
    }

    /// <summary>Five of the day's eight notes are done after it, and one more is begun.</summary>
    public static void DoMostOfADay(this Scope scope)
    {
        scope.Repeat<EnemyKilledEvent>(340);
        scope.Repeat(3, new LevelPassedEvent("E01_L1", 1, 0, EpisodeType.EpisodeDefault));
        scope.Repeat(3, new ItemMergedEvent(Grade.Uncommon));
        scope.Repeat(2, new MissionPassedEvent(Grade.Common));
        scope.Publish(new PatrolClaimedEvent(PatrolType.Default, []));
    }

    /// <summary>Raises the account to that level, and takes the gifts of all levels up to it.</summary>
    public static void BeOfLevel(this Scope account, int level)
    {
        var progression = account.Get<AccountProgressionModule>();
        while (progression.CurrentLevel < level)
            account.Get<GameResourcesModule>().Add("AccountProgressionExpRes", progression.ExpToNextLevelLeft);
        var gifts = account.Get<AccountPerLvlRewardsModule>();
        while (gifts.CanClaimAnyRewards) gifts.GetRewards();
    }
}
