namespace UI.Hub;

/// <summary>The player has pressed Enter at the dock, with no window open.</summary>
public readonly record struct HubEnterPressed;

/// <summary>The main screen: what the player owns, and whatever the features have put into its places.</summary>
public sealed partial class ResourcesHud : Window, INoticeBoard
{
    [Inject] readonly IReadOnlyList<HubEntry> entries = null!;
    [Inject] readonly HubEntries lateEntries = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;

    readonly List<(HubEntry Entry, Element View)> placed = [];
    HubFeature[] features = [], inMenu = [];

    public IReadOnlyList<VisualTutorialButton> LockedButtons { get; private set; } = [];

    /// <summary>It lies with the prompts, and below them.</summary>
    public Joystick Joystick { get; } = new(rest: new(0, -540));

    /// <summary>The menu or the offers lie over the dock.</summary>
    public bool HasPanelOpen => menuPanel.Active || dropdown.Panel.Active;

    float? INoticeBoard.NoticeTop => HasPanelOpen ? null : ButtonsTop + HubButton.Tall + 12;

    protected override Layer Layer => Layer.Hud;

    /// <summary>Where the player finds that button: itself, or the button of the panel in which it lies.</summary>
    public Element WayTo(Element button) =>
        button.FindUp<MenuPanel>() != null ? menuButton : button.FindUp<DropdownPanel>() != null ? dropdown : button;

    /// <summary>True if a tab of the same door already says that something waits there.</summary>
    public bool HasMarkedTab(string? door)
    {
        foreach (var feature in features)
            if (feature is HubTab { WantsAttention: true } && feature.DoorId == door) return true;
        return false;
    }

    /// <summary>At a scale above 1, its parts leave the screen at the edges.</summary>
    public Tween AnimateScale(float scale, float seconds)
    {
        dropdown.Panel.Close();
        return this.ScaleTo(scale, seconds, Ease.InOutSine);
    }

    public void ShowJoystick() => Joystick.Active = true;
    public void HideJoystick() => Joystick.Active = false;

    protected override void Awake()
    {
        RefreshEvery = 0.3f;
        foreach (var currency in new[] { currencies.softCurrency, currencies.hardCurrency, currencies.energyCurrency })
            counters.Add(new GameResourceView(currency.Id, 270));
        Place(new(HubSide.Right, 90, () => dropdown));
        foreach (var entry in entries.Concat(lateEntries.All)) Place(entry);
        lateEntries.Added += Place;
        lateEntries.Removed += TakeAway;
        menuButton.Clicked = menuPanel.Show;
    }

    protected override void HandleBackButton()
    {
        menuPanel.Close();
        dropdown.Panel.Close();
    }

    protected override void HandleEnterKey() => Publish(new HubEnterPressed());

    protected override void Refresh()
    {
        dropdown.Panel.Arrange();       // first: its button is a feature, too, and shows whether there is anything in it
        foreach (var feature in features)
        {
            // Before a feature is introduced, it has a place only if its icon will fly right there, not to the button of a panel.
            if (feature.Parent != dropdown.Panel.Entries)
                feature.Active = feature.Available && (feature.IsIntroduced || WayTo(feature) == feature);
        }
        bool hasTabs = Array.Exists(features, static feature => feature is HubTab { IsOpen: true });
        tabs.Alpha = hasTabs ? 1 : 0;
        tabs.Touchable = hasTabs;
        menuPoi.Mark = Array.Exists(inMenu, static feature => feature.WantsAttention) ? "!" : null;
    }

    void Place(HubEntry entry)
    {
        int index = placed.FindLastIndex(other => other.Entry.Place <= entry.Place) + 1;
        placed.Insert(index, (entry, places[entry.Side].Add(entry.Make())));
        foreach (var later in placed.Skip(index + 1).Where(other => other.Entry.Side == entry.Side)) later.View.ToFront();
        Collect();
    }

    void TakeAway(HubEntry entry)
    {
        int index = placed.FindIndex(other => ReferenceEquals(other.Entry, entry));
        placed[index].View.Destroy();
        placed.RemoveAt(index);
        Collect();
    }

    void Collect()
    {
        features = [.. FindAll<HubFeature>().Where(feature => feature.Alive)];
        inMenu = [.. features.Where(feature => feature.FindUp<MenuPanel>() != null)];
        LockedButtons = [.. FindAll<VisualTutorialButton>().Where(button => button.Alive)];
        RefreshSoon();
    }
}
