/*
 * Switches one window between an event's plain board and its super board. OnShow opens the plain
 * one, the button of the super view leads to the super one, and GoBack returns from there or
 * leaves. Derived classes supply the boards and say what to offer when the plain price can't be
 * paid. Awake has to set up the super view before its Roulette is read, because IsOnSuperRoulette
 * and the points price depend on it.
 */
namespace UI.Roulettes;

/// <summary>
/// An event's plain board, and behind it the super board, which is rolled one at a time. Back leads from that to the plain one.
/// </summary>
public abstract class EventRouletteWindow : RouletteWindowBase
{
    readonly Button bonusBtn;
    readonly PriceElementView bonusPrice = new(Skin.Heading.On(Tone.Gold));

    protected EventRouletteWindow(SuperRouletteView superView)
    {
        SuperView = superView;
        Foot.With(superView).Active = true;
        bonusBtn = Button(Tone.Gold, "wheel_spin", letters: Skin.Title).Size(600, 152).With(bonusPrice);
        Buttons.With(bonusBtn);
        bonusBtn.SiblingIndex = 0;
    }

    protected abstract EventBoards Boards { get; }
    protected SuperRouletteView SuperView { get; }
    protected bool IsOnSuperRoulette => CurrentRoulette == SuperView.Roulette;

    /// <summary>Called when the player can't pay the plain board's price.</summary>
    protected abstract void OfferMore();

    protected virtual bool TryPay(int rolls) => TrySpendPrice(rolls);

    /// <summary>
    /// Tries the payment first; only when that fails does the board decide between a hint and
    /// OfferMore. False means that nothing was bought.
    /// </summary>
    protected sealed override bool TryBuyRolls(int count)
    {
        if (TryPay(count)) return true;
        if (IsOnSuperRoulette) windows.ShowHint(PaidRouletteModule.HintLockKey);
        else OfferMore();
        return false;
    }

    protected override void Awake()
    {
        base.Awake();
        bonusBtn.Clicked = () => StartRolling(1);
        SuperView.Setup(Boards);
        SuperView.OpenBtn.Clicked = () => OpenRoulette(Boards.Super);
    }

    protected override void OnShow()
    {
        // A window that is shown again during a roll stays on the board that is rolling.
        if (!IsRolling) OpenPlainBoard();
    }

    protected override void GoBack()
    {
        if (IsOnSuperRoulette) OpenPlainBoard();
        else Leave();
    }

    protected virtual void Leave() => Close();

    protected override void Refresh()
    {
        base.Refresh();
        SuperView.CanOpen = !IsRolling && !IsOnSuperRoulette;
    }

    protected override void UpdateRollButtons()
    {
        base.UpdateRollButtons();
        int points = SuperView.Points, needed = (int)SuperView.Roulette.openPrice!.count;
        // Set after the base call, so that the board has the last word on which buttons show: the
        // two normal ones on the plain board, the bonus button on the super board.
        Roll1Button.Active = RollNButton.Active = !IsOnSuperRoulette;
        bonusBtn.Active = IsOnSuperRoulette;
        // Too few points, such as 30 of 50, only make the button faint; it isn't disabled here.
        bonusBtn.IsFaint = points < needed;
        bonusPrice.Setup(Boards.Points, points, needed);
        SuperView.UpdateProgress();
    }

    void OpenPlainBoard()
    {
        // Puts the shown progress back to 0, so that the next UpdateProgress counts up from there,
        // for example to 60% with 30 of 50 points.
        SuperView.UpdateProgressInstantly();
        OpenRoulette(Boards.Plain);
    }
}
