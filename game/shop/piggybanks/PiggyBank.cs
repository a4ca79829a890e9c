namespace Data.PiggyBanks;

/// <summary>It fills while the player plays; buying it breaks it open.</summary>
public sealed class PiggyBank : ByRealShopData, IWithOwnGoods, ILocalizableItem
{
    /// <summary>Its number in the saves.</summary>
    public required int id { get; init; }
    public required GameResourceBase resource { get; init; }
    public int startCount { get; init; }

    /// <summary>What it holds at most, before scaling.</summary>
    public required int finishedCount { get; init; }
    /// <summary>What the shop gives for the same money, before scaling.</summary>
    public required int usualCount { get; init; }
    public int resourceForFullStage { get; init; }
    public SerializedTime activeTime { get; init; } = TimeSpan.FromDays(10);
    public SerializedTime cooldownTime { get; init; } = TimeSpan.FromDays(10);
    public Lock? openLock { get; init; }
    [Names(Asset.Text)] public string? OpensKey => openLock?.DescLocalizationKey;

    /// <summary>True: what it holds at most is fixed for a day. False: that grows with the player at any time.</summary>
    public bool canLimitsRaiseEveryday { get; init; }

    /// <summary>It fills with the stages that are played. False: it gains as much of its resource as the player does.</summary>
    public bool shouldCalcResFromCore { get; init; } = true;

    [Names(Asset.Picture)] public required string piggyBankIcon { get; init; }
    [Names(Asset.Picture)] public string? piggyBankIconInHud { get; init; }
    [Names(Asset.Picture)] public string piggyBankGlow { get; init; } = "rays";
    [Names(Asset.Picture)] public required string startCountIcon { get; init; }
    [Names(Asset.Picture)] public required string finishedCountIcon { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => Id + "_title";
    [Names(Asset.Text)] public string DescLocalizationKey => Id + "_desc";
    public override string Icon => piggyBankIcon;

    public override RewardSource GetRewardSource(RewardSource asked) => RewardSource.PiggyBankOffer;

    protected override void Check(Action<string> fault)
    {
        base.Check(fault);
        if (finishedCount <= startCount) fault("its \"finishedCount\" must be above its \"startCount\"");
        if (usualCount <= 0 || finishedCount <= usualCount) fault("its \"usualCount\" must lie between 0 and what it holds at most");
    }
}

public sealed class GlobalPiggyBankConfig : Definition, IDefinitionSingle
{
    /// <summary>In the order of their turns.</summary>
    public required IReadOnlyList<PiggyBank> piggyBanks { get; init; }

    public PiggyBank? Find(int id)
    {
        for (int i = 0; i < piggyBanks.Count; i++)
            if (piggyBanks[i].id == id) return piggyBanks[i];
        return null;
    }

    /// <summary>The unlocked bank after `id`. The first unlocked one if none follows, or if `id` itself is locked.</summary>
    public PiggyBank? GetNext(LocksResolver locks, int id)
    {
        PiggyBank? first = null;
        bool isPast = false;
        for (int i = 0; i < piggyBanks.Count; i++)
        {
            var bank = piggyBanks[i];
            if (!locks.IsUnlocked(bank.openLock)) continue;
            if (isPast) return bank;
            first ??= bank;
            isPast = bank.id == id;
        }
        return first;
    }

    protected override void Check(Action<string> fault)
    {
        if (piggyBanks.Count == 0) fault("there is no bank");
        if (piggyBanks.DistinctBy(bank => bank.id).Count() < piggyBanks.Count) fault("two banks have one number");
    }
}
