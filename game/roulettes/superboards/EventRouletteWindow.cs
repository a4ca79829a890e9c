using Data.Roulettes;
using Roulettes;

namespace UI.Roulettes;

/// <summary>An event's plain board, and behind it the super board, which is rolled one at a time. Back leads from that to the plain one.</summary>
public abstract class EventRouletteWindow : RouletteWindowBase
{
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly string baseId, superId;
    readonly SuperRouletteView superRouletteView;
    readonly Button bonusBtn;
    readonly Text bonusPrice = new(Skin.Heading.On(Tone.Gold));

    protected EventRouletteWindow(string baseId, string superId, string pointsIcon, int skulls = 0)
    {
        (this.baseId, this.superId) = (baseId, superId);
        Foot.With(superRouletteView = new(pointsIcon, skulls)).Active = true;
        Buttons.With(bonusBtn = Button(Tone.Gold, "wheel_spin", letters: Skin.Title).Size(600, 152).With(Icon(pointsIcon, 76), bonusPrice));
        bonusBtn.SiblingIndex = 0;
    }

    protected PaidRoulette SuperRoulette => definitions.Get<PaidRoulette>(superId);
    protected bool IsOnSuperRoulette => CurrentRoulette == SuperRoulette;
    protected abstract int SuperPoints { get; }

    /// <summary>The plain board's price could not be paid.</summary>
    protected abstract void OfferMore();

    protected virtual bool TryPay(int rolls) => TrySpendPrice(rolls);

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
        superRouletteView.OpenBtn.Clicked = () => OpenRoulette(SuperRoulette);
    }

    protected override void OnShow()
    {
        if (!IsRolling) OpenRoulette(definitions.Get<PaidRoulette>(baseId));
    }

    protected override void GoBack()
    {
        if (IsOnSuperRoulette) OpenRoulette(definitions.Get<PaidRoulette>(baseId));
        else Leave();
    }

    protected virtual void Leave() => Close();

    protected override void Refresh()
    {
        base.Refresh();
        superRouletteView.OpenBtn.Interactable = !IsRolling && !IsOnSuperRoulette;
    }

    protected override void UpdateRollButtons()
    {
        base.UpdateRollButtons();
        uint needed = SuperRoulette.openPrice!.count;
        Roll1Button.Active = RollNButton.Active = !IsOnSuperRoulette;
        (bonusBtn.Active, bonusBtn.Grey, bonusPrice.Value) = (IsOnSuperRoulette, SuperPoints < needed, $"{SuperPoints}/{needed}");
        superRouletteView.UpdateProgress((float)SuperPoints / needed);
    }
}
