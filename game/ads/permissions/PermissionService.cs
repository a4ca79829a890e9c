using System.Threading;

namespace Services.ConcreteServices.Advertisements;

/// <summary>Something that the player has to be asked for.</summary>
public interface IPermission
{
    /// <summary>The key under which the answer is kept.</summary>
    string Permission { get; }

    Task<string> Initialize(CancellationToken ct);
}

/// <summary>Asks for its permissions at the start, one after the other. The local advertisements track nobody, so it has none.</summary>
public sealed class PermissionService : AbstractService
{
    readonly Dictionary<string, string> permissionResults = [];

    public IReadOnlyList<IPermission> Permissions { get; init; } = [];
    public override bool IsNecessary => false;

    public override async Task<bool> Initialize()
    {
        foreach (var permission in Permissions)
            permissionResults[permission.Permission] = await permission.Initialize(CancellationToken.None);
        return EndInitialization(true);
    }

    /// <summary>Throws for a key that nobody was asked about.</summary>
    public Task<string> GetPermsission(string key) => Task.FromResult(permissionResults[key]);
}
