namespace Data.BundleOffers;

public enum Side { Left = 0, Right = 1 }

/// <summary>
/// A pack of the store that is on sale for a while, counted from when the player first sees it. Only adaptive offers come back.
/// </summary>
public abstract class BundleOfferBase : ByRealShopData, IWithOwnGoods, ILocalizableItem, IUIOverridePrefabName
{
    public const int SecondsIn12Hours = 43200;

    public Lock? @lock { get; init; }
    /// <summary>Higher ones come first.</summary>
    public int bundlePriority { get; init; }
    public SerializedTime displayTime { get; init; } = SecondsIn12Hours;
    /// <summary>False: it runs until it is bought.</summary>
    public bool displayTimeEnabled { get; init; } = true;
    public bool doNotRemoveBundleWhenBought { get; init; }
    [Names(Asset.Picture)] public string? hudIcon { get; init; }
    /// <summary>The sticker on its window.</summary>
    [Names(Asset.Picture)] public string? valueImage { get; init; }
    /// <summary>The colour of the stage in its window.</summary>
    public OfferColor offerColor { get; init; } = OfferColor.Purple;
    public string? OverridePrefabName { get; init; }
    public bool DisplayInDropdown { get; init; } = true;
    public bool HideInHud { get; init; }
    public Side HudSide { get; init; }

    public override string Icon => icon ?? (GetRewards() is [var first, ..] ? first.Icon : base.Icon);
    public string HudIcon => hudIcon ?? Icon;
    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";

    /// <summary>Null for an offer that gives no rewards itself, such as a roulette's, or whose rewards the player chooses.</summary>
    public abstract IReadOnlyList<ResourceRewardData>? GetRewards();

    public virtual bool CanShowWhenHudOnTop(bool hudOnTop) => hudOnTop;

    protected override bool HasPlaceOfItsOwn => true;
    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.BundleOffers;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (displayTimeEnabled && displayTime.Seconds <= 0) fault("its \"displayTime\" must be above 0");
    }
}

/// <summary>Its rolls are made when it is first shown, and come on top of its other rewards.</summary>
public interface IBundleOfferWithRandomRewards : IWithRewards
{
    IReadOnlyList<IRewardSetting> RandomRewards { get; }
}

/// <summary>Offers of which only a limited number run at a time.</summary>
public sealed class BundleOfferGroup : Definition, IDefinitionRoot
{
    public required IReadOnlyList<BundleOfferBase> BundleOffers { get; init; }
    public required int MaxOffersCountAtOnce { get; init; }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        var offered = all.Get<GlobalBundleOffersConfig>().bundleOffers;
        foreach (var offer in BundleOffers.Except(offered)) fault($"{offer.Id} is never offered: GlobalBundleOffersConfig lacks it");
    }
}

public sealed class GlobalBundleOffersConfig : Definition, IDefinitionSingle
{
    public IReadOnlyList<BundleOfferBase> bundleOffers { get; init; } = [];
    /// <summary>How many run at a time.</summary>
    public int maxOffersCount { get; init; }
    /// <summary>After this many windows in a row, offers that already run stay closed. With 0, each opens by itself only once.</summary>
    public int MaxBundleOffersToShowInMeta { get; init; } = 10;
    /// <summary>The most windows that open in a row. Offers that are still new then wait for the next time.</summary>
    public int MaxWindowsInPass { get; init; } = int.MaxValue;

    /// <summary>The page on which a subscription is ended. Without it, the windows have no such link.</summary>
    public string? SubscriptionsUrl { get; init; }
    public string? TermsOfUseUrl { get; init; }

    public IEnumerable<BundleOfferBase> ByPriority => bundleOffers.OrderByDescending(offer => offer.bundlePriority);
}
