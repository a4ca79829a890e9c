/*
 * Turns the account's game events into statistics events for the platform. Start attaches the
 * handlers only after it has found a GameStatsService, so they can rely on `stats`. Kills, bosses
 * and buffs add up over a battle and go out together when a level is passed, while merges are
 * gathered over one frame and a passed campaign episode is recorded at once.
 */
namespace Services.GameStats;

public static class GameStatEvents
{
    public static readonly GameStatEventRef
        BattleFinished = new("battleFinished"),
        EpisodePassed = new("episodePassed"),
        ItemsMerged = new("itemsMerged"),
        ProgressUpdate = new(GameStatsLimits.ProgressEventName);
}

/// <summary>Counts what the player does, for the platform's statistics. Without that service it does not even listen.</summary>
public sealed class GameStatsSystem(Scope account, ServicesManager services, AccountProgressionModule progression) : IStart
{
    GameStatsService stats = null!;
    int kills, bosses, buffs, merges, mergeGradeIndex;

    public void Start()
    {
        if (services.GetService<GameStatsService>() is not { } service) return;
        stats = service;
        account.Listen<EnemyKilledEvent>(OnEnemyKilled);
        account.Listen<QuickBuffChosenEvent>(_ => buffs++);
        account.Listen<ItemMergedEvent>(OnItemMerged);
        account.Listen<LevelPassedEvent>(OnLevelPassed);
        account.Listen<EpisodePassedEvent>(OnEpisodePassed);
    }

    void OnEnemyKilled(EnemyKilledEvent e)
    {
        if (e.Silently || e.EnemyUnit is not { Fraction: not (Fraction.Player or Fraction.Allies) } enemy) return;
        if (e.UnitDamageTag is Unit.AutoKillTag or Unit.HiddenSelfDestruction or DamageAreaHub.DamageAreaHubSourceName) return;
        // The two counts are independent: a boss that is also IsAliveEnemy raises both.
        if (enemy.Tag == EnemyTag.Boss) bosses++;
        if (enemy.IsAliveEnemy) kills++;
    }

    /// <summary>All merges of one frame make one event.</summary>
    async void OnItemMerged(ItemMergedEvent e)
    {
        // Stands before the return, so later merges of the frame still raise the grade. With
        // grades 2, 4 and 3 the first call waits, the others only add, and then one event says
        // merges 3, gradeIndex 4.
        mergeGradeIndex = Math.Max(mergeGradeIndex, (int)e.mergedGrade);
        if (++merges > 1) return;
        await account.EndOfFrame();
        stats.New(GameStatEvents.ItemsMerged).With("merges", merges).With("gradeIndex", mergeGradeIndex).Record();
        merges = mergeGradeIndex = 0;
    }

    void OnLevelPassed(LevelPassedEvent e)
    {
        bool campaign = e.EpisodeType == EpisodeType.EpisodeDefault;
        // Outside the campaign, a level without kills, bosses or buffs leaves no event and no
        // progress; a campaign level is recorded even with zeros.
        if (!campaign && kills + bosses + buffs == 0) return;
        stats.New(GameStatEvents.BattleFinished)
            .With("kills", kills).With("bosses", bosses).With("buffs", buffs)
            .With("levels", campaign ? 1 : 0).With("stars", e.StarsCount).With("mode", e.EpisodeType)
            .Record();
        kills = bosses = buffs = 0;
        stats.RecordProgress(progression.CurrentLevel);
    }

    void OnEpisodePassed(EpisodePassedEvent e)
    {
        if (e.type == EpisodeType.EpisodeDefault) stats.New(GameStatEvents.EpisodePassed).With("episodes", 1).With("mode", e.type).Record();
    }
}
