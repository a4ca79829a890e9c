namespace Purchasing;

/// <summary>Asks the player to confirm a purchase. Only its button or Enter means yes; to leave it in any other way means no.</summary>
public sealed class StoreSheet : PanelWindow
{
    readonly Picture goods;
    readonly Text price, waitingText;
    readonly Button confirmButton;
    bool hangs;

    public StoreSheet()
    {
        Frame("store_title", width: 820).With(
            Well().Wide(Full).Pad(28).Row(gap: 28, align: Center).With(
                Stack().Size(240).With(Icon("glow", 380).Tinted(Skin.Highlight).Faded(0.6f), goods = Icon("gift", 230)),
                price = new Text(Skin.Hero)),
            Heading("store_play_money").Wide(Full).Colored(Skin.Highlight),
            Body("store_text").Wide(Full),
            confirmButton = Button(Tone.Green, "store_confirm", letters: Skin.Heading).Size(560, 136),
            waitingText = Heading("store_waiting").High(136).Hidden());
        CloseOnTapBeside();
    }

    public bool Confirmed { get; private set; }

    protected override Layer Layer => Layer.Popup;

    /// <summary>`hangs`: the store never answers, and all that the player can do is leave.</summary>
    public void SetParameters(string icon, string priceText, bool hangs)
    {
        goods.Art = icon;
        price.Value = priceText;
        this.hangs = hangs;
        Confirmed = false;
        confirmButton.Active = true;
        waitingText.Active = false;
    }

    protected override void Awake() => confirmButton.Clicked = Confirm;
    protected override void HandleEnterKey() => Confirm();

    void Confirm()
    {
        Confirmed = !hangs;
        confirmButton.Active = !hangs;
        waitingText.Active = hangs;
        if (Confirmed) Close();
    }
}
