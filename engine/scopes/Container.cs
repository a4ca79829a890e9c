namespace Engine;

/// <summary>Makes and keeps the services of one scope. Asking for one that exists allocates nothing.</summary>
sealed class Container : IDisposable
{
    readonly Scope scope;
    readonly Container? outer;
    readonly Dictionary<Type, List<Offer>> offers = [];
    readonly List<IDisposable> owned = [];
    bool ended;

    public Container(Scope scope, Container? outer, List<Offer> all)
    {
        (this.scope, this.outer) = (scope, outer);
        foreach (var offer in all)
        {
            Expose(offer, offer.Type);
            if (offer.AlsoAs != null) Expose(offer, offer.AlsoAs);
            foreach (var service in offer.Interfaces) Expose(offer, service);
        }
    }

    public object Get(Type service) => Find(service) ?? throw new InvalidOperationException($"there is no {service}");

    /// <summary>Of several, the last one of the innermost scope. Null when there is none.</summary>
    public object? Find(Type service)
    {
        ObjectDisposedException.ThrowIf(ended, scope);
        for (var home = this; home != null; home = home.outer)
            if (home.offers.TryGetValue(service, out var found)) return Take(found[^1], home);
        if (ItemOf(service) is { } item) return All(item);
        return service.IsGenericType ? Wrap(service.GetGenericTypeDefinition(), service) : null;
    }

    /// <summary>The last that was made ends first.</summary>
    public void Dispose()
    {
        ended = true;
        Owner.EndAll(owned, scope.Loop.Log);
        owned.Clear();
        offers.Clear();
    }

    void Expose(Offer offer, Type service)
    {
        if (!offers.TryGetValue(service, out var same)) offers[service] = same = [];
        if (same.Count == 0 || same[^1] != offer) same.Add(offer);
    }

    object Take(Offer offer, Container home) => offer.IsForEach ? offer.Construct(this) : offer.Made ?? home.Make(offer);

    object Make(Offer offer)
    {
        if (offer.IsBeingMade)
            throw new InvalidOperationException($"{offer.Type.Name} needs itself, through others: one of them must take a Lazy");
        offer.IsBeingMade = true;
        try
        {
            offer.Made = offer.Make == null ? offer.Construct(this) : offer.Make(scope);
            if (offer.Made is IDisposable disposable) owned.Add(disposable);
            return offer.Made ?? throw new InvalidOperationException($"no {offer.Type.Name} was made");
        }
        finally { offer.IsBeingMade = false; }
    }

    /// <summary>Makes a Lazy, Func or Current of a service, which need no offer of their own.</summary>
    object? Wrap(Type wrapper, Type whole)
    {
        var inner = whole.GenericTypeArguments[0];
        if (wrapper == typeof(Current<>)) return Activator.CreateInstance(whole, Get(typeof(Scenes)));
        if (wrapper != typeof(Lazy<>) && wrapper != typeof(Func<>)) return null;
        if (ItemOf(inner) == null && !IsOffered(inner)) return null;
        var later = (ILater)Activator.CreateInstance(typeof(Later<>).MakeGenericType(inner))!;
        return later.From(this, once: wrapper == typeof(Lazy<>));
    }

    bool IsOffered(Type service) => offers.ContainsKey(service) || outer != null && outer.IsOffered(service);

    /// <summary>Null for what is no list.</summary>
    static Type? ItemOf(Type list) =>
        list.IsGenericType && list.GetGenericTypeDefinition() is var kind
            && (kind == typeof(IReadOnlyList<>) || kind == typeof(IEnumerable<>))
            ? list.GenericTypeArguments[0]
            : list.GetElementType();

    /// <summary>In the order of registration, from the outermost scope on.</summary>
    Array All(Type service)
    {
        var found = new List<object>();
        Collect(this);
        var all = Array.CreateInstance(service, found.Count);
        found.CopyTo((object[])all);
        return all;

        void Collect(Container home)
        {
            if (home.outer != null) Collect(home.outer);
            foreach (var offer in home.offers.GetValueOrDefault(service) ?? []) found.Add(Take(offer, home));
        }
    }

    interface ILater
    {
        object From(Container services, bool once);
    }

    sealed class Later<T> : ILater
    {
        public object From(Container services, bool once)
        {
            Func<T> get = () => (T)services.Get(typeof(T));
            return once ? new Lazy<T>(get) : get;
        }
    }
}
