using System.Diagnostics.CodeAnalysis;
using IronwakeServerShared.Services;

namespace Meta.HeroRoulette;

public sealed class HeroRouletteState : ReelsState
{
    public Dictionary<string, int> progresses { get; set; } = [];

    /// <summary>The claimed tasks. They stay claimed for good, although the name says "day".</summary>
    public List<string> dayClaimedTasks { get; set; } = [];
}

/// <summary>The Duck Pond: its reels, and its tasks, which count while its offer runs.</summary>
public sealed class HeroRouletteModule
    : ReelsModuleBase<HeroRouletteState>, IBundleOfferMark, IStart, IDisposable, IUnclaimedRewardsToMailModule
{
    readonly HeroRouletteOffer offer;
    readonly Lazy<BundleOffersModule> bundles;
    readonly LocalMailModule mailbox;
    bool isCounting;

    public HeroRouletteModule(
        HeroRouletteState state, HeroRouletteOffer offer, SpinServices services, TaskServices tasks, Lazy<BundleOffersModule> bundles,
        LocalMailModule mailbox)
        : base(state, offer, RewardSource.HeroRoulette, services)
    {
        (this.offer, this.bundles, this.mailbox) = (offer, bundles, mailbox);
        Tasks = new(tasks, offer.Tasks, state.progresses, state.dayClaimedTasks, RewardSource.HeroRoulette) { Changed = state.SetChanged };
    }

    public TaskList Tasks { get; }
    public bool ShouldShowPoi => Tasks.HasClaimable;

    protected override IReadOnlyList<SetWithMatch> SetsWithMatch => offer.SetsWithMatch;

    public override IReadOnlyList<string> GetAllIconsToDisplay() => offer.AllIconsToDisplay;

    /// <summary>Pays and draws.</summary>
    public bool TryGetRandomizedReward([NotNullWhen(true)] out ReelSpin? spin)
    {
        using var step = Services.Saves.InOneStep();
        spin = TrySpendRollPrice() ? Spin() : null;
        return spin != null;
    }

    public void OnBundleShowed()
    {
        if (isCounting || !bundles.Value.TryGetTimeLeft(offer, out _)) return;
        isCounting = true;
        Tasks.Start();
    }

    /// <summary>Posts what was not claimed when the offer is over, also the free tickets, because they are used elsewhere, too.</summary>
    public bool TryGiveUnclaimedRewardsAfterFinishedEvent(out List<MailItem> mailItems)
    {
        bool isOver = bundles.Value.IsShown(offer);
        if (isOver) Tasks.Dispose();
        return mailbox.TryWriteUnclaimed(isOver ? [.. Tasks.TakeUnclaimed(), .. TakeFreeTickets()] : [], out mailItems);
    }

    public void Dispose() => Tasks.Dispose();

    void IStart.Start() => OnBundleShowed();
    bool IBundleOfferMark.ShouldShowPoi(BundleOfferBase asked) => asked == offer && ShouldShowPoi;
}
