namespace Data.ResourceSpend;

public enum ResetType { Daily = 0, Permanent = 1 }

/// <summary>The content of one page of a spending event.</summary>
public abstract class ResourceSpendPageConfig : Definition, IWithRewards, ILocalizableItem
{
    public string SOId => Id;
    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    public abstract IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards { get; }
}

/// <summary>Phases that are all open from the start, each with its tasks and a reward for doing them all.</summary>
public sealed class ResourceSpendQuestsConfig : ResourceSpendPageConfig
{
    public required IReadOnlyList<PhaseRewards> StageRewards { get; init; }
    public required IReadOnlyList<DayTasks> AllDaysTasks { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }

    public override IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [.. StageRewards.Select(phase => phase.Rewards)];

    public DayTasks? GetDayTasks(int day) => AllDaysTasks.ElementAtOrDefault(day);

    protected override void Check(Action<string> fault)
    {
        if (StageRewards.Count > AllDaysTasks.Count || AllDaysTasks.Any(phase => phase.Tasks.Count == 0))
            fault("a phase without tasks would pay its reward at once");
        TaskBase.CheckTargets(AllDaysTasks.SelectMany(phase => phase.Tasks), fault);
    }
}

public sealed class PhaseRewards
{
    public required IReadOnlyList<RewardSetting> Rewards { get; init; }
}

public sealed class ResourceSpendOffersConfig : ResourceSpendPageConfig
{
    /// <summary>Always at the top of the page.</summary>
    public required IReadOnlyList<RewardSetting> FreeOffer { get; init; }
    public ResetType FreeOfferResetType { get; init; }
    /// <summary>How often it can be claimed in a period.</summary>
    public int FreeOfferResetCount { get; init; }
    public int FreeOfferRibbenCount { get; init; }
    public IReadOnlyList<ResettableOffer> ResettableOffers { get; init; } = [];
    [Names(Asset.Picture)] public required string BgIcon { get; init; }

    public override IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [FreeOffer];
}

/// <summary>An item of the store that can be bought `ResetCount` times in a period.</summary>
public sealed class ResettableOffer : Definition
{
    public required ResourceSpendOfferByRealShopData Offer { get; init; }
    public ResetType ResetType { get; init; }
    public int ResetCount { get; init; }
    /// <summary>The percentage on its ribbon; 0 for no ribbon.</summary>
    public int RibbenCount { get; init; }
    public bool EnableAlternativeRibben { get; init; }
}

public sealed class ResourceSpendSnakeOffersConfig : ResourceSpendPageConfig
{
    public required IReadOnlyList<ResourceSpendOffer> ResourceSpendOffers { get; init; }
    [Names(Asset.Picture)] public required string BgIcon { get; init; }

    public override IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards =>
    [[
        .. ResourceSpendOffers.Select(link => link.RewardSetting).OfType<RewardSetting>(),
        .. ResourceSpendOffers.Select(link => link.RewardSetting2).OfType<RewardSetting>(),
    ]];

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (ResourceSpendOffers.Any(link => link.ByRealShopData == null && !link.OwnRewards.Any())) fault("a link gives nothing");
    }
}

/// <summary>A link of the chain: an item of the store, or else one or two rewards, for nothing or for an advertisement.</summary>
public sealed class ResourceSpendOffer
{
    public ResourceSpendSnakeOfferByRealShopData? ByRealShopData { get; init; }
    public bool ShouldBeAds { get; init; }
    public RewardSetting? RewardSetting { get; init; }
    public RewardSetting? RewardSetting2 { get; init; }

    public IEnumerable<RewardSetting> OwnRewards => new[] { RewardSetting, RewardSetting2 }.OfType<RewardSetting>();
}

public sealed class ResourceSpendOfferByRealShopData : ByRealShopData
{
    protected override bool HasPlaceOfItsOwn => true;
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.ResourceSpendOffers;
}

public sealed class ResourceSpendSnakeOfferByRealShopData : ByRealShopData
{
    protected override bool HasPlaceOfItsOwn => true;
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.ResourceSpendSnakeOffers;
}
