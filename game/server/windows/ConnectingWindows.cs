namespace UI.Connection;

/// <summary>Below the title, while the start waits for a host.</summary>
public sealed class LoadingGameWithDisconnectBtnWindow : Window
{
    const float SecondsConnected = 0.7f;

    readonly Element progressState, connectedState;
    readonly Button btnStop;
    Task<ConnectionAnswer> connecting = null!;
    bool isOver;

    public LoadingGameWithDisconnectBtnWindow() => this.With(
        Column(gap: 28).At(Bottom, 0, 190).With(
            progressState = Row(gap: 24).With(new Spinner(88), Heading("server_connecting")),
            connectedState = Row(gap: 24).With(Icon("server_on", 88), Heading("server_connected")),
            btnStop = Button(Tone.Blue, "server_play_offline").Wide(640)));

    public void SetParameters(Task<ConnectionAnswer> connecting, Action stopConnect, bool showDisconnectButton)
    {
        this.connecting = connecting;
        btnStop.Clicked = stopConnect;
        btnStop.Active = showDisconnectButton;
    }

    protected override void HandleBackButton() { }

    /// <summary>Shows for a moment that the server has answered, while the next scene is made: the start does not wait for it.</summary>
    protected override void Update(float dt)
    {
        if (isOver || !connecting.IsCompleted) return;
        isOver = true;
        RefreshSoon();
        if (connecting is { IsCompletedSuccessfully: true, Result.Account: not null }) this.Sequence().Wait(SecondsConnected).Call(Close);
        else Close();
    }

    protected override void Refresh()
    {
        connectedState.Active = isOver;
        progressState.Active = !isOver;
        btnStop.Active &= !isOver;
    }
}

/// <summary>
/// The host is slow or away: wait on, or play without it. The start keeps trying behind this window, and closes it when it gets through.
/// </summary>
public sealed class ConnectionErrorWindow : PanelWindow
{
    [Inject] readonly UiWindowsManager windows = null!;

    Task<ConnectionAnswer> connecting = null!;
    Action cancelConnect = null!;

    public ConnectionErrorWindow() => Frame("server_slow_title", width: 900, closes: false).With(
        Icon("server_off", 240),
        Well().Wide(Full).Pad(28).With(Body("server_slow").Wide(Full)),
        Button(Tone.Blue, "server_wait").Wide(700).Do(button => button.Clicked = Reconnect),
        Button(Tone.Gold, "server_play_offline", letters: Skin.Heading).Size(700, 136).Do(button => button.Clicked = PlayWithoutInternet));

    public void SetParameters(Task<ConnectionAnswer> connecting, Action cancelConnect)
    {
        this.connecting = connecting;
        this.cancelConnect = cancelConnect;
    }

    protected override void Update(float dt)
    {
        if (connecting.IsCompleted) Close();
    }

    protected override void HandleBackButton() => Reconnect();
    protected override void HandleEnterKey() => PlayWithoutInternet();

    /// <summary>This window comes only once, so LoadingGameWithDisconnectBtnWindow then has the button for playing offline.</summary>
    void Reconnect()
    {
        windows.Show<LoadingGameWithDisconnectBtnWindow>(w => w.SetParameters(connecting, cancelConnect, showDisconnectButton: true));
        Close();
    }

    void PlayWithoutInternet()
    {
        Close();
        cancelConnect();
    }
}

/// <summary>The platform's account cannot be had, so the player will be known by his device.</summary>
public sealed class NoGpServicesWindow : PanelWindow
{
    public NoGpServicesWindow() => Frame("server_no_platform_title", width: 900, closes: false).With(
        Icon("server_off", 200),
        Well().Wide(Full).Pad(28).With(Body("server_no_platform").Wide(Full)),
        Button(Tone.Gold, "error_ok").Wide(380).Do(button => button.Clicked = Close));

    protected override void HandleEnterKey() => Close();
}

public sealed class Spinner : Element
{
    public Spinner(float size) => this.With(Icon("life_ring", size));

    protected override void Update(float dt) => Turn = (Turn - 240 * dt) % 360;
}
