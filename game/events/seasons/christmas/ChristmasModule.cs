using Newtonsoft.Json.Linq;

namespace Meta.Christmas;

public sealed class ChristmasState : FestivalState, IWithVersionState
{
    public int Version => 1;
}

/// <summary>An item for the winter games. If it is delivered after them, only the gift of a first purchase can still be of use.</summary>
public sealed class ChristmasShopData : ByRealShopData;

/// <summary>The winter festival, which players know as "Snowed In".</summary>
public sealed class ChristmasModule(
    ChristmasState state, SeasonEventModule season, ChristmasResource resource, ShopModule shop, Scope account)
    : FestivalModule(state, season, resource, account), IPurchaseHandler<ChristmasShopData>
{
    public bool WasChristmasStarted => WasStarted;
    public bool IsChristmasActive => IsOn;

    public ChristmasBattlePassConfig? GetBattlePassConfig() => Content?.BattlePassConfig as ChristmasBattlePassConfig;
    public ChristmasQuestsConfig? GetQuestsConfig() => Content?.AchievementsConfig as ChristmasQuestsConfig;

    public bool CanSell(ChristmasShopData item) => IsOn;
    public void Handle(ChristmasShopData item, Purchase purchase) => purchase.IsInVain |= !IsOn && !HasLastingGift(item);

    protected override bool IsOwn(SeasonEventConfigBase content) => content is ChristmasConfig;

    bool HasLastingGift(ChristmasShopData item) =>
        shop.HasFirstPurchaseBonus(item) && item.FirstPurchaseReward!.resource is not IEventResource;
}

/// <summary>In version 0 the start of the season was saved here. It is handed to the SeasonEventModule.</summary>
sealed class SeasonEventStartFromChristmasEventMigration(Lazy<SeasonEventModule> season) : FirstMigration<ChristmasState>
{
    public override string Execute(string text)
    {
        var old = JObject.Parse(text);
        if ((DateTime?)old["startTime"] is { } startTime) season.Value.TrySetupStartOfSeasonEvent(startTime);
        return new JObject
        {
            ["Version"] = ToVersion,
            ["wasStartWindowShown"] = (bool?)old["wasStartWindowShown"] ?? false,
            ["wasOfferPoiShownToday"] = (bool?)old["wasOfferPoiShownToday"] ?? false,
        }.ToString();
    }
}
