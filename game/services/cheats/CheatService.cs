/*
 * Carries out the testers' shortcuts on the real game objects. Cheats for a fight find their
 * target through InFight in the scope of the current scene, and end without effect when it gives
 * null. Progress cheats write wins and starts into the statistics modules, or publish an event on
 * the account's scope for each mode to act on. Targets are looked up on each call, since this
 * service belongs to the account and outlives single scenes.
 */
namespace Cheats;

public sealed class CheatService(
    Scope account, Scenes scenes, DefinitionsProvider definitions, LevelPassStatisticModule wins, EpisodeStartStatisticModule starts,
    GameResourcesModule resources, SavesManager saves, SceneLoader loader, ServerManager server) : ICheatService
{
    const string DamageSource = "Suicide";
    const int DeadlyDamage = 1_000_000;

    public IReadOnlyList<EpisodeConfig> EpisodeConfigs => definitions.GetAllOf<EpisodeConfig>();
    public IReadOnlyList<WeaponDataConfigBase> WeaponConfigs => definitions.GetAllOf<WeaponDataConfigBase>();
    public IReadOnlyList<EpisodeConfig.LevelData> Levels => [.. EpisodeConfigs.SelectMany(episode => episode.levels)];
    public IReadOnlyList<string> Weapons => [.. WeaponConfigs.Select(weapon => weapon.Id)];
    public IReadOnlyList<string> GameResIds => ResourceIds(items: false);
    public IReadOnlyList<string> ItemsIds => ResourceIds(items: true);
    /// <summary>
    /// Anything but a battle counts, even having no scene at all.
    /// </summary>
    public bool IsMeta => scenes.Scene is not BattleScene;

    public bool SaveEnabled
    {
        get => !saves.disableSave;
        set => saves.disableSave = !value;
    }

    /// <summary>The episodes of the campaign, without those that only modes play, such as the boss meetings.</summary>
    IEnumerable<EpisodeConfig> Campaign => definitions.GetAllOf<EpisodesSet>()
        .Where(set => set.episodeType == EpisodeType.EpisodeDefault).SelectMany(set => set.levelsOrderConfigs);

    public void LevelUp()
    {
        // One point more than is missing, so the total goes past the threshold: with 40 left it
        // adds 41.
        if (InFight<ExperienceController>() is { } experience) experience.AddExp(experience.ExpToNextLevelLeft + 1);
    }

    public void KillSelf()
    {
        // HealOrDamageSelf ignores a hero who is not alive, so a beaten one is finished off
        // directly. A living one takes the deadly damage; outside a fight both ways do nothing.
        if (InFight<Player>() is { IsAlive: false } beaten) beaten.AutoKill(silently: false);
        else HealOrDamageSelf(-DeadlyDamage);
    }

    public void HealOrDamageSelf(int count)
    {
        if (InFight<Player>() is not { IsAlive: true } hero) return;
        // 0 counts as healing. Damage also needs a level whose fight is not over: -500 then hurts
        // by 500. The cast to double comes before the minus, so even the lowest int can be negated
        // without overflow.
        if (count >= 0) hero.Health!.SetHeal(count);
        else if (InFight<Level>() is { LevelScenario.IsFightOver: false })
            hero.Health!.SetDamage(new(-(double)count, DamageSource, DamageSource) { IsCritical = CriticalType.MultiCritical });
    }

    public void KillAllEnemies()
    {
        // The array is a copy, so the loop does not depend on the container while enemies die and
        // may leave it.
        foreach (var enemy in InFight<EnemiesContainer>()?.GetAvailableEnemies.Reverse().ToArray() ?? []) enemy.AutoKill(silently: false);
    }

    public void UnlockAllEpisodes(int starsCount, bool includeBosses, int maxEpisodeNumber)
    {
        foreach (var episode in includeBosses ? EpisodeConfigs : Campaign)
        {
            // The limit holds back the wins only. With a limit of 3, episode 5 is still started
            // and announced below, but not won; with 0 or -1 all are won.
            if (maxEpisodeNumber <= 0 || episode.episodeNumber <= maxEpisodeNumber)
            {
                wins.WinAllLevels(episode, starsCount);
                account.Get<EpisodePassStatisticModule>().OnEpisodeWin(episode.id, TimeSpan.FromHours(1));      // any real win beats it
            }
            starts.OnEpisodeStarted(episode.id);
            account.Publish(new EpisodeUnlockedByCheat(episode, starsCount));
        }
        // Comes after the loop, so the dock loads with the whole progress in place.
        loader.LoadMeta();
    }

    public void UnlockTrainEpisodes(int maxTrainNumber) => account.Publish(new TrainUnlockedByCheat(maxTrainNumber));
    public void UnlockArenaLevels(int maxArenaLevel) => account.Publish(new ArenaUnlockedByCheat(maxArenaLevel));
    public void GiveRes(string name, int count, Grade grade) => resources.Add(name, count, grade);
    public void LoadScene(string name) => loader.LoadSceneAfterBattle(new BattleScene(name));
    public void CompleteLevel() => InFight<Level>()?.LevelScenario.ForceFinish();
    /// <summary>
    /// The caller does not wait for the server. The token ties the request to the life of the
    /// account.
    /// </summary>
    public async void ChangeLeaderboardPoints(int count, string lbType) => await server.IncrementPoints(count, lbType, account.EndToken);

    /// <summary>
    /// Asks whether there is a battle first, so the scope is not searched for fight objects at the
    /// dock.
    /// </summary>
    T? InFight<T>() where T : class => IsMeta ? null : scenes.Scope.Get<T>();

    /// <summary>
    /// The type test binds tighter than ==, so its result is compared with `items`: true keeps
    /// unstackable items and chests, false keeps everything else. The ids come out sorted.
    /// </summary>
    string[] ResourceIds(bool items) =>
        [.. definitions.GetAllOf<GameResourceBase>().Where(one => one is IUnStackableItem or Chest == items).Select(one => one.Id).Order()];
}

public static class CheatedWins
{
    /// <summary>Wins each level once for every number of stars up to `mostStars`, without an event.</summary>
    public static void WinAllLevels(this LevelPassStatisticModule wins, EpisodeConfig episode, int mostStars)
    {
        // Every count from 0 up is recorded: `mostStars` 2 gives three wins for each level, with
        // 0, 1 and 2 stars. Below 0 there are none.
        foreach (var level in episode.levels)
            for (int stars = 0; stars <= mostStars; stars++) wins.OnLevelWin(level, stars, silence: true, EpisodeType.None);
    }
}
