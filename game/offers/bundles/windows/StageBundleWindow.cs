namespace UI.BundleOffers;

/// <summary>
/// The usual form of a bundle's window: a stage in its colour, its sentence, what the window adds, the countdown and the price.
/// </summary>
public abstract class StageBundleWindow<TBundle> : BundleOfferWindowBase<TBundle> where TBundle : BundleOfferBase
{
    protected OfferStage Stage { get; } = new(400);
    protected Text Text { get; } = Body().Wide(Full);

    protected static RewardsGridView RewardsWell() => new(columns: 4, mostRows: 2, width: 868);

    /// <summary>`parts` lie below the sentence.</summary>
    protected void Layout(params ReadOnlySpan<Element?> parts)
    {
        Frame("hub_offer", width: 940).With(Timer, Stage, Text).With(parts);
        CloseOnTapBeside();
    }

    protected override void OnShow()
    {
        base.OnShow();
        Stage.Color = Offer.offerColor;
        Stage.Sticker = Offer.valueImage;
        Text.Say(Offer.DescLocalizationKey);
    }
}

/// <summary>One large picture, and a well with the rewards, which a window may leave out.</summary>
public abstract class PictureBundleWindow<TBundle> : StageBundleWindow<TBundle> where TBundle : BundleOfferBase
{
    protected Picture Picture { get; } = Icon("gift", 330);
    protected RewardsGridView Rewards { get; } = RewardsWell();

    protected override void OnShow()
    {
        base.OnShow();
        Picture.Art = Offer.Icon;
        if (Rewards.Parent != null) Rewards.UpdateContents(bundles.GetPreview(Offer));
    }
}

/// <summary>For every offer without a window of its own.</summary>
public class DefaultBundleWindow : PictureBundleWindow<BundleOfferBase>
{
    public DefaultBundleWindow()
    {
        Stage.Holding(Picture);
        Layout(Rewards, PurchaseButton);
    }
}
