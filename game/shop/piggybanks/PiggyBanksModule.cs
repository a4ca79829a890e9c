namespace Meta.PiggyBanks;

/// <summary>
/// The banks take turns, one at a time: each until it is bought, its time is up or the day ends. This file has the turns.
/// </summary>
public sealed partial class PiggyBanksModule(
    PiggyBankState state, GlobalPiggyBankConfig config, LocksResolver locks, RewardsApplier applier, ITimeProvider time, Scope account)
    : MetaModuleBase<PiggyBankState>(state), IPurchaseHandler<PiggyBank>, IDailyResettable, IStart
{
    public PiggyBank? GetLastOpenedPiggyBank() => config.Find(State.lastOpenedPiggyBankId);

    /// <summary>The bank that fills and can be bought now, if there is one.</summary>
    public PiggyBank? ActiveBank =>
        GetLastOpenedPiggyBank() is { } bank && DataOf(bank) is { wasBought: false } data
            && data.startDate.Since(time) <= bank.activeTime ? bank : null;

    public bool WasShown => State.wasShown;

    /// <summary>The bank that is to open now; none while the last one's turn, with its pause, goes on.</summary>
    public PiggyBank? GetBestPiggyBankForDisplay() =>
        GetLastOpenedPiggyBank() is { } last && !IsTurnOver(last) ? null : config.GetNext(locks, State.lastOpenedPiggyBankId);

    public bool TryOpenNext()
    {
        if (GetBestPiggyBankForDisplay() is not { } bank) return false;
        State.piggyBanks[bank.id] = new() { startDate = time.GetTime(), finishedCountAtStartOfDay = GetMaxFinishedCount(bank) };
        State.lastOpenedPiggyBankId = bank.id;
        State.resCount = bank.startCount;
        State.progressPerBattle = 0;
        State.wasShown = false;
        State.SetChanged();
        return true;
    }

    public void MarkShown()
    {
        State.wasShown = true;
        State.SetChanged();
    }

    public bool CanSell(PiggyBank item) => item == ActiveBank;

    /// <summary>Notes the bank's turn and contents, because the store may deliver after the next bank has opened.</summary>
    public OrderNote Note(PiggyBank item) => new() { Since = DataOf(item).startDate.Time, Count = State.resCount };

    public void Handle(PiggyBank item, Purchase purchase)
    {
        var noted = purchase.Note ?? Note(item);
        bool isItsTurn = item == ActiveBank && noted.Since == DataOf(item).startDate.Time;
        purchase.IsInVain = !isItsTurn && purchase.Note == null;
        if (purchase.IsInVain) return;
        purchase.ClaimSource = nameof(RewardSource.PiggyBankOffer);
        purchase.Rewards.Add(new(item.resource, isItsTurn ? State.resCount : noted.Count));
        if (!isItsTurn) return;
        DataOf(item).wasBought = true;
        DataOf(item).startDate = time.GetTime();
        State.SetChanged();
    }

    public void Reset()
    {
        foreach (var bank in config.piggyBanks) State.piggyBanks[bank.id] = new() { finishedCountAtStartOfDay = GetMaxFinishedCount(bank) };
        State.SetChanged();
    }

    void IStart.Start()
    {
        account.Listen<GameResourceCountChanged>(AddGainedResource);
        account.Listen<StagesPlayedEvent>(played => AddProgressInBattle(played.Count));
    }

    bool IsTurnOver(PiggyBank bank)
    {
        var data = DataOf(bank);
        TimeSpan pause = bank.cooldownTime;
        return data.startDate.Since(time) > (data.wasBought ? pause : bank.activeTime + pause);
    }

    PiggyBankData DataOf(PiggyBank bank) => State.piggyBanks.GetValueOrDefault(bank.id) ?? (State.piggyBanks[bank.id] = new());
}
