namespace UI.Battles;

/// <summary>The pause menu: the cards taken, the loot so far, and the ways on and out.</summary>
public sealed partial class InGamePauseWindow : InGameAutoPauseWindow
{
    [Inject] readonly QuickBuffsController buffs = null!;
    [Inject] readonly AfterPauseWaitController afterPause = null!;
    [Inject] readonly WinLoseController ending = null!;

    protected override void Awake()
    {
        resumeButton.Clicked = HandleBackButton;
        giveUpButton.Clicked = KillSelf;
    }

    protected override void OnShow()
    {
        var taken = buffs.GetActiveQuickBuffs();
        cards.Show(taken);
        noCards.Active = taken.Count == 0;
        cardWell.Height = TwoRows + (taken.Count > 10 ? GlimpseOfThird : 0);
        rewardsContainer.SetupCollected();
    }

    protected override void HandleBackButton()
    {
        Close();
        afterPause.StartWaitInput();
    }

    protected override void HandleEnterKey() => HandleBackButton();

    void KillSelf()
    {
        ending.GiveUp();
        Close();
    }
}
