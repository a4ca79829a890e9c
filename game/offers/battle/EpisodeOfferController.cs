/*
 * Runs the offers of an episode during a battle. Watch subscribes to the triggers of each offer; a
 * trigger that fires passes through Check into EpisodeOfferData, and Tick lets that data choose
 * one offer and shows its enticing panel. CloseCallback notes the outcome and, if the offer was
 * claimed, Apply gives the hero its effects or revives him. The end of the last stage stops new
 * offers and hides the open windows.
 */
namespace Levels;

/// <summary>Shows the episode's offers in a battle when their triggers fire, one at a time, and gives the hero what was taken.</summary>
public sealed class EpisodeOfferController : ITick
{
    [Inject] readonly EpisodeOfferData data = null!;
    [Inject] readonly TriggersResolver triggers = null!;
    /// <summary>
    /// Lazy, so that this controller can be built without asking for the hero yet.
    /// </summary>
    [Inject] readonly Lazy<Player> player = null!;
    [Inject] readonly WinLoseController winLose = null!;
    [Inject] readonly BoosterEffectsApplier boosters = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly ReviveConfig revives = null!;
    [Inject] readonly LocksResolver locks = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly Random random = null!;
    [Inject] readonly Level level = null!;
    readonly Scope battle;
    EpisodeOffersSet? set;
    /// <summary>The last stage is won: nothing is offered any more, but what is paid is still given.</summary>
    bool isOver;
    /// <summary>
    /// Chosen but not yet shown; it waits here while the ProgressionWindow is open.
    /// </summary>
    EpisodeOffer? offerToDisplay;

    /// <summary>Listens from here on, because the start of the stage is a trigger, too.</summary>
    public EpisodeOfferController(Scope battle, BattleRunData run)
    {
        this.battle = battle;
        // Must come before Watch, which already uses the injected triggers and level.
        battle.Inject(this);
        if (run.levelsOrderConfig?.episodeOffersSet is { } offers) Watch(offers);
    }

    double Now => battle.Loop.GameTime;
    bool IsShowing => windows.IsActive<EpisodeOfferEnticingPanel>() || windows.IsActive<EpisodeOfferWindowBase>();

    public int GetAdWatchedCount(EpisodeOffer offer) => data.GetAdWatchedCount(offer);

    /// <summary>
    /// The fraction is cut off: 5 pieces with a multiplier of 1.5 make 7.
    /// </summary>
    public int AmountOf(ResourceEpisodeOffer offer) =>
        (int)(applier.GetRewardMultiplier(offer.resource, RewardSource.EpisodeOfferAd) * offer.resourceCount);

    public void Watch(EpisodeOffersSet offers)
    {
        set = offers;
        foreach (var offer in set.episodeOffers)
            foreach (var trigger in offer.offerTriggers) battle.Hold(triggers.Subscribe(trigger, () => Check(offer)));
        battle.Listen<PlayerStartDeathEvent>(HandlePlayerDeath);
        level.LevelScenario.OnFinished += HandleStageEnd;
    }

    public void Tick(float dt)
    {
        if (set == null || isOver) return;
        offerToDisplay ??= data.Choose(Now, random);
        if (offerToDisplay is not { } offer || windows.IsActive<ProgressionWindow>()) return;
        // Cleared before the test below, so an offer that meets another offer's window or a dead
        // hero is dropped and not kept for later.
        offerToDisplay = null;
        if (!IsShowing && player.Value.IsAlive) Display(offer);
    }

    /// <summary>Called once for each offer that was shown.</summary>
    public void CloseCallback(EpisodeOffer offer, bool claimed, bool byAd = false)
    {
        if (set == null) return;
        data.NoteClosed(offer, claimed, byAd, set.minDelayBetweenDisplay, Now);
        if (claimed) Apply(offer, player.Value);
    }

    /// <summary>A trigger of low health fires at every hit, so this allocates nothing.</summary>
    void Check(EpisodeOffer offer)
    {
        // A trigger that fires while an offer is on screen is ignored, not queued.
        if (!isOver && locks.IsUnlocked(offer.@lock) && !IsShowing) data.Check(offer, Now);
    }

    void Display(EpisodeOffer offer) => windows.Show<EpisodeOfferEnticingPanel>(panel => panel.SetParameters(offer));

    void Apply(EpisodeOffer offer, Player hero)
    {
        // A health offer can be taken after death, if its panel was open when the hero fell. The
        // pending defeat is called off first, and the healing goes into the revive as a share of
        // health, so the boosters aren't processed as well.
        if (!hero.IsAlive && offer is HpEpisodeOffer)
        {
            winLose.CancelShowLoseWithDelay();
            hero.ReviveSilently(revives.invulnerabilityTimeAfterRevive, HealedShare(offer, hero));
            return;
        }
        boosters.Process(BoosterTarget.Player, hero.WorldPosition, hero, 1, offer.boosterEffects);

        // Boosters give the unscaled amount, but the window has promised the scaled one: this gives the rest.
        if (offer is ResourceEpisodeOffer paid && AmountOf(paid) > paid.resourceCount)
            resources.Add(paid.resource, AmountOf(paid) - paid.resourceCount);
    }

    /// <summary>
    /// Only the first booster counts. A fixed amount is divided by the maximum, so 50 of 200 gives
    /// 0.25, while a Pct amount is taken as a share already. With no booster or another kind, the
    /// share from ReviveConfig applies.
    /// </summary>
    float HealedShare(EpisodeOffer offer, Player hero) => offer.boosterEffects.ElementAtOrDefault(0) switch
    {
        InstantHealthChangeBoosterData heal =>
            Healed(hero, heal, heal.instantCount, ParamType.HealthChangeInstantCount) / (float)hero.Health!.MaxValue,
        InstantHealthChangePctBoosterData heal => Healed(hero, heal, heal.instantCount, ParamType.HealthChangePctInstantCount),
        _ => revives.hpPercentAfterRevive,
    };

    static float Healed(Player hero, InstantHealthBoosterData heal, double amount, ParamType type)
    {
        // The sign is dropped, so -50 and 50 heal alike; resistance is applied before the buffs.
        amount = Math.Abs(amount);
        hero.EffectsHolder.ProcessResist(heal.effectTag, ref amount, ResistModifier.Value);
        return (float)(heal.affectedByBuffs ? hero.EffectsHolder.Modified(type, amount) : amount);
    }

    async void HandlePlayerDeath(PlayerStartDeathEvent death)
    {
        if (windows.Get<EpisodeOfferEnticingPanel>() is not { Open: true } panel) return;
        // A health offer stays open for a while after death, so that the player can still take it;
        // other offers close at once.
        if (panel.Offer is HpEpisodeOffer health) await battle.WaitGame(health.delayAfterDeathPerSec);
        // Asked again after the wait, as the panel may be gone or the hero revived by then.
        if (panel.Alive && !player.Value.IsAlive) panel.Close();
    }

    void HandleStageEnd()
    {
        // Earlier stages finish through the same event and must not end the offers.
        if (!level.IsLastScenario) return;
        // Set before the windows are hidden, so that Check and Tick already refuse new offers.
        isOver = true;
        windows.Hide<EpisodeOfferEnticingPanel>();
        windows.Hide<EpisodeOfferWindowBase>();
    }
}
