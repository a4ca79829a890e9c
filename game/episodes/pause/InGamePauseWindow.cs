namespace UI.Battles;

/// <summary>The pause menu: the cards taken, the loot so far, and the ways on and out.</summary>
public sealed partial class InGamePauseWindow : InGameAutoPauseWindow
{
    /// <summary>
    /// A second press that comes sooner does not count: it belongs to a double click, and the player has not read the question yet.
    /// </summary>
    const float MinQuestionTime = 0.4f;

    [Inject] readonly QuickBuffsController buffs = null!;
    [Inject] readonly AfterPauseWaitController afterPause = null!;
    [Inject] readonly WinLoseController winLose = null!;

    bool isAsked;
    double askedAt;

    protected override void Awake()
    {
        resumeButton.Clicked = HandleBackButton;
        giveUpButton.Clicked = GiveUp;
    }

    protected override void OnShow()
    {
        ShowQuestion(false);
        var taken = buffs.GetActiveQuickBuffs();
        cards.Show(taken);
        noCards.Active = taken.Count == 0;
        cardsArea.Height = HeightOfTwoRows + (taken.Count > 10 ? VisiblePartOfThirdRow : 0);
        rewardsContainer.SetupCollected();
    }

    void ShowQuestion(bool asked)
    {
        isAsked = asked;
        giveUpText.Say(asked ? "pause_give_up_sure" : "pause_give_up");
    }

    protected override void HandleBackButton()
    {
        Close();
        afterPause.StartWaitInput();
    }

    protected override void HandleEnterKey() => HandleBackButton();

    /// <summary>Energy, stages and cards would be gone, so it takes a second press.</summary>
    void GiveUp()
    {
        if (!isAsked)
        {
            ShowQuestion(true);
            askedAt = Loop.RealTime;
            giveUpButton.Punch();
            return;
        }
        if (Loop.RealTime - askedAt < MinQuestionTime) return;
        winLose.GiveUp();
        Close();
    }
}
