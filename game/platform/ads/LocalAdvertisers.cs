namespace Platform.Ads;

/// <summary>The businesses that the breaks are for, in the order of their turns.</summary>
public sealed class LocalAdvertisers : Definition, IDefinitionSingle
{
    public required IReadOnlyList<Advertiser> Advertisers { get; init; }

    protected override void Check(Action<string> fault)
    {
        if (Advertisers.Count == 0) fault("it needs something in its \"Advertisers\"");
    }
}

/// <summary>A poster: a promise, a picture, and the catch that follows a moment later.</summary>
public sealed class Advertiser
{
    /// <summary>What its texts begin with.</summary>
    public required string Key { get; init; }
    [Names(Asset.Picture)] public required string Picture { get; init; }

    /// <summary>The colours of its paper, from top to bottom.</summary>
    public required uint Top { get; init; }
    public required uint Bottom { get; init; }

    [Names(Asset.Text)] public string Name => Key + "_name";
    [Names(Asset.Text)] public string Promise => Key + "_promise";
    [Names(Asset.Text)] public string Catch => Key + "_catch";
}
