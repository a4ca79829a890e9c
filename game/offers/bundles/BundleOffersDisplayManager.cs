/*
 * Presents bundle offers in the hub, as a pass of pop-ups and as lasting buttons. The start window
 * queue asks CanShowAnyBundleOffers and then runs ShowBundles, which opens the due offers one
 * after another and waits for each to close. ShowWindow picks the window by the BundleWindow rows,
 * both for the pass and for a tapped button. Buttons follow the module's events and are removed
 * when their bundle is.
 */
namespace UI.BundleOffers;

/// <summary>Says which window shows a class of offers. A feature adds one for each of its classes to the hub.</summary>
public sealed record BundleWindow(Predicate<BundleOfferBase> Matches, Func<UiWindowsManager, BundleOfferBase, Window> Show)
{
    /// <summary>
    /// Without a condition, `when?.Invoke` yields null, and null != false is true, so every TOffer
    /// matches.
    /// </summary>
    public static BundleWindow For<TOffer, TWindow>(Predicate<TOffer>? when = null)
        where TOffer : BundleOfferBase where TWindow : BundleOfferWindowBase, new() => new(
        offer => offer is TOffer typed && when?.Invoke(typed) != false,
        (windows, offer) => windows.Show<TWindow>(offer, window => window.SetParameters(offer)));
}

/// <summary>Brings the bundles to the player: as pop-ups of the dock, and as buttons that stay while they run.</summary>
public sealed class BundleOffersDisplayManager(
    Scope hub, BundleOffersModule module, GlobalBundleOffersConfig config, IReadOnlyList<BundleWindow> bundleWindows,
    UiWindowsManager windows, HubEntries buttons, IStoreManager store, BuildMode build) : IStart, IStartWindow
{
    const int PlaceInDropdown = 100, PlaceAtSide = 40;
    static readonly BundleWindow defaultWindow = BundleWindow.For<BundleOfferBase, DefaultBundleWindow>();

    /// <summary>
    /// Windows counted in the latest pass. It keeps its value afterwards, because IsDue uses it to
    /// decide whether another pass is worth starting.
    /// </summary>
    int showedCount;

    WindowType IStartWindow.Type => WindowType.BundleOffersWindow;
    PopUpRank IStartWindow.Rank => PopUpRank.Sale;
    bool IStartWindow.CanShow => CanShowAnyBundleOffers(hudOnTop: true);
    bool IStartWindow.CanShowWhenHudNotOnTop => CanShowAnyBundleOffers(hudOnTop: false);

    Task IStartWindow.Show() => ShowBundles(windows.IsHudOnTop);

    void IStart.Start()
    {
        hub.Listen<OnBundleRemoved>(removed => buttons.Remove(removed.Offer.Id));
        hub.Listen<OnBundleShowed>(shown => AddBundleOfferButton(shown.Offer));
        hub.Listen<OnNotAdaptiveBundleShowed>(shown => AddBundleOfferButton(shown.Offer));
        // The listeners catch only what is shown from now on, so offers already active get their
        // buttons here.
        foreach (var offer in module.GetActiveBundleOffers(includeAlreadyShownBundles: true, hudOnTop: true)) AddBundleOfferButton(offer);
    }

    /// <summary>True only if a window will open. An empty pass would take the turn of another sale.</summary>
    public bool CanShowAnyBundleOffers(bool hudOnTop)
    {
        if (!store.IsInitialized || !module.HasBundleOffersToShow(hudOnTop)) return false;
        var active = module.GetActiveBundleOffers(includeAlreadyShownBundles: false, hudOnTop);
        for (int i = 0; i < active.Count; i++)
            if (IsDue(active[i])) return true;
        return false;
    }

    public async Task ShowBundles(bool hudOnTop)
    {
        if (!CanShowAnyBundleOffers(hudOnTop)) return;
        Window? current = null;
        bool skipped = false;
        if (build.IsDevelopment) windows.Show<SkipBundleOffersWindow>(window => window.SetParameters(Skip));
        // Reset only after the check above, which must still see the count of the previous pass.
        showedCount = 0;
        // The loop waits for windows in which a purchase can end offers, so it walks over a copy
        // and tests each offer again.
        foreach (var offer in module.GetActiveBundleOffers(includeAlreadyShownBundles: false, hudOnTop).ToArray())
        {
            // A purchase in an earlier window may have ended it.
            if (module.IsShown(offer) || !module.CanShow(offer, includeAlreadyShownBundles: false, hudOnTop) || !IsDue(offer)) continue;
            // Comes before the limit, and the limit skips rather than breaks: with
            // MaxWindowsInPass at 2 and four offers that stay due, two get windows and all four
            // get buttons.
            AddBundleOfferButton(offer);
            if (showedCount >= config.MaxWindowsInPass) continue;
            showedCount++;
            // Skipped offers are still noted as showed and still use up the limit.
            if (skipped) module.OnShowedBundle(offer);
            else await (current = ShowWindow(offer)).DisplayTask;
            await windows.WaitWhileIsActive<RewardsWindow>();
            await hub.NextFrame();
        }
        windows.Hide<SkipBundleOffersWindow>();

        // Closing the current window lets the awaited DisplayTask finish, and the loop goes on
        // without opening more.
        void Skip()
        {
            skipped = true;
            current?.Close();
        }
    }

    /// <summary>
    /// The first matching row wins, so a row for a narrow class must stand before one for its base
    /// class.
    /// </summary>
    public Window ShowWindow(BundleOfferBase offer) =>
        (bundleWindows.FirstOrDefault(row => row.Matches(offer)) ?? defaultWindow).Show(windows, offer);

    void AddBundleOfferButton(BundleOfferBase offer)
    {
        if (offer.HideInHud) return;
        var side = offer.DisplayInDropdown ? HubSide.Dropdown : offer.HudSide == Data.BundleOffers.Side.Left ? HubSide.Left : HubSide.Right;
        buttons.Add(offer.Id, new(side, offer.DisplayInDropdown ? PlaceInDropdown : PlaceAtSide, () => new BundleOfferButton(offer)));
    }

    /// <summary>
    /// With MaxBundleOffersToShowInMeta at 2, two windows in a pass stop offers already in progress
    /// from being due, while one not yet started remains due.
    /// </summary>
    bool IsDue(BundleOfferBase offer) => showedCount < config.MaxBundleOffersToShowInMeta || !module.IsInProgress(offer);
}
