namespace UI;

/// <summary>The panel of a big moment: a title on a ribbon, an emblem above it, and rays that turn behind that.</summary>
public sealed class RibbonPanel : Element
{
    const float EmblemSize = 300;
    static readonly (float X, float Y, float Size)[] glints = [(-230, 70, 84), (225, 120, 70), (265, -50, 96), (-300, -80, 60)];

    readonly Picture rays, emblem;
    readonly Picture[] sparks;
    readonly Text title;

    /// <summary>`light`: the colour of the rays.</summary>
    public RibbonPanel(string emblemArt, string? titleKey, uint light = 0xFFC93A, bool sparkles = true) =>
        this.At(Center, 0, -EmblemSize / 2).With(
        Crest = Stack().Size(EmblemSize).At(Top, 0, -EmblemSize - 56).With(
            rays = Icon("rays", 1500).Tinted(light).Faded(0.5f),
            Icon("glow", 900).Tinted(light).Faded(0.45f),
            emblem = Icon(emblemArt, EmblemSize))
            .With(sparks = sparkles ? [.. glints.Select(g => Icon("sparkle", g.Size).At(Center, g.X, g.Y).Tinted(0xFFF4C8))] : []),
        ContentPanel = new Box(Skin.Panel) { Solid = true }.Column(22).Pad(new(36, 108, 36, 52)).Wide(964),
        Icon("ribbon", 800).At(Top, 0, -92),
        title = new Text(Skin.Hero with { Size = 86, Line = 0x6E0C2C }, titleKey).Wide(590).At(Top, 0, -68));

    /// <summary>The panel itself, and the place of the emblem.</summary>
    public Element ContentPanel { get; }
    public Element Crest { get; }

    /// <summary>Adds parts to the panel, one below the other.</summary>
    public RibbonPanel Holding(params ReadOnlySpan<Element?> parts)
    {
        ContentPanel.With(parts);
        return this;
    }

    public void SetHeading(string emblemArt, string titleKey)
    {
        emblem.Art = emblemArt;
        title.Say(titleKey);
    }

    public void Arrive()
    {
        Scale = new(0.8f);
        this.ScaleTo(1, 0.3f, Ease.OutBack);
        emblem.Pop(0.5f);
    }

    protected override void Awake()
    {
        rays.Spin(8);
        foreach (var (i, spark) in sparks.Index()) spark.Add(new ScaleAnimation(0.25f, 1, 1 + i * 0.34f));
    }
}
