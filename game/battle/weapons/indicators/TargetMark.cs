namespace Battle;

/// <summary>Keeps the marker on the one enemy whom a weapon aims at.</summary>
struct TargetMark
{
    Ref<Enemy> marked;

    /// <summary>To be told in every frame: another weapon that leaves the same enemy takes the marker away.</summary>
    public void SetTarget(Unit? target)
    {
        if (marked.Get != target) marked.Get?.SetActiveTargetIndicator(false);
        marked = target as Enemy;
        if (target is Enemy { IsAlive: true } enemy) enemy.SetActiveTargetIndicator(true);
    }
}
