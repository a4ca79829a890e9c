namespace Levels;

/// <summary>Switches an object on after a while, once.</summary>
public sealed class ActivateAfterScript : SceneBehaviour
{
    public float lifeTime;
    [InScene] public string? OBJToActivate;
    float left;

    protected override void OnEnable() => left = lifeTime;

    protected override void Update(float dt)
    {
        if ((left -= dt) > 0) return;
        if (Find<Node>(OBJToActivate) is { } target) target.Active = true;
        Destroy();
    }
}

/// <summary>Removes its object after a while: back to its pool, if it has one.</summary>
public sealed class DestroyAfterScript : SceneBehaviour
{
    public float lifeTime;
    float left;

    public event Action? OnDisableAction;

    /// <summary>Setting it starts the countdown again.</summary>
    public float LifeTime { set => lifeTime = left = value; }

    protected override void OnEnable() => left = lifeTime;
    protected override void OnDisable() => OnDisableAction?.Invoke();

    protected override void Update(float dt)
    {
        if ((left -= dt) <= 0) Node.Release();
    }
}

/// <summary>Each time it is switched on, it hides some objects for a while.</summary>
public sealed class EnableDelayMaker : SceneBehaviour
{
    [InScene] public string[] delayObjects = [];
    public float time;
    float remainingTime;
    bool wasShown;

    protected override void OnEnable()
    {
        remainingTime = time;
        wasShown = false;
        SetActive(delayObjects, false);
    }

    protected override void Update(float dt)
    {
        if (remainingTime >= 0) remainingTime -= dt;
        else if (!wasShown) SetActive(delayObjects, wasShown = true);
    }
}

/// <summary>Switches other objects along with its own.</summary>
public sealed class ActivateBySelfState : SceneBehaviour
{
    [InScene] public string[] refOGJs = [];
    public bool OnEnabled, OnDisabled;

    protected override void OnEnable() => SetActive(refOGJs, OnEnabled);
    protected override void OnDisable() => SetActive(refOGJs, OnDisabled);
}
