namespace Battle;

/// <summary>All that attacks, aims and shots need of the scene in which they happen.</summary>
public sealed record Battlefield(
    MainLoop Loop, Random Random, Colliders Colliders, Ground Ground,
    Obstacles Obstacles, EnemiesContainer Enemies, TargetingPointManager TargetingPoints,
    BattleGlobals Globals, ObjectPool Pool, View View, AudioPlayer Sounds)
{
    public static Battlefield Of(Unit unit) => unit.Scope.Get<Battlefield>();

    /// <summary>Plays the effect and the sound. Either can be null.</summary>
    public void Play(string? effect, string? sound, Vector3 at, Vector3 toward = default, float size = 1)
    {
        if (effect != null) View.Effects.Play(effect, at, toward, size);
        if (sound != null) Sounds.Play(sound, at);
    }

    /// <summary>Something lies between the nearest points of two units: what nobody can walk through, unless `by` says otherwise.</summary>
    public bool IsBlocked(Unit from, Unit to, Layers by = AttackLayers.DropCollisionLayer)
    {
        var (own, other) = from.GetClosestHitPoint(to);
        return Colliders.Ray(own.WorldPosition, other.WorldPosition - own.WorldPosition, by, out _);
    }
}
