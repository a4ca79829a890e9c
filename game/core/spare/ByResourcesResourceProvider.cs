using System.Threading;

namespace Core;

/// <summary>What comes with the game: definitions by id, then pictures, shapes and effects by name.</summary>
public sealed class ByResourcesResourceProvider(DefinitionsProvider definitions, IArt art) : IResourceProvider
{
    public bool Exist(string name) => Find(name) != null;
    public bool CanLoadSynchronously(string name) => Exist(name);

    /// <summary>A picture, a shape and an effect may share a name: the class tells which is meant.</summary>
    public T? Load<T>(string name) where T : class =>
        definitions.TryGet<T>(name) ?? art.Picture(name) as T ?? art.Shape(name) as T ?? art.Effect(name) as T
        ?? (Exist(name) ? null : throw new KeyNotFoundException(name));

    public Task<T?> LoadAsync<T>(string name, CancellationToken token) where T : class => Task.FromResult(Load<T>(name));
    public Task Preload(string name, CancellationToken token) => Task.CompletedTask;

    object? Find(string name) => definitions.TryGet<object>(name) ?? art.Picture(name) ?? art.Shape(name) ?? (object?)art.Effect(name);
}
