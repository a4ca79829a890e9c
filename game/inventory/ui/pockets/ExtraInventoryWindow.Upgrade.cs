/*
 * Shows the progress towards the next pocket step and plays the step when it is paid. UpgradeSlots
 * takes the step first, then holds inputBlock through the animations, and EndUpgrade releases it
 * and tells the module. While inputBlock is set Refresh does nothing, so raised pockets keep their
 * old look until AnimateScale sets them up anew.
 */
namespace UI.Inventory;

// The bar of keys, and the step that it pays for: taken at once, shown, and announced when the show is over.
partial class ExtraInventoryWindow
{
    const float ScaleDelayDuration = 0.25f;

    /// <summary>Blocks all input while a step is shown.</summary>
    IDisposable? inputBlock;

    void UpdateUpgradeButton()
    {
        // This is set before the bar, which is shown only while the button is not.
        upgradeBtn.Active = pockets.CanUpgradeStep();
        completedText.Active = pockets.IsMaxStep;
        // The call stands first in the condition so that progress is filled even when the button
        // is active; the key count in the header needs it either way.
        upgradeProgressBar.Active = pockets.GetUpgradeProgress(out var progress) && !upgradeBtn.Active;
        lvlText.Say("pockets_step", pockets.GetUpgradeStepCount());
        topUpgradeProgressText.Value = progress.Spent.Prettify();
        if (!upgradeProgressBar.Active) return;
        upgradeProgressText.Value = $"{progress.Spent}/{progress.Price}";
        upgradeProgressBar.Value = (float)progress.Spent / progress.Price;
    }

    async void UpgradeSlots()
    {
        // The block is tested first, so a tap during the show cannot pay for a second step.
        if (inputBlock != null || !pockets.TryUpgradeSlots(silence: true)) return;
        inputBlock = windows.Block();
        pockets.TryGetCurrentUpdateSlotDataSteps(out var slotUpgrades);
        // Without step data this is empty; the last animation then runs the lines out on all slots
        // instead of the raised ones.
        var raised = Array.FindAll(equipSlots, slot => slotUpgrades?.Any(entry => entry.EquipType == slot.EquipType) == true);

        foreach (var slot in equipSlots) slot.AnimateFade(!raised.Contains(slot));
        await AnimateTogether(raised, slot => slot.AnimateLineFill(forBrightLine: true));
        sounds.Play("Unlock_Snd");
        await AnimateTogether(raised, slot => slot.AnimateScale(ScaleDelayDuration));
        foreach (var slot in equipSlots) slot.AnimateFade(false);
        await AnimateTogether(
            equipSlots, slot => raised.Contains(slot) || slotUpgrades == null ? slot.AnimateLinesReverseFill() : slot.Sequence());

        EndUpgrade();
        foreach (var slot in equipSlots) slot.TryAnimateNextUpgradeLine();
    }

    /// <summary>
    /// All motions start at 0 in one sequence, so awaiting it waits for the longest. The wait of
    /// 0.3 seconds is the least length, even with no slots.
    /// </summary>
    Sequence AnimateTogether(ExtraItemEquipmentSlot[] slots, Func<ExtraItemEquipmentSlot, Tween> motion) =>
        slots.Aggregate(this.Sequence().Wait(0.3f), (all, slot) => all.Insert(0, motion(slot)));

    void EndUpgrade()
    {
        // Both the end of the show and OnClose come here; whichever is second finds null and does
        // not report the step again.
        if (inputBlock == null) return;
        inputBlock.Dispose();
        inputBlock = null;
        pockets.OnSlotUpgraded();
    }
}
