namespace Meta.DailyOffers;

/// <summary>The day's board: each slot is drawn once, and can be bought once.</summary>
public sealed partial class DailyOffersModule : IPurchaseHandler<IDailyOfferShopData>, IDailyResettable
{
    public const int OverlayCount = 4;

    readonly DailyOfferConfig config;
    readonly RewardsApplier applier;
    readonly RewardSaveModule rolls;
    readonly LocksResolver locks;
    readonly LocalMailModule mailbox;
    readonly DefinitionsProvider definitions;
    readonly ITimeProvider time;
    readonly EventBroker events;
    readonly Random random;

    public DailyOffersModule(
        DailyOffersState state, DailyOfferConfig config, RewardsApplier applier, RewardSaveModule rolls, LocksResolver locks,
        LocalMailModule mailbox, DefinitionsProvider definitions, ITimeProvider time, SavesManager saves, RandomStreams streams,
        EventBroker events)
        : base(state, applier, rolls, saves)
    {
        this.config = config;
        this.applier = applier;
        this.rolls = rolls;
        this.locks = locks;
        this.mailbox = mailbox;
        this.definitions = definitions;
        this.time = time;
        this.events = events;
        random = streams["DailyOffers"];
    }

    /// <summary>Also while today's board has not been looked at.</summary>
    public bool HasFreeSlotToClaim
    {
        get
        {
            for (int i = 0; i < config.slots.Count; i++)
                if (IsSlotAvailable(config.slots[i]) && GetPossibleOfferData(config.slots[i].Id)!.isFree) return true;
            return State.newSlots.Count == 0;
        }
    }

    public PossibleOfferData? GetPossibleOfferData(string slotId) => State.newSlots.GetValueOrDefault(slotId);

    public PossibleOffer? OfferOf(Slot slot) => slot.GetPossibleOffer(GetPossibleOfferData(slot.Id)?.possibleOfferId);

    public bool IsSlotAvailable(Slot slot) => GetPossibleOfferData(slot.Id) is { wasBought: false } && locks.IsUnlocked(slot.openLock);

    /// <summary>Draws for each slot that has no offer, or one that the game no longer has.</summary>
    public void TryFillSlots()
    {
        foreach (var slot in config.slots)
            if (OfferOf(slot) == null) FillSlot(slot);
    }

    /// <summary>What the item gives. Saved rolls stay until the day ends, so a slot that was bought still shows what it held.</summary>
    public List<ResourceRewardData> GetRewards(IDailyOfferShopData item)
    {
        if (item.MultipleRewards.Count > 0) return rolls.GetRewards(item, item.MultipleRewards, item.RewardSource);
        return item.SingleReward is { } single ? [applier.PickScaledReward(single, item.RewardSource)] : [];
    }

    public bool CanSell(IDailyOfferShopData item) => OpenSlotOf(item) != null;

    /// <summary>Notes the day of the board and what it showed, because the store may deliver after midnight.</summary>
    public OrderNote Note(IDailyOfferShopData item) => new()
    {
        Since = time.GetDay(),
        Rewards = [.. GetRewards(item).Select(reward => reward.GetRewardForSave())],
    };

    /// <summary>
    /// An item that is delivered after midnight is still given, but takes no slot: the new board may sell the same item again.
    /// </summary>
    public void Handle(IDailyOfferShopData item, Purchase purchase)
    {
        purchase.GrantsOwnRewards = false;
        var rewards = purchase.GetNotedRewards(definitions) ?? GetRewards(item);
        bool isOnBoard = purchase.Note == null || purchase.Note.Since == time.GetDay();
        if (isOnBoard && OpenSlotOf(item) is { } slot) MarkSlotWasBought(slot, isByReal: item is ByRealShopData);
        applier.Grant(rewards, item.RewardSource);
    }

    public void Reset()
    {
        foreach (var offer in config.slots.SelectMany(slot => slot.possibleOffers)) rolls.RemoveAllRewards(offer.baseShopData);
        State.newSlots.Clear();
        Changed();
    }

    void FillSlot(Slot slot)
    {
        var offer = slot.possibleOffers.RandomElementByWeight(random)!;
        State.newSlots[slot.Id] = new() { possibleOfferId = offer.Id, overlayId = random.Next(OverlayCount), isFree = offer.IsFree };
        State.SetChanged();
    }

    /// <summary>Of two slots with the same item, the first that is still to be had.</summary>
    Slot? OpenSlotOf(IDailyOfferShopData item)
    {
        for (int i = 0; i < config.slots.Count; i++)
            if (OfferOf(config.slots[i])?.baseShopData == item && IsSlotAvailable(config.slots[i])) return config.slots[i];
        return null;
    }

    void MarkSlotWasBought(Slot slot, bool isByReal)
    {
        bool wasAnyByReal = config.slots.Any(other => OfferOf(other)?.baseShopData is ByRealShopData && State.newSlots[other.Id].wasBought);
        if (isByReal && !wasAnyByReal) State.firstBuyCount++;
        State.newSlots[slot.Id].wasBought = true;
        Changed();
    }

    void Changed()
    {
        State.SetChanged();
        events.Publish(new DailyBoardChanged());
    }
}
