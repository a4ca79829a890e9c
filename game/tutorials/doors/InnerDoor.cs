namespace Meta.VisualTutorials;

/// <summary>
/// A door that lies inside a window, as the Glue Bench lies in the Gear. It is introduced like a button, and its icon flies to the button
/// or the station of the door `Within`. `TutorialId` and `Within` name VisualTutorialItems. A feature's installer adds
/// this record to the hub.
/// </summary>
public sealed record InnerDoor(string TutorialId, string Icon, string NameKey, string Within);

sealed class VisualTutorialInnerDoor(InnerDoor door, VisualTutorialElement outer) : VisualTutorialElement(door.TutorialId)
{
    [Inject] readonly ILocalizationManager texts = null!;

    public override bool CanBeIntroduced => outer.IsShown;
    public override string Entrance => outer.Id;
    public override Node Target => outer.Target;

    public override Task ShowTutorialWindow() => Introduce(texts.Localize(door.NameKey), door.Icon);
}
