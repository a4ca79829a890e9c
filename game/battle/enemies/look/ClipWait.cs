namespace Battle;

/// <summary>The wait for a clip's event. It ends at a deadline if the event never comes, and allocates nothing.</summary>
sealed class ClipWait
{
    readonly Owner owner;
    readonly Func<bool> isOver;
    double deadline;

    public ClipWait(Owner owner)
    {
        isOver = () => !IsPending;
        this.owner = owner;
    }

    /// <summary>The event that ends it; null when only time does.</summary>
    public string? Event { get; private set; }
    public bool IsPending => owner.Loop.GameTime < deadline;

    public void Begin(string? awaited, float seconds)
    {
        Event = awaited;
        deadline = owner.Loop.GameTime + seconds;
    }

    public void OnClipEvent(string what) { if (what == Event) End(); }
    public void End() => deadline = 0;
    public ValueTask Task() => IsPending ? owner.Until(isOver) : default;
}
