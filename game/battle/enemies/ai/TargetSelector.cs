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
        (lastFrameChecked, target) = (enemy.Loop.FrameNumber, default);
        foreach (var priority in priorities)
            if ((target = Nearest(priority)).Get != null) return true;
        return false;
    }

    Unit? Nearest(TargetPriority priority)
    {
        Unit? nearest = null;
        float least = range;
        foreach (var fraction in priority.targetFractions)
        {
            Search(fraction is Fraction.Player or Fraction.Allies ? container.GetAvailableAllies : container.GetAvailableEnemies);
            if (fraction != Fraction.Player) Search(container.GetAvailableChests);
        }
        bool heroIsNearer = priority.targetFractions.AsSpan().Contains(Fraction.Player)
            && enemy.Position.FastXZDist(enemy.P.Position) < (nearest == null ? range + enemy.P.Size : least);
        return heroIsNearer ? enemy.P : nearest;

        void Search(IReadOnlyList<Enemy> units)
        {
            for (int i = 0; i < units.Count; i++)
            {
                var unit = units[i];
                if (unit == enemy || !priority.Fits(unit) || !unit.CanAttack || !unit.IsCanBeTarget || unit.Tag == EnemyTag.Untargetable) continue;
                float distance = unit.Position.FastXZDist(enemy.Position);
                if (distance < least) (nearest, least) = (unit, distance);
            }
        }
    }
}
