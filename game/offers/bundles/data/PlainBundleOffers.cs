namespace Data.BundleOffers;

/// <summary>A plain offer with a list of rewards. The derived classes differ mainly in their windows.</summary>
public abstract class ListedBundleOffer : BundleOfferBase
{
    public IReadOnlyList<ResourceRewardData> bundleRewards { get; init; } = [];

    public override IReadOnlyList<ResourceRewardData> GetRewards() => bundleRewards;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (bundleRewards.Count == 0 && this is not IBundleOfferWithRandomRewards) fault("it needs its \"bundleRewards\"");
    }
}

public sealed class DefaultBundleOffer : ListedBundleOffer;

public sealed class FirstOfferBobBundleOffer : ListedBundleOffer;

public sealed class FirstOfferGirlBundleOffer : ListedBundleOffer;

public sealed class HellDriverBundleOffer : ListedBundleOffer;

public sealed class FirstOfferChristmasBundleOffer : ListedBundleOffer, IBundleOfferWithRandomRewards
{
    public IReadOnlyList<RewardSetting> randomRewards { get; init; } = [];

    public IReadOnlyList<IRewardSetting> RandomRewards => randomRewards;
    public override IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => [.. base.AllRewards, randomRewards];
}

/// <summary>One weapon, shown large.</summary>
public sealed class MinigunBundleOffer : BundleOfferBase
{
    public required ResourceRewardData minigun { get; init; }
    [Names(Asset.Picture)] public required string GunIcon { get; init; }
    [Names(Asset.Picture)] public required string GunOverlay { get; init; }

    public override IReadOnlyList<ResourceRewardData> GetRewards() => [minigun];
}

/// <summary>Things that belong together.</summary>
public sealed class SetBundleOffer : BundleOfferBase
{
    [Names(Asset.Picture)] public required string bg { get; init; }
    [Names(Asset.Picture)] public required string overlay { get; init; }
    [Names(Asset.Picture)] public required string fade { get; init; }
    public required IReadOnlyList<ResourceRewardData> setRewards { get; init; }
    public bool DisableSIconInIcons { get; init; }
    /// <summary>Its price is shown crossed out.</summary>
    public ByRealShopData? oldByRealShopData { get; init; }

    public override IReadOnlyList<ResourceRewardData> GetRewards() => setRewards;
}

/// <summary>The two copies of a weapon that a third one needs to merge.</summary>
public sealed class WeaponUpgradeBundleOffer : BundleOfferBase
{
    public required ResourceRewardData weapon { get; init; }
    public IReadOnlyList<ResourceRewardData> extraRewards { get; init; } = [];

    public override IReadOnlyList<ResourceRewardData> GetRewards() => [.. extraRewards, weapon, weapon];
}

/// <summary>The player picks one reward for each of its items.</summary>
public sealed class VariableBundleOffer : BundleOfferBase
{
    public IReadOnlyList<VariableItem> VariableItems { get; init; } = [];
    [Names(Asset.Picture)] public string? DecorIcon1 { get; init; }
    [Names(Asset.Picture)] public string? DecorIcon2 { get; init; }
    [Names(Asset.Picture)] public string? OverrideChestIcon { get; init; }

    public override IReadOnlyList<ResourceRewardData>? GetRewards() => null;
}

public sealed class VariableItem : Definition
{
    [Names(Asset.Picture)] public string? EquipTypeIcon { get; init; }
    public required IReadOnlyList<ResourceRewardData> RewardsToChoose { get; init; }
}

/// <summary>While this offer runs, the STierRoulette is open.</summary>
public sealed class STierRouletteBundleOffer : BundleOfferBase
{
    public override IReadOnlyList<ResourceRewardData>? GetRewards() => null;
    public override IEnumerable<Purchasing.Product> GetProducts() => [];
}

/// <summary>While it runs, the club's card is sold for this offer's price.</summary>
public sealed class VipPassOffer : BundleOfferBase
{
    public override IReadOnlyList<ResourceRewardData>? GetRewards() => null;
}
