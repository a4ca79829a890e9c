namespace UI.Guide;

/// <summary>
/// One thing that a newcomer is led to. It keeps no record of its own: whether it is due follows from what the player has. So it is over as
/// soon as he has done it, with or without the hand.
/// </summary>
public interface ILesson
{
    /// <summary>A player who has done something this often knows the way.</summary>
    const int MasteryCount = 3;

    /// <summary>It can be done now, and paid.</summary>
    bool IsPossible { get; }

    /// <summary>It is due even without a defeat, mostly because the player has never done it.</summary>
    bool IsNew { get; }

    /// <summary>For what makes the hero stronger: how it is recommended after a defeat.</summary>
    Advice? Advice => null;

    /// <summary>The player has done it so often that he is told of it after a defeat, but not led there any more.</summary>
    bool IsMastered => false;

    /// <summary>The next step in that window; null if the window is not on the way.</summary>
    Step? StepIn(Window window);
}

public readonly record struct Advice(string Icon, string TextKey);

/// <summary>What to tap next, and what to say about it.</summary>
public readonly record struct Step(Element Target, string? TextKey)
{
    /// <summary>None while the target is not on the screen.</summary>
    public static Step? To(Element? target, string? textKey = null) => target is { ActiveInTree: true } ? new(target, textKey) : null;

    /// <summary>What floats over a station of the dock just now.</summary>
    public static T? Prompt<T>(ResourcesHud hud) where T : Element =>
        hud.Scope.Get<UiWindowsManager>().Get<PromptsContainer>()?.FindAll<T>().FirstOrDefault(prompt => prompt.ActiveInTree);

    /// <summary>None before that door has been introduced.</summary>
    public static Step? Through<T>(ResourcesHud hud, string textKey)
        where T : HubFeature => hud.Find<T>() is { IsOpen: true } door ? new(door, textKey) : null;
}
