namespace Battle;

/// <summary>How a unit moves when it is hit or beaten.</summary>
public interface IAnimatorForHealth
{
    void PlayHitAnimation();
    void PlayDeathAnimation();
}

/// <summary>How that sounds.</summary>
public interface ISoundPlayerForHealth
{
    void PlayHitSound();
    void PlayAcidHitSound();
    void PlayBrutalDeathSound();
    void PlayDeathSound();
}

/// <summary>What flies off it.</summary>
public interface IEffectPlayerForHealth
{
    void PlayHitEffect();
    void PlayBrutalHitEffect();
    void PlayAcidHitEffect();
}
