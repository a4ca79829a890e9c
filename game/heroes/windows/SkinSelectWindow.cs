/*
 * Shows the crew and lets the player invite, buy or choose the hero on display. A
 * SkinPreviewedEvent changes that hero, and the refresh that follows fills the grid and picks the
 * buttons for the hero's status. Inviting, buying and choosing all end in Select, which makes the
 * hero the current one and celebrates.
 */
namespace UI.Skins;

/// <summary>The crew: look at every hero, invite those who can join, choose who goes into battle.</summary>
public sealed partial class SkinSelectWindow : HeroScreen
{
    [Inject] readonly HeroSales sales = null!;

    BaseMetaShopElement? shopElement;

    public Element UnlockButton => unlock;
    public Element UpgradeButton => upgrade;

    /// <summary>
    /// Refresh fills the grid from this same list, so positions match. An unknown hero gives index
    /// -1, and the result is null.
    /// </summary>
    public Element? CardOf(PlayerBaseData skin) => grid.Cells.ElementAtOrDefault(Skins.GetAllSkins().IndexOf(skin));

    protected override PortraitOverride? PortraitOverride => PreviewSkin.SelectPortraitOverride;

    protected override void Awake()
    {
        base.Awake();
        Listen<SkinPreviewedEvent>(e => PreviewSkin = e.Skin);
        Listen<SkinsPoiChangedEvent>(_ => RefreshSoon());
        select.Clicked = () => Select("CardTake_Snd");
        unlock.Clicked = Invite;
        upgrade.Clicked = () => Windows.Show<SkinUpgradeWindow>(w => w.PreviewSkin = PreviewSkin);
        info.Clicked = () => Windows.Show<SkinInfoWindow>(w => w.PreviewSkin = PreviewSkin);
    }

    protected override void OnShow()
    {
        Skins.UpdateWindowOpenState();
        Skins.NotifyPoiStateChanged();
    }

    protected override void Refresh()
    {
        base.Refresh();
        // Relies on the base class refreshing on WindowOpened and WindowClosed; without that, this
        // screen would stay invisible after the other window closes.
        Alpha = Windows.IsActive<SkinUpgradeWindow>() || Windows.IsActive<SkinInfoWindow>() ? 0 : 1;          // covered: not worth drawing
        var skin = PreviewSkin;
        ability.SetupAbility(skin.AbilityData);
        grid.Show(Skins.GetAllSkins());
        // Has to follow grid.Show, which gives the cards the heroes that are compared here.
        foreach (var card in grid.Cells) card.UpdateFrame(skin);

        var status = Skins.GetSkinStatus(skin);
        bool locked = status == SkinStatus.Locked;
        selected.Active = status == SkinStatus.Selected;
        select.Active = status == SkinStatus.Unlocked;
        upgrade.Active = !locked;
        info.Active = locked;
        ShowPurchase(skin is PlayerData hero && sales.IsForSale(hero) ? hero.ShopData : null);
        // Reads what ShowPurchase has just set, so the order matters: a locked hero who is for
        // sale gets the shop element instead of the invite button.
        unlock.Active = locked && !purchase.Active;
        // The button is only made faint, because Invite answers a refusal with a hint.
        unlock.IsFaint = !Skins.CanUnlock(skin);
        upgradeBadge.Mark = Progression.ShouldShowPoi(skin) ? "!" : null;
        var (owned, needed) = Skins.GetSkinCardsCount(skin);
        cardIcon.Art = skin.CardRes?.Icon ?? cardIcon.Art;
        cardCount.Value = $"{owned}/{needed}";
    }

    void ShowPurchase(BaseShopData? item)
    {
        purchase.Active = item != null;
        // The element is kept while its item stays the same, so frequent refreshes do not rebuild
        // it. With no item it is only hidden, and it can come back for the same one.
        if (item == null || shopElement?.Item == item) return;
        shopElement?.Destroy();
        shopElement = purchase.Add(BaseMetaShopElement.For(item).Fill());
        shopElement.Setup(item);
        shopElement.Bought = () => Select("Unlock_Snd");
    }

    void Invite()
    {
        if (Skins.TryUnlockSkin(PreviewSkin)) Select("Unlock_Snd");
        else Windows.ShowHint("hero_needs_invitations");
    }

    void Select(string sound)
    {
        Skins.ChangeSkin(PreviewSkin);
        Celebrate(sound);
    }
}
