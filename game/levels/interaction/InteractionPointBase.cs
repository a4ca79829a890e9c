namespace Levels;

/// <summary>A spot that notices the hero coming and leaving. While it cannot open or is locked, it stays as it was.</summary>
public abstract class InteractionPointBase : SceneBehaviour
{
    [Inject] protected readonly UiWindowsManager ui = null!;
    [Inject] readonly PlayerFinder playerFinder = null!;
    [Inject] readonly LocksResolver locksResolver = null!;
    [Inject] readonly View view = null!;

    public float activateRadius = 3;
    /// <summary>How far outside her feet may be: her own ring touches this one by then.</summary>
    public float reach = Player.RingRadius;
    /// <summary>
    /// It also notices her when her head is drawn inside, which is further up the screen than her feet. Doormats do without: she walks past
    /// them all the time.
    /// </summary>
    public bool countsHead = true;
    /// <summary>She is on her way to somewhere else: this one doesn't answer to her coming.</summary>
    public bool isPassed;
    public Lock? @lock;
    /// <summary>Where its prompt floats, relative to itself.</summary>
    public Vector3 promptDisplayPoint = new(0, 3, 0);

    /// <summary>The hero is within its radius.</summary>
    public bool IsActive { get; private set; }
    public Player Player => playerFinder.P;

    /// <summary>The text that says why it is not worth the walk yet; null when it is.</summary>
    public virtual string? WaitsFor => null;

    protected float Dist { get; private set; }
    protected Vector3 PromptPosition => Position + promptDisplayPoint;
    protected virtual bool CanOpen => true;

    protected abstract void Show();
    protected virtual void Hide() { }
    protected virtual void OnMeasured() { }

    protected override void Update(float dt)
    {
        if (!CanOpen || !locksResolver.IsUnlocked(@lock)) return;
        Dist = DistanceTo(Player.Position);
        if (countsHead) Dist = MathF.Min(Dist, DistanceTo(view.GroundBehind(Player.Head, Player.Position.Y)) + Player.RingRadius);
        if (IsActive ? Dist > activateRadius + reach : Dist < activateRadius + reach && !isPassed)
        {
            IsActive = !IsActive;
            if (IsActive) Show(); else Hide();
        }
        OnMeasured();
    }
}

/// <summary>A point that opens a window over the whole screen.</summary>
public abstract class OpenFullScreenInteractionPointBase : InteractionPointBase
{
    const float BadgeInterval = 0.5f;

    NewNotify? notification;
    float badgeIn;

    /// <summary>
    /// Only an advertisement is behind its "!". That would never go for whoever watches none, so it is drawn as a small screen.
    /// </summary>
    public virtual bool HasOnlyAds => false;

    /// <summary>For one that has no mark: it is worth the walk all the same.</summary>
    public virtual bool HasSomethingReady => false;

    /// <summary>It shows "!". Asked twice a second, so it changes and allocates nothing.</summary>
    protected virtual bool HasPoi => false;

    /// <summary>It shows NEW, which wins over "!".</summary>
    protected virtual bool HasNew => false;

    protected override void Update(float dt)
    {
        if ((badgeIn -= dt) <= 0) RefreshBadge();
        base.Update(dt);
    }

    protected void RefreshBadge()
    {
        badgeIn = BadgeInterval;
        notification ??= Node.Get<NewNotify>();
        notification?.SetNew(HasNew);
        notification?.SetPoi(HasPoi);
    }

    protected void StopPlayerMove() => Publish(new MarkToJoystickUpdateEvent());
}

/// <summary>A point with two rings: the outer shows its prompt, the inner opens its window, once for each entry.</summary>
public abstract class InteractionPointWithActivationOnApproach : OpenFullScreenInteractionPointBase
{
    public float interactableRadius = 3;
    bool interactableState;

    protected abstract void ShowWindowOnInteraction();

    protected override void OnMeasured()
    {
        if (interactableState ? Dist <= interactableRadius + reach : Dist >= interactableRadius + reach || isPassed) return;
        interactableState = !interactableState;
        if (interactableState) ShowWindowOnInteraction();
    }
}
