namespace Meta.DeepLinks;

/// <summary>The links that bring rewards, each written exactly as it arrives.</summary>
public sealed class DeepLinkRewardsConfig : Definition, IDefinitionSingle
{
    public sealed class DeepLinkInfo
    {
        public required string DeeplinkUrl { get; init; }
        public required IReadOnlyList<ResourceRewardData> Rewards { get; init; }
    }

    public IReadOnlyList<DeepLinkInfo> DeppLinksInfo { get; init; } = [];

    protected override void Check(Action<string> fault)
    {
        foreach (var (link, count) in DeppLinksInfo.CountBy(info => info.DeeplinkUrl))
            if (count > 1) fault($"the link \"{link}\" is there {count} times");
    }
}

public sealed class DeepLinksState : StateBase
{
    public HashSet<string> ActivatedDeepLinks { get; set; } = [];
}

/// <summary>Pays each listed link once.</summary>
public sealed class DeepLinksModule(
    DeepLinksState state, DeepLinkRewardsConfig config, RewardsApplier applier, SavesManager saves, IAnalyticsProvider analytics)
    : MetaModuleBase<DeepLinksState>(state)
{
    /// <summary>What was given; null for a link that is not listed or was paid before.</summary>
    public IReadOnlyList<ResourceRewardData>? TryActivate(string link)
    {
        if (config.DeppLinksInfo.FirstOrDefault(info => info.DeeplinkUrl == link) is not { } listed) return null;
        if (!State.ActivatedDeepLinks.Add(link)) return null;
        using var step = saves.InOneStep();
        State.SetChanged();
        ResourceRewardData[] rewards = [.. listed.Rewards.Select(reward => new ResourceRewardData(reward))];
        applier.ApplyRewards(rewards);
        analytics.TrackEvent("PromotionalRewardReceived", ("DeepLink", link));
        return rewards;
    }
}

/// <summary>Takes links for as long as the dock stands. The one that started the game waits until the player gets there.</summary>
public sealed class DeepLinksManager(Scope hub, IAppLinks links, DeepLinksModule module, UiWindowsManager windows) : IStart
{
    const float WindowDelay = 1;

    public void Start()
    {
        hub.Listen<LinkFollowedEvent>(link => OnDeepLinkActivated(link.Address));
        OnDeepLinkActivated(links.OpeningAddress);
    }

    public async void OnDeepLinkActivated(string link)
    {
        if (module.TryActivate(link) is not { } rewards) return;
        // Waits for a whole second without a window, because there is a short gap between two pop-ups.
        for (float quiet = 0; quiet < WindowDelay; quiet = windows.IsHudOnTop ? quiet + hub.Loop.Delta : 0) await hub.NextFrame();
        windows.Show<DeepLinkRewardWindow>(w => w.SetParameters(rewards));
    }
}
