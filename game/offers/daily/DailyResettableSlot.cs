/*
 * One card of the daily board, filled anew from the module each time Show is called. The saved
 * record gives the overlay and whether the slot was bought, the offer gives the colours, goods and
 * kind of button, and the resolver decides on the lock. The shop button is kept between calls and
 * replaced only when the item changes.
 */
namespace UI.DailyOffers;

/// <summary>A card of the board, in the colour of its offer's grade, with the shop's button for the way in which that is paid.</summary>
public sealed class DailyResettableSlot : Box, IShows<Slot>
{
    /// <summary>
    /// Indexed by the saved overlayId, which is drawn below DailyOffersModule.OverlayCount, so the
    /// two lengths must agree.
    /// </summary>
    static readonly string[] overlays = ["rays", "glow", "offer_burst", "sparkle"];

    [Inject] readonly DailyOffersModule module = null!;
    [Inject] readonly ShopModule shop = null!;
    [Inject] readonly LocksResolver locks = null!;
    readonly SlotIconContainer icons = new();
    readonly Picture overlay = Icon("rays", 290).Faded(0.3f);
    readonly Text nameText = Small().Wide(270), lockText = new(Skin.Small with { Wrap = true }), boughtText = Label("offers_taken");
    readonly Element buttonPlace = Stack(), lockView;
    BaseMetaShopElement? button;

    public DailyResettableSlot() : base(Skin.Card) => this.Size(304, 400).With(
        overlay.At(Top, 0, 8),
        nameText.At(Top, 0, 18),
        icons.At(Top, 0, 66),
        buttonPlace.Size(268, 112).At(Bottom, 0, 26).With(boughtText),
        lockView = new Box(Skin.Chip with { FaceAlpha = 0.85f }).Fill()
            .Column(gap: 12, align: Center).With(Icon("lock", 110), lockText.Wide(260)));

    public void Show(Slot item)
    {
        // The slot must already be filled by TryFillSlots, since neither the record nor the offer
        // is checked for null here.
        var record = module.GetPossibleOfferData(item.Id)!;
        var offer = module.OfferOf(item)!;
        var goods = shop.Preview(offer.baseShopData);
        var colors = Skin.Cell((int)offer.grade.MainGrade()).Field;
        // The grade's colours apply only to a card still to be bought; a bought one gets the plain
        // chip style.
        Style = record.wasBought ? Skin.Chip : Skin.Card with
        {
            Top = colors.Top,
            Bottom = colors.Bottom,
            Lip = Skin.Mix(colors.Bottom, Skin.Ink, 0.4f),
        };
        overlay.Art = overlays[record.overlayId];
        overlay.Active = !record.wasBought;
        icons.Setup(offer, goods, record.wasBought);
        nameText.Write(goods is [ResourceRewardData first, ..] ? first.resource.TitleLocalizationKey : "", isKey: true);

        lockView.Active = !locks.IsUnlocked(item.openLock);
        if (lockView.Active) lockText.Say(item.openLock!.DescLocalizationKey);
        boughtText.Active = record.wasBought;
        // Hidden both when the slot was bought and when it is locked. The button is still created,
        // ready for when the slot opens.
        ButtonFor(offer).Active = module.IsSlotAvailable(item);
    }

    BaseMetaShopElement ButtonFor(PossibleOffer offer)
    {
        // Refreshes come often, so the button stays while its item is the same. Otherwise the old
        // one is destroyed first, or two would lie in the same place.
        if (button != null && button.Item == offer.baseShopData) return button;
        button?.Destroy();
        button = offer.IsFree ? new FreeShopElement() : BaseMetaShopElement.For(offer.baseShopData);
        button.Setup(offer.baseShopData);
        return buttonPlace.Add(button.Fill());
    }
}
