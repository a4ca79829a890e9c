namespace UI.Hub;

/// <summary>The panel behind the menu button, for what is seldom needed. A tap beside it or on one of its features closes it.</summary>
public sealed class MenuPanel : Element
{
    readonly AnimateAppear appear = new();

    public MenuPanel()
    {
        Entries = Column(gap: 28);
        var panel = new Box(Skin.Panel) { Solid = true, Origin = Top }.Pad(new(32, 32, 32, 44))
            .Column(gap: 28).At(TopRight, 20, 300).With(Entries, new AudioButton());
        panel.Add(appear);
        this.Fill().With(new Button(Skin.Dim with { FaceAlpha = 0.4f }) { Clicked = Close }.FillScreen(), panel);
    }

    public Element Entries { get; }

    public void Show() => Active = true;

    public void Close()
    {
        if (Active) appear.Disappear(() => Active = false);
    }

    protected override void Awake() =>
        Listen<Tapped>(e => { if (Active && e.Element.FindUp<HubFeature>() is { IsLocked: false }) Close(); });
}
