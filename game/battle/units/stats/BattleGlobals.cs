namespace Battle;

/// <summary>The constants of every battle. Times are seconds.</summary>
public sealed class BattleGlobals : Definition, IDefinitionSingle
{
    /// <summary>What protects the hero when the fight goes on after a card was taken.</summary>
    public sealed class AfterLevelUpSettings
    {
        public float invulnerabilityTime = 1;
        [Names(Asset.Effect)] public string? vfx;
    }

    public float minimalIntervalBetweenHitEffects = 0.33f;
    /// <summary>For how long the hero is safe after a hit.</summary>
    public double playerHurtInterval = 0.25;
    public float updateTargetInterval = 1;
    public float minimumMinAttackRange = 1.5f;
    /// <summary>Makes metres a second of stored speeds.</summary>
    public float moveActionSpeedMultiplier = 7;
    [Names(Asset.Sound)] public string? killAllMonstersAudioClip;
    public int AutoKillSwarmsAndRangedCount = 4;
    public float autoKillScreenSizeCheckModifier = 1;
    public AfterLevelUpSettings afterLevelUpSettings = new();
    public int MaxEnemiesAtTimeCount = 40;
    public int MaxEnemiesAtTimeEndlessCount = 60;
    public QuickBuffsSet? defaultQuickBuffsSet;
    public int maxAdsQuickBuffsReRollsPerSession = 2;
    public float bonusCoinsMultiplier = 2;
    /// <summary>Degrees, both sides together, within which the hero counts as facing the target.</summary>
    public float angleToAttackTargetTolerance = 10;
}
