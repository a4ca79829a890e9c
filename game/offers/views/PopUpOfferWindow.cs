namespace UI.Offers;

/// <summary>
/// A small offer, at the dock or in a battle. The back key and a tap beside it ask before the offer is turned down; the cross may not.
/// Analytics gets exactly one result, however it ends.
/// </summary>
public abstract class PopUpOfferWindow : PanelWindow, INamedWindow
{
    [Inject] readonly IAnalyticsProvider analytics = null!;
    bool hasResult;

    protected PopUpOfferWindow() => RejectPanel = new(Close);

    public string WindowName => "popUpOffer";

    protected RejectPanel RejectPanel { get; }
    protected abstract string OfferId { get; }
    /// <summary>For analytics: "meta" or "core".</summary>
    protected abstract string Place { get; }

    protected void Layout(params ReadOnlySpan<Element?> parts)
    {
        Add(new Button(default) { Clicked = RejectPanel.Show }.FillScreen());
        Frame("hub_offer", width: 880).With(parts);
        CloseButton!.Clicked = Leave;
        this.With(RejectPanel);
    }

    /// <summary>What its cross does.</summary>
    protected virtual void Leave() => RejectPanel.Show();

    /// <summary>Called when the window closes and the offer was not taken.</summary>
    protected abstract void OnDeclined();

    protected override void OnShow()
    {
        hasResult = false;
        analytics.TrackPopUpOffer("open", OfferId, Place);
    }

    protected override void HandleBackButton()
    {
        if (RejectPanel.Active) Close();
        else RejectPanel.Show();
    }

    protected override void OnClose()
    {
        RejectPanel.Close();
        if (!hasResult) OnDeclined();
    }

    protected void Report(string result)
    {
        hasResult = true;
        analytics.TrackEvent("popUpOfferResult", ("offerID", OfferId), ("result", result), ("placement", Place));
    }

    protected void Report(AdShowResultData ad)
    {
        hasResult = true;
        analytics.TrackEvent(
            "popUpOfferResult", ("offerID", OfferId), ("result", "ad"),
            ("placement", Place), ("noAdsEnabled", ad.NoAds), ("skipUsed", ad.IsResPay));
    }
}

public static class PopUpOfferReports
{
    public static void TrackPopUpOffer(this IAnalyticsProvider analytics, string action, string offerId, string place) =>
        analytics.TrackEvent("popUpOffer", ("action", action), ("offerID", offerId), ("placement", place));
}
