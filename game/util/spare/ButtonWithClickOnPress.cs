namespace Util;

/// <summary>Makes its button click again and again while it is held, faster and faster. The click on release still comes.</summary>
public sealed class ButtonWithClickOnPress : Component
{
    float? timeToInvoke;        // null while it is not held
    int clicks;

    public float onPressInvokeDelay { get; init; } = 1;
    public float onPressInvokeInterval { get; init; } = 0.5f;
    /// <summary>By so much each click shortens the wait for the next.</summary>
    public float onPressInvokeAcceleration { get; init; } = 0.05f;
    public float onPressInvokeMinInterval { get; init; } = 0.05f;

    Button Button => (Button)Node;

    protected override void Awake()
    {
        Button.Pressed += () =>
        {
            timeToInvoke = onPressInvokeDelay + onPressInvokeInterval;
            clicks = 0;
        };
        Button.Released += () => timeToInvoke = null;
    }

    protected override void OnDisable() => timeToInvoke = null;

    protected override void Update(float dt)
    {
        if (!Button.Interactable) timeToInvoke = null;
        if ((timeToInvoke -= dt) is not <= 0) return;
        timeToInvoke = MathF.Max(onPressInvokeMinInterval, onPressInvokeInterval - ++clicks * onPressInvokeAcceleration);
        Button.Click();
    }
}
