namespace Battle;

/// <summary>What a unit sounds like: for each occasion a list of sounds, of which one is picked.</summary>
public sealed class UnitSounds
{
    [Names(Asset.Sound)] public string[] spawnSoundNames = [], roarSoundNames = [], moveSoundNames = [];
    [Names(Asset.Sound)] public string[] attackSoundNames = [], attackStartSoundNames = [], reloadSoundNames = [];
    [Names(Asset.Sound)] public string[] hitSoundNames = [], hitAcidSoundNames = [], deathSoundNames = [];
    [Names(Asset.Sound)] public string[]? brutalDeathSound;
    /// <summary>A hero's greeting when she is chosen.</summary>
    [Names(Asset.Sound)] public string[] enableCharacterSoundNames = [];
}

/// <summary>Plays a unit's sounds, and none of its lists twice in quick succession: a spray on a swarm would be deafening.</summary>
public class UnitSoundPlayer(UnitSounds sounds) : BodyPart, ISoundPlayerForAttack, ISoundPlayerForHealth
{
    const float SoundBlockPlayTime = 0.075f;

    [Inject] readonly AudioPlayer soundPlayer = null!;
    [Inject] readonly Random random = null!;
    readonly Dictionary<IReadOnlyList<string>, double> blockedUntil = [];

    protected UnitSounds Sounds => sounds;

    public void PlayStartAttackSound() => TryPlayOneOfSounds(sounds.attackStartSoundNames);
    public void PlayAttackSound() => TryPlayOneOfSounds(sounds.attackSoundNames);
    public void PlayAttackSound(BaseWeaponCharacteristics? weapon) =>
        TryPlayOneOfSounds(weapon?.AttackSounds.Count > 0 ? weapon.AttackSounds : sounds.attackSoundNames);
    public void PlayReloadSound() => TryPlayOneOfSounds(sounds.reloadSoundNames);
    public void PlayHitSound() => TryPlayOneOfSounds(sounds.hitSoundNames);
    public void PlayAcidHitSound() => TryPlayOneOfSounds(sounds.hitAcidSoundNames);
    public void PlayDeathSound() => TryPlayOneOfSounds(sounds.deathSoundNames);
    public void PlayBrutalDeathSound() => TryPlayOneOfSounds(sounds.brutalDeathSound ?? sounds.deathSoundNames);
    public void PlayMoveSound() => TryPlayOneOfSounds(sounds.moveSoundNames);
    public void PlayRoarSound() => TryPlayOneOfSounds(sounds.roarSoundNames);
    public void PlaySpawnSound() => TryPlayOneOfSounds(sounds.spawnSoundNames);

    /// <summary>A clip may call for these by the names of its events.</summary>
    public void OnClipEvent(string what)
    {
        switch (what)
        {
            case "step": PlayMoveSound(); break;
            case "roar": PlayRoarSound(); break;
            case "reload": PlayReloadSound(); break;
            case "attack": PlayAttackSound(); break;
        }
    }

    protected void TryPlayOneOfSounds(IReadOnlyList<string> names)
    {
        if (names.Count == 0 || Loop.RealTime < blockedUntil.GetValueOrDefault(names)) return;
        var name = random.Pick(names);
        if (name == "") return;
        soundPlayer.Play(name, Body.WorldPosition);
        blockedUntil[names] = Loop.RealTime + SoundBlockPlayTime;
    }
}

public sealed class CharacterSoundPlayer(UnitSounds sounds) : UnitSoundPlayer(sounds)
{
    public void PlayEnableCharacterSound() => TryPlayOneOfSounds(Sounds.enableCharacterSoundNames);
}
