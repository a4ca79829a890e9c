namespace UI.Hub;

/// <summary>Offers' buttons for which the main screen has no room, in a panel that unfolds sideways. Its own button is there only while it has any.</summary>
public sealed class HudDropdown() : HubButton(Tone.Red, "shop", "hub_more_offers")
{
    const int ButtonsPerRow = 4, RowCount = 3;
    const float ShowDuration = 0.25f, HideDuration = 0.18f;

    readonly Dictionary<string, Element> buttons = [];
    readonly Element rows = Grid(ButtonsPerRow, gap: 24);       // a grid closes up by itself when a button hides or goes
    Element? group, panel;
    bool isOpen;

    public override bool Available => HasContent;

    public bool HasContent
    {
        get
        {
            foreach (var button in buttons.Values)
                if (button.Active) return true;
            return false;
        }
    }

    /// <summary>An offer that has a button gets no second one.</summary>
    public void AddBundle(string offerId, Func<Element> makeButton)
    {
        if (buttons.ContainsKey(offerId)) return;
        if (buttons.Count == ButtonsPerRow * RowCount) throw new IndexOutOfRangeException("Not enough rows for dropdown buttons");
        buttons[offerId] = rows.Add(makeButton());
    }

    public void Remove(string offerId)
    {
        if (buttons.Remove(offerId, out var button)) button.Destroy();
    }

    protected override void Open()
    {
        // It hangs on the main screen itself, so as to lie above the other features.
        group ??= FindUp<Window>()!.Add(Stack().Fill().With(
            new Button(default) { Clicked = Close }.FillScreen(),
            panel = new Box(Skin.Panel) { Solid = true, Origin = Right }.Pad(new(32, 32, 32, 40)).With(rows)));
        (group.Active, group.Alpha, panel!.Scale) = (true, 0, Vector2.One);
        panel.CanvasPosition = CanvasPosition + new Vector2(-Size.X - panel.Size.X, Size.Y - panel.Size.Y) / 2;
        panel.Scale = new(0, 1);
        group.Sequence().Append(group.FadeTo(1, ShowDuration)).Join(panel.ScaleTo(1, ShowDuration)).Call(() => isOpen = true);
    }

    /// <summary>Does nothing while it still unfolds.</summary>
    public void Close()
    {
        if (!isOpen) return;
        isOpen = false;
        group!.Sequence().Append(group!.FadeTo(0, HideDuration)).Join(panel!.ScaleTo(new Vector2(0, 1), HideDuration)).Call(() => group!.Active = false);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (!HasContent) Close();
    }
}
