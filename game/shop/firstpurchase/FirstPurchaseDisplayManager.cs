/*
 * Decides when the gift window may open by itself, and puts a button for it on the hub. Neither
 * class keeps state of its own: both read the module afresh each time they are asked.
 */
using static Meta.FirstPurchase.FirstPurchaseState;

namespace UI.FirstPurchase;

/// <summary>The gift comes up by itself as soon as it is earned; before that, once a day as a sale.</summary>
public sealed class FirstPurchaseDisplayManager(FirstPurchaseModule module, UiWindowsManager windows) : IStartWindow, IFirstPurchaseGift
{
    public WindowType Type => WindowType.TopUpWindow;
    public PopUpRank Rank => PopUpRank.Sale;
    public bool HasFollowUps => false;
    public bool CanShow => module.CanShowWhenCanNotReceive;
    /// <summary>
    /// An earned gift waits until the HUD is on top; the daily teaser has no such condition here.
    /// </summary>
    public bool CanShowWhenCanReceive => module.Status == Status.CanReceive && windows.IsHudOnTop;

    public Task Show() => ShowFirstPurchaseWindow();
    public Task ShowFirstPurchaseWindow() =>
        CanShow || CanShowWhenCanReceive ? windows.Show<FirstPurchaseWindow>().DisplayTask : Task.CompletedTask;
}

public sealed class FirstPurchaseButton() : HubButton(Tone.Gold, "first_gift", "hub_first_purchase")
{
    [Inject] readonly FirstPurchaseModule module = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// Ignores the once-a-day mark, so the button stays after the teaser has been shown.
    /// </summary>
    public override bool Available => module.IsOnOffer;
    protected override string? Mark => module.Status == Status.CanReceive ? "!" : null;
    protected override void Open() => windows.Show<FirstPurchaseWindow>();
}
