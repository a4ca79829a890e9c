/*
 * Shows what one CoreRouletteData offers and records in it what has been taken, so the claims
 * outlive the window. SetParameters must come before the window is shown, because OnShow and
 * Refresh read the data. Both ways to the bundle, the advertisement and the price, end in
 * ClaimBundle, and each grant goes through Give, which adds the free reward while it is still due.
 */
namespace UI.Roulettes;

/// <summary>The Jam Jar: a free reward, and more for an advertisement or a price. Closing the window always gives the free one.</summary>
public sealed partial class CoreRouletteWindow : PanelWindow, IPausable, INamedWindow
{
    const string Source = "CoreRoulette";

    [Inject] readonly PauseManager pauses = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly SavesManager saves = null!;

    CoreRouletteData data = null!;
    Action? closeCallback;

    public sealed record ShowData(CoreRouletteData coreRouletteData, Action? closeCallback);

    public string WindowName => nameof(CoreRouletteWindow);

    public void SetParameters(ShowData showData) => (data, closeCallback) = showData;

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        claimFreeBtn.Clicked = () => Give([]);
        alternativePriceBtn.Clicked = () =>
        {
            // Checked before paying: for a bundle already taken, ClaimBundle would return without
            // a grant, and the price would be lost.
            if (data.WasAdsClaimed) return;
            using var step = saves.InOneStep();
            if (resources.TrySpend(data.AdsAlternativePrice, Source)) ClaimBundle();
            else Scope.Get<UiWindowsManager>().Show<ScissorsOfferWindow>();
        };
    }

    protected override void OnEnable() => pauses.Pause(this, true);
    protected override void OnDisable() => pauses.Pause(this, false);

    protected override void OnShow()
    {
        adsContainer.Setup("coreRoulette", _ => ClaimBundle(), inGame: false);
        adsRewards.Show(data.AdsRewards);
    }

    protected override void Refresh()
    {
        freeReward.Setup(data.FreeReward).UpdateItemView(shouldFade: data.WasFreeClaimed);
        claimFreeBtn.Interactable = !data.WasFreeClaimed;
        alternativePriceBtn.Setup(data.AdsAlternativePrice);
        alternativePriceBtn.Interactable = !data.WasAdsClaimed;
        adsContainer.SetInteractable(!data.WasAdsClaimed);
    }

    protected override void OnClose()
    {
        // An empty list still grants the free reward if it is due; after ClaimBundle that is
        // already marked, so it is not given twice.
        Give([]);
        closeCallback?.Invoke();
    }

    void ClaimBundle()
    {
        if (data.WasAdsClaimed) return;
        // Set before the grant, so that a second call, from the other button or a late
        // advertisement, returns above.
        data.WasAdsClaimed = true;
        Give([.. data.AdsRewards]);
        if (Alive) Close();
    }

    /// <summary>Gives `rewards`, and the free reward if it has not been taken yet.</summary>
    void Give(List<ResourceRewardData> rewards)
    {
        if (!data.WasFreeClaimed) rewards.Add(data.FreeReward);
        data.WasFreeClaimed = true;
        applier.Grant(rewards, RewardSource.CoreRoulette);
    }
}
