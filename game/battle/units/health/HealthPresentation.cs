namespace Battle;

/// <summary>How a unit moves when it is hit or beaten.</summary>
public interface IAnimatorForHealth
{
    void PlayHitAnimation();
    void PlayDeathAnimation();
}

/// <summary>How a unit sounds when it is hit or beaten.</summary>
public interface ISoundPlayerForHealth
{
    void PlayHitSound();
    void PlayAcidHitSound();
    void PlayBrutalDeathSound();
    void PlayDeathSound();
}

/// <summary>The effects that fly off a unit when it is hit or bursts.</summary>
public interface IEffectPlayerForHealth
{
    void PlayHitEffect();
    void PlayBrutalHitEffect();
    void PlayAcidHitEffect();
}
