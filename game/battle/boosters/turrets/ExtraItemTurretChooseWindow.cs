namespace UI.Battles;

/// <summary>The choice of a turret at the start of a run: a row for each that there is.</summary>
public sealed class ExtraItemTurretChooseWindow : InGameAutoPauseWindow
{
    [Inject] readonly ExtraItemTurretConfig config = null!;
    [Inject] readonly ExtraItemTurretController controller = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Element panel, elements;

    public ExtraItemTurretChooseWindow() => this.With(
        Backdrop(),
        panel = Panel().Column(28).Pad(new(36, 36, 36, 52)).Wide(940).At(Center).With(
            Title("turrets_title"),
            elements = Column(18).Wide(Full)));

    /// <summary>Cards that come up at the same moment wait for it.</summary>
    protected override Layer Layer => Layer.Popup;

    protected override void Awake()
    {
        foreach (var (index, turret) in config.TurretsData.Index())
            elements.Add(new ExtraItemTurretElement(turret, key: index + 1) { Clicked = () => Choose(turret) });
    }

    protected override void Update(float dt)
    {
        if (windows.Top != this || windows.IsBlocked) return;
        foreach (char key in Canvas!.Input.Typed)       // letters, as of a movement key still held, choose nothing
            if (Open && config.TurretsData.ElementAtOrDefault(key - '1') is { } turret) Choose(turret);
    }

    protected override void Appear() => panel.Pop();

    protected override void OnDisable()
    {
        base.OnDisable();
        controller.IsChoosing = false;
    }

    protected override void OnShow()
    {
        controller.IsChoosing = true;
        if (config.TurretsData.Count == 0) Close();
    }

    /// <summary>A turret must be chosen.</summary>
    protected override void HandleBackButton() { }

    void Choose(TurretData turret)
    {
        controller.ChosenTurretData = turret;
        Close();
    }
}

/// <summary>One turret on offer.</summary>
public sealed class ExtraItemTurretElement : Button
{
    public ExtraItemTurretElement(TurretData turret, int key) : base(Skin.Card) => this.Wide(Full).Pad(new(24, 20, 24, 30)).Row(24).With(
        Icon(turret.Icon, 170),
        Column(6, Left).With(
            Heading(turret.TitleLocalizationKey),
            Body(turret.DescLocalizationKey).Aligned(Align.Left).Wide(520)),
        KeyCap(key));
}
