namespace UI.Battles;

/// <summary>The chest of a cleared stage: shaken, opened, claimed. The battle then waits for a touch, unless it is over.</summary>
public sealed partial class StageCompleteWindow : InGameAutoPauseWindow
{
    [Inject] readonly RunProgress progress = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly RewardSaveModule rolls = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly SavesManager saves = null!;
    [Inject] readonly AfterPauseWaitController afterPause = null!;

    int index;
    List<ResourceRewardData> rewards = [];
    Sequence? opening, arrival;

    public void SetParameters(int stageIndex) => index = stageIndex;

    protected override void Awake()
    {
        screenButton.Clicked = GoOn;
        claimButton.Clicked = ClaimRewards;
    }

    protected override void OnShow()
    {
        rewards = rolls.GetRewards(run.levelsOrderConfig!, progress.GetRewardsToClaim(index) ?? [], RewardSource.StageComplete);
        gearWords.Active = rewards.Exists(reward => reward.resource is IUnStackableItem);
        var look = progress.GetChestViewSettings(index);
        chestPanel.ChestSetupAndAnimate(look);
        rewardsPanel.SetHeading(look.ChestIcon, "stage_chest_title");
    }

    /// <summary>The back button must not leave the chest behind.</summary>
    protected override void HandleBackButton() => HandleEnterKey();

    protected override void HandleEnterKey()
    {
        if (opening is { Running: false }) ClaimRewards();
        else GoOn();
    }

    /// <summary>The first tap opens it, a second one skips the opening, and a third the gifts' arrival.</summary>
    void GoOn()
    {
        if (opening != null)
        {
            (opening.Running ? opening : arrival)?.Complete();
            return;
        }
        closedWords.Active = false;
        opening = chestPanel.Animate().Call(() =>
        {
            rewardsPanel.Active = true;
            rewardsPanel.Arrive();
            arrival = this.PopInTurn(gifts.LayOut(rewards));
            arrival.Delay(0.25f);
        });
    }

    void ClaimRewards()
    {
        if (arrival is { Running: true }) { arrival.Complete(); return; }       // or a quick finger would take the gifts unseen
        if (!progress.CanClaimRewards(index)) return;
        using var step = saves.InOneStep();
        progress.MarkRewardsWasClaimed(index);
        applier.ApplyRewards(rewards);
        _ = saves.Save(sendToServer: false);
        Close();
        afterPause.StartWaitInput();
    }
}
