namespace Data.Episodes;

/// <summary>The kind of a battle run. The numbers lie in saves and data.</summary>
public enum EpisodeType
{
    EpisodeDefault = 0,
    BossRush = 1,
    SupplyRun = 2,
    GoldMine = 3,
    GemMine = 4,
    EpisodeChallenge = 5,
    Mission = 6,
    ArenaRush = 7,
    None = 8,
    EndlessChallenge = 9,
    TrainEnter = 10,
    GigaGrind = 11,
}
