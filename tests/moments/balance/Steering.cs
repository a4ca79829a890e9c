/*
 * Picks a walking direction by scoring a fixed set of ways. Choose first lets Look refill the
 * lists of dangers and loot, then Wish names the one goal that matters most now. Each way gains by
 * pointing at that goal and loses by the danger and the corners it leads to. The chosen way is
 * kept for the next call, so calls depend on their order.
 */
namespace Moments;

/// <summary>
/// Where a fair player would walk in one battle scene: away from teeth, shots and warning marks, near enough to hit, over the loot, and at
/// last to the exit. It looks only at what a player sees.
/// </summary>
public sealed class Steering(Scope scene, Skill skill)
{
    const float Stride = 1.4f;

    /// <summary>
    /// Standing still comes first, then sixteen unit vectors 22.5 degrees apart: i = 0 is +Z, i = 4
    /// is +X.
    /// </summary>
    static readonly Vector3[] ways =
        [default, .. Enumerable.Range(0, 16).Select(i => new Vector3(MathF.Sin(i * MathF.Tau / 16), 0, MathF.Cos(i * MathF.Tau / 16)))];
    static readonly Vector3[] sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];

    /// <summary>
    /// These are looked up once, so another scene needs another Steering.
    /// </summary>
    readonly Player hero = scene.Get<Player>();
    readonly Level level = scene.Get<Level>();
    readonly EnemiesContainer enemies = scene.Get<EnemiesContainer>();
    readonly Ground ground = scene.Get<Ground>();
    readonly Node root = scene.Get<Node>();
    /// <summary>
    /// A buffer that each call of Towards overwrites.
    /// </summary>
    readonly Vector3[] corners = new Vector3[8];
    readonly List<(Vector3 At, float Radius, float Weight)> dangers = [];
    readonly List<Vector3> loot = [];
    Vector3 lastWay;

    public Scope Scene => scene;

    /// <summary>
    /// It walks nearer when the closest enemy is farther away than this. With a short weapon it also keeps less distance.
    /// </summary>
    float Reach => MathF.Min(5.5f, hero.MainWeapon?.AttackDistance ?? 5.5f);
    /// <summary>
    /// Stays 0.7 m inside the reach, or the hero would back off from foes he has to hit: a reach of
    /// 2.5 m gives at most 1.8 m.
    /// </summary>
    float SafeDistance => MathF.Min(skill.Wariness, Reach - 0.7f);

    /// <summary>The direction to walk in, as the keys give it: up is away from the camera.</summary>
    public Vector2 Choose(bool heedsWarnings)
    {
        Look(heedsWarnings);
        var wish = Wish();
        // Standing still always passes the filter, so there is always a way to choose. The small
        // bonus for the last way keeps the hero from wavering between ways of nearly equal score.
        lastWay = ways.Where(way => way == default || ground.IsStraight(ground.Nearest(hero.Position), hero.Position + way * 0.8f))
            .MaxBy(way => Vector3.Dot(way, wish) + 0.15f * Vector3.Dot(way, lastWay)
                - Danger(hero.Position + way * Stride) - CostOfCorner(way));
        // With nothing to avoid, the exact wish replaces the nearest of the sixteen directions.
        if (dangers.Count == 0 && wish != default) lastWay = wish;
        return new(lastWay.X, -lastWay.Z);
    }

    void Look(bool heedsWarnings)
    {
        dangers.Clear();
        loot.Clear();
        // Living enemies count even when warnings are not heeded. Kamikazes get a radius 1.5 m
        // wider than others.
        foreach (var enemy in enemies.GetAvailableEnemies)
            if (enemy.IsAlive)
                dangers.Add(
                    (enemy.Position, SafeDistance + enemy.Template.radius + (enemy.Template.Tag == EnemyTag.Kamikaze ? 1 : -0.5f), 5));
        foreach (var body in root.FindAll<Body>())
        {
            if (!body.ActiveInTree) continue;
            // Loot is noted before warnings are checked, so it is seen either way. Below, the
            // first branch that matches decides, and the weights rank the threats: 14 for a
            // filling mark, 4 for a shot, 2 for a puddle.
            if (body is GameResourceObject) loot.Add(body.WorldPosition);
            else if (!heedsWarnings) continue;
            else if (body is Projectile { Fraction: Fraction.Enemy } shot) dangers.Add((shot.WorldPosition + shot.Forward * 1.5f, 1.8f, 4));
            else if (body.Get<GroundMark>() is { Enabled: true, Color: MarkColors.Danger, Fill: > 0 } mark)
                dangers.Add((body.WorldPosition, mark.Radius + 1.2f, 14));
            else if (body.Get<GroundShape>() is { Enabled: true, Color: MarkColors.Danger }
                && body.Get<DamageArea>() is { box: null } puddle)
                dangers.Add((body.WorldPosition, puddle.radius + 0.6f, 2));
            else if (body.Get<GroundShape>() is { Enabled: true, Color: MarkColors.Danger } && body.Get<DamageArea>() is { box: { } track })
                AvoidRow(body.WorldPosition - Vector3.UnitX * track.X / 2, Vector3.UnitX, track.X, track.Z / 2 + 1);
            else if (body is Attachment { Name: "lane", Parent: Body dasher })
                AvoidRow(dasher.WorldPosition, dasher.Forward, 19 * body.Scale.X, 1.3f + 1.7f * body.Scale.X);
            else if (body is Enemy { IsAlive: true } enemy) LookForBeam(enemy);
        }
    }

    void LookForBeam(Enemy enemy)
    {
        if (enemy.MainWeapon is not { } weapon || enemy.Parameters.MainWeaponCharacteristics is not LaserWeaponCharacteristic beam) return;
        // A beam counts from the preparation on, while there is still time to step aside.
        if (!weapon.IsAttacking && enemy.CurrentState is not PreparingAttackAIState) return;
        AvoidRow(enemy.Position, enemy.Forward, beam.laserLength, 2.4f);
    }

    void AvoidRow(Vector3 from, Vector3 way, float length, float radius)
    {
        // Circles one metre apart stand in for the row: a length of 4 puts them at 1, 2 and 3.
        // Where they overlap, their costs add up.
        for (float along = 1; along < length; along++) dangers.Add((from + way * along, radius, 4));
    }

    /// <summary>The direction that it would take if nothing were dangerous: a unit vector, or zero.</summary>
    Vector3 Wish()
    {
        // The order of the checks below is the order of importance, and the first that applies
        // ends the search.
        var nearest = enemies.GetAvailableEnemies.Where(enemy => enemy.IsAlive).MinBy(enemy => Distance(enemy.Position));
        // Approaches an enemy out of reach, or one behind an obstacle unless the hero is attacking
        // already.
        if (nearest != null
            && (Distance(nearest.Position) > Reach || !ground.IsStraight(hero.Position, nearest.Position) && !hero.IsInAttackState))
            return Towards(nearest.Position);
        if (root.FindAll<ResourcePickup>().Where(bowl => bowl.IsShown).MinBy(bowl => Distance(bowl.Position)) is { } soup)
            return Towards(soup.Position);
        // Only once no enemy lives. Near the point the wish is zero, so that nothing further down
        // draws him off it.
        if (nearest == null && root.FindAll<ActivationPoint>().FirstOrDefault(IsPointedTo) is { } bell)
            return Distance(bell.Position) < 0.6f ? default : Towards(bell.Position);
        if (level.Find<PitStopAngelUnit>() is { Enabled: true } angel) return Towards(angel.Position);
        if (level.Find<ExitPoint>() is { IsOpen: true } exit) return Distance(exit.Position) < 0.5f ? default : Towards(exit.Position);
        // Loot comes last, so an open exit goes before it.
        return loot.Count > 0 ? Towards(loot.MinBy(Distance)) : default;
    }

    static bool IsPointedTo(ActivationPoint point) => point.Node.ActiveInTree && point.Node.Get<ShowGreenArrow>() != null;

    Vector3 Towards(Vector3 goal)
    {
        int count = ground.FindPath(hero.Position, goal, corners);
        // Skips corners within 0.3 m, which he has as good as reached. If none is left, or no path
        // was found, he heads straight for the goal.
        var way = (corners.Take(count).FirstOrDefault(corner => Distance(corner) > 0.3f, goal) - hero.Position) with { Y = 0 };
        // Normalizing a zero vector would give NaN, which would spoil every score.
        return way.Length() < 0.01f ? default : Vector3.Normalize(way);
    }

    /// <summary>
    /// Falls evenly from the full weight at the centre to zero at the radius: weight 5 and radius 3
    /// cost 2.5 at 1.5 m, more than the wish can gain.
    /// </summary>
    float Danger(Vector3 place) => dangers.Sum(d => d.Weight * MathF.Max(0, 1 - GroundLength(d.At - place) / d.Radius));

    /// <summary>The cost of a way into a corner, because it would not get out again.</summary>
    float CostOfCorner(Vector3 way) =>
        (way != default && !ground.IsFree(hero.Position + way * 2.5f) ? 0.7f : 0) +
            0.4f * sides.Count(side => !ground.IsFree(hero.Position + way * Stride + side));

    float Distance(Vector3 place) => GroundLength(place - hero.Position);
    static float GroundLength(Vector3 v) => (v with { Y = 0 }).Length();
}
