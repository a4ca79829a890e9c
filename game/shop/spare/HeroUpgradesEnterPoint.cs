namespace Levels;

/// <summary>Used nowhere, because ShopElementsFactory makes no rows for its goods.</summary>
public sealed class HeroUpgradesEnterPoint : MetaShopEnterPointBaseWithNotify<HeroParamsData>
{
    public override string WindowName => "Improvements";
}
