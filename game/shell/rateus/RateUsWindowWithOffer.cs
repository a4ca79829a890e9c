namespace UI.RateUs;

/// <summary>The question of RateUsWindow, with a gift for any answer. A remote value can change the gift.</summary>
public sealed class RateUsWindowWithOffer : RateUsWindow
{
    const string GiftId = "rateus-gift";

    [Inject] readonly EntitiesConfig entities = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly RewardsApplier applier = null!;
    [Inject] readonly ServicesManager services = null!;

    readonly RewardPanel rewardPanel;

    public RateUsWindowWithOffer() => Offer.With(Label("rate_gift"), rewardPanel = new RewardPanel());

    /// <summary>Entries that name no resource of this game are left out.</summary>
    List<ResourceRewardData> Gift => field ??=
    [
        .. from entry in entities.Get<RewardDataBundle>(GiftId)?.Datas ?? []
           where entry is { ResourceId: not null, Count: > 0 } && Enum.IsDefined(entry.Grade)
           let resource = definitions.TryGet<GameResourceBase>(entry.ResourceId)
           where resource != null
           select new ResourceRewardData(resource, entry.Count, entry.Grade),
    ];

    protected override void OnShow()
    {
        base.OnShow();
        Offer.Active = Gift.Count > 0;
        rewardPanel.ShowResources(Gift);
    }

    protected override void OnRated()
    {
        services.GetService<AnalyticsService>()?.SendAnalyticsEvent("gift_for_rateus_received");
        applier.ApplyRewards(Gift);
    }
}
