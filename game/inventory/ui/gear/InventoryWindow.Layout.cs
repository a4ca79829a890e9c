/*
 * Builds the gear screen: the hero between two columns of slots, with figures and pockets below,
 * then the tabs, the grid of owned items and three buttons. The constructor only places the
 * elements. ShowGrade colours the display afterwards and can be called again for another hero,
 * because it sets each colour in both cases.
 */
namespace UI.Inventory;

partial class InventoryWindow
{
    /// <summary>
    /// The order of WeaponsAndGadgets decides the place: the first three go to the left column, the
    /// rest to the right. The list must hold at least three types, or the split fails.
    /// </summary>
    readonly EquipmentSlot[] slots = [.. EquipTypeExtensions.WeaponsAndGadgets.Select(type => new EquipmentSlot(type, 196))];
    readonly ExtraItemEquipmentSlot[] extraSlots = ExtraItemEquipmentSlot.All(104);
    readonly SortToggles tabs = new();
    /// <summary>
    /// Five cells of 184 and four gaps of 14 make a row 976 wide.
    /// </summary>
    readonly ListView<ResourceData, OwnedItemElement> grid = new(columns: 5, gap: 14);
    readonly StatChip hpText, powerText;
    readonly Picture rays, halo;
    readonly MiddleInventoryButton heroesBtn = new SkinsInventoryButton(),
        pocketsBtn = new ExtraInventoryButton(), mergeBtn = new GlueBenchButton();
    readonly HeroPortrait portrait;
    readonly Element statChips, pockets;

    public InventoryWindow() => Frame("gear_title",
        top: Stack().High(956).With(
            rays = Icon("rays", 1300).Faded(0.22f).At(Center, 0, 70),
            halo = Icon("glow", 900).At(Center, 0, 70),
            Icon("glow", 460).High(110).Tinted(Skin.Ink).At(Top, 0, 660),
            portrait = new HeroPortrait(Figure()).At(Top, 0, 100),
            Column(gap: 22).At(TopLeft, 32, 144).With(slots[..3]),
            Column(gap: 22).At(TopRight, 32, 144).With(slots[3..]),
            new GameResourceView("Coins_Res", 270).At(TopLeft, 44, 24),
            statChips = Row(gap: 40).At(Top, 8, 748).With(hpText = new StatChip("heart", 240), powerText = new StatChip("might", 240)),
            pockets = Row(gap: 18).At(Bottom, 0, 18).With(extraSlots)),
        tabs,
        grid,
        buttons: Row(gap: 16).With(heroesBtn, pocketsBtn, mergeBtn));

    /// <summary>The hero's grade colours the whole display. With a common hero, it looks like the other gear screens.</summary>
    void ShowGrade(Grade grade)
    {
        var (frame, field) = Skin.Cell((int)grade);
        bool plain = grade == Grade.Common;
        // The lip colour of the grade mixed with ink, shared by the figures and the empty slots so
        // that they match.
        uint shade = Skin.Mix(frame.Lip, Skin.Ink, 0.45f);
        halo.Tint = field.Bottom;
        Background.Style = plain ? DefaultBackground : DefaultBackground with { Top = frame.Lip, Bottom = field.Bottom };
        hpText.Style = powerText.Style = plain ? Skin.Chip : Skin.Chip with { Top = shade, Bottom = shade };
        // Null gives the slots their usual colours back, which matters when a common hero follows
        // one of a higher grade.
        foreach (var slot in slots) slot.SetColors(plain ? null : (shade, field.Bottom));
    }

    /// <summary>
    /// The figure stands on the preview's own stage, slightly turned by its heading of -4.
    /// </summary>
    static Preview Figure() =>
        new Preview(Looks.Day, height: 2.5f).Size(800, 640).Do(preview => preview.Stage.Add(new PlayerInventory()).Heading = -4);
}
