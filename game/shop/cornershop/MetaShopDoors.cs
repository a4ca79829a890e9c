/*
 * Leads into the shop window from the hub by a tab and a doormat, both marked through the same
 * helper, while the doormat also heeds marks that belong to no shelf.
 */
namespace UI.Shop;

public sealed class ShopTab() : HubTab("shop", "hub_shop", MetaShopHelper.Door)
{
    [Inject] readonly MetaShopHelper helper = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override string? Mark => helper.CanClaimForTicketsOr10Ads ? "!" : null;
    protected override void Open() => windows.Show<MetaShopWindow>();
}

/// <summary>The doormat of the Corner Shop.</summary>
public sealed class OpenMetaShopTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly MetaShopHelper helper = null!;
    [Inject] readonly IReadOnlyList<IShopMark> marks = null!;

    protected override bool HasPoi
    {
        get
        {
            // One mark is enough, and the shelves are asked only when no feature's own mark says
            // yes.
            for (int i = 0; i < marks.Count; i++)
                if (marks[i].ShouldShowPoi) return true;
            return helper.CanClaimForTicketsOr10Ads;
        }
    }

    protected override void Show()
    {
        ui.Show<MetaShopWindow>();
        StopPlayerMove();
    }
}
