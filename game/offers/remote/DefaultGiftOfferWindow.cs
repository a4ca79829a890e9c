/*
 * The hub's display of due gifts and the window for one gift. The manager opens a window for each
 * available gift and waits until it and any rewards window are gone before it goes on. The window
 * hands the gift to its claim button and closes when a gift is accepted. Derived windows can
 * change the look through SetVisual.
 */
namespace UI.GiftOffers;

/// <summary>Shows the gifts that are due, one after the other. One that was left lying waits for the next visit.</summary>
public sealed class GiftOffersDisplayManager(Scope hub, GiftOffersModule module, UiWindowsManager windows) : IStartWindow
{
    /// <summary>
    /// Once set, it stays set for the life of this manager, so CanShow remains false even if gifts
    /// are due.
    /// </summary>
    bool wasOneLeft;

    public WindowType Type => WindowType.GiftOffersWindow;
    public PopUpRank Rank => PopUpRank.News;

    public bool CanShow => !wasOneLeft && module.IsHasAvailableGiftOffers;

    public async Task Show()
    {
        foreach (var gift in module.GetAvailableBundleOffers())
        {
            await windows.Show<DefaultGiftOfferWindow>(gift, window => window.SetParameters(gift)).DisplayTask;
            // Adds up over the loop: one gift left unaccepted is remembered, though the remaining
            // gifts are still shown.
            wasOneLeft |= !module.IsGiftAccepted(gift);
            // Leaves a frame for the rewards window to open; without it the next wait could find
            // none and go straight on.
            await hub.NextFrame();
            await windows.WaitWhileIsActive<RewardsWindow>();
        }
    }
}

/// <summary>A letter with something in the envelope. A gift can name a derived class to be shown in another way.</summary>
public class DefaultGiftOfferWindow : PanelWindow
{
    const uint TextColor = 0x4A3426;
    static readonly BoxStyle paper = new(0xFFF9E8, 0xF3E0B5, Skin.Ink, 5, 14) { Shadow = 0.4f };

    readonly Rows<OfferRewardVisual, OfferRewardVisualView> rewards = new();
    readonly FreeShopElement takeButton = new("claim");
    readonly Picture headerImage = Icon("mail_open", 250), footerImage = Icon("heart", 130);
    readonly Text description = new(Skin.Body.Colored(TextColor) with { Size = 42 });
    GiftOfferBase gift = null!;

    public DefaultGiftOfferWindow() => Frame("hub_offer", width: 900, closes: false).With(
        new OfferStage(290, Data.Shop.OfferColor.Blue).Holding(headerImage),
        new Box(paper).Wide(Full).Pad(new(44, 40, 44, 56)).Turned(1.5f)
            .With(description.Wide(Full), footerImage.At(BottomRight, -50, -84).Turned(-12)),
        rewards.Row(gap: 28),
        takeButton.Size(520, 136));

    /// <summary>
    /// Must run before OnShow, which reads the gift. The manager passes it as the setup callback of
    /// windows.Show.
    /// </summary>
    public void SetParameters(GiftOfferBase gift) => this.gift = gift;

    protected override void Awake() => Listen<OnGiftOfferAccepted>(_ => Close());

    protected override void OnShow()
    {
        takeButton.Setup(gift);
        SetVisual(gift.Visual);
    }

    protected override void HandleEnterKey() => takeButton.Purchase();

    protected virtual void SetVisual(GiftOfferVisualData visual)
    {
        Caption.Write(visual.HeaderText, visual.IsHeaderLocalized);
        description.Write(visual.DescriptionText, visual.IsDescriptionLocalized);
        // A gift without an image of its own keeps the one already set, at first the default icon.
        headerImage.Art = visual.HeaderImage ?? headerImage.Art;
        footerImage.Art = visual.FooterImage ?? footerImage.Art;
        rewards.Show(visual.Rewards);
    }
}
