namespace UI.GameResources;

/// <summary>Offers a deal for what the player is short of.</summary>
public sealed class ResourceExchangeWindow : PanelWindow
{
    readonly ResourceItemView reward;
    readonly PriceButton buy;

    public ResourceExchangeWindow()
    {
        Frame("exchange_title", width: 800).With(
            Body("exchange_text").Wide(Full),
            Well().Wide(Full).Pad(36).With(reward = new(300)),
            buy = new PriceButton(Tone.Green).Wide(420));
        CloseOnTapBeside();
    }

    /// <summary>`buyAction` says whether it was bought.</summary>
    public void SetParameters(ExchangeDeal deal, Func<bool> buyAction)
    {
        reward.Setup(deal.reward.ToRewardData());
        buy.Setup(deal.price);
        buy.Clicked = () => { if (buyAction()) Close(); };
    }
}
