/*
 * Shows one cell of the train, either the engine or a numbered carriage with its card. Show takes
 * the number, sets what doesn't depend on progress and asks for a refresh; Refresh then reads the
 * carriage's state from TrainEnterModule and picks the button, lock or text that fits. A press
 * goes to the module for a claim or to TrainMode for a battle. A claim publishes an event on which
 * the window shows its cells again.
 */
namespace UI.TrainEnter;

/// <summary>A carriage, and beside it its card: what it pays, and what can be done with it.</summary>
public sealed partial class CarriageElementView : Element, IShows<int>
{
    /// <summary>The number of the cell that leads the train.</summary>
    public const int Engine = 0;

    [Inject] readonly TrainEnterModule train = null!;
    [Inject] readonly TrainMode mode = null!;
    [Inject] readonly MightModule might = null!;

    int number;

    public void Show(int carriageNumber)
    {
        number = carriageNumber;
        card.Active = plate.Active = number != Engine;
        // The engine's 0 finds no carriage, so its sprite is null and the engine's picture is
        // taken.
        picture.Art = train.GetCarriageData(number).Sprite ?? "train_engine_icon";
        // Undone here because Refresh stops early for the engine and would leave the tint, glow
        // and chip of a carriage shown before.
        picture.Tint = Skin.White;
        glow.Active = power.Active = false;
        RefreshSoon();
    }

    /// <summary>Presses whichever button it has.</summary>
    public void PressButton()
    {
        if (claim.Active) train.TryClaimRewards(number);
        else if (start.Active) mode.TryStart(number);
    }

    protected override void Awake()
    {
        start.Clicked = claim.Clicked = PressButton;
        var sway = new Vector2(number % 2 == 0 ? 4 : -4, 0);
        picture.Add(new SwingAnimation(sway, sway, 1.4f));
    }

    protected override void Refresh()
    {
        if (train.GetCarriageData(number).Carriage is not { EpisodeConfig: var episode }) return;
        digits.Value = $"{number}";
        title.Say(episode.TitleLocalizationKey);
        // The order matters: each state below is worked out from those above it, so that exactly
        // one remains. A carriage won but not paid gets the claim button, and one neither won nor
        // startable gets the lock.
        start.Active = train.CanStart(number);
        claimedText.Active = !start.Active && train.WasLevelClaimed(number);
        claim.Active = glow.Active = !start.Active && !claimedText.Active && train.WasLevelPassed(number);
        lockIcon.Active = !start.Active && !train.WasLevelPassed(number);
        picture.Tint = lockIcon.Active ? 0xA0A8D0u : Skin.White;
        ShowMight(episode.powerRequirement?.requiredPower);
        ShowRewards(train.GetRewards(number));
    }

    void ShowMight(int? needed)
    {
        power.Active = needed != null && !train.WasLevelPassed(number);
        // Without a required power the comparison with null is false and the text is empty, but
        // then the chip is hidden.
        powerText.Colored(might.GetCurrentMight().defaultMight >= needed ? Skin.Gain : Skin.Lack).Value = $"{needed}";
    }

    void ShowRewards(List<IRewardCellData> list)
    {
        rewards.DestroyAllChild();
        // Shrinks the cells until they fit in a row: two could be 540 / 2 - 10 = 260 and are held
        // to 180, three get 170, four 125. An empty list divides to infinity, which the minimum
        // turns into 180.
        float size = MathF.Min(LargestReward, (CardWidth - 40 + RewardsGap) / list.Count - RewardsGap);
        foreach (var reward in list)
        {
            var cell = rewards.Add(new RewardResourceItemViewWithClaimedIcon(size));
            cell.Show(reward);
            cell.IsClaimed = train.WasLevelClaimed(number);
            // Relies on Refresh having set the claim button before it calls ShowRewards.
            if (claim.Active) cell.Rattle();
        }
    }
}
