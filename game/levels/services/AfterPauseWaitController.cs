namespace Levels;

/// <summary>After an interruption the battle goes on when the player is back at the controls, not when a window closes.</summary>
public sealed class AfterPauseWaitController
{
    readonly Scope scope;
    readonly UiWindowsManager windows;
    readonly Input input;
    int wait;               // counts up, so that a running wait knows when it is no longer meant

    public AfterPauseWaitController(Scope scope, UiWindowsManager windows, Canvas canvas)
    {
        (this.scope, this.windows, input) = (scope, windows, canvas.Input);
        scope.Listen<GameAside>(OnPause);
    }

    public async void StartWaitInput()
    {
        if (windows.IsActive<InGameAutoPauseWindow>()) return;
        int own = ++wait;
        var window = windows.Show<InGameAutoPauseWindow>(w => w.SetParameters(withCloseBtn: false));
        // What is held from before does not count: only a finger that comes down, or another direction.
        for (var (down, move) = (input.Down, input.Move); ; (down, move) = (input.Down, input.Move))
        {
            await scope.NextFrame();
            if (own != wait || !window.Open) return;
            if (input.Down && !down || input.Move != default && input.Move != move || input.Enter) break;
        }
        window.Close();
    }

    void OnPause(GameAside change)
    {
        // Under a card choice or an end screen the battle waits anyway.
        if (change.Aside || !(windows.IsHudOnTop || windows.IsActive<InGamePauseWindow>() || windows.IsActive<InGameAutoPauseWindow>())) return;
        windows.Get<InGamePauseWindow>()?.Destroy();
        wait++;
        windows.Show<InGameAutoPauseWindow>(w => w.SetParameters(withCloseBtn: true));
    }
}
