/*
 * Shows one hero's status, progress and price in a cell of the crew grid, and sends a tap to
 * PlayerSkinsModule. SkinSelectWindow first hands the heroes to the grid, which fills the cards
 * through Show, and then calls UpdateFrame on them. That order matters because UpdateFrame
 * compares against the hero that Show stored.
 */
namespace UI.Skins;

/// <summary>A hero in the crew's list. Tapping it puts that hero on display.</summary>
public sealed class SkinCard : Button, IShows<PlayerBaseData>
{
    [Inject] readonly PlayerSkinsModule skins = null!;
    [Inject] readonly SkinsProgressionModule progression = null!;
    [Inject] readonly HeroSales sales = null!;
    [Inject] readonly IStoreManager store = null!;
    readonly PriceElementView price = new(Skin.Number);
    readonly Box priceTag, face, field, frame;
    readonly Picture portrait, chosen, padlock;
    readonly HeroPortrait heroPortrait;
    readonly Rows<string, AbilityIcon> abilities;
    readonly Text title, cardCount;
    readonly Bar cards;
    readonly StarRow stars;
    readonly Badge badge;
    PlayerBaseData skin = null!;

    public SkinCard() : base(default) => this.Size(290, 400).With(
        frame = new Box(new(Skin.Highlight, 0xFFB21C, Skin.Ink, 4, 44)).Fill(-13),
        face = new Box(default).Fill(),
        field = new Box(default).Fill(new(14, 14, 14, 136)),
        heroPortrait = new HeroPortrait(portrait = Icon("penny_icon", 240).High(240)).At(Top, 0, 22),
        abilities = new Rows<string, AbilityIcon>().Column(gap: -6).At(TopLeft, 18, 18),
        chosen = Icon("check", 76).At(TopRight, 16, 16),
        padlock = Icon("lock", 68).At(TopRight, 18, 18),
        title = Label().Wide(260).At(Bottom, 0, 84),
        stars = new StarRow(50).At(Bottom, 0, 26),
        cards = Progress(Tone.Green).Size(240, 48).At(Bottom, 0, 28).With(cardCount = Small()),
        priceTag = new Box(Skin.Chip).Pad((16, 4)).At(Bottom, 0, 140).With(price),
        badge = new Badge());

    public void Show(PlayerBaseData item)
    {
        skin = item;
        var status = skins.GetSkinStatus(skin);
        var (owned, needed) = skins.GetSkinCardsCount(skin);
        // canJoin holds only for a locked hero. It swaps the padlock for the "!" badge, so a hero
        // who can be invited does not look closed off.
        bool locked = status == SkinStatus.Locked, canJoin = locked && skins.CanUnlock(skin);
        (face.Style, field.Style) = Skin.Cell((int)skin.Grade);
        portrait.Art = skin.PortraitImage;
        portrait.Grey = locked;
        heroPortrait.Show(skin.CardPortraitOverride);
        // HeroCardInfoOverride wins when it is set. Otherwise the list holds the ability's single
        // icon, or is empty for a hero without an ability.
        abilities.Show(skin.HeroCardInfoOverride ?? (skin.AbilityData is { } first ? [first.abilityIcon] : []));
        chosen.Active = status == SkinStatus.Selected;
        padlock.Active = locked && !canJoin;
        // The invitation bar and the stars share the bottom of the card, so exactly one of them is
        // visible: the bar while locked, the stars afterwards.
        cards.Active = locked;
        stars.Active = !locked;
        // With 3 of 10 invitations the bar stands at 0.3. When none are needed it is full, which
        // also avoids a division by zero.
        cards.Value = needed > 0 ? (float)owned / needed : 1;
        cardCount.Value = $"{owned}/{needed}";
        ShowPrice(skin is PlayerData hero && sales.IsForSale(hero) ? hero.ShopData : null);
        title.Say(skin.TitleLocalizationKey);
        stars.Show(progression.GetDataForSkin(skin).Evolve, skin.ProgressionConfig.EvolveParams.Count - 1);
        badge.Mark = canJoin || progression.ShouldShowPoi(skin) ? "!" : null;
    }

    /// <summary>
    /// Kept apart from Show because the card does not know which hero is on display; the window
    /// passes that in.
    /// </summary>
    public void UpdateFrame(PlayerBaseData onDisplay) => frame.Active = skin == onDisplay;

    /// <summary>Shows the price in the corner of the portrait, because the bar below it still counts the invitations.</summary>
    void ShowPrice(BaseShopData? item)
    {
        priceTag.Active = item != null;
        // The icon is switched off first because only an in-game price turns it on again. A store
        // price is a finished text, and a cell that showed an in-game price before must not keep
        // its icon beside it.
        price.Icon.Active = false;
        if (item is ByRealShopData real) price.Text.Value = store.GetLocalizedPrice(real.InAppId);
        else if (item is ByInGameShopData inGame) price.Setup(inGame.price, skins.CanUnlock(skin)).Icon.Active = true;
    }

    protected override void Awake()
    {
        base.Awake();
        // The hero is read at the tap and not captured here, so a card that is filled again acts
        // on its latest hero.
        Clicked = () => skins.SelectSkin(skin);
    }

    sealed class AbilityIcon : Element, IShows<string>
    {
        readonly Picture icon = Icon("star", 62);

        public AbilityIcon() => this.With(icon);

        public void Show(string picture) => icon.Art = picture;
    }
}
