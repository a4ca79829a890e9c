/*
 * Puts the heroes that are for sale on a shop shelf, one cell each. The shelf applies the same
 * sale test for Available and for Make. Each cell then picks the offer to show and checks that
 * choice again whenever a resource count changes.
 */
namespace UI.Skins;

/// <summary>The Corner Shop's shelf of heroes that are for sale.</summary>
public sealed class SkinShopShelf(HeroSales sales) : IShopShelf
{
    public int Place => 70;
    public string TitleKey => "shop_heroes";

    public bool Available
    {
        get
        {
            for (int i = 0; i < sales.Heroes.Count; i++)
                if (sales.IsForSale(sales.Heroes[i])) return true;
            return false;
        }
    }

    public Element Make() =>
        Grid(columns: 3, gap: 20).With([.. sales.Heroes.Where(sales.IsForSale).Select(hero => new SkinShopView(hero))]);
}

/// <summary>One hero for sale, at the alternative price if the player can pay that.</summary>
public sealed class SkinShopView(PlayerData hero) : ShopCell(330, hero.TitleLocalizationKey)
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    protected override void Awake()
    {
        base.Awake();
        Portrait = (hero.PortraitImage, hero.Grade);
        Bought = () => sounds.Play("Unlock_Snd");
        Listen<GameResourceCountChanged>(_ => UpdateButtons());
        UpdateButtons();
    }

    void UpdateButtons()
    {
        // The alternative is taken only if the hero has one and the player's resources cover its
        // price; otherwise the hero's own shop data is shown.
        IShopData item = hero.ShopData is HeroByRealShopData { alternative: { } other }
            && resources.Has(other.price) ? other : hero.ShopData!;
        // The cell is filled again only when the offer changes, not at each resource event.
        if (item != Button?.Item) Show(item);
    }
}
