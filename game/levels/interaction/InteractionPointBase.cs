namespace Levels;

/// <summary>A spot that notices the hero coming and leaving. While it cannot open or is locked, it stays as it was.</summary>
public abstract class InteractionPointBase : SceneBehaviour
{
    [Inject] protected readonly UiWindowsManager ui = null!;
    [Inject] readonly PlayerFinder playerFinder = null!;
    [Inject] readonly LocksResolver locksResolver = null!;
    [Inject] readonly View view = null!;

    public float activateRadius = 3;
    /// <summary>Added to the radius: the hero is inside as soon as the ring around her feet touches this point's.</summary>
    public float reach = Player.RingRadius;
    /// <summary>
    /// It also notices her when her head is drawn inside, which is further up the screen than her feet. Doormats do without: she walks past
    /// them all the time.
    /// </summary>
    public bool countsHead = true;
    /// <summary>The hero only passes on her way to another point: this one does not open.</summary>
    public bool isPassed;
    public Lock? @lock;
    /// <summary>Where its prompt floats, relative to itself.</summary>
    public Vector3 promptDisplayPoint = new(0, 3, 0);

    /// <summary>The hero is within its radius.</summary>
    public bool IsActive { get; private set; }
    public Player Player => playerFinder.P;

    /// <summary>The text that says why it is not worth the walk yet; null when it is.</summary>
    public virtual string? LockedTextKey => null;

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

/// <summary>A point that can carry a mark, "!" or NEW. Most such points open a window.</summary>
public abstract class OpenFullScreenInteractionPointBase : InteractionPointBase
{
    const float BadgeInterval = 0.5f;

    NewNotify? notification;
    float badgeRefreshIn;

    /// <summary>
    /// Its "!" stands for an advertisement only. The mark would never go for a player who watches none, so it is drawn as a small screen.
    /// </summary>
    public virtual bool HasOnlyAds => false;

    /// <summary>Something waits here for the player, although the point has no mark.</summary>
    public virtual bool HasSomethingReady => false;

    /// <summary>It shows "!". Asked twice a second, so it must not change or allocate anything.</summary>
    protected virtual bool HasPoi => false;

    /// <summary>It shows NEW, which wins over "!".</summary>
    protected virtual bool HasNew => false;

    protected override void Update(float dt)
    {
        if ((badgeRefreshIn -= dt) <= 0) RefreshBadge();
        base.Update(dt);
    }

    protected void RefreshBadge()
    {
        badgeRefreshIn = BadgeInterval;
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
