namespace Core;

/// <summary>Adds facts about one kind of content to the manifest, so that they are known before it is loaded.</summary>
public interface IResourceExtraInfoProvider
{
    bool CanProvideFor(object resource);
    void Provide(object resource, Dictionary<string, string> data);
}

/// <summary>For whoever writes a manifest: fills the `ExtraInfo` of an entry. The game reads manifests ready-made.</summary>
public sealed class ResourceExtraInfoManager
{
    readonly List<IResourceExtraInfoProvider> infoProviders = [];

    public void Register(IResourceExtraInfoProvider infoProvider) => infoProviders.Add(infoProvider);

    public void Process(object resource, Dictionary<string, string> data)
    {
        foreach (var provider in infoProviders)
            if (provider.CanProvideFor(resource)) provider.Provide(resource, data);
    }
}
