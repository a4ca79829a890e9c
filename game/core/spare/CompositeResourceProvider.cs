/*
 * Joins several providers into one, whose list order decides when more than one has a name.
 * Asynchronous loads and preloads go to the first that has it, synchronous loads to the first that
 * also has it ready.
 */
using System.Threading;

namespace Core;

/// <summary>Asks its providers in their order.</summary>
public sealed class CompositeResourceProvider(IReadOnlyList<IResourceProvider> providers) : IResourceProvider
{
    public bool Exist(string name) => providers.Any(provider => provider.Exist(name));
    public bool CanLoadSynchronously(string name) => providers.Any(provider => provider.CanLoadSynchronously(name));

    /// <summary>A provider that would have to download the content first is passed over.</summary>
    public T? Load<T>(string name) where T : class
    {
        // If A has the name but is not ready and B has it ready, B answers here, while LoadAsync
        // would ask A.
        foreach (var provider in providers)
            if (provider.Exist(name) && provider.CanLoadSynchronously(name)) return provider.Load<T>(name);
        // Separates an unknown name from one that only LoadAsync can deliver.
        if (!Exist(name)) throw Unknown(name);
        throw new InvalidOperationException($"Resource with name {name} exist in resource system, but can not load synchronously!");
    }

    public async Task<T?> LoadAsync<T>(string name, CancellationToken token)
        where T : class => await HolderOf(name).LoadAsync<T>(name, token);
    public async Task Preload(string name, CancellationToken token) => await HolderOf(name).Preload(name, token);

    IResourceProvider HolderOf(string name) => providers.FirstOrDefault(provider => provider.Exist(name)) ?? throw Unknown(name);

    static KeyNotFoundException Unknown(string name) => new($"Resource with name {name} not exist in resource system");
}
