namespace Levels;

/// <summary>Plays one of its sounds when it is switched on, unless it has only just done so.</summary>
public sealed class RandomSoundCreator : SceneBehaviour
{
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Random random = null!;

    [Names(Asset.Sound)] public string[] soundsName = [];
    public float soundBlockPlayTime = 0.075f;
    double blockedUntil;

    protected override void OnEnable()
    {
        if (soundsName.Length == 0 || Loop.GameTime < blockedUntil || random.Pick(soundsName) is not { Length: > 0 } sound) return;
        sounds.Play(sound, Position);
        blockedUntil = Loop.GameTime + soundBlockPlayTime;
    }
}
