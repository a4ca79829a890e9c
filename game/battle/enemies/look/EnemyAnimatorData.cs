namespace Battle;

/// <summary>
/// Which clips of its shape an enemy plays when; null where it has none. A clip that somebody waits for tells its deciding moment with
/// an event of its own name: "bite" when the teeth meet.
/// </summary>
public class EnemyAnimatorData
{
    public string idleKey = "idle";
    public string? spawnKey = "appear", moveAnimationKey = "run", hitAnimationKey = "hurt", deadAnimationKey = "pop";
    public string? walkKey, attackAnimationKey, awbAttackKey, onPreJumpKey, isJumpingKey, onEndJUmpKey;

    /// <summary>Metres a second that the feet cover when the move clip plays at its own speed; 0 for what has no feet.</summary>
    public float pace;

    /// <summary>What is seen and heard at the events of its clips.</summary>
    public Dictionary<string, ClipCue> cues = [];

    /// <summary>All clips that it names.</summary>
    public IEnumerable<string> Clips => new[]
    {
        idleKey, spawnKey, moveAnimationKey, hitAnimationKey, deadAnimationKey, walkKey, attackAnimationKey, awbAttackKey, onPreJumpKey,
        isJumpingKey, onEndJUmpKey,
    }.OfType<string>();

    public virtual IUnitAnimator Create(Enemy enemy, Model model) => new EnemyAnimator(enemy, model, this);
}

/// <summary>An effect and a sound for one event of a clip.</summary>
public sealed class ClipCue
{
    [Names(Asset.Effect)] public string? effect;
    [Names(Asset.Sound)] public string? sound;
    /// <summary>Relative to the enemy's feet.</summary>
    public Vector3 at;
    public float size = 1;
}

/// <summary>For the smallest of a swarm: the attack lands after a fixed time, whatever the clip says.</summary>
public sealed class InstancedEnemyAnimatorData : EnemyAnimatorData
{
    public float attackTime;

    public override IUnitAnimator Create(Enemy enemy, Model model) => new InstancedEnemyAnimator(enemy, model, this);
}

/// <summary>For enemies that hover.</summary>
public sealed class DroneAnimatorData : EnemyAnimatorData
{
    /// <summary>Degrees of roll for each metre a second across the screen.</summary>
    public float tilt = 5;

    public override IUnitAnimator Create(Enemy enemy, Model model) => new DroneAnimator(enemy, model, this);
}
