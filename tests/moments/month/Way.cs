namespace Moments;

/// <summary>The way into a feature: over a station's doormat or by a button of the main screen, and perhaps by one more button.</summary>
public sealed record Way(string? Spot, Func<HubFeature, bool>? IsButton)
{
    /// <summary>A door that lies within the first window, without its "_Door". The way is shut until that is introduced.</summary>
    public string? InnerDoor { get; private init; }
    public Func<Window, Element?>? Further { get; private init; }

    public static Way Over(string spot) => new(spot, null);
    public static Way By<TButton>(Func<TButton, bool>? which = null) =>
        new(null, button => button is TButton found && which?.Invoke(found) != false);

    /// <summary>To that button, also on a dock that is built later.</summary>
    public static Way To(HubFeature button)
    {
        var kind = button.GetType();
        var offer = (button as BundleOfferButton)?.Bundle;
        return By<HubFeature>(other => other.GetType() == kind && (other as BundleOfferButton)?.Bundle == offer);
    }

    public Way Then<TButton>(string innerDoor) where TButton : Element =>
        this with { InnerDoor = innerDoor, Further = window => window.Find<TButton>() };

    public Way ThenTab(string textKey, string? innerDoor = null) => this with
    {
        InnerDoor = innerDoor,
        Further = window => window.FindAll<UI.Tab>().FirstOrDefault(tab => tab.FindAll<Text>().Any(text => text.Key == textKey)),
    };

    /// <summary>For a door that lies open in the first window.</summary>
    public Way With(string innerDoor) => this with { InnerDoor = innerDoor };
}
