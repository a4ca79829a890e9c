/*
 * Listens to the account's events and answers them with unlocks or increments on
 * AchievementService. Unlock and Increment both look the achievement up through Find, and do
 * nothing while the service is not ready. Kills take a longer way: OnEnemyKilled only counts them
 * in pendingKills, SavePendingKills stores the count when a scene ends or the game is put aside,
 * and SendPendingKills reports it when an episode is passed.
 */
namespace Services.Achievements;

/// <summary>
/// Turns what happens in the game into the platform's achievements. The train and the dock's doors award theirs through Unlock.
/// </summary>
public sealed class AchievementSystem(Scope account, ServicesManager services, PreferencesProvider preferences, Log log) : IStart
{
    public const string
        AchievementTheFirstStep = "achievementTheFirstStep",
        AchievementDuctTapeDecides = "achievementDuctTapeFixesEverything",
        AchievementTheyDieToo = "achievementTheyDieToo",
        AchievementLastRefuge = "achievementLastRefuge",
        AchievementFistOfTheSurvivor = "achievementFistOfTheSurvivor",
        AchievementNonstopI = "achievementNonstopI",
        AchievementNonstopII = "achievementNonstopII",
        AchievementNonstopIII = "achievementNonstopIII",
        AchievementNonstopIV = "achievementNonstopIV",
        AchievementLastHope = "achievementLastHope",
        AchievementLimitUnlocked = "achievementLimitUnlocked",
        AchievementDidAnyoneCountIV = "achievementDidAnyoneCountIV";

    const string Prefix = "[AchievementSystem]", PendingKillsKey = "achievementPendingKills";
    const int Thousand = 1000;

    /// <summary>
    /// These take the raw number of kills, unlike AchievementDidAnyoneCountIV, which is counted in
    /// thousands.
    /// </summary>
    static readonly string[] killIncrementAchievements =
        ["achievementDidAnyoneCountI", "achievementDidAnyoneCountII", "achievementDidAnyoneCountIII"];

    static readonly string[] softCurrencyIncrementAchievements =
        ["achievementForARainyDayI", "achievementForARainyDayII", "achievementForARainyDayIII"];

    /// <summary>Kills beyond the last full thousand.</summary>
    readonly PrefsInt killsBeyondThousand = new(preferences, AchievementDidAnyoneCountIV);
    readonly PrefsInt savedKills = new(preferences, PendingKillsKey);

    /// <summary>Achievements sent since the account was loaded. The service repeats what the platform refuses, so once is enough.</summary>
    readonly HashSet<string> unlocked = [];

    /// <summary>Kills not reported yet. A kill must cost no time: they are stored when a scene ends or the game is put aside.</summary>
    int pendingKills;

    /// <summary>
    /// Looked up anew at each use, so achievements begin to work as soon as the service reaches
    /// Success.
    /// </summary>
    AchievementService? Service => services.GetService<AchievementService>() is { State: ServiceState.Success } ready ? ready : null;

    void IStart.Start()
    {
        log.Info($"{Prefix} Initialize");
        // Takes up kills that an earlier run stored but did not report: with 40 stored, the next
        // kill makes 41.
        pendingKills = savedKills.Value;
        account.Listen<EpisodePassedEvent>(OnEpisodePassed);
        account.Listen<EnemyKilledEvent>(OnEnemyKilled);
        account.Listen<GameResourceCountChanged>(OnResourceChanged);
        account.Listen<ItemUpgradedEvent>(_ => Unlock(AchievementDuctTapeDecides));
        account.Listen<AccountProgressionTreeUpdatedEvent>(_ => Unlock(AchievementFistOfTheSurvivor));
        account.Listen<QuickBuffChosenEvent>(OnCardChosen);
        account.Listen<SceneEnding>(_ => SavePendingKills());
        account.Listen<GameAside>(_ => SavePendingKills());
    }

    public void Unlock(string achievementId)
    {
        // The service is tested before the id goes into unlocked. In the other order an unlock
        // that came too early would be marked as sent and not tried again.
        if (Service != null && unlocked.Add(achievementId)) Find("unlock", achievementId)?.Unlock().Then(null);
    }

    public void Increment(string achievementId, int increment) => Find("increment", achievementId)?.Increment(increment).Then(null);

    IAchievement? Find(string verb, string id)
    {
        if (Service is not { } service) return null;
        log.Info($"{Prefix} Try {verb} {id}");
        if (!service.TryGetAchievment(id, out var achievement)) log.Error($"{Prefix} Error: Achievement with id {id} not found");
        return achievement;
    }

    void OnEpisodePassed(EpisodePassedEvent e)
    {
        SendPendingKills();
        if (e.EpisodeId == "Hospital") Unlock(AchievementTheFirstStep);
    }

    void OnEnemyKilled(EnemyKilledEvent e)
    {
        if (e.EnemyUnit is { Tag: EnemyTag.Boss }) Unlock(AchievementTheyDieToo);
        pendingKills++;
    }

    void OnCardChosen(QuickBuffChosenEvent e)
    {
        if (e.Buff.isGold) Unlock(AchievementLimitUnlocked);
    }

    /// <summary>Only the whole thousands of a single gain count: many small ones never add up.</summary>
    void OnResourceChanged(GameResourceCountChanged e)
    {
        // A gain of 2500 coins counts as 2 and the other 500 are dropped; 999 or a loss counts as
        // nothing.
        if (e.Diff >= Thousand && e.Resource.Id == "Coins_Res")
            Service?.IncrementGroup(softCurrencyIncrementAchievements, e.Diff / Thousand);
        if (e.Grade is Grade.Legendary or Grade.Mythic or Grade.Legendary_Grade_1 or Grade.Legendary_Grade_2 or Grade.Legendary_Grade_3)
            Unlock(AchievementLastHope);
    }

    void SendPendingKills()
    {
        // Without a ready service the kills stay in pendingKills and wait for a later passed
        // episode.
        if (pendingKills <= 0 || Service is not { } service) return;
        service.IncrementGroup(killIncrementAchievements, pendingKills);
        // With 950 kills left over and 120 new ones the sum is 1070: one thousand is sent and 70
        // are kept for the next time.
        var (thousands, rest) = Math.DivRem(killsBeyondThousand.Value + pendingKills, Thousand);
        if (thousands > 0) Increment(AchievementDidAnyoneCountIV, thousands);
        killsBeyondThousand.Value = rest;
        // Must be zeroed before the save, which writes this field; otherwise kills already
        // reported would stay stored and, after a restart, be reported again.
        pendingKills = 0;
        SavePendingKills();
    }

    void SavePendingKills()
    {
        // An unchanged count skips the call to preferences.Save.
        if (savedKills.Value == pendingKills) return;
        savedKills.Value = pendingKills;
        preferences.Save();
    }
}
