namespace UI.Episodes;

/// <summary>One stage in an episode's strip of chests.</summary>
public sealed class EpisodeProgressRewardView : Element, IShows<(EpisodeConfig Episode, int Index)>
{
    const float Step = 156;         // five fit on the card

    readonly Element delimiter;
    readonly EpisodeRewardPoint rewardPoint;

    public EpisodeProgressRewardView() => this.Size(Step, 160).With(
        delimiter = new Box(Skin.Track with { Radius = 10, LineWidth = 3 }).Size(Step, 20).At(Center, Step / 2, 14),
        rewardPoint = new EpisodeRewardPoint().At(Top));

    public void Show((EpisodeConfig Episode, int Index) stage)
    {
        delimiter.Active = stage.Index < stage.Episode.Stages.Count - 1;
        rewardPoint.Setup(stage.Index, stage.Episode);
    }
}

/// <summary>A stage's chest on the map. It is only ever taken in the battle; here a touch shows what it holds.</summary>
public sealed class EpisodeRewardPoint : RewardPoint
{
    [Inject] readonly LevelScenarioProgressModule progress = null!;

    EpisodeConfig episode = null!;
    int index;

    public void Setup(int stage, EpisodeConfig config)
    {
        index = stage;
        episode = config;
        ChestArt = progress.GetChestViewSettings(isSupplyRun: false, index).ChestIcon;
        PointsText.Say("episode_stage", index + 1);
        SetupBase();
    }

    protected override (IReadOnlyList<IRewardSetting>?, IReadOnlyList<ResourceRewardData>, RewardSource, IWithRewards?) GetRewards() =>
        (LevelScenarioProgressModule.GetRewardsForTooltips(index, episode), [], RewardSource.StageComplete, episode);

    protected override void TryGetRewards() => Loop.Log.Info("Click on Reward");
    protected override bool CanGetRewards() => false;
    protected override bool IsCollected() => progress.WasRewardsClaimed(episode, index);
}
