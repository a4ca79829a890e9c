/*
 * Decides each frame whether a unit's bar shows, and works out what it shows. LateUpdate
 * reconnects if the unit has a new Health, as the hero does after a change of skin, then reads the
 * fills and takes a view from the pool or gives it back. Health events only set the timer and the
 * shield's state.
 */
namespace Battle;

/// <summary>How full a bar is, 0 to 1, and the pale rest that shows for a moment what the last hits took.</summary>
public struct TrailedFill
{
    const float Delay = 0.3f;

    float waited;

    public float Value { get; private set; }
    public float Trail { get; private set; }

    public void Follow(double value, double max, float dt)
    {
        Value = max > 0 ? (float)(value / max) : 0;
        // After a drop from 1 to 0.6 the trail stays at 1 for 0.3 seconds, then sinks by 1 a
        // second and arrives 0.4 seconds later. Another hit meanwhile does not restart the wait,
        // and healing past the trail lifts it at once.
        waited = Trail > Value ? waited + dt : 0;
        Trail = MathF.Max(Value, waited >= Delay ? Trail - dt : Trail);
    }
}

/// <summary>Gives its unit a health bar: always, or while its TargetIndicator is active and for a while after each change.</summary>
public sealed class LocationHealthBar(bool alwaysEnabled = false) : Component
{
    const float TimeToShowHealthBarAfterChange = 1;

    [Inject] readonly UnitMarks marks = null!;
    Health? health;
    HealthBarView? view;
    TrailedFill hitPoints, shield;
    float timeToShow;
    bool targeted;

    public Unit Unit => (Unit)Node;
    public TrailedFill HitPoints => hitPoints;
    public TrailedFill Shield => shield;
    /// <summary>As a share of the most hit points.</summary>
    public float ShieldCapacity { get; private set; }
    public bool IsRestoringShields { get; private set; }
    public bool IsShown => view != null;

    public void SetActive() => targeted = true;
    public void SetDisable() => targeted = false;

    protected override void LateUpdate(float dt)
    {
        if (Unit.Health != health) ConnectToUnitHealth(Unit.Health);
        timeToShow -= dt;
        bool shown = health is { IsZero: false } && (alwaysEnabled || targeted || timeToShow > 0);
        // Reading goes on for a second after the timer ends, so the trail can run out unseen and
        // is not left over for the next showing.
        if (shown || timeToShow > -1) ReadHealth(dt);
        if (!shown) Hide();
        else if (view == null) (view = marks.Bars.Get()).Show(this);
    }

    protected override void OnDisable()
    {
        // LateUpdate cannot give the view back while this is disabled, so it is done here.
        targeted = false;
        Hide();
    }

    void ConnectToUnitHealth(Health? next)
    {
        health?.OnValueChanged -= OnHealthChanged;
        health?.OnShieldsChanged -= OnShieldsChanged;
        health = next;
        timeToShow = 0;
        // From an empty fill the trail jumps straight to the new value, so a new Health does not
        // look like a loss.
        hitPoints = default;
        shield = default;
        IsRestoringShields = false;
        health?.OnValueChanged += OnHealthChanged;
        health?.OnShieldsChanged += OnShieldsChanged;
    }

    void ReadHealth(float dt)
    {
        if (health == null) return;
        double capacity = health.ShieldsMaxValue;
        ShieldCapacity = (float)(capacity / health.MaxValue);
        hitPoints.Follow(health.CurrentValue, health.MaxValue, dt);
        shield.Follow(health.ShieldsValue, capacity, dt);
    }

    void OnHealthChanged(double current, double max, double change)
    {
        if (change != 0) timeToShow = TimeToShowHealthBarAfterChange;
    }

    void OnShieldsChanged(double current, double max, double changed, bool firstTime)
    {
        // The first grant of a shield and the step that fills it do not count as restoring. The
        // state holds until the next shield event.
        IsRestoringShields = changed > 0 && !firstTime && current < max;
        OnHealthChanged(current, max, changed);
    }

    void Hide()
    {
        view?.Release();
        view = null;
    }
}
