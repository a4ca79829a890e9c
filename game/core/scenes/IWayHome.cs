namespace Core;

/// <summary>The scene between battles.</summary>
public interface IHomeScene;

/// <summary>Where the player goes when nothing else is to be played.</summary>
public interface IWayHome
{
    Scene Home();

    /// <summary>False when the tutorial is over or was skipped.</summary>
    bool TryLoadTutorial(SceneLoader loader);

    void SkipTutorial();

    /// <summary>Marks the scripted tutorials as done for a player who has won the first battle.</summary>
    void CheckForMetaTutorsComplete();
}
