namespace UI.Battles;

/// <summary>
/// Asks for a touch before the battle goes on. It waits under all other windows, and asks only when the last of them has gone: no tap that
/// was meant for one of those starts the battle.
/// </summary>
public sealed class ContinueWindow : InGameAutoPauseWindow
{
    const float InputDelay = 0.15f;         // what closed the window before must not close this one too

    [Inject] readonly UiWindowsManager windows = null!;

    readonly Button veil;
    readonly Text words;
    float askingTime;
    bool closesItself;

    public ContinueWindow() => this.With(
        veil = new Button(Skin.Dim with { FaceAlpha = 0.3f }) { Clicked = GoOn, Alpha = 0 }.FillScreen().With(
            new Box(Skin.Chip with { Radius = 52, FaceAlpha = 0.9f }).Pad((48, 22)).At(Center, 0, 120).With(
                words = Heading("pause_continue"))));

    /// <summary>Nothing lies over it, so what the player does now is meant for the battle.</summary>
    public bool IsAsking => windows.Top == this && !windows.IsBlocked;

    protected override Layer Layer => Layer.Waiting;

    /// <summary>
    /// With `withCloseBtn` a touch or a key closes it; without, the code that showed it does. A new touch also steers the hero at once.
    /// </summary>
    public void SetParameters(bool withCloseBtn) => closesItself = veil.Touchable = withCloseBtn;

    protected override void Start() => words.FadeTo(0.55f, 0.6f, Ease.InOutSine).Loop(Repeat.Yoyo);

    /// <summary>The veil is there at once when a menu has just closed, or the bright picture between the two would flash.</summary>
    protected override void OnShow() => veil.Alpha = IsAsking ? 1 : 0;

    protected override void LateUpdate(float dt)
    {
        var input = Canvas!.Input;
        bool steers = input.Down || input.Move != default;
        if (!IsAsking) (veil.Alpha, veil.Touchable) = (0, closesItself);
        else if (askingTime > 0 || !steers) veil.Alpha = 1;          // it would only flash for a player who steers already
        askingTime = IsAsking ? askingTime + dt : 0;
        if (!closesItself || askingTime <= InputDelay) return;
        // A finger that is down by now is the veil's, and can close this only as it is lifted.
        // A later one is the stick's, and closes this at once.
        if (input.Down ? !veil.Touchable : input.Pressed) Close();
        else veil.Touchable = input.Down;
    }

    /// <summary>
    /// Escape opens the pause menu, as in the fight itself. A player who wants to leave must not start the battle with it.
    /// </summary>
    protected override void HandleBackButton() => windows.Show<InGamePauseWindow>();

    void GoOn()
    {
        if (askingTime > InputDelay) Close();
    }
}
