/*
 * Shows the active piggy bank and sells it for real money. OnShow remembers which bank is active
 * and fills the window from it; Refresh then compares that with the module four times a second and
 * closes the window once they differ. Buying this bank plays the breaking sound and closes it as
 * well.
 */
namespace UI.PiggyBanks;

/// <summary>The open bank, and the price of breaking it. It closes when that bank's turn is over.</summary>
public sealed class PiggyBankWindow : PanelWindow
{
    const float FillDuration = 0.5f;

    [Inject] readonly PiggyBanksModule banks = null!;
    [Inject] readonly ResettableModule resets = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly PiggyBankGauge gauge = new();
    readonly ByRealShopElement buyButton = new(Tone.Gold);
    readonly CountdownView timer = new("ends_in");
    readonly Text descText, poiText;
    readonly Element poi;
    /// <summary>
    /// The bank as it was when the window was shown; null if none was active.
    /// </summary>
    PiggyBank? bank;

    public PiggyBankWindow()
    {
        Frame("hub_piggy", width: 900).With(
            timer,
            Well().Wide(Full).Pad(28).Do(well => well.Clips = true).With(
                gauge,
                poi = new Box(Skin.Badge with { Radius = 40 }).Pad((24, 14)).At(TopRight, 8, 16).Turned(-10).Column(gap: -6).With(
                    poiText = Heading(),
                    Small("piggy_value"))),
            descText = Body().Wide(Full),
            buyButton.Size(520, 136));
        CloseOnTapBeside();
    }

    protected override void Awake()
    {
        RefreshEvery = 0.25f;
        timer.TimeLeft = resets.GetTimeUntilDayReset;
        // Purchases of other goods raise this event too, so only the bank on display may break.
        Listen<ItemPurchasedEvent>(e => { if (e.ShopData == bank) Break(); });
    }

    protected override void OnShow()
    {
        bank = banks.ActiveBank;
        // Nothing is filled in without a bank; the next Refresh closes the window.
        if (bank == null) return;
        // Keeps PiggyBankStarter from opening the window by itself again for this bank.
        banks.MarkShown();
        Caption.Say(bank.TitleLocalizationKey);
        descText.Say(bank.DescLocalizationKey);
        // In percent of the usual amount for the same money: 600 held against 400 gives 150%. At
        // 100 or less the badge is hidden, as there is no gain to advertise.
        int worth = banks.GetWorth(bank);
        poi.Active = worth > 100;
        poiText.Value = $"{worth}%";
        buyButton.Setup(bank);
        gauge.Show(bank, from: bank.startCount, delay: 0.2f, FillDuration);
    }

    protected override void Refresh()
    {
        if (bank == null || banks.ActiveBank != bank) Close();
    }

    void Break()
    {
        sounds.Play("PiggyBreak_Snd");
        Close();
    }
}
