/*
 * Builds the ability box, the three-column hero grid and the row of buttons below it. Upgrade and
 * info lie in one stack at the same size, and Refresh shows one of them. Select, selected and
 * unlock each belong to a different skin status, and unlock gives way to purchase.
 */
namespace UI.Skins;

partial class SkinSelectWindow
{
    readonly SkinAbilityInfo ability;
    readonly Rows<PlayerBaseData, SkinCard> grid;
    readonly Button select, unlock, upgrade, info;
    /// <summary>
    /// purchase starts as an empty stack; ShowPurchase puts the shop element for the current item
    /// into it.
    /// </summary>
    readonly Element selected, purchase;
    readonly Picture cardIcon;
    readonly Text cardCount;
    readonly Badge upgradeBadge;

    public SkinSelectWindow() => ContentPanel.With(
        ability = new SkinAbilityInfo().High(160),
        Well().Fill().With(new Scroll().Fill().Pad((0, 28)).With(grid = new Rows<PlayerBaseData, SkinCard>().Grid(columns: 3, gap: 30))),
        Row(gap: 24).With(
            Stack().With(
                upgrade = Button(Tone.Blue, "heroes_upgrade", letters: Skin.Heading).Size(380, 140),
                info = Button(Tone.Blue, "heroes_info", "star", Skin.Heading).Size(380, 140),
                upgradeBadge = new Badge()),
            select = Button(Tone.Gold, "heroes_select", letters: Skin.Title).Size(560, 140),
            selected = Row(gap: 12).Size(560, 140).With(Icon("check", 72), Heading("heroes_selected")),
            purchase = Stack().Size(560, 140),
            unlock = Button(Tone.Gold, "heroes_unlock", letters: Skin.Heading).Size(560, 140).With(
                cardIcon = Icon("star", 76), cardCount = new Text(Skin.Heading.On(Tone.Gold)))));
}
