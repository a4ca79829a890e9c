namespace Util;

/// <summary>Makes its button click again and again while it is held, faster and faster. The click on release still comes.</summary>
public sealed class ButtonWithClickOnPress : Component
{
    const float OnPressInvokeDelay = 1, OnPressInvokeInterval = 0.5f, OnPressInvokeAcceleration = 0.05f, OnPressInvokeMinInterval = 0.05f;

    float? timeToInvoke;        // null while it is not held
    int clicks;

    Button Button => (Button)Node;

    protected override void Awake()
    {
        Button.Pressed += () => (timeToInvoke, clicks) = (OnPressInvokeDelay + OnPressInvokeInterval, 0);
        Button.Released += () => timeToInvoke = null;
    }

    protected override void OnDisable() => timeToInvoke = null;

    protected override void Update(float dt)
    {
        if (!Button.Interactable) timeToInvoke = null;
        if ((timeToInvoke -= dt) is not <= 0) return;
        timeToInvoke = MathF.Max(OnPressInvokeMinInterval, OnPressInvokeInterval - ++clicks * OnPressInvokeAcceleration);
        Button.Click();
    }
}
