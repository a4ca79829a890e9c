/*
 * Looks services up by type, makes them when first asked for, and disposes those it keeps when the
 * scope ends. Find searches from this container outwards for a registration, then tries a list,
 * then a Lazy, Func or Current. To make a service, Registration.Construct calls Find again for
 * each constructor parameter, so one request can make a whole chain.
 */
namespace Engine;

/// <summary>Makes and keeps the services of one scope. Asking for one that exists allocates nothing.</summary>
sealed class Container : IDisposable
{
    readonly Scope scope;
    readonly Container? outer;
    readonly Dictionary<Type, List<Registration>> registrations = [];
    readonly List<IDisposable> owned = [];
    bool ended;

    public Container(Scope scope, Container? outer, List<Registration> all)
    {
        (this.scope, this.outer) = (scope, outer);
        foreach (var registration in all)
        {
            Expose(registration, registration.Type);
            if (registration.AlsoAs != null) Expose(registration, registration.AlsoAs);
            foreach (var service in registration.Interfaces) Expose(registration, service);
        }
    }

    public object Get(Type service) => Find(service) ?? throw new InvalidOperationException($"there is no {service}");

    /// <summary>Of several, the last one of the innermost scope. Null when there is none.</summary>
    public object? Find(Type service)
    {
        ObjectDisposedException.ThrowIf(ended, scope);
        for (var home = this; home != null; home = home.outer)
            if (home.registrations.TryGetValue(service, out var found)) return Resolve(found[^1], home);
        // Reached only when no scope registers the list type itself. Without any services the list
        // is empty, not null.
        if (ItemOf(service) is { } item) return All(item);
        return service.IsGenericType ? Wrap(service.GetGenericTypeDefinition(), service) : null;
    }

    /// <summary>The last that was made ends first.</summary>
    public void Dispose()
    {
        // Set first, so that a service that asks for another while it ends gets an
        // ObjectDisposedException.
        ended = true;
        Owner.EndAll(owned, scope.Loop.Log);
        owned.Clear();
        registrations.Clear();
    }

    void Expose(Registration registration, Type service)
    {
        if (!registrations.TryGetValue(service, out var same)) registrations[service] = same = [];
        // A type registered also as one of its own interfaces would otherwise come twice in a
        // list. Its calls follow one another, so the last entry is enough to look at.
        if (same.Count == 0 || same[^1] != registration) same.Add(registration);
    }

    /// <summary>
    /// A for-each service is constructed anew at each request, from what the asking container
    /// finds, and is not kept in owned. Others are made by their home container, so their
    /// constructors get nothing from scopes further in.
    /// </summary>
    object Resolve(Registration registration, Container home) =>
        registration.IsForEach ? registration.Construct(this) : registration.Made ?? home.Make(registration);

    object Make(Registration registration)
    {
        if (registration.IsBeingMade)
            throw new InvalidOperationException($"{registration.Type.Name} needs itself, through others: one of them must take a Lazy");
        registration.IsBeingMade = true;
        try
        {
            registration.Made = registration.Make == null ? registration.Construct(this) : registration.Make(scope);
            // Services made here for its constructor already stand earlier in the list, so it ends
            // before them.
            if (registration.Made is IDisposable disposable) owned.Add(disposable);
            return registration.Made ?? throw new InvalidOperationException($"no {registration.Type.Name} was made");
        }
        finally { registration.IsBeingMade = false; }
    }

    /// <summary>Makes a Lazy, Func or Current of a service, which need no registration of their own.</summary>
    object? Wrap(Type wrapper, Type whole)
    {
        var inner = whole.GenericTypeArguments[0];
        if (wrapper == typeof(Current<>)) return Activator.CreateInstance(whole, Get(typeof(Scenes)));
        if (wrapper != typeof(Lazy<>) && wrapper != typeof(Func<>)) return null;
        // Checked without making anything, so that a constructor that takes a Lazy of an unknown
        // service fails at once, not at the first use.
        if (ItemOf(inner) == null && !IsRegistered(inner)) return null;
        var later = (ILater)Activator.CreateInstance(typeof(Later<>).MakeGenericType(inner))!;
        return later.From(this, once: wrapper == typeof(Lazy<>));
    }

    bool IsRegistered(Type service) => registrations.ContainsKey(service) || outer != null && outer.IsRegistered(service);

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
            // Resolve runs on the asking container, not on home, so a for-each service of an outer
            // scope still gets inner services.
            foreach (var registration in home.registrations.GetValueOrDefault(service) ?? []) found.Add(Resolve(registration, home));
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
            // A Func asks again at each call, and throws once the scope has ended. A Lazy keeps
            // its first result, even an exception.
            Func<T> get = () => (T)services.Get(typeof(T));
            return once ? new Lazy<T>(get) : get;
        }
    }
}
