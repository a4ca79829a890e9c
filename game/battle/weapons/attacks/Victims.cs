using System.Runtime.CompilerServices;

namespace Battle;

/// <summary>
/// The units that one blast or tick will hit, each once. They are gathered before the
/// first is hurt, as a hit can change every list and start other blasts.
/// </summary>
sealed class Victims
{
    [InlineArray(HitColliderExtensions.MostFound)]
    struct Found { Unit first; }

    readonly List<Unit> units = [];

    public int Count => units.Count;
    public Unit this[int index] => units[index];

    /// <summary>All whom that side may hit.</summary>
    public void Gather(Battlefield battlefield, Fraction side)
    {
        units.Clear();
        foreach (var unit in battlefield.Enemies.EnumerateTargetsByOwnerFraction(side)) units.Add(unit);
    }

    /// <summary>All whom that side may hit and whose bodies reach into a ball.</summary>
    public void Gather(Battlefield battlefield, Fraction side, Vector3 middle, float radius)
    {
        units.Clear();
        Found buffer = default;
        Span<Unit> found = buffer;
        units.AddRange(
            found[..battlefield.Colliders.UnitsWithin(middle, radius, AttackLayers.GetMaskForFractionWithoutObstacleHit(side), found)]);
    }

    /// <summary>For throws: the farthest units go first, so that they are out of the way of the nearer ones.</summary>
    public void SortFarthestFirst(Vector3 from)
    {
        for (int i = 1; i < units.Count; i++)
        {
            var unit = units[i];
            int at = i;
            float far = unit.WorldPosition.FastXZSqrDist(from);
            for (; at > 0 && units[at - 1].WorldPosition.FastXZSqrDist(from) < far; at--) units[at] = units[at - 1];
            units[at] = unit;
        }
    }
}
