namespace Core.Bundles;

/// <summary>Behind the loading screen: closes what the last scene had open, and fetches the next one's bundle if it lies in one.</summary>
public sealed class SceneBundles(
    BundleResourceManager bundles, BundlesConfig config, BuildMode build,
    SceneLoaderScreen screen, ILocalizationManager texts, IAnalyticsProvider analytics,
    Scope account, Log log)
{
    public bool Holds(Scene scene) => (config.UseInEditor || !build.IsDevelopment) && bundles.Exist(scene.ToString());

    /// <summary>False when its bundle cannot be had; the log says why.</summary>
    public async ValueTask<bool> Prepare(Scene scene)
    {
        bundles.Unload(unloadAllLoadedObjects: false);
        if (!Holds(scene)) return true;
        string name = scene.ToString();
        var info = bundles.GetBundleInfoForResource(name)!;
        bool downloads = !bundles.CanLoadSynchronously(name);
        if (downloads) Report(name, "started");
        var loading = bundles.LoadBundleByResourceName(name, account.Ended);
        while (!loading.IsCompleted)
        {
            var download = info.DownloadingBundleInfo;
            screen.SetProgress(download?.GetNormalizedProgress() ?? 0, download?.GetStatusText(texts.Localize("loading_patch")));
            await account.NextFrame();
        }
        if (loading.Exception?.InnerException is { } fault) log.Error(this, fault);
        else if (downloads) Report(name, "completed");
        return loading.IsCompletedSuccessfully;
    }

    public void TellFailure(Scope scene) =>
        scene.Get<UiWindowsManager>()
            .Show<ErrorWindow>(w => w.SetParameters("a bundle could not be loaded", texts.Localize("loading_patch_failed")));

    void Report(string scene, string status) => analytics.TrackEvent("bundleDownloadStatus", ("bundle", scene), ("status", status));
}
