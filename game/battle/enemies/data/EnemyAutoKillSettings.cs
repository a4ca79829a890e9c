namespace Battle;

/// <summary>When an enemy that is stuck out of sight is taken away.</summary>
public sealed class EnemyAutoKillSettings : Definition
{
    public static readonly EnemyAutoKillSettings None = new() { enabled = false };

    public bool enabled = true;
    public float minDistanceToPass;
    public float timeUntilKill;
}
