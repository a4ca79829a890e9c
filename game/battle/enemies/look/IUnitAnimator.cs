namespace Battle;

/// <summary>What an enemy, its weapon, its health and its mind ask of its body, without knowing the clips.</summary>
public interface IUnitAnimator : IAnimatorForAttack, IAnimatorForHealth
{
    float AttackSpeed { get; set; }
    /// <summary>A factor on the speed at which the feet keep up with the ground.</summary>
    float MoveSpeed { get; set; }

    /// <summary>The clip in the special slot: a loop stands in for idle and run, any other plays once. Null empties the slot.</summary>
    string? SpecialAnim { get; set; }

    /// <summary>Clips that are played in place of others, by name; null for none.</summary>
    IReadOnlyDictionary<string, string>? OverrideController { get; set; }

    bool HasAttackAnimation { get; }

    /// <summary>A clip that was started by its name has not reached its event yet.</summary>
    bool IsPlaying(string key);

    /// <summary>Starts the attack clip for its looks alone, unless it still runs.</summary>
    void KeepAttacking();

    void PlayMoveAnimation(bool isMoved);
    void PlayWalkAnimation(bool play);
    void PlayPreJumpAnimation();
    void PlayFallingAnimation(bool isFalling);
    void PlayLandingAnimation();
    void PlayGenericAnimation(string key);
    ValueTask PlayAWBAttackAnimation();
    ValueTask PlaySpawnAnimation();

    /// <summary>Forgets its last life.</summary>
    void Reset();
}
