namespace Meta.BattlePass;

/// <summary>Anything that its windows show has changed: levels, points, claims or lanes.</summary>
public readonly record struct BattlePassUpdatedEvent(IBattlePassModule Pass);

public readonly record struct BattlePassPurchasedEvent(IBattlePassModule Pass);

public readonly record struct BattlePassLevel(BattlePassStep Step, BattlePassLevelRewardData Record);

/// <summary>A pass of any kind, as windows and locks see it. Asking changes nothing, but for the rolls that a preview keeps.</summary>
public interface IBattlePassModule
{
    const string HintNotReachedLockKey = "BattlePass_LevelNotReached", HintAlreadyClaimedLockKey = "BattlePass_AlreadyClaimed";

    BattlePassPlaceType Place { get; }
    RewardSource RewardSource { get; }
    BattlePassConfig? BattlePassConfig { get; }
    bool HasRewardsToClaim { get; }
    bool CanPurchaseAnyPass { get; }

    /// <summary>The offer of both lanes is due to pop up.</summary>
    bool ShouldShowDoubleOffer { get; }

    /// <summary>It has popped up, and can still be had.</summary>
    bool CanShowDoubleOffer { get; }

    void MarkDoubleOfferShown();
    BattlePassGoods GetBPShopData();
    bool IsPurchased(BattlePassType lane);
    void Claim(int level, BattlePassType lane);

    /// <summary>In the config's order. A list that was handed out never changes: a new season makes another.</summary>
    IReadOnlyList<BattlePassLevel> GetActiveSteps();

    /// <summary>The last of the open levels that follow each other from the first; -1 for none.</summary>
    int GetIndexOfLastOpenedLevel();

    /// <summary>-1 when all are open.</summary>
    int GetFirstLockedLevel();

    /// <summary>The points within a level, and its width. Nothing is clamped.</summary>
    (int Current, int Span) GetLevelPointBorders(int level);

    /// <summary>How far the next locked level has come, 0 to 1.</summary>
    float GetCurrentProgress();

    /// <summary>What a cell shows for a setting: its kept roll, or else its first reward in the amount that a claim gives.</summary>
    IRewardCellData GetPreview(RewardSetting setting);
}
