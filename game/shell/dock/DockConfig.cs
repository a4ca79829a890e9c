namespace UI.Hub;

/// <summary>Among the account's services: an event that dresses the dock up. Asked each time the dock is built.</summary>
public interface IDockDressing
{
    /// <summary>One of DockConfig's dressings; null while the event isn't on.</summary>
    string? SceneName { get; }
}

/// <summary>The dock's dressings, and how the camera looks at it.</summary>
public sealed class DockConfig : Definition, IDefinitionSingle
{
    public required SceneData[] dressings;

    /// <summary>Where the trapdoor of Target Practice leads.</summary>
    public required EpisodeConfig practice;

    /// <summary>Metres, degrees, and the metres by which the camera looks ahead of the hero.</summary>
    public required float cameraDistance, cameraPitch, cameraAhead;
}
