/*
 * Builds the window's elements in the constructor: three ability panels, two paging arrows and two
 * tabs, ready for Awake to wire and Refresh to fill.
 */
namespace UI.Skins;

partial class SkinWindowBase
{
    readonly SkinAbilityInfo[] abilities = [new(), new(), new()];
    readonly Button left, right, upgradeTab, infoTab;
    readonly Badge starBadge;

    protected SkinWindowBase()
    {
        ContentPanel.With(Row(gap: 14).Size(Full, 216).With(abilities));
        // The runtime type is already the derived one in this base constructor, so each window
        // draws its own tab in blue.
        this.With(
            left = IconButton(Tone.Blue, "page_back", 112).At(TopLeft, 20, 590),
            right = IconButton(Tone.Blue, "page_next", 112).At(TopRight, 20, 590),
            upgradeTab = Tab("heroes_upgrade", this is SkinUpgradeWindow).At(TopLeft, 32, 860),
            Stack().At(TopRight, 32, 860).With(infoTab = Tab("heroes_info", this is SkinInfoWindow), starBadge = new Badge()));
    }

    static Button Tab(string key, bool current) =>
        (current ? Button(Tone.Blue, key) : new Button(Skin.Card).Pad(new(0, 0, 0, 9)).With(Label(key).Colored(Skin.Pale))).Size(220, 100);
}
