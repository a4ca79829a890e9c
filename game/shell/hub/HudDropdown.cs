namespace UI.Hub;

/// <summary>Leads to the offers' buttons for which the main screen has no room. It is there only while there are any.</summary>
public sealed class HudDropdown() : HubButton(Tone.Red, "gift", "hub_more_offers")
{
    /// <summary>It hangs on the main screen itself, so as to lie above the other features.</summary>
    public DropdownPanel Panel { get; } = new();

    public bool HasContent => Panel.HasContent;
    public override bool Available => HasContent;

    protected override string? Mark => Panel.WantsAttention ? "!" : null;

    protected override void Open()
    {
        if (FindUp<ResourcesHud>()!.Scale == Vector2.One) Panel.Show(below: this);
    }
}

/// <summary>Four rows of four buttons that unfold sideways. What doesn't fit waits until a place is free.</summary>
public sealed class DropdownPanel : Element
{
    const int ButtonsPerRow = 4, RowCount = 4;
    const float ShowDuration = 0.25f, HideDuration = 0.18f;

    readonly Element panel;
    bool isOpen;

    public DropdownPanel() => this.Fill().With(
        new Button(default) { Clicked = Close }.FillScreen(),
        panel = new Box(Skin.Panel) { Solid = true, Origin = Right }.Pad(new(32, 32, 32, 40)).With(Entries));

    /// <summary>A grid closes up by itself when a button hides or goes.</summary>
    public Element Entries { get; } = Grid(ButtonsPerRow, gap: 24);

    public bool HasContent { get; private set; }
    public bool WantsAttention { get; private set; }

    /// <summary>Shows the buttons that are available and fit.</summary>
    public void Arrange()
    {
        int shown = 0;
        HasContent = WantsAttention = false;
        for (int i = 0; i < Entries.Children.Count; i++)
        {
            if (Entries.Children[i] is not Element { Alive: true } button) continue;
            button.Active = shown < ButtonsPerRow * RowCount
                && button is not HubFeature { Available: false } and not HubFeature { IsIntroduced: false };
            if (!button.Active) continue;
            shown++;
            HasContent = true;
            WantsAttention |= button is HubFeature { WantsAttention: true };
        }
        if (!HasContent) Close();
    }

    public void Show(Element below)
    {
        Active = true;
        Alpha = 0;
        panel.Scale = Vector2.One;
        panel.CanvasPosition = below.CanvasPosition + new Vector2(below.Size.X - panel.Size.X, -below.Size.Y - panel.Size.Y - 24) / 2;
        panel.Scale = new(0, 1);
        this.Sequence().Append(this.FadeTo(1, ShowDuration)).Join(panel.ScaleTo(1, ShowDuration)).Call(() => isOpen = true);
    }

    /// <summary>Does nothing while it still unfolds.</summary>
    public void Close()
    {
        if (!isOpen) return;
        isOpen = false;
        this.Sequence().Append(this.FadeTo(0, HideDuration))
            .Join(panel.ScaleTo(new Vector2(0, 1), HideDuration)).Call(() => Active = false);
    }
}
