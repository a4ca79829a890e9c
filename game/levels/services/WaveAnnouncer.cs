using Battle;
using Data.Episodes;
using Data.LevelData;

namespace Levels;

/// <summary>Lets each wave be seen and heard, and gives a boss its music.</summary>
sealed class WaveAnnouncer(Scope scope, Level level, UiWindowsManager windows, AudioPlayer sounds, BattleRunData run, TutorData tutor) : IStart
{
    const string BossMusic = "BossMusic_Loop";

    public void Start()
    {
        if (level.Data is BossLevelData) sounds.Prepare(BossMusic);
        scope.Listen<SpawnNewWaveEvent>(Announce);
        scope.Listen<BossSpawnedEvent>(_ => sounds.Music = BossMusic);
        scope.Listen<KillAllEnemyEvent>(_ => sounds.Music = level.Scene.levelMusic);
    }

    void Announce(SpawnNewWaveEvent wave)
    {
        if (wave.Data.IsBossWave) sounds.Music = BossMusic;
        if (wave.Data.showSwarmNotification || wave.Data.showAirdropNotification) return;           // those have banners of their own
        if (wave.Current == 1 && run.levelsOrderConfig == tutor.tutorLevels) return;                // the hint how to move stands there
        windows.Show<WaveBanner>().Announce(wave.Current, wave.Total, wave.Data.IsBossWave);
    }
}
