namespace UI.Battles;

/// <summary>
/// The battle stands still for as long as a window of this kind is there. Shown by itself, it asks for a touch to go on.
/// </summary>
public class InGameAutoPauseWindow : Window, IPausable, IBlockingJoystickWindow
{
    [Inject] readonly PauseManager pauses = null!;

    ContinuePrompt? prompt;

    /// <summary>It stays in front of what is shown after it. Not for one that opens other windows.</summary>
    protected virtual bool SetAsLastSibling => prompt != null;

    /// <summary>
    /// For the window shown by itself. With `withCloseBtn` a tap or a key closes it; without, touches pass through to the stick, and whoever
    /// showed it takes it away.
    /// </summary>
    public void SetParameters(bool withCloseBtn)
    {
        prompt ??= Add(new ContinuePrompt { Clicked = Close });
        prompt.Touchable = withCloseBtn;
    }

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);

    protected override void LateUpdate(float dt)
    {
        // Of two that want the front, the later one keeps it.
        if (SetAsLastSibling && Parent!.Children[^1] is not InGameAutoPauseWindow { SetAsLastSibling: true, Open: true }) ToFront();
    }
}

/// <summary>Veils the battle a little and says how to go on.</summary>
sealed class ContinuePrompt : Button
{
    const float Settle = 0.15f;         // the key that closed the window before must not close this one too

    readonly Text words;
    float age;

    public ContinuePrompt() : base(Skin.Dim with { FaceAlpha = 0.3f }) => this.FillScreen().With(
        new Box(Skin.Chip with { Radius = 52, FaceAlpha = 0.9f }).Pad((48, 22)).At(Center, 0, 120).With(
            words = Heading("pause_continue")));

    protected override void Start() => words.FadeTo(0.55f, 0.6f, Ease.InOutSine).Loop(Repeat.Yoyo);

    protected override void LateUpdate(float dt)
    {
        age += dt;
        if (Touchable && age > Settle && Canvas!.Input is { Pressed: true, Down: false }) Click();
    }
}
