/*
 * Shows the current board of MetaRouletteModule and rolls it one cell at a time, paid by a free
 * roll or an advertisement. The module's OnRouletteUpdated marks the view as outdated; an idle
 * window opens the new board at once, and a rolling one waits until ResetRouletteView does it.
 * UpdateRollButtons chooses between the free button and the advertisement, and closes the window
 * when nothing remains. Closing runs the callback that SetParameters stored.
 */
namespace UI.Roulettes;

/// <summary>The carousel: single rolls, free or for an advertisement. It closes when the board is empty.</summary>
public sealed class MetaRouletteWindow : RouletteWindowBase
{
    [Inject] readonly MetaRouletteModule module = null!;

    readonly CountdownView timer = new("carousel_new_board"), adsTimer = new("carousel_next_ad");
    readonly AdvertisementContainer advertisementContainer = new AdvertisementContainer("wheel_spin", Tone.Gold).Size(440, 140);
    Action? closeCallback;
    bool isOutdated;

    public MetaRouletteWindow()
    {
        Head.With(timer);
        Buttons.With(advertisementContainer, adsTimer);
        Roll1Button.Wide(560).Price = null;
        RollNButton.Active = false;
    }

    protected override IRouletteModule Module => module;
    protected override string InfoKey => InfoKeys.MetaRoulette;

    public void SetParameters(Action closeCallBack) => closeCallback = closeCallBack;

    protected override void Awake()
    {
        base.Awake();
        timer.TimeLeft = () => module.TimeLeft;
        adsTimer.TimeLeft = () => module.TryGetAdsCooldownTimeLeft(out var left) ? left : TimeSpan.Zero;
        advertisementContainer.Setup("metaRoulette", _ => RollForAdvertisement());
        Listen<OnAdsStateUpdated>(_ => RefreshSoon());
        Listen<OnRouletteUpdated>(_ =>
        {
            isOutdated = true;
            // While a roll runs, the board on screen must stay, so only the flag is kept;
            // OpenCurrent clears it.
            if (!IsRolling) OpenCurrent();
        });
    }

    protected override void OnShow()
    {
        module.TryFillStartPeriodTime();
        if (!IsRolling) OpenCurrent();
    }

    protected override void OnClose() => closeCallback?.Invoke();

    /// <summary>The Enter key begins a roll on this board only, because its rolls never cost anything.</summary>
    protected override void HandleEnterKey()
    {
        if (Roll1Button.ActiveInTree) Roll1Button.Button.Click();
        else base.HandleEnterKey();
    }

    /// <summary>
    /// The count is not used: a free roll pays for exactly one, and the module's answer decides
    /// whether the roll goes ahead.
    /// </summary>
    protected override bool TryBuyRolls(int count) => module.MarkFreeRoll();

    protected override void UpdateRollButtons()
    {
        if (Remaining == 0) Close();
        int free = module.GetFreeRollsRemainCount();
        bool isCooling = module.TryGetAdsCooldownTimeLeft(out _);
        Roll1Button.Caption.Say("carousel_free", free);
        Roll1Button.Active = free > 0;
        advertisementContainer.Active = free <= 0;
        // With 2 free rolls only the roll button shows. With 0 the advertisement takes its place,
        // and during the cooldown it is greyed out with this countdown beside it.
        adsTimer.Active = free <= 0 && isCooling;
        advertisementContainer.SetInteractable(!isCooling);
    }

    protected override void ResetRouletteView()
    {
        if (isOutdated) OpenCurrent();
        else base.ResetRouletteView();
    }

    void OpenCurrent()
    {
        isOutdated = false;
        OpenRoulette(module.GetCurrentRoulette());
    }

    /// <summary>The window may have gone meanwhile: the prize is owed all the same.</summary>
    void RollForAdvertisement()
    {
        // The module rolls before the window is checked, so a closed window skips only the reveal.
        var won = module.TryRoll(module.GetCurrentRoulette(), 1, _ => module.MarkUseAds());
        if (Alive && Open && !IsRolling) Reveal(won);
    }
}
