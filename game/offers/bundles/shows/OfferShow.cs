namespace Data.BundleOffers;

/// <summary>What a track moves. Some stand for several things, which start one after the other if the track sets `apart`.</summary>
public enum ShowPart { BgText, TopPanel, BottomPanel, Character, TopText, BottomText, Value, Rewards, Button, Shine, Timer }

public enum ShowMotion
{
    /// <summary>From `offset` to its place.</summary>
    Slide,
    /// <summary>From `scale` and unseen to its size.</summary>
    Grow,
    /// <summary>For ever: a pause, then from minus `offset` to `offset`.</summary>
    Sweep,
    /// <summary>For ever: to `scale` and back.</summary>
    Pulse,
}

/// <summary>Times are seconds.</summary>
public sealed class ShowTrack
{
    public required ShowPart part { get; init; }
    public required ShowMotion motion { get; init; }
    public float delay { get; init; }
    public float duration { get; init; } = 0.35f;
    /// <summary>Seconds from the start of one of the part's things to the start of the next.</summary>
    public float apart { get; init; }
    public float pause { get; init; }
    public Vector2 offset { get; init; }
    public float scale { get; init; }
    public Ease ease { get; init; } = Ease.OutBack;
    [Names(Asset.Sound)] public string? sound { get; init; }
}

/// <summary>How the window of an offer makes its entrance. Each such window names its show.</summary>
public sealed class OfferShow : Definition, IDefinitionRoot
{
    public required IReadOnlyList<ShowTrack> tracks { get; init; }
    /// <summary>Seconds until the close button appears and a tap beside the window closes it. The back button works at once.</summary>
    public float closeBtnDelayDuration { get; init; } = 5;
}
