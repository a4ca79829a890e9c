/*
 * Decides on arrival whether the bottle exists, then leads the player from a prompt to the offer
 * window. Start fetches the offer, and without one the node is destroyed. Closing the window calls
 * OnOfferDisplayed, which records the opening and removes the bottle.
 */
namespace Levels;

/// <summary>The bottle that has washed up at the dock. It is there only while an offer waits in it.</summary>
public sealed class OpenMetaOfferWindowTrigger : InteractionPointWithActivationOnApproach
{
    [Inject] readonly MetaOffersModule module = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    MetaOffer? offer;
    Ref<IconPrompt> prompt;

    protected override bool CanOpen => offer != null;

    protected override void Start()
    {
        // Asked once and kept in the field, so that the prompt, the analytics and the window all
        // speak of the same offer.
        offer = module.GetAvailableOfferToDisplay();
        if (offer == null) Node.Destroy();
    }

    protected override void Show()
    {
        prompt = ui.Show<PromptsContainer>().Get<IconPrompt>();
        prompt.Get!.Show(new(PromptPosition, module.GetIconToDisplay(), ReportPrompt, ShowWindowOnInteraction));
    }

    protected override void Hide()
    {
        prompt.Get?.Hide();
        prompt = default;
    }

    protected override void ShowWindowOnInteraction()
    {
        StopPlayerMove();
        ui.Show<MetaOffersWindow>(window => window.SetParameters(offer!, OnOfferDisplayed), rewriteIfAlreadyShown: false);
    }

    void ReportPrompt() => analytics.TrackPopUpOffer("show", offer!.defId, "meta");

    void OnOfferDisplayed()
    {
        // Runs when the window closes, so the delay to the next bottle counts from then.
        module.OnOfferDisplayed();
        Hide();
        Node.Destroy();
    }
}
