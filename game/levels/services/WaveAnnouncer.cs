/*
 * Listens for waves, bosses and the death of all enemies, and answers with banners and a change of
 * music. The boss track starts with a boss wave or a boss's spawn, and gives way to the scene's
 * own music once all enemies are killed.
 */
namespace Levels;

/// <summary>Announces each wave with a banner, and plays the music of a boss.</summary>
sealed class WaveAnnouncer(Scope scope, Level level, RunProgress progress, UiWindowsManager windows, AudioPlayer sounds) : IStart
{
    const string BossMusic = "BossMusic_Loop";

    public void Start()
    {
        if (level.Data is BossLevelData) sounds.Prepare(BossMusic);
        scope.Listen<SpawnNewWaveEvent>(Announce);
        scope.Listen<BossSpawnedEvent>(Announce);
        scope.Listen<KillAllEnemyEvent>(_ => sounds.Music = level.Scene.levelMusic);
    }

    void Announce(BossSpawnedEvent spawned)
    {
        sounds.Music = BossMusic;
        windows.Show<UI.Battles.NotificationsWindow>().ShowBoss(spawned.Boss.Template);
    }

    void Announce(SpawnNewWaveEvent wave)
    {
        if (wave.Data.IsBossWave) sounds.Music = BossMusic;
        // These waves have banners of their own.
        if (wave.Data.showSwarmNotification || wave.Data.showAirdropNotification || wave.Data.IsBossWave) return;
        // Wave 3 of 3 is called the last only when no further round follows.
        windows.Show<WaveBanner>().Announce(wave.Current, wave.Total, isLast: wave.Current == wave.Total && !progress.HasMoreRounds);
    }
}
