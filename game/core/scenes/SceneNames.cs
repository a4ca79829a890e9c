/*
 * Keeps the current and previous scene names by listening for SceneBeginning on the application
 * scope; both are empty until the first one arrives.
 */
namespace Core;

/// <summary>Where the player is, and where he came from.</summary>
public sealed class SceneNames
{
    public SceneNames(Scope application) => application.Listen<SceneBeginning>(e =>
    {
        // Runs before the next line overwrites the name it saves.
        PrevSceneName = CurrentSceneName;
        CurrentSceneName = e.Scene.ToString();
    });

    public string CurrentSceneName { get; private set; } = "";
    public string PrevSceneName { get; private set; } = "";
    public bool IsGameScene => CurrentSceneName is not ("" or nameof(LoadingScene) or nameof(StartScene));
}
