namespace Data.Shop;

/// <summary>Names the shop's item that offers hand out keys for, and whose alternative prices put a mark on the shop.</summary>
public sealed class ExlusiveWeaponConfig : Definition, IDefinitionSingle
{
    public required ByAdShopData ShopData { get; init; }
}
