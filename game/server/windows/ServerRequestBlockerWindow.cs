using System.Threading;

namespace UI.Connection;

/// <summary>Custom: the caller deals with the outcome himself, and the window is only to close.</summary>
public enum ServerRequestState { None, InProgress, Success, Error, Custom }

/// <summary>
/// Covers the screen while the player waits for the server. A quick answer shows nothing; after a failure he may try again.
/// </summary>
public sealed partial class ServerRequestBlockerWindow : Window, IBlockingJoystickWindow
{
    const float DelayForCloseAfterShowSuccess = 0.7f;

    float delayForShow;
    Func<Task<ServerRequestState>> callback = null!;
    ServerRequestState state;
    Tween? timer;
    bool asking;

    protected override Layer Layer => Layer.Popup;

    public void SetParameters(float delayForShow, Func<Task<ServerRequestState>> callback)
    {
        this.delayForShow = delayForShow;
        this.callback = callback;
    }

    /// <summary>True when the window has closed after a success, be it at the first try or a later one.</summary>
    public async Task<bool> DoServerRequest(CancellationToken token)
    {
        var answer = await Ask();
        if (token.IsCancellationRequested || !Alive)
        {
            if (Alive) Close();
            return false;
        }
        Enter(answer);
        await DisplayTask.WaitAsync(token);
        return state == ServerRequestState.Success;
    }

    protected override void Awake()
    {
        tryAgainBtn.Clicked = TryAgain;
        closeBtn.Clicked = Close;
    }

    protected override void OnShow()
    {
        Enter(ServerRequestState.None);
        timer = this.Sequence().Wait(delayForShow).Call(() => Enter(ServerRequestState.InProgress));
    }

    protected override void HandleBackButton()
    {
        if (!asking) Close();
    }

    protected override void Refresh()
    {
        visiblePart.Active = state != ServerRequestState.None;
        inProgressState.Active = state == ServerRequestState.InProgress;
        successState.Active = state == ServerRequestState.Success;
        errorState.Active = state == ServerRequestState.Error;
        tryAgainBtn.Interactable = closeBtn.Interactable = !asking;
    }

    async void TryAgain()
    {
        if (asking) return;
        var answer = await Ask();
        if (Alive) Enter(answer);
    }

    /// <summary>Whatever goes wrong is an error that the player can close: the window must not stay over the screen.</summary>
    async Task<ServerRequestState> Ask()
    {
        var log = Loop.Log;
        asking = true;
        RefreshSoon();
        try
        {
            var answer = await callback();
            return answer > ServerRequestState.InProgress
                ? answer
                : throw new InvalidOperationException($"ServerRequestState is in impossible state: {answer}");
        }
        catch (Exception e)
        {
            log.Error(this, e);
            return ServerRequestState.Error;
        }
        finally { asking = false; }
    }

    void Enter(ServerRequestState next)
    {
        bool wasSeen = state != ServerRequestState.None;
        state = next;
        timer?.Stop();
        RefreshSoon();
        if (next == ServerRequestState.Custom || next == ServerRequestState.Success && !wasSeen) Close();
        else if (next == ServerRequestState.Success) timer = this.Sequence().Wait(DelayForCloseAfterShowSuccess).Call(Close);
    }
}

public static class ServerRequests
{
    /// <summary>Asks behind the blocker window, which shows itself only after `delayForShow` seconds. True after a success.</summary>
    public static Task<bool> AskServer(
        this UiWindowsManager windows, float delayForShow, Func<Task<ServerRequestState>> request, CancellationToken token) =>
        windows.Show<ServerRequestBlockerWindow>(w => w.SetParameters(delayForShow, request)).DoServerRequest(token);

    /// <summary>The same for a request that either works or does not.</summary>
    public static Task<bool> AskServer(
        this UiWindowsManager windows, float delayForShow, Func<Task<bool>> request, CancellationToken token) =>
        windows.AskServer(delayForShow, async () => await request() ? ServerRequestState.Success : ServerRequestState.Error, token);
}
