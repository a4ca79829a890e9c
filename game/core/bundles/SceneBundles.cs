using System.Threading;

namespace Core.Bundles;

/// <summary>Behind the loading screen: closes the last scene's bundles, and fetches the bundle of the next scene, if it has one.</summary>
public sealed class SceneBundles(
    BundleResourceManager bundles, BundlesConfig config, BuildMode build,
    SceneLoaderScreen screen, ILocalizationManager texts, IAnalyticsProvider analytics,
    Scope account, Log log)
{
    public bool Holds(Scene scene) => Holds(scene.ToString());

    /// <summary>False when the bundle of `scene`, or of one of the `later` scenes, cannot be had; the log says why.</summary>
    public async ValueTask<bool> Prepare(Scene scene, IReadOnlyList<string> later)
    {
        bundles.Unload(unloadAllLoadedObjects: false);
        foreach (string name in later)
            if (Holds(name) && !await Load(name, bundles.DownloadResourceBundle)) return false;
        return !Holds(scene) || await Load(scene.ToString(), bundles.LoadBundleByResourceName);
    }

    bool Holds(string scene) => (config.UseInEditor || !build.IsDevelopment) && bundles.Exist(scene);

    async ValueTask<bool> Load(string name, Func<string, CancellationToken, Task> load)
    {
        var info = bundles.GetBundleInfoForResource(name)!;
        bool mustDownload = !bundles.CanLoadSynchronously(name);
        if (mustDownload) Report(name, "started");
        var loading = load(name, account.EndToken);
        while (!loading.IsCompleted)
        {
            var download = info.DownloadingBundleInfo;
            screen.SetProgress(download?.GetNormalizedProgress() ?? 0, download?.GetStatusText(texts));
            await account.NextFrame();
        }
        if (loading.Exception?.InnerException is { } fault) log.Error(this, fault);
        else if (mustDownload) Report(name, "completed");
        return loading.IsCompletedSuccessfully;
    }

    public void TellFailure(Scope scene) =>
        scene.Get<UiWindowsManager>()
            .Show<ErrorWindow>(w => w.SetParameters("a bundle could not be loaded", texts.Localize("loading_patch_failed")));

    void Report(string scene, string status) => analytics.TrackEvent("bundleDownloadStatus", ("bundle", scene), ("status", status));
}
