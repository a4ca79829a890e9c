/*
 * Puts a reduced price for the end of advertisements before the player as a start window.
 * NoAdsStarter decides whether a window may open and which one: Offer80 has its own, any other
 * kind gets the Offer50 window. Each window passes its kind to the base class, which sells it
 * through the buy button and counts the showing. Show returns the window's DisplayTask, so a
 * caller can wait for its end.
 */
namespace UI.NoAds;

/// <summary>The end of advertisements, for less. It comes up by itself at the dock.</summary>
public abstract class NoAdsOfferWindowBase : PanelWindow
{
    [Inject] readonly NoAdsModule module = null!;

    readonly NoAdsSaleShopElement buyButton;

    protected NoAdsOfferWindowBase(NoAdsInMeta kind)
    {
        NoAdsInMeta = kind;
        Frame("no_ads_title", width: 880).With(
            new NoAdsPitch(), Space(4), buyButton = new NoAdsSaleShopElement { Kind = kind }.Size(560, 140));
        CloseOnTapBeside();
    }

    public NoAdsInMeta NoAdsInMeta { get; }
    public Task ShowingNoAdsOfferTask => DisplayTask;

    protected override void Awake() => buyButton.Bought = Close;
    protected override void OnShow() => module.IncrementShowCountInMeta(NoAdsInMeta);
}

public sealed class NoAdsOffer50Window() : NoAdsOfferWindowBase(NoAdsInMeta.Offer50);
public sealed class NoAdsOffer80Window() : NoAdsOfferWindowBase(NoAdsInMeta.Offer80);

/// <summary>Shows the reduced offer, once a visit at most.</summary>
sealed class NoAdsStarter(NoAdsModule module, IStoreManager store, UiWindowsManager windows) : IStartWindow
{
    /// <summary>
    /// Never set back, so this object opens one window at most; later calls of Show return a
    /// finished task.
    /// </summary>
    bool wasShownFirstTimeInMeta;

    public WindowType Type => WindowType.NoAdsOfferWindow;
    public PopUpRank Rank => PopUpRank.Sale;
    public bool IsOncePerDay => true;
    public bool CanShow => store.IsInitialized && !wasShownFirstTimeInMeta && module.CanShowActualOfferInMeta;

    public Task Show()
    {
        if (!CanShow) return Task.CompletedTask;
        wasShownFirstTimeInMeta = true;
        // Asked at the moment of showing, because the kind on offer can change while the game
        // runs.
        return module.GetActualNoAdsWindowInMeta() == NoAdsInMeta.Offer80
            ? windows.Show<NoAdsOffer80Window>().ShowingNoAdsOfferTask
            : windows.Show<NoAdsOffer50Window>().ShowingNoAdsOfferTask;
    }
}
