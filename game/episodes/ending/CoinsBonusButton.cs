namespace UI.Battles;

/// <summary>At the end of a run, won or lost: its coins once more, for an advertisement.</summary>
public sealed class CoinsBonusButton : Element
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly BattleGlobals globals = null!;
    [Inject] readonly GlobalCurrencySettings currencies = null!;
    [Inject] readonly AdvertisementsLockConfig config = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;
    [Inject] readonly AudioPlayer sounds = null!;
    [Inject] readonly Log log = null!;

    readonly AdvertisementContainer adsContainer;
    readonly RewardsGridView loot;
    readonly string analyticsEvent;

    /// <summary>`loot`: the grid whose coins count up.</summary>
    public CoinsBonusButton(string placement, string analyticsEvent, RewardsGridView loot, Tone tone)
    {
        (this.analyticsEvent, this.loot) = (analyticsEvent, loot);
        this.Hidden().Pad(new(0, 8, 0, 0)).With(adsContainer = new AdvertisementContainer("ad_watch", tone).Size(600, 132));
        adsContainer.Setup(placement, _ => GetBonus());
    }

    public bool IsTaken { get; private set; }

    /// <summary>Once it is taken: the coins of the run, and those that it added.</summary>
    public int Collected { get; private set; }
    public int Extra { get; private set; }

    GameResourceBase Coins => currencies.softCurrency;
    float Multiplier => applier.GetRewardMultiplier(Coins, RewardSource.LoseWinScreen);

    /// <summary>Called when the run's loot is complete. The button stays hidden where there is nothing to double.</summary>
    public void Offer()
    {
        Active = true;
        Active = locks.IsUnlocked(config.levelEndBonusBtnLock) && run.collectedResources.ContainsKey(Coins.Id);
        adsContainer.Caption.Say("ad_coins_bonus", ((double)(globals.bonusCoinsMultiplier * Multiplier)).Written());
    }

    void GetBonus()
    {
        if (IsTaken) return;
        IsTaken = true;
        analytics.TrackEvent(analyticsEvent, ("level", run.CurrentLevelData?.GetSaveName()));
        Collected = run.collectedResources[Coins.Id];
        Extra = (int)((globals.bonusCoinsMultiplier - 1) * Collected * Multiplier);
        log.Info($"Extra {Coins.Id} {Extra}");
        resources.Add(Coins, Extra);
        if (!Alive) return;
        Active = false;
        sounds.Play("Reward_Snd");
        loot.AnimateBonus(Coins, Extra);
    }
}
