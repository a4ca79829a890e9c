using Data.GameResources;
using Meta.VisualTutorials;
using UI.GameResources;

namespace UI.Hub;

/// <summary>The main screen: what the player owns, and whatever the features have put into its places.</summary>
public sealed partial class ResourcesHud : Window
{
    [Inject] readonly IReadOnlyList<HubEntry> entries = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;

    HubFeature[] features = [], inMenu = [];

    public IEnumerable<VisualTutorialButton> LockedButtons => FindAll<VisualTutorialButton>();

    protected override Layer Layer => Layer.Hud;

    protected override void Awake()
    {
        RefreshEvery = 0.3f;
        foreach (var currency in new[] { currencies.softCurrency, currencies.hardCurrency, currencies.energyCurrency }) counters.Add(new GameResourceView(currency.Id, 270));
        foreach (var entry in entries.OrderBy(e => e.Place)) places[entry.Side].Add(entry.Make());
        (features, inMenu) = ([.. FindAll<HubFeature>()], [.. menuPanel.FindAll<HubFeature>()]);
        menuButton.Clicked = menuPanel.Show;
    }

    protected override void HandleBackButton() => menuPanel.Close();

    protected override void Refresh()
    {
        foreach (var feature in features) feature.Active = feature.Available;
        menuPoi.Mark = Array.Exists(inMenu, static feature => feature.WantsAttention) ? "!" : null;
    }
}
