namespace Levels;

/// <summary>Switches an object on after a while, once.</summary>
public sealed class ActivateAfterScript : SceneBehaviour
{
    public float lifeTime;
    [InScene] public string? OBJToActivate;
    float timeLeft;

    protected override void OnEnable() => timeLeft = lifeTime;

    protected override void Update(float dt)
    {
        if ((timeLeft -= dt) > 0) return;
        if (Find<Node>(OBJToActivate) is { } target) target.Active = true;
        Destroy();
    }
}

/// <summary>Removes its object after a while: back to its pool, if it has one.</summary>
public sealed class DestroyAfterScript : SceneBehaviour
{
    public float lifeTime;
    float timeLeft;

    public event Action? OnDisableAction;

    /// <summary>Setting it starts the countdown again.</summary>
    public float LifeTime { set => lifeTime = timeLeft = value; }

    protected override void OnEnable() => timeLeft = lifeTime;
    protected override void OnDisable() => OnDisableAction?.Invoke();

    protected override void Update(float dt)
    {
        if ((timeLeft -= dt) <= 0) Node.Release();
    }
}
