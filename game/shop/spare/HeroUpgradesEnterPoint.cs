namespace Levels;

/// <summary>It stands nowhere: no row of a shop can sell its goods.</summary>
public sealed class HeroUpgradesEnterPoint : MetaShopEnterPointBaseWithNotify<HeroParamsData>
{
    public override string WindowName => "Improvements";
}
