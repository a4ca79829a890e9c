namespace Battle;

/// <summary>Decides where the next shot of one weapon goes.</summary>
public abstract class AttackDirectionBehaviour(Unit owner, BaseWeaponCharacteristics weaponCharacteristics)
{
    protected Unit Owner => owner;
    protected BaseWeaponCharacteristics WeaponCharacteristics => weaponCharacteristics;

    public abstract Unit? AttackTarget { get; }

    /// <summary>There is something to shoot at.</summary>
    public abstract bool TryFindAttackDirection();

    /// <summary>Takes what was found for this shot, and moves on to the next.</summary>
    public abstract bool TryUpdateAttackDirection();

    public virtual void ResetAttackDirection() { }
    public virtual void Tick(float deltaTime) { }

    /// <summary>Finds a direction and takes it, before each further shot of one attack. False ends the attack.</summary>
    public bool TryAdvance()
    {
        if (!TryFindAttackDirection()) return false;
        TryUpdateAttackDirection();
        return true;
    }
}
