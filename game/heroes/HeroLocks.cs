namespace Data.Locks;

/// <summary>Asks for an account level.</summary>
public sealed class ByAccountLvlLockCondition : Lock
{
    public required int lvl { get; init; }
    public ComparisonSign ComparisonSign { get; init; } = ComparisonSign.MoreOrEqualThen;

    /// <summary>The id must name the level, because the text that belongs to the id does.</summary>
    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (HasId && ComparisonSign == ComparisonSign.MoreOrEqualThen && Id != $"Level{lvl}_Lock")
            fault($"a lock on level {lvl} is called Level{lvl}_Lock, and its text names that level");
    }
}

/// <summary>At least so many talents of a column are bought.</summary>
public sealed class ByLvlTreeProgressLock : Lock
{
    public TreeType treeType { get; init; }
    public required int totalProgress { get; init; }
}

/// <summary>This hero is the chosen one.</summary>
public sealed class ByCurrentPlayerSkinLock : Lock
{
    public required PlayerBaseData Skin { get; init; }
}

/// <summary>This hero has joined, and has at least so many stars.</summary>
public sealed class BySkinExistLock : Lock
{
    public required PlayerBaseData Skin { get; init; }
    public int EvolveLevel { get; init; }
}

sealed class ByAccountLvlLockEvaluator(AccountProgressionModule account) : LockEvaluator<ByAccountLvlLockCondition>
{
    protected override bool IsOpen(ByAccountLvlLockCondition condition) =>
        condition.ComparisonSign.Compare(account.CurrentLevel, condition.lvl);
}

sealed class ByLvlTreeProgressLockEvaluator(AccountProgressionTreeModule tree) : LockEvaluator<ByLvlTreeProgressLock>
{
    protected override bool IsOpen(ByLvlTreeProgressLock condition) => tree.GetProgress(condition.treeType) >= condition.totalProgress;
}

sealed class ByCurrentPlayerSkinLockEvaluator(PlayerSkinsModule skins) : LockEvaluator<ByCurrentPlayerSkinLock>
{
    protected override bool IsOpen(ByCurrentPlayerSkinLock condition) => skins.GetCurrentSkin() == condition.Skin;
}

sealed class BySkinExistLockEvaluator(PlayerSkinsModule skins, SkinsProgressionModule progression) : LockEvaluator<BySkinExistLock>
{
    protected override bool IsOpen(BySkinExistLock condition) =>
        skins.IsUnlocked(condition.Skin) && progression.IsEvolveUnlocked(condition.Skin, condition.EvolveLevel);
}
