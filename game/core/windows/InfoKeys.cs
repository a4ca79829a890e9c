namespace UI;

/// <summary>Keys of explanations that end in a Cyrillic letter. It looks like a "c": never type them.</summary>
public static class InfoKeys
{
    public const string Missions = "InfoWindowMissions_des\u0441";
    public const string Arena = "InfoWindowArena_des\u0441";
    public const string BattlePass = "InfoWindowBattlePass_des\u0441";
    public const string BossRush = "InfoWindowBossRush_des\u0441";
    public const string MetaRoulette = "InfoWindowMetaRoulette_des\u0441";
    public const string SupplyRunRoulette = "InfoWindowSupplyRunRoulette_des\u0441";

    /// <summary>This one is Cyrillic throughout.</summary>
    public const string Roulette = "Базовое окно рулетки";
}
