namespace UI.Festivals;

/// <summary>The points of one kind of piece, and what they buy.</summary>
public abstract class SnowRewardViewBase : DeiceRewardViewBase
{
    [Inject] protected readonly MatchTwoModule game = null!;

    protected SnowRewardViewBase(Snow snow) : base(rewardSize: 116)
    {
        Snow = snow;
        this.Size(Full, 280);
        Inside.Column(gap: 4, align: Center).With(Piece = Icon(snow.Icon, 76), ProgressBar, Space(2), Reward);
    }

    public Snow Snow { get; }

    /// <summary>Where the pieces fly.</summary>
    public Picture Piece { get; }

    protected override void Awake()
    {
        Listen<OnMatchTwoUpdatedWithFullRegen>(_ => UpdateState(withAnim: true));
        UpdateState(withAnim: false);
    }

    /// <summary>Until a target is full, it shows what one would give.</summary>
    protected void UpdateState(bool withAnim)
    {
        var kind = Snow.SnowType;
        UpdateState(new ResourceRewardData(game.RewardOf(Snow), game.GetRewardCount(kind)),
            game.CanClaimReward(kind), game.GetSnowProgressCount(kind), withAnim);
    }
}

/// <summary>Its reward comes in the rewards window.</summary>
public sealed class ProgressSnowRewardView(Snow snow) : SnowRewardViewBase(snow)
{
    protected override void Claim()
    {
        game.ClaimAndGetClaimedRewardCount(Snow.SnowType, withRewardWindowShowing: true);
        UpdateState(withAnim: true);
    }
}

/// <summary>Its reward is a toy for the other game, and flies to that one's tab.</summary>
public sealed class SnowRewardView(Snow snow, Element tab) : SnowRewardViewBase(snow)
{
    const float AnimDelay = 0.15f;

    [Inject] readonly AudioPlayer sounds = null!;

    protected override void Claim()
    {
        int count = game.ClaimAndGetClaimedRewardCount(Snow.SnowType, withRewardWindowShowing: false);
        if (count == 0) return;
        sounds.Play("Reward_Snd");
        UpdateState(withAnim: true);
        for (int i = 0; i < count; i++) AnimatedIcon.Send(Snow.RewardForBuy.Icon, Reward, tab, i * AnimDelay);
    }
}
