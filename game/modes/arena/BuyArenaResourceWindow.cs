/*
 * Offers arena tickets for a price or an advertisement, each limited by a count that
 * ArenaRushModule keeps, and closes once tickets were bought or the advertisement was shown.
 */
namespace UI.Modes;

/// <summary>More tickets for the arena, for an advertisement or a price.</summary>
public sealed class BuyArenaResourceWindow : PanelWindow
{
    [Inject] readonly ArenaRushModule arena = null!;
    [Inject] readonly ArenaTicketRes ticket = null!;

    readonly RefillOffers offers;

    public BuyArenaResourceWindow()
    {
        Frame("arena_buy_title", width: 860).With(Body("arena_buy_text").Wide(Full), offers = new RefillOffers());
        CloseOnTapBeside();
    }

    protected override void Awake()
    {
        RefreshEvery = 0.5f;
        offers.Buy.Clicked = () =>
        {
            // Stays open when AddByPrice fails, be it for no purchases left, no price set or too
            // little to pay with.
            if (arena.AddByPrice()) Close();
        };
        offers.Ad.Setup("Buy_ArenaTicketRes", _ =>
        {
            arena.AddByAd();
            // The window may be gone by the time the advertisement ends; AddByAd runs regardless.
            if (Alive) Close();
        });
    }

    protected override void Refresh()
    {
        offers.Show(ticket.AdSettings, new(ticket, ticket.AdSettings.countPerAd), arena.GetAdRecoveryPoints());
        offers.Show(ticket.PriceSettings, new(ticket, ticket.PriceSettings.countPerBuy), arena.GetBuyRecoveryPoints());
    }
}
