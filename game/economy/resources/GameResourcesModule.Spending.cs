namespace Meta.GameResources;

partial class GameResourcesModule
{
    internal const string NothingToSpend = "Try spend less then zero";

    public bool Has(IPriceElement element) => Count(element.Res) >= element.Count;

    public bool Has(IPriceData price)
    {
        var elements = price.Price;
        for (int i = 0; i < elements.Count; i++)
            if (Count(elements[i].Res) < price.Total(elements[i].Res)) return false;
        return true;
    }

    /// <summary>`source`: what it is spent on, for analytics.</summary>
    public bool TrySpend(IPriceElement element, string source) => TrySpend(new PriceData(element.Res, element.Count), source);

    /// <summary>All or nothing.</summary>
    public bool TrySpend(IPriceData price, string source)
    {
        if (!price.IsValid) return Refuse(NothingToSpend);
        if (!Has(price)) return false;
        // The whole price is taken before any event is published, or else a listener that spends, too, could take a part of it.
        foreach (var element in price.Price) State.ResourcesData[element.Res.Id] = Count(element.Res) - (int)element.Count;
        foreach (var element in price.Price)
        {
            Announce(element.Res, -(int)element.Count);
            Report(element, source);
        }
        return true;
    }

    /// <summary>Takes an amount away without reporting a purchase: no analytics, and no RestorableResourceCountChanged.</summary>
    public bool TrySpend(string id, int count, bool silently = false)
    {
        if (count < 1) return Refuse(NothingToSpend);
        if (Count(id) < count) return false;
        var resource = definitions.Get<GameResourceBase>(id);
        if (resource is IUnStackableItem) return Refuse("Try spend less unstackable item");
        int left = State.ResourcesData[id] -= count;
        if (silently) events.Publish(new GameResourceTaken(resource));
        else events.Publish(new GameResourceCountChanged(resource, -count, left));
        return true;
    }

    /// <summary>Takes all of a resource away, as when its event is over.</summary>
    public void TakeAllSilently(GameResourceBase resource)
    {
        if (Count(resource) is > 0 and var all) TrySpend(resource.Id, all, silently: true);
    }

    bool Refuse(string why)
    {
        log.Error(why);
        return false;
    }

    void Report(IPriceElement spent, string source)
    {
        if (spent.Res is not GameResource or RestorableGameResource) return;
        if (string.IsNullOrEmpty(source)) log.Error($"Analytics error: spent '{spent.Count} {spent.Res.Id}', but source is not stated");
        else analytics.TrackEvent("resourceSpent", ("resource", spent.Res.Id),
            ("quantity", spent.Count), ("source", source), ("currentBalance", Count(spent.Res)));
    }
}
