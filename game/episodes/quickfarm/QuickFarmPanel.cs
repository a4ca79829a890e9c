namespace UI.QuickFarm;

/// <summary>
/// What an errand brings, and the button that sends for it. It stays open for the next one, unless the caller has given a closeCallback.
/// </summary>
public sealed partial class QuickFarmPanel : PanelWindow
{
    /// <summary>The start button appears only after this, so that a double tap on the way here does not pay.</summary>
    const float StartBtnShowDelay = 0.3f;

    [Inject] readonly QuickFarmModule module = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    QuickFarmOrder order = null!;
    Func<bool>? enterCondition;
    Action? closeCallback;

    /// <summary>`enterCondition` may take an entry of the caller's own: it is asked only when the errand will then succeed.</summary>
    public void SetParameters(QuickFarmOrder order, Func<bool>? enterCondition = null, Action? closeCallback = null)
    {
        this.order = order;
        this.enterCondition = enterCondition;
        this.closeCallback = closeCallback;
    }

    protected override void Awake()
    {
        startBtn.Clicked = StartQuickFarm;
        x2AdsBtn.Setup("QuickFarmPanel", _ => OnAdWatched(), inGame: false);
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
    }

    protected override async void OnShow()
    {
        startBtn.Alpha = 0;
        startBtn.Touchable = false;
        await Wait(StartBtnShowDelay);
        startBtn.Alpha = 1;
        startBtn.Touchable = true;
        await startBtn.Pop();
    }

    protected override void HandleEnterKey()
    {
        if (startBtn.Touchable) StartQuickFarm();
    }

    protected override void Refresh()
    {
        episodePicture.Art = order.Episode.episodeImage is { Length: > 0 } image ? image : "errand";
        episodeTitle.Say(order.Episode.TitleLocalizationKey);
        rewards.UpdateContents(module.GetPreview(order), animate: false);
        price.Active = order.Cost != null;
        startBtn.IsFaint = !module.CanPay(order) || order.HasEntry?.Invoke() == false;
        if (order.Cost is { } cost) price.Setup(cost, !startBtn.IsFaint);
        x2AdsBtn.SetInteractable(!module.DoublesCoins);
    }

    void OnAdWatched()
    {
        module.DoublesCoins = true;
        if (Alive) RefreshSoon();
    }

    void StartQuickFarm()
    {
        if (module.TryQuickFarm(order, enterCondition) is not { } given)
        {
            if (!module.CanPay(order) && order.Cost!.Res is RestorableGameResource restorable)
                windows.Show<BuyRestorableResourceWindow>(w => w.SetParameters(restorable));
            return;
        }
        RefreshSoon();
        if (closeCallback != null) Close();
        windows.ShowRewards(given);
        analytics.TrackRewardsReceived(resources, given, "QuickFarm_" + order.Episode.id);
        closeCallback?.Invoke();
    }
}
