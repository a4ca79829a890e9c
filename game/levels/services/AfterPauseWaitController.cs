namespace Levels;

/// <summary>After an interruption the battle goes on when the player is back at the controls, not when a window closes.</summary>
public sealed class AfterPauseWaitController
{
    readonly Scope scope;
    readonly UiWindowsManager windows;
    readonly Input input;
    readonly Level level;
    readonly EnemiesContainer enemies;
    int waitId;             // counts up; a running wait ends when this has changed

    public AfterPauseWaitController(Scope scope, UiWindowsManager windows, Canvas canvas, Level level, EnemiesContainer enemies)
    {
        this.scope = scope;
        this.windows = windows;
        input = canvas.Input;
        this.level = level;
        this.enemies = enemies;
        scope.Listen<GameAside>(OnPause);
    }

    /// <summary>The goal is reached and nobody is left: there is nothing to be ready for.</summary>
    bool IsPeaceful => level.LevelScenario.State is StageState.Winning or StageState.Won && enemies.GetAvailableEnemies.Count == 0;

    public async void StartWaitInput()
    {
        if (IsPeaceful || windows.IsActive<ContinueWindow>()) return;
        int id = ++waitId;
        var window = windows.Show<ContinueWindow>(w => w.SetParameters(withCloseBtn: false));
        // A finger or direction that is held from before does not count, only a new one. If that comes while a window above is still
        // closing, it counts as soon as the window has gone, provided that it is still held.
        bool isNew = false, wasDown = input.Down;
        var lastMove = input.Move;
        while (true)
        {
            await scope.NextFrame();
            if (id != waitId || !window.Open) return;
            isNew |= input.Down && !wasDown || input.Move != lastMove;
            isNew &= input.Down || input.Move != default;
            if ((isNew || input.Enter) && window.IsAsking) break;
            wasDown = input.Down;
            lastMove = input.Move;
        }
        window.Close();
    }

    void OnPause(GameAside change)
    {
        if (change.Aside || IsPeaceful) return;
        // Under a card choice or an end screen the battle waits anyway.
        if (!(windows.IsHudOnTop || windows.IsActive<InGamePauseWindow>() || windows.IsActive<ContinueWindow>())) return;
        windows.Get<InGamePauseWindow>()?.Destroy();
        waitId++;
        windows.Show<ContinueWindow>(w => w.SetParameters(withCloseBtn: true));
    }
}
