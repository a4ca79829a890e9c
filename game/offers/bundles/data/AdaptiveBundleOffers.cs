namespace Data.BundleOffers;

public interface IBundleOffer;

/// <summary>Its trigger is listened for at the dock.</summary>
public interface IMetaBundleOffer : IBundleOffer;

/// <summary>An offer that waits until something makes it timely, and may come again.</summary>
public abstract class AdaptiveBundleOfferBase : BundleOfferBase, IBundleOffer
{
    /// <summary>From its last start, not from its end.</summary>
    public SerializedTime cooldown { get; init; }
}

public abstract class ListedAdaptiveBundleOffer : AdaptiveBundleOfferBase, IMetaBundleOffer
{
    public IReadOnlyList<ResourceRewardData> rewardsList { get; init; } = [];

    public override IReadOnlyList<ResourceRewardData> GetRewards() => rewardsList;
}

public sealed class AccountTreeUpgradeNotEnoughBundleOffer : ListedAdaptiveBundleOffer;

public sealed class ItemUpgradeNotEnoughBundleOffer : ListedAdaptiveBundleOffer;

public sealed class ResourcesSpentWhileInShopBundleOffer : ListedAdaptiveBundleOffer
{
    public required IReadOnlyList<GameResourceBase> resourcesToSpend { get; init; }
    public required int count { get; init; }
}

/// <summary>Comes up in the window of an event that has run for a while.</summary>
public sealed class TemporaryEventBundleOffer : ListedAdaptiveBundleOffer
{
    public required TemporaryEventConfigBase Event { get; init; }
    public SerializedTime MinTimeFromStart { get; init; }
    public SerializedTime MaxTimeFromStart { get; init; }

    public override bool CanShowWhenHudOnTop(bool hudOnTop) => true;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (!Event.IsAnnounced) fault($"{Event} has no window in which the offer could come up");
    }
}

public sealed class FrameBundleOffer : AdaptiveBundleOfferBase, IMetaBundleOffer
{
    public required ResourceRewardData frame { get; init; }
    public IReadOnlyList<ResourceRewardData> bundleRewards { get; init; } = [];

    public override IReadOnlyList<ResourceRewardData> GetRewards() => [.. bundleRewards, frame];
}

/// <summary>Sells the one item that a merge still lacks. Its listener says which, in the offer's override.</summary>
public sealed class ItemMergeBundleOffer : AdaptiveBundleOfferBase, IMetaBundleOffer, IByRealWithMultipleIDs
{
    /// <summary>`useItemBlueprint`: the joker of the item's slot is sold, not the item.</summary>
    public sealed class ItemMergeSetting
    {
        public required Grade gradeToTrigger { get; init; }
        public required string overrideInAppId { get; init; }
        public required Grade rewardGrade { get; init; }
        public bool useItemBlueprint { get; init; }
    }

    public required IReadOnlyList<ItemMergeSetting> settings { get; init; }

    public IReadOnlyList<string> MultipleInAppIds => [.. settings.Select(setting => setting.overrideInAppId)];

    public override IReadOnlyList<ResourceRewardData> GetRewards() => [];

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        HashSet<Grade> seen = [];
        if (settings.FirstOrDefault(setting => !seen.Add(setting.gradeToTrigger)) is { } twin)
            fault($"ItemMergeBundleOffer {Id} contains duplicate gradesToTrigger: {twin.gradeToTrigger}");
    }
}
