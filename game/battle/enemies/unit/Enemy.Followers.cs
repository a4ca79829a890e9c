namespace Battle;

// Its followers, which it has called and which disappear when it is beaten; and its carrier, with which it moves.
partial class Enemy
{
    // As Refs, because the object of a minion that was beaten may already be used again for another.
    readonly List<Ref<Body>> followers = [];
    Ref<Unit> carrier;
    Matrix4x4 worldToCarrier;

    /// <summary>
    /// For the rest of this life it moves and turns as if it were a part of `unit`, besides its own steps. It stays a child of the scene.
    /// </summary>
    public void RideOn(Unit unit)
    {
        carrier = unit;
        Matrix4x4.Invert(unit.ToWorld, out worldToCarrier);
    }

    void GoWithCarrier()
    {
        if (carrier.Get is not { } unit) return;
        Position = Vector3.Transform(Position, worldToCarrier * unit.ToWorld) with { Y = Position.Y };
        RideOn(unit);
    }

    /// <summary>What comes after the death of the enemy is no follower: it is left behind, and stays.</summary>
    public void AddFollower(Body follower)
    {
        if (isDead) return;
        followers.RemoveAll(static old => old.Get == null);
        followers.Add(follower);
    }

    void RemoveFollowers()
    {
        foreach (var follower in followers)
            if (follower.Get is Enemy minion) minion.AutoKill(silently: true); else follower.Get?.Release();
        followers.Clear();
    }
}
