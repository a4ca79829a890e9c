/*
 * Holds what a pass remembers between set-ups: a record for each level, the bought lanes and, for
 * seasonal passes, season data. BattlePassModuleBase fills and changes it, and must call
 * SetChanged on the state itself, since the level records do not report their changes.
 */
namespace Meta.BattlePass;

public sealed class BattlePassLevelRewardData
{
    public bool isLevelUnlocked { get; set; }
    public bool freeClaimed { get; set; }
    public bool battlePassClaimed { get; set; }
    public bool superBattlePassClaimed { get; set; }

    public bool IsClaimed(BattlePassType type) => type switch
    {
        BattlePassType.Free => freeClaimed,
        BattlePassType.BattlePass => battlePassClaimed,
        BattlePassType.SuperBattlePass => superBattlePassClaimed,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    /// <summary>
    /// Sets the flag without asking whether the lane is owned or already claimed; the module's Take
    /// checks both first.
    /// </summary>
    public void Claim(BattlePassType type)
    {
        switch (type)
        {
            case BattlePassType.Free: freeClaimed = true; break;
            case BattlePassType.BattlePass: battlePassClaimed = true; break;
            case BattlePassType.SuperBattlePass: superBattlePassClaimed = true; break;
            default: throw new ArgumentOutOfRangeException(nameof(type), type, null);
        }
    }
}

/// <summary>The level pass saves just this; the others derive from it.</summary>
public class BattlePassState : StateBase
{
    /// <summary>
    /// Keyed by the step's level number, not its position. The module's level list shares these
    /// record objects, so a claim made there is already in the state.
    /// </summary>
    public Dictionary<int, BattlePassLevelRewardData> progress { get; set; } = [];
    /// <summary>
    /// Buying only ever turns the two lane flags on; ClearBattlePass turns both off.
    /// </summary>
    public bool isBattlePassPurchased { get; set; }
    public bool isSuperBattlePassPurchased { get; set; }
}

public abstract class SeasonalBattlePassState : BattlePassState
{
    /// <summary>Which of its configs the season has.</summary>
    public int indexOfCurrentBP { get; set; } = -1;
    [Within(0)] public int points { get; set; }

    /// <summary>Not set until a season's clock runs.</summary>
    public TimeMark startDate { get; set; }
    public bool wasDoubleOfferShown { get; set; }
}
