namespace Core;

/// <summary>
/// Tells the player once that something of his could not be read, and once that
/// nothing can be written; always in the hub, never in a fight.
/// </summary>
sealed class SaveTroubles : ITick
{
    readonly Scenes scenes;
    readonly Dictionary<string, List<string>> details = [];
    readonly Queue<string> pending = [];

    public SaveTroubles(SafeFolder folder, Scenes scenes)
    {
        this.scenes = scenes;
        folder.WasDamaged += name => Note("save_damaged", name);
        folder.CouldNotWrite += error => Note("save_refused", error.Message);
    }

    void Note(string key, string detail)
    {
        if (details.TryAdd(key, [])) pending.Enqueue(key);
        if (pending.Contains(key)) details[key].Add(detail);
    }

    void ITick.Tick(float dt)
    {
        if (pending.Count == 0 || scenes.Scene is not IHomeScene
            || scenes.Scope.Get<UiWindowsManager>() is not { IsHudOnTop: true } windows)
            return;
        Tell(windows, pending.Dequeue());
    }

    void Tell(UiWindowsManager windows, string key) =>
        windows.Show<ErrorWindow>(
            w => w.SetParameters(string.Join('\n', details[key]), scenes.Scope.Get<ILocalizationManager>().Localize(key)));
}
