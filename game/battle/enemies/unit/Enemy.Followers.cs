namespace Battle;

// Those whom it has called, and who go when it is beaten; and the one whom it goes with.
partial class Enemy
{
    // By their lives: the object of a minion that was beaten may be somebody else's by now.
    readonly List<Ref<Body>> followers = [];
    Ref<Unit> carrier;
    Matrix4x4 toCarrier;

    /// <summary>
    /// For this life it moves and turns as a part of that one would, besides its own steps. It stays a child of the scene.
    /// </summary>
    public void RideOn(Unit unit)
    {
        carrier = unit;
        Matrix4x4.Invert(unit.ToWorld, out toCarrier);
    }

    void GoWithCarrier()
    {
        if (carrier.Get is not { } unit) return;
        Position = Vector3.Transform(Position, toCarrier * unit.ToWorld) with { Y = Position.Y };
        RideOn(unit);
    }

    /// <summary>One that comes when it is beaten already stays: that is what it leaves behind.</summary>
    public void AddFollower(Body follower)
    {
        if (isDead) return;
        followers.RemoveAll(static life => life.Get == null);
        followers.Add(follower);
    }

    void SendFollowersHome()
    {
        foreach (var life in followers)
            if (life.Get is Enemy minion) minion.AutoKill(silently: true); else life.Get?.Release();
        followers.Clear();
    }
}
