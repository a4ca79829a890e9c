/*
 * Ties the chest of one difficulty to the claim state that ChallengeStatisticModule keeps for it.
 * The star count is fixed at construction, while Setup changes the episode and with it the key
 * that the overrides look up. The tooltip classes below add a line about the pass, and the touch
 * handler given to the base constructor opens that tooltip.
 */
namespace UI.Modes;

/// <summary>The chest of one difficulty of an episode.</summary>
public sealed class ChallengeRewardPoint : RewardPoint
{
    /// <summary>
    /// Ordered by star count: the constructor reads index stars - 1, so three stars give the last
    /// entry, and a count outside 1 to 3 throws.
    /// </summary>
    static readonly string[] chests = ["stage_chest_blue", "stage_chest_violet", "stage_chest_gold"];

    [Inject] readonly ChallengeStatisticModule statistics = null!;
    [Inject] readonly EpisodeChallengeConfig config = null!;

    readonly int stars;
    EpisodeConfig episode = null!;
    string key = "";

    public ChallengeRewardPoint(int stars) : base(112, new ChallengeImageTooltipTouchHandler())
    {
        this.stars = stars;
        ChestArt = chests[stars - 1];
    }

    public void Setup(EpisodeConfig shown)
    {
        episode = shown;
        // EpisodeChallengeMode marks a win under a key from this same MakeDataKey call, so both
        // must build it alike. It is set before SetupBase so that the overrides already answer for
        // the new episode.
        key = ChallengeStatisticModule.MakeDataKey(shown.id, stars);
        SetupBase();
    }

    protected override (IReadOnlyList<IRewardSetting>?, IReadOnlyList<ResourceRewardData>, RewardSource, IWithRewards?) GetRewards()
    {
        var chest = new ChallengeChest(episode, stars, config);
        return (chest.Rewards, [], RewardSource.Challenge, chest);
    }

    protected override bool CanGetRewards() => statistics.CanClaim(key);
    protected override bool IsCollected() => statistics.WasRewardClaimed(key);

    protected override void TryGetRewards()
    {
        statistics.ClaimRewards(episode, stars);
        // Claiming changes what CanClaim and WasRewardClaimed answer for the key, so the chest is
        // set up again.
        SetupBase();
    }
}

/// <summary>A chest's tooltip that also says when the pass doubles it.</summary>
public sealed class ChallengeTooltipView : TooltipView
{
    [Inject] readonly EndlessChallengeModule challenge = null!;

    readonly Text x2Icon;

    public ChallengeTooltipView() => bubble.With(x2Icon = Label("challenge_pass_bought").Colored(Skin.Gain));

    protected override void SetupData(IReadOnlyList<TooltipData> dataList)
    {
        base.SetupData(dataList);
        // Read each time the data is set, because the pass can be bought between two showings.
        x2Icon.Active = challenge.WasChallengePassBought;
    }
}

sealed class ChallengeImageTooltipTouchHandler : ImageTooltipTouchHandler
{
    protected override TooltipView ShowView(UiWindowsManager windows, Action<TooltipView> set) => windows.Show<ChallengeTooltipView>(set);
}
