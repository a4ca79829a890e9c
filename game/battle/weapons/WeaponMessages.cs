namespace Battle;

/// <summary>The slot in which a unit carries a weapon.</summary>
public enum WeaponType { Main = 0, Special = 1, Ultimate = 2, Additional = 3 }

/// <summary>On the owner's bus, when the animation of an attack allows the shot.</summary>
public readonly record struct OnShoot(BaseWeaponCharacteristics Config, WeaponType WeaponType);

/// <summary>Moves the body of a unit that attacks.</summary>
public interface IAnimatorForAttack
{
    /// <summary>Completes when the animation allows the shot, which may be at once.</summary>
    ValueTask PlayAttackAnimation();
}

/// <summary>Plays the sounds of a unit that attacks.</summary>
public interface ISoundPlayerForAttack
{
    void PlayStartAttackSound();
    void PlayAttackSound(BaseWeaponCharacteristics config);
}

/// <summary>On the global bus: the hero has another weapon in this slot.</summary>
public readonly record struct WeaponUpdated(WeaponType WeaponType);
