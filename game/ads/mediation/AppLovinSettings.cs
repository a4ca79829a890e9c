/*
 * Describes which ad unit serves each placement, for one application identifier and one target.
 * AppLovinSettings maps placements to AppLovinAdsUnitSettings, which add time limits and banner
 * settings to an AppLovinAdsUnit. The collection holds one such mapping per edition. The Check and
 * Audit overrides report gaps through the fault callback instead of throwing, so several can be
 * found in one pass.
 */
namespace Services.Advertisements.Mediation;

/// <summary>Which placement uses which ad unit, in one edition of the game.</summary>
public sealed class AppLovinSettings : Definition, IAdvertisementsSupportedSettings
{
    public enum SupportedTarget { Android = 1, IOS = 2, Desktop = 3 }

    public required string appIdentifier { get; init; }
    public SupportedTarget target { get; init; }
    public IdRelations<AdPlacement, AppLovinAdsUnitSettings> relations { get; init; } = [];

    public bool IsSupportIdentifier(string identifier) => appIdentifier == identifier;

    /// <summary>
    /// MacOS is accepted by both the IOS and the Desktop target. A target left unset is 0, which is
    /// no member, and supports no platform.
    /// </summary>
    public bool IsSupportPlatform(RuntimePlatform platform) => target switch
    {
        SupportedTarget.Android => platform is RuntimePlatform.Android,
        SupportedTarget.IOS => platform is RuntimePlatform.IOS or RuntimePlatform.MacOS,
        SupportedTarget.Desktop => platform is RuntimePlatform.Windows or RuntimePlatform.Linux or RuntimePlatform.MacOS,
        _ => false,
    };

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        // The test catches two cases at once: a placement without a relation, and one whose
        // settings have no unit.
        foreach (var placement in all.GetAllOf<AdPlacement>().Where(placement => relations.GetValue(placement)?.unit == null))
            fault($"{placement} has no ad unit among its relations");
    }
}

public sealed class AppLovinSettingsCollection : IdsCollection<AppLovinSettings>
{
    protected override void Check(Action<string> fault)
    {
        // HasId is tested first, so that Id is not read where there is none.
        if (HasId && Id.Contains(nameof(AppLovinSettings))) fault("Possible Conflict Found");
    }

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        base.Audit(all, fault);
        // Checks the three desktop platforms one by one, so each missing one gets its own fault.
        foreach (var platform in new[] { RuntimePlatform.Windows, RuntimePlatform.Linux, RuntimePlatform.MacOS })
            if (!AdvertisementsHelper.TryGet(this, platform, AppRoot.PackageName, out _))
                fault($"none of its settings are for {AppRoot.PackageName} on {platform}");
    }
}

/// <summary>
/// Counting starts at 1, so that 0, the Type of settings without a unit, is not a defined member
/// and Enum.IsDefined rejects it.
/// </summary>
public enum AppLovinAdsType { AppOpen = 1, Interstitial = 2, Rewarded = 3, Banner = 4 }

public sealed class AppLovinAdsUnit : Definition
{
    /// <summary>What the mediation knows it by; not the id of this definition.</summary>
    public required string unitId { get; init; }

    /// <summary>Passed on with each showing, unless empty.</summary>
    public string placementId { get; init; } = "";
    public required AppLovinAdsType type { get; init; }
}

/// <summary>A unit with its limits. The controllers tell these apart by identity.</summary>
public sealed class AppLovinAdsUnitSettings
{
    /// <summary>
    /// May be null. Id and PlacementId are then empty and Type is 0, so logging still works, while
    /// the initializer refuses to request or preload it.
    /// </summary>
    public AppLovinAdsUnit? unit { get; init; }

    /// <summary>Seconds for a whole preload, and for one attempt of it.</summary>
    public float prelodMaxTime { get; init; } = 30;
    public float preloadRequestMaxTime { get; init; } = 10;
    public AppLovinBannerSettings bannerSettings { get; init; } = new();

    public string Id => unit?.unitId ?? "";
    public string PlacementId => unit?.placementId ?? "";
    public AppLovinAdsType Type => unit?.type ?? 0;

    /// <summary>
    /// A rewarded unit "u1" reads "Rewarded u1", and with the placement "shop" it reads "Rewarded
    /// u1/shop".
    /// </summary>
    public override string ToString() => unit == null ? "Empty" : PlacementId == "" ? $"{Type} {Id}" : $"{Type} {Id}/{PlacementId}";
}

public interface IAppLovinBannerSettings
{
    BannerPosition Position { get; }
    uint BackgroundColor { get; }
}

public sealed record AppLovinBannerSettings : IAppLovinBannerSettings
{
    public BannerPosition Position { get; init; } = BannerPosition.BottomCenter;
    public uint BackgroundColor { get; init; }
}
