namespace Data.Locks;

/// <summary>Open once a card has been taken so often in this run.</summary>
public sealed class ByQuickBuffTakenLock : Lock
{
    public QuickBuff? quickBuff { get; init; }
    public int neededLevel { get; init; } = 1;

    protected override void Audit(DefinitionsProvider all, Action<string> fault)
    {
        if (quickBuff is { maxCountPerSession: >= 0 and var most } && most < neededLevel)
            fault($"it never opens: {quickBuff.Id} can be taken {most} times at most, not {neededLevel}");
    }
}

/// <summary>Open once the hero has reached the level `lvl` in this run.</summary>
public sealed class ByPlayerLvlLockCondition : Lock
{
    public int lvl { get; init; }
}

/// <summary>Open when this turret was chosen for the run.</summary>
public sealed class ExtraItemTurretChosenLock : Lock
{
    public required TurretData TurretData { get; init; }
}

sealed class ByQuickBuffTakenLockEvaluator(Current<QuickBuffsController> cards) : LockEvaluator<ByQuickBuffTakenLock>
{
    public override bool ClosedOnError => true;
    protected override bool IsOpen(ByQuickBuffTakenLock condition) =>
        condition.quickBuff == null || cards.Value.GetLevel(condition.quickBuff) >= condition.neededLevel;
}

sealed class ByPlayerLvlLockEvaluator(Current<ExperienceController> experience) : LockEvaluator<ByPlayerLvlLockCondition>
{
    public override bool ClosedOnError => true;
    protected override bool IsOpen(ByPlayerLvlLockCondition condition) => experience.Value.CurrentLevel >= condition.lvl;
}

sealed class ExtraItemTurretChosenLockEvaluator(Current<ExtraItemTurretController> turrets) : LockEvaluator<ExtraItemTurretChosenLock>
{
    protected override bool IsOpen(ExtraItemTurretChosenLock condition) => turrets.Value.ChosenTurretData == condition.TurretData;
}
