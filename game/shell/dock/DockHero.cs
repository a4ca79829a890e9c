namespace UI.Hub;

/// <summary>How the hero behaves at the dock: she waits while a window is up, and answers a tap.</summary>
sealed class DockHero : Component
{
    static readonly string[] pokeClips = ["hop", "giggle", "twirl"];

    [Inject] readonly UiWindowsManager windows = null!;

    bool wasCovered;
    int pokeCount;

    Player Hero => (Player)Node;

    /// <summary>Plays the next of her answers.</summary>
    public void Poke()
    {
        var model = Hero.Character.Find<Model>()!;
        foreach (string clip in pokeClips) model.Stop(clip);
        model.Play(pokeClips[pokeCount++ % pokeClips.Length]);
    }

    /// <summary>Holds the hero still while a window is open, because the dock is never paused, and keys would still move her.</summary>
    protected override void Update(float dt)
    {
        bool isCovered = !windows.IsHudOnTop || windows.IsBlocked;
        if (isCovered || wasCovered) Hero.Mover.ResetForces(block: isCovered);      // in each frame: a newly chosen hero has a new mover
        wasCovered = isCovered;
    }
}
