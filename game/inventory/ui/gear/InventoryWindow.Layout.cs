using Data.Inventory;
using Engine.World;
using Heroes;
using UI.GameResources;
using static Meta.GameResources.GameResourcesModule;

namespace UI.Inventory;

partial class InventoryWindow
{
    readonly EquipmentSlot[] slots = [.. EquipTypeExtensions.Slots.Select(type => new EquipmentSlot(type, type.IsExtraType() ? 104 : 196))];
    readonly ListView<ResourceData, OwnedItemElement> grid = new(columns: 5, gap: 14);
    readonly StatChip hpText, powerText;
    readonly Picture rays, halo, mergeLock;
    readonly Button mergeBtn, heroesBtn;
    readonly Badge mergePoi, heroesPoi;
    readonly Element figures, pockets;

    public InventoryWindow() => Frame("gear_title",
        show: Stack().High(956).With(
            rays = Icon("rays", 1300).Faded(0.22f).At(Center, 0, 70),
            halo = Icon("glow", 900).At(Center, 0, 70),
            Icon("glow", 460).High(110).Tinted(Skin.Ink).At(Top, 0, 660),
            new Preview(Looks.Day, height: 2.5f).Size(800, 640).At(Top, 0, 100).Do(preview => preview.Stage.Add(new PlayerInventory()).Heading = -4),
            Column(gap: 22).At(TopLeft, 32, 144).With(slots[..3]),
            Column(gap: 22).At(TopRight, 32, 144).With(slots[3..6]),
            new GameResourceView("Coins_Res", 270).At(TopLeft, 44, 24),
            figures = Row(gap: 40).At(Top, 8, 748).With(hpText = new StatChip("heart", 240), powerText = new StatChip("might", 240)),
            pockets = Row(gap: 18).At(Bottom, 0, 18).With(slots[6..])),
        grid,
        buttons: Row(gap: 20).With(
            Stack().With(
                heroesBtn = Button(Tone.Blue, "heroes_title", "helmet", Skin.Heading).Size(350, 124),
                heroesPoi = new Badge()),
            Stack().With(
                mergeBtn = Button(Tone.Gold, "bench_title", "glue", Skin.Heading).Size(440, 124),
                mergeLock = Icon("lock", 64).At(TopRight, -14, -14),
                mergePoi = new Badge())));
}
