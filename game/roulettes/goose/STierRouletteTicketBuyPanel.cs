namespace UI.Roulettes;

/// <summary>Sells the next ticket. It lies over the window until that is bought, or turned down.</summary>
public sealed class STierRouletteTicketBuyPanel : Element
{
    readonly ShopCell cell = new(340);

    public STierRouletteTicketBuyPanel()
    {
        cell.Bought = Hide;
        this.Fill().Hidden().With(
            Backdrop(),
            new Button(default) { Clicked = Hide }.FillScreen(),
            Stack().With(
                new Box(Skin.Panel) { Solid = true }.Wide(720)
                    .Pad(new(36, 36, 36, 60)).Column(gap: 36).With(Heading("goose_tickets"), cell),
                IconButton(Tone.Red, "close").At(TopRight, -16, -16).Do(button => button.Clicked = Hide)));
    }

    public void Show(ByRealShopData tickets)
    {
        cell.Show(tickets);
        Active = true;
    }

    void Hide() => Active = false;
}
