/*
 * Sets up the Duck Pond: HeroRouletteModule takes the sets, icons and tasks from here, and the
 * window takes the hero whose cards are collected. Check reports settings that these could not
 * work with.
 */
namespace Data.Roulettes;

/// <summary>While this offer runs, reels give the invitations of one hero, and tasks give the tokens that the reels cost.</summary>
public sealed class HeroRouletteOffer : BundleOfferBase, IDefinitionSingle, IReelsConfig
{
    public required PriceData.PriceElement RollPrice { get; init; }
    public HeroRouletteReward? FirstHeroRouletteReward { get; init; }
    public required IReadOnlyList<SetWithMatch> SetsWithMatch { get; init; }
    [Names(Asset.Picture)] public required IReadOnlyList<string> AllIconsToDisplay { get; init; }
    public required ResourceRewardData FreeOneTimeGift { get; init; }
    public required PlayerData HeroData { get; init; }
    public IReadOnlyList<TaskBase> Tasks { get; init; } = [];

    public override IReadOnlyList<ResourceRewardData>? GetRewards() => null;
    public override IEnumerable<Product> GetProducts() => [];

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        SetWithMatch.Check(SetsWithMatch, FirstHeroRouletteReward, AllIconsToDisplay, fault);
        // The window reads CardRes without a null check and measures progress in it, so a hero
        // without one has to be reported here.
        if (HeroData.CardRes == null) fault("its hero has no invitations");
    }
}
