using Newtonsoft.Json.Linq;

namespace Meta.Christmas;

public sealed class ChristmasState : FestivalState, IWithVersionState
{
    public int Version => 1;
}

/// <summary>Snowed In.</summary>
public sealed class ChristmasModule(ChristmasState state, SeasonEventModule season, ChristmasResource resource, Scope account)
    : FestivalModule(state, season, resource, account)
{
    public bool WasChristmasStarted => WasStarted;
    public bool IsChristmasActive => IsOn;

    public ChristmasBattlePassConfig? GetBattlePassConfig() => Content?.BattlePassConfig as ChristmasBattlePassConfig;
    public ChristmasQuestsConfig? GetQuestsConfig() => Content?.AchievementsConfig as ChristmasQuestsConfig;

    protected override bool IsOwn(SeasonEventConfigBase content) => content is ChristmasConfig;
}

/// <summary>Version 0 kept the season's start itself.</summary>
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
