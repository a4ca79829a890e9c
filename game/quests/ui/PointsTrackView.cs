/*
 * Shows a module's points, its milestone bar and the main reward. The constructor sets the layout,
 * and Show must be called with a module to fill it, and again when the numbers have changed, since
 * nothing here listens for events.
 */
namespace UI.Quests;

/// <summary>Points, the bar of their milestones, and at its end the main reward, larger than the others.</summary>
public sealed class PointsTrackView : Box
{
    readonly ProgressBarWithProgressRewards progressBar = new(104);
    readonly ProgressRewardView progressRewardView = new(148);
    readonly Text pointsText;

    public PointsTrackView(string pointsIcon) : base(Skin.Card)
    {
        this.Wide(Full).Pad(new(20, 44, 52, 44)).Row(gap: 16).With(
            Column(gap: -8).Wide(110).With(Icon(pointsIcon, 92), pointsText = Heading().Colored(Skin.Highlight)),
            progressBar);
        progressBar.Put(Icon("rays", 300).Tinted(Skin.Highlight).Faded(0.6f), 1);
        progressBar.Put(progressRewardView, 1);
    }

    public void Show<TState>(ProgressRewardsModule<TState> module) where TState : StateBase
    {
        pointsText.Value = module.Points.ToString();
        progressBar.Setup(module);
        // Without a main reward, the large view is left as it was.
        if (module.GetMainReward() is { } main) progressRewardView.Setup(main.requiredCount, module);
    }
}
