using Engine.World;

namespace Battle;

// Those whom it has called, and who go when it is beaten.
partial class Enemy
{
    // By their lives: the object of a minion that was beaten may be somebody else's by now.
    readonly List<Ref<Body>> followers = [];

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
