namespace Levels;

/// <summary>A pick-up that lies in a stage: taken by coming near, it may come back after a while.</summary>
public abstract class LocationObject : SceneBehaviour
{
    [Inject] readonly PlayerFinder playerFinder = null!;
    [Inject] readonly UiWindowsManager ui = null!;
    [Inject] protected readonly View view = null!;

    /// <summary>The name of its visible part, which spins.</summary>
    [InScene<Body>] public string body = "Body";
    public float rotationSpeed = 50;
    public float distanceToPlayerToActivate = 0.8f;
    /// <summary>The visual effect that plays when it is taken.</summary>
    [Names(Asset.Effect)] public string? activateEffectPrefab;

    /// <summary>How many times it appears in all, at least once; below 0, without end.</summary>
    public int activationCount;
    /// <summary>Seconds until it comes back.</summary>
    public int delay;
    public TimerSettings timerSettings = new();

    Body visiblePart = null!;
    DropItem? dropItem;
    int count;

    public bool IsShown { get; private set; }

    public virtual void ActivateBooster(Player player)
    {
        ActivateEffect(player);
        DisableWithTimer();
    }

    public virtual void TryActivate()
    {
        visiblePart.Active = IsShown = true;
        count++;
    }

    public void Deactivate() => visiblePart.Active = IsShown = false;

    protected abstract void ActivateAction(Player player);

    protected override void Start()
    {
        visiblePart = Node.RecursiveFindChild(body) as Body ?? throw new InvalidOperationException($"it has no part \"{body}\"");
        dropItem = Node.FindUp<DropItem>();
        TryActivate();
    }

    protected override void Update(float dt)
    {
        if (!IsShown) return;
        if (dropItem is { IsDropping: true }) return;
        visiblePart.Rotation = Rotate.Spun(visiblePart.Rotation, rotationSpeed * dt);
        if (playerFinder.P is { IsAlive: true } hero && DistanceTo(hero.Position) <= distanceToPlayerToActivate) ActivateBooster(hero);
    }

    protected void ActivateEffect(Player player)
    {
        if (activateEffectPrefab != null) view.Effects.Play(activateEffectPrefab, Position);
        ActivateAction(player);
    }

    protected async void DisableWithTimer()
    {
        Deactivate();
        if (activationCount >= 0 && count >= activationCount) return;
        await Countdown();
        TryActivate();
    }

    async Task Countdown()
    {
        var ring = timerSettings.useRadialProgress ? Node.Add(new RadialFIllProgressRenderer(0xA8FFC0, distanceToPlayerToActivate)) : null;
        var text = timerSettings.spawnTimer ? ui.Show<PromptsContainer>().Get<LocalizedTextPrompt>() : null;
        text?.Show(new(Position + Vector3.UnitY));
        try
        {
            for (int left = delay; left > 0; left--)
            {
                text?.SetText(null, $"{left}");
                await this.Animate(1, t => ring?.Setup((delay - left + t) / delay));
            }
        }
        finally
        {
            ring?.Destroy();
            if (text.IsAlive()) text.Hide();
        }
    }
}

/// <summary>How the wait for a pick-up's return is shown: as seconds, as a ring that fills, both or not at all.</summary>
public sealed class TimerSettings
{
    public bool spawnTimer, useRadialProgress;
}
