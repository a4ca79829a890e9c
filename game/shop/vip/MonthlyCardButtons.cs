namespace UI.MonthlyCards;

/// <summary>The club on the main screen, marked while its gifts wait or its card is on sale.</summary>
public sealed class MonthlyCardsButton() : HubButton(Tone.Blue, "hub_club", "hub_club", "Club_Door")
{
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly IReadOnlyList<IVipSale> sales = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override string? Mark =>
        club.CanClaim ? "!" : !club.IsCardActive && VipSaleShopElement.RunningSale(sales) != null ? "%" : null;
    protected override void Open() => windows.Show<MonthlyCardsWindow>();
}

/// <summary>For windows that show a perk which only members have.</summary>
public sealed class MonthlyCardOpenButton : Button
{
    [Inject] readonly UiWindowsManager windows = null!;

    public MonthlyCardOpenButton() : base(Skin.Button(Tone.Gold))
    {
        this.High(112).Pad(new(28, 8, 28, 21)).Row(gap: 10).With(Icon("hub_club", 60), new Text(Skin.Label.On(Tone.Gold), "club_join"));
        Clicked = () => windows.Show<MonthlyCardsWindow>();
    }
}
