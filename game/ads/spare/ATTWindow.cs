namespace UI.Advertisement;

/// <summary>Comes before a platform's question whether the player may be tracked. A desktop asks none, so nothing opens it there.</summary>
public sealed class ATTWindow : PanelWindow
{
    readonly AuthorizationTrackingView view;
    TaskCompletionSource pressed = new();

    public ATTWindow() => Frame("tracking_title", width: 860, closes: false).With(
        view = new AuthorizationTrackingView(Button(Tone.Gold, "tracking_next", letters: Skin.Heading).Size(480, 128)));

    /// <summary>Done at the next press of its button, which does nothing else.</summary>
    public Task AwaitPlayClick() => pressed.Task;

    protected override void Awake() => view.OnRequest += () =>
    {
        var waiting = pressed;
        pressed = new();
        waiting.SetResult();
    };

    protected override void HandleBackButton() => view.Request();
    protected override void OnDisable() => pressed.TrySetCanceled();
}

/// <summary>Says that the question is coming. Each of its buttons leads on to it; it decides nothing.</summary>
public sealed class AuthorizationTrackingView : Element
{
    readonly Button[] requestButtons;

    public AuthorizationTrackingView(params Button[] requestButtons) => this.Wide(Full).Column(gap: 28)
        .With(Icon("ad_screen", 220), Body("tracking_text").Wide(Full))
        .With(this.requestButtons = requestButtons);

    public event Action? OnRequest;

    public void Request() => OnRequest?.Invoke();

    protected override void OnEnable()
    {
        foreach (var button in requestButtons) button.Clicked += Request;
    }

    protected override void OnDisable()
    {
        foreach (var button in requestButtons) button.Clicked -= Request;
    }
}
