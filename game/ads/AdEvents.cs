namespace Core.Advertisement;

/// <summary>How an advertisement's reward was earned. `IsResPay`: with a ticket. `NoAds`: the player is spared advertisements.</summary>
public readonly record struct AdShowResultData(bool IsResPay, bool NoAds);

/// <summary>The reward of an advertisement was earned: by watching, with a ticket or by the perk.</summary>
public readonly record struct AdWatchEvent;

/// <summary>AdvertisementManager.IsBusy has changed.</summary>
public readonly record struct AdFlowChangedEvent;
