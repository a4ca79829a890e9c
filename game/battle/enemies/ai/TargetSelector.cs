namespace Battle;

/// <summary>Picks a unit by a list of priorities, at most once a frame. An enemy never picks itself.</summary>
sealed class TargetSelector(Enemy enemy, TargetPriority[] priorities, float range = float.MaxValue)
{
    readonly EnemiesContainer container = enemy.Scope.Get<EnemiesContainer>();
    Ref<Unit> target;
    int lastFrameChecked = -1;

    /// <summary>Null once it is dead.</summary>
    public Unit? Target => target.Get is { IsAlive: true } unit ? unit : null;

    /// <summary>A hero who is knocked out still counts as found.</summary>
    public bool Select()
    {
        if (lastFrameChecked == enemy.Loop.FrameNumber) return target.Get != null;
        lastFrameChecked = enemy.Loop.FrameNumber;
        target = default;
        foreach (var priority in priorities)
            if ((target = Nearest(priority)).Get != null) return true;
        return false;
    }

    Unit? Nearest(TargetPriority priority)
    {
        var search = new TargetSearch(TargetType.Closest, enemy.Position, 0, range, 0);
        // One side at a time, so that the many who only chase the hero do not go through the list of enemies.
        foreach (var fraction in priority.targetFractions)
        {
            search.Scan(fraction is Fraction.Player or Fraction.Allies
                ? container.GetAvailableAllies : container.GetAvailableEnemies, priority, enemy);
            if (fraction != Fraction.Player) search.Scan(container.GetAvailableChests, priority, enemy);
        }
        bool heroIsNearer = priority.targetFractions.Contains(Fraction.Player)
            && enemy.Position.FastXZDist(enemy.P.Position) < MathF.Min(range + enemy.P.Size, search.Distance);
        return heroIsNearer ? enemy.P : search.Found;
    }
}
