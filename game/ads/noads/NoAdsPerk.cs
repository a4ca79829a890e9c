namespace Meta.NoAds;

/// <summary>Something that spares the player advertisements. Being a service of the account is all it takes.</summary>
public interface INoAdsProvider
{
    bool NoAds { get; }
}

/// <summary>The perk was gained, or has run out.</summary>
public readonly record struct NoAdsChangedEvent;

/// <summary>Whether any provider spares the player advertisements.</summary>
public sealed class NoAdsPerk(Lazy<IReadOnlyList<INoAdsProvider>> providers, EventBroker events) : ITick
{
    bool announced;

    public bool IsActive
    {
        get
        {
            var all = providers.Value;
            for (int i = 0; i < all.Count; i++)
                if (all[i].NoAds) return true;
            return false;
        }
    }

    void ITick.Tick(float dt)
    {
        if (IsActive == announced) return;
        announced = !announced;
        events.Publish(new NoAdsChangedEvent());
    }
}
