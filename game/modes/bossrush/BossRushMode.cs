namespace Modes;

public sealed class BossRushMode(BossRushModule module, MightModule might, TemporaryEventsModule schedules, BattleEntry battles)
    : BattleMode(EpisodeType.BossRush, RewardSource.BossRush)
{
    public override bool ShowsTrackAfterBoss => false;
    public override int TimeOutLimit => 1;

    /// <summary>False when the meeting is over, or this boss is not at it.</summary>
    public bool TryStart(BossConfig boss, int difficulty)
    {
        var entry = module.BossRushTemporaryEventConfig?.BossConfigsWithDelay.FirstOrDefault(entry => entry.BossConfig == boss);
        if (entry == null || module.IsResting || module.TryGetLockedTimeLeft(entry, out _)) return false;
        might.TrySaveBossMight(boss.Id);
        return battles.TryStart(new(Entry(boss, difficulty)) { OnBegun = () => module.SaveBossRushSettings(boss, difficulty) });
    }

    public override bool ShowsTrack(BattleRunData run) => false;

    public override string Label(BattleRunData run, Level level) =>
        $"B_{run.Entry.idForAnalytics}_D-{run.levelsOrderConfig?.episodeNumber}";

    /// <summary>The record is on the disk with the win, whatever happens on the way to the exit.</summary>
    public override void OnRunWon(BattleRunData run) => module.GetScoreStatisticWithSaveRecord();
    public override void OnPossibleDefeat(BattleRunData run) => module.GetScoreStatisticWithSaveRecord();

    public override Task ShowVictory(Scope battle) => battle.Get<UiWindowsManager>().Show<BossRushWinScreen>().WaitForClaim();

    public override DefeatSummary CreateDefeatSummary() => new BossRushSecondStateLoseScreen();

    /// <summary>
    /// Reopens the windows even if the meeting has ended meanwhile, as long as rewards wait there: the next event would clear them.
    /// </summary>
    public override Task Reopen(UiWindowsManager windows)
    {
        if (module.CurrentBossConfig is not { } boss || schedules.WasSceneRebooted && !module.HasRewardsWaiting(boss))
            return Task.CompletedTask;
        var choice = windows.Show<BossRushChooseWindow>();
        if (choice.Open) windows.Show<BossRushWindow>(w => w.SetParameters(boss));
        return choice.DisplayTask;
    }

    RunEntry Entry(BossConfig boss, int difficulty)
    {
        var entry = new RunEntry(Type, boss.EpisodeConfig)
        {
            mightType = module.GetMightType(),
            bossId = boss.Id,
            idForAnalytics = boss.Id,
        };
        foreach (var property in boss.BossRushProperties) entry = entry.Boosted(property.EnemyBoosters, property.PlayerBoosters);
        var chosen = boss.DifficultySettings[difficulty - 1];
        return entry.Boosted(chosen.EnemyBoosters, chosen.PlayerBoosters);
    }
}
