namespace UI;

/// <summary>
/// Mirrors the place of its element for a left-handed player. The layout puts the element where a right-handed one wants it.
/// </summary>
public sealed class LeftRightHandController : Component
{
    [Inject] readonly IGameSettingsProvider settings = null!;
    [Inject] readonly GlobalMessageBus bus = null!;

    bool mirrored;

    protected override void Awake()
    {
        Place();
        Hold(bus.Subscribe((in LeftRightHandChanged _) => Place()));
    }

    void Place()
    {
        if (mirrored == settings.IsLeftHand) return;
        mirrored = !mirrored;
        var element = (Element)Node;
        element.Anchor = element.Anchor with { X = 1 - element.Anchor.X };
        element.Pivot = element.Pivot with { X = 1 - element.Pivot.X };
        element.Position *= new Vector2(-1, 1);
    }
}
