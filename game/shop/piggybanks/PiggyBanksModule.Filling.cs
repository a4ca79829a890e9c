namespace Meta.PiggyBanks;

// Amounts are calculated in single precision and rounded down.
partial class PiggyBanksModule
{
    public int GetCurrentResCount() => State.resCount;

    public int GetMaxFinishedCount(PiggyBank bank) =>
        (int)(bank.finishedCount * applier.GetRewardMultiplier(bank.resource, RewardSource.PiggyBankOffer));

    /// <summary>What it holds when it is full.</summary>
    public int GetFinishedCount(PiggyBank bank) =>
        bank.canLimitsRaiseEveryday && DataOf(bank).finishedCountAtStartOfDay is > 0 and var fixedToday
            ? fixedToday : GetMaxFinishedCount(bank);

    /// <summary>What it holds, in percent of what the shop gives for the same money.</summary>
    public int GetWorth(PiggyBank bank) =>
        (int)(State.resCount * 100f / (bank.usualCount * applier.GetRewardMultiplier(bank.resource, RewardSource.PiggyBankOffer)));

    /// <summary>What the bank holds, including the stages that are not counted in yet.</summary>
    public int GetTotalResCount(PiggyBank bank)
    {
        if (!bank.shouldCalcResFromCore) return State.resCount;
        float total = State.progressPerBattle * bank.resourceForFullStage + State.resCount;
        return (int)Math.Min(Math.Max(total, bank.startCount), GetFinishedCount(bank));
    }

    public float GetProgressForSlider(int amount, PiggyBank bank) =>
        GetFinishedCount(bank) - bank.startCount is > 0 and var room ? (float)(amount - bank.startCount) / room : 1;

    /// <summary>`stages`: 1 for a whole one.</summary>
    public void AddProgressInBattle(float stages)
    {
        if (ActiveBank is not { shouldCalcResFromCore: true } || stages <= 0) return;
        State.progressPerBattle += stages;
        State.SetChanged();
    }

    /// <summary>Counts the stages in that were played since the last time. False when the bank holds no more than before.</summary>
    public bool CommitProgress(out int before)
    {
        before = State.resCount;
        if (State.progressPerBattle == 0) return false;
        if (ActiveBank is { } bank) State.resCount = GetTotalResCount(bank);
        State.progressPerBattle = 0;
        State.SetChanged();
        return State.resCount > before;
    }

    void AddGainedResource(GameResourceCountChanged change)
    {
        if (change.Diff <= 0 || ActiveBank is not { shouldCalcResFromCore: false } bank || change.Resource != bank.resource) return;
        State.resCount = (int)Math.Min((long)State.resCount + change.Diff, GetFinishedCount(bank));
        State.SetChanged();
    }
}
