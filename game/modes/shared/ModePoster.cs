namespace UI.Modes;

/// <summary>The head of a mode's window: its picture in rays, and a sentence about it.</summary>
public sealed class ModePoster : Box
{
    readonly Picture rays;

    /// <summary>`top`, `bottom`: the colours of the background.</summary>
    public ModePoster(string picture, string textKey, uint top, uint bottom, float height = 380)
        : base(Skin.Well with { Top = top, Bottom = bottom })
    {
        float size = height * 1.05f;
        this.Size(Full, height).With(
            new Element { Clips = true }.Fill(6).With(
                Stack().Size(size).At(Left, 20).With(rays = Icon("rays", size * 2).Faded(0.3f))),
            Icon(picture, size).At(Left, 20, 14),
            new Text(Skin.Label with { Wrap = true }, textKey).Wide(850 - size).At(Right, 32));
    }

    protected override void Awake() => rays.Spin(6);
}
