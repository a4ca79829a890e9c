using System.Diagnostics.CodeAnalysis;
using static Data.Inventory.GlobalExtraItemConfig;

namespace Meta.ExtraInventory;

public sealed class ExtraItemState : StateBase
{
    [Within(0)] public int upgradeStepCount { get; set; }

    /// <summary>It may be more than the next step costs.</summary>
    [Within(0)] public int currentStepResourceSpendCount { get; set; }
}

/// <summary>The steps by which the pockets open and take better things. What pays for them is spent as soon as it arrives.</summary>
public sealed class ExtraItemModule(
    ExtraItemState state, GameResourcesModule resources, GlobalExtraItemConfig config, SavesManager saves, Scope account)
    : MetaModuleBase<ExtraItemState>(state), IStart
{
    public bool IsMaxStep => Step == config.UpgradeSlotsData.Count - 1;

    /// <summary>True while the steps that are left cost more than what is already paid towards them.</summary>
    public bool NeedsMorePayment
    {
        get
        {
            long missing = -State.currentStepResourceSpendCount;
            for (int step = Step + 1; step < config.UpgradeSlotsData.Count; step++)
                missing += config.UpgradeSlotsData[step].PriceElement?.count ?? 0;
            return missing > 0;
        }
    }

    /// <summary>The step, but at most the last one of the table, which may have been shortened since the game was saved.</summary>
    int Step => Math.Min(State.upgradeStepCount, config.UpgradeSlotsData.Count - 1);

    PriceData.PriceElement? NextPrice => TryGetNextStep(out var next) ? next.PriceElement : null;

    void IStart.Start() => account.Listen<GameResourceCountChanged>(change =>
    {
        if (change.Diff > 0 && change.Resource == NextPrice?.res) TrySpendUpgradeResource(change.Diff);
    });

    public int GetUpgradeStepCount() => Step;
    public int GetCurrentStepResourceSpendCount() => State.currentStepResourceSpendCount;

    public bool TryGetNextStep([NotNullWhen(true)] out UpdateSlotsData? next) =>
        (next = IsMaxStep ? null : config.UpgradeSlotsData[Step + 1]) != null;

    public bool TryGetCurrentUpdateSlotDataSteps([NotNullWhen(true)] out IReadOnlyList<UpdateSlotDataStep>? slots) =>
        (slots = config.UpgradeSlotsData[Step].UpdateSlotDataStep) != null;

    /// <summary>The highest grade that the pocket takes, by the latest step that names it. False: the pocket is still sewn shut.</summary>
    public bool TryGetGradeOfSlot(EquipType slot, out Grade grade)
    {
        for (int step = Step; step >= 0; step--)
        {
            var entries = config.UpgradeSlotsData[step].UpdateSlotDataStep;
            for (int i = entries.Count - 1; i >= 0; i--)
            {
                grade = entries[i].Grade;
                if (entries[i].EquipType == slot) return true;
            }
        }
        grade = default;
        return false;
    }

    public bool CanEquipToSlot(EquipType slot, Grade grade) => TryGetGradeOfSlot(slot, out var best) && best.IsGreatOrEqual(grade);

    public bool CanEquipToAnySlots(Grade grade)
    {
        for (var slot = EquipType.ExtraItem1; slot <= EquipType.ExtraItem6; slot++)
            if (CanEquipToSlot(slot, grade)) return true;
        return false;
    }

    /// <summary>The first step that names this grade; 0 when none does.</summary>
    public int GetNeededLvl(Grade grade) =>
        config.UpgradeSlotsData.Index().FirstOrDefault(step => step.Item.UpdateSlotDataStep.Any(entry => entry.Grade == grade)).Index;

    public bool GetUpgradeProgress(out (int Spent, int Price) progress)
    {
        progress = (State.currentStepResourceSpendCount, (int)(NextPrice?.count ?? 0));
        return NextPrice != null;
    }

    public bool CanUpgradeStep() => State.currentStepResourceSpendCount >= NextPrice?.count;

    public bool TrySpendUpgradeResource(int count)
    {
        using var step = saves.InOneStep();
        if (NextPrice is not { } price || !resources.TrySpend(price.res.Id, count)) return false;
        State.currentStepResourceSpendCount = int.CreateSaturating((long)State.currentStepResourceSpendCount + count);
        State.SetChanged();
        InvokeOnExtraItemModuleUpdated();
        return true;
    }

    /// <summary>Takes one step. What was overpaid counts for the next. With `silence`, the caller must call OnSlotUpgraded later.</summary>
    public bool TryUpgradeSlots(bool silence = false)
    {
        if (!CanUpgradeStep()) return false;
        State.currentStepResourceSpendCount -= (int)NextPrice!.count;
        State.upgradeStepCount++;
        State.SetChanged();
        if (!silence) OnSlotUpgraded();
        return true;
    }

    public void OnSlotUpgraded()
    {
        account.Publish(new ExtraItemSlotUpgraded());
        InvokeOnExtraItemModuleUpdated();
    }

    public void InvokeOnExtraItemModuleUpdated() => account.Publish(new ExtraItemModuleUpdated());
}
