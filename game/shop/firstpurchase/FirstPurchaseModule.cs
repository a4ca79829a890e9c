using static Meta.FirstPurchase.FirstPurchaseState.Status;

namespace Meta.FirstPurchase;

public sealed class FirstPurchaseRewardData : Definition, IDefinitionSingle
{
    /// <summary>While this is open, a player who has bought nothing is told of the gift once a day.</summary>
    public Lock? ShowWhenCanNotReceiveLock { get; init; }
    public required IReadOnlyList<ResourceRewardData> rewardData { get; init; }
}

public sealed class FirstPurchaseState : StateBase
{
    public enum Status { CanNotReceive = 0, CanReceive = 1, Received = 2 }

    public Status status { get; set; }
    public bool wasShownWhenCanNotReceive { get; set; }
}

/// <summary>One gift for the player's first purchase in the store, whatever that was.</summary>
public sealed class FirstPurchaseModule(
    FirstPurchaseState state, FirstPurchaseRewardData config, RewardsApplier applier, LocksResolver locks, SavesManager saves,
    Server.CriticalSaveUploader uploader, Scope account)
    : MetaModuleBase<FirstPurchaseState>(state), IStart, IDailyResettable
{
    public FirstPurchaseState.Status Status => State.status;

    /// <summary>The player is far enough to be told of the gift, or has earned it.</summary>
    public bool IsOnOffer => Status == CanReceive || Status == CanNotReceive && locks.IsUnlocked(config.ShowWhenCanNotReceiveLock);

    public bool CanShowWhenCanNotReceive => Status == CanNotReceive && !State.wasShownWhenCanNotReceive && IsOnOffer;

    /// <summary>Fresh copies, scaled as they are shown and given.</summary>
    public List<ResourceRewardData> GetRewards() => applier.PickScaledRewards(config.rewardData, RewardSource.firstPayment);

    public bool TryArmByRestoredPurchase() => TryArm();

    /// <summary>Gives the gift, if it waits.</summary>
    public void Receive()
    {
        if (Status != CanReceive) return;
        using var step = saves.InOneStep();
        State.status = Received;
        State.SetChanged();
        applier.Grant(GetRewards(), RewardSource.firstPayment);
        uploader.RequestUpload("first_purchase_bonus");
    }

    public void TryMarkShownWhenCanNotReceive()
    {
        if (Status != CanNotReceive) return;
        State.wasShownWhenCanNotReceive = true;
        State.SetChanged();
    }

    public void Reset()
    {
        State.wasShownWhenCanNotReceive = false;
        State.SetChanged();
    }

    void IStart.Start()
    {
        account.Listen<BuyForRealEvent>(_ => TryArm());
        account.Listen<PurchaseRestoredEvent>(_ => TryArmByRestoredPurchase());
    }

    bool TryArm()
    {
        if (Status != CanNotReceive) return false;
        State.status = CanReceive;
        State.SetChanged();
        return true;
    }
}
