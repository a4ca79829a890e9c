namespace Services;

public sealed record ReviewLink(RuntimePlatform Platform, string BundleId, string Link);

public sealed class ApplicationReviewSettings : IServiceSettings<ApplicationReview>
{
    public IReadOnlyList<ReviewLink> Links { get; init; } = [];
}

public interface IApplicationReview
{
    void Inject(ServicesManager manager) { }
    Task<bool> Initialize() => Task.FromResult(true);

    /// <summary>Whether a review can be shown, and if not, why.</summary>
    Task<Callback<bool, string>> CanReview() => Callback.Success.With(true, "").AsTask();
    Task<Callback<bool>> Review();
}

/// <summary>Lets the player review the game: on its store's page where the settings have one for this platform.</summary>
public sealed class ApplicationReview : AbstractService
{
    IApplicationReview? api;

    public override bool IsNecessary => false;
    public IApplicationReview Api => api ?? throw new InvalidOperationException("Not Initialized  Api");

    public override void Inject(ServicesManager manager)
    {
        var links = manager.SettingsCollection.GetServiceSettingsBaseOnType<ApplicationReviewSettings>()?.Links ?? [];
        ReviewLink[] candidates = [.. links.Where(link => link.Platform == Running.Platform)];
        api = candidates.Length > 0 ? new LinkApplicationReview(candidates, Scope.Get<Machine>(), Log) : new DummyApplicationReview(Log);
        api.Inject(manager);
    }

    public override async Task<bool> Initialize() => await Api.Initialize() && EndInitialization(true);

    public Task<Callback<bool, string>> CanReview() => Api.CanReview();
    public Task<Callback<bool>> Review() => Api.Review();
}

/// <summary>Opens the store's page: of several links for this platform, the one for this application, or else the first.</summary>
public sealed class LinkApplicationReview(IReadOnlyList<ReviewLink> candidates, Machine machine, Log log) : IApplicationReview
{
    public Task<Callback<bool>> Review()
    {
        var link = (candidates.FirstOrDefault(one => one.BundleId == AppRoot.PackageName) ?? candidates[0]).Link;
        bool found = !string.IsNullOrEmpty(link);
        if (found) machine.Open(link);
        else log.Warn($"Link for platform {Running.Platform} not found");
        return new Callback<bool>(found).AsTask();
    }
}

public sealed class DummyApplicationReview(Log log) : IApplicationReview
{
    public Task<Callback<bool>> Review()
    {
        log.Info("Review popup showed");
        return Callback.Success.With(true).AsTask();
    }
}
