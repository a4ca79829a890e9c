/*
 * Holds the plain framed window for bundle offers and a small developers' window with a single
 * button. The first is laid out in its constructor and refilled from Offer on each OnShow, after
 * the base has done its part. The second only runs the callback it was given and closes.
 */
using Data.BundleOffers;
using UI.Offers;

namespace UI.BundleOffers;

/// <summary>For every offer without a window of its own.</summary>
public class DefaultBundleWindow : BundleOfferWindowBase<BundleOfferBase>
{
    readonly OfferStage stage = new(400);
    readonly Picture picture = Icon("gift", 320);
    readonly Text text = Body().Wide(Full);
    readonly RewardsGridView rewards = new(columns: 4, mostRows: 2, width: 868);

    public DefaultBundleWindow()
    {
        // Placing PurchaseButton gives it a parent, without which the base's OnShow would not set
        // it up.
        Frame("hub_offer", width: 940).With(stage.Holding(picture), text, rewards, Timer, PurchaseButton);
        CloseOnTapBeside();
    }

    protected override void OnShow()
    {
        base.OnShow();
        (stage.Color, stage.Sticker) = (Offer.offerColor, Offer.valueImage);
        picture.Art = Offer.Icon;
        picture.Pop(0.5f);
        text.Say(Offer.DescLocalizationKey);
        rewards.UpdateContents(bundles.GetRewardsForBundle(Offer));
    }
}

/// <summary>For developers: lets the rest of a pass count as seen.</summary>
public sealed class SkipBundleOffersWindow : Window
{
    Action? onSkipped;

    public SkipBundleOffersWindow() => this.With(Button(Tone.Red, "offers_skip").At(Bottom, 0, 24).Do(button => button.Clicked = Skip));

    protected override Layer Layer => Layer.Tooltip;

    public void SetParameters(Action? onSkipped) => this.onSkipped = onSkipped;

    void Skip()
    {
        // Runs while this window is still open. Without a callback the button just closes it.
        onSkipped?.Invoke();
        Close();
    }
}
