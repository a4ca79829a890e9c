/*
 * Shows the module's duck count and reward, at once when it wakes and with animation after each
 * OnResourceCountChanged.
 */
namespace UI.Festivals;

/// <summary>The ducks that were found, and what they buy.</summary>
public sealed class SeaBattleRewardView : DeiceRewardViewBase
{
    [Inject] readonly SeaBattleModule game = null!;

    public SeaBattleRewardView() : base(rewardSize: 124)
    {
        this.Size(Full, 164);
        Inside.Row(gap: 16).Pad((10, 0)).With(ResourceIcon = Icon(ResourceView.Art, 112), ProgressBar, Reward);
    }

    /// <summary>Where the ducks fly.</summary>
    public Picture ResourceIcon { get; }

    protected override void Awake()
    {
        Listen<OnResourceCountChanged>(_ => UpdateState(withAnim: true));
        UpdateState(withAnim: false);
    }

    /// <summary>
    /// The result can be ignored: a successful claim lowers the count, and the event that this
    /// publishes redraws the view.
    /// </summary>
    protected override void Claim() => game.TryClaimReward();

    void UpdateState(bool withAnim) =>
        UpdateState(game.GetRewardForTooltip(), game.CanClaimReward, game.GetResourceProgressCount(), withAnim);
}
