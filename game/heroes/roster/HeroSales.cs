namespace Meta.Skins;

/// <summary>An item that gives no rewards, but the hero whose ShopData it is.</summary>
public interface IHeroShopData : IShopData, IWithOwnGoods;

public sealed class HeroByInGameShopData : ByInGameShopData, IHeroShopData;

public sealed class HeroByRealShopData : ByRealShopData, IHeroShopData
{
    /// <summary>The shop offers this instead to a player who can pay it.</summary>
    public HeroByInGameShopData? alternative { get; init; }
}

/// <summary>Heroes who can be bought before their invitations are together. They join in the same step in which they are paid.</summary>
public sealed class HeroSales(PlayerSkinsModule skins, DefinitionsProvider definitions) : IPurchaseHandler<IHeroShopData>
{
    public IReadOnlyList<PlayerData> Heroes => definitions.GetAllOf<PlayerData>();

    /// <summary>A hero is not for sale to a player who has the invitations, because joining would use them up as well.</summary>
    public bool IsForSale(PlayerData hero) =>
        hero is { Enabled: true, ShopData: not null } && !skins.IsUnlocked(hero) && !skins.HasInvitations(hero);

    public bool CanSell(IHeroShopData item) => HeroOf(item) is { } hero && IsForSale(hero);

    public void Handle(IHeroShopData item, Purchase purchase)
    {
        if (HeroOf(item) is { } hero && IsForSale(hero)) skins.UnlockSkin(hero);
        else purchase.IsInVain = true;
    }

    PlayerData? HeroOf(IHeroShopData item)
    {
        for (int i = 0; i < Heroes.Count; i++)
            if (Heroes[i].ShopData == item || (Heroes[i].ShopData as HeroByRealShopData)?.alternative == item) return Heroes[i];
        return null;
    }
}
