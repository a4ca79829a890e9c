/*
 * Prepares the service in two steps: Inject reads placements and spacings and settles on a
 * behaviour, then Initialize starts it. Inject has to come first, since it sets the log and the
 * behaviour that the rest relies on. If the behaviour answers false, Initialize returns false at
 * once and RetryInitialize goes on in the background. Meanwhile isRetryingInitialize keeps a
 * further call from starting a second loop.
 */
using System.Reflection;

namespace Services.ConcreteServices.Advertisements;

// How the service finds its behaviour, and starts it however long that takes.
partial class AdvertisementManager
{
    const int InitializeRetryFirstDelaySec = 5, InitializeRetryMaxDelaySec = 30;

    bool isRetryingInitialize;

    public override void Inject(ServicesManager manager)
    {
        log = environment.LogAs("Ads[AdvertisementManager]");
        var settings = manager.SettingsCollection.GetServiceSettings<AdvertisementManager>();
        placements = settings?.GetSetting<AdsSettings>()?.AdsPlacementCollection ?? throw new InvalidOperationException(NoPlacements);
        delayBetweenSettings = settings.GetSetting<AdsDelaySettings>()?.delayBetweenSettings ?? [];
        // Gives each placement a state to replay before anything has loaded. TryAdd keeps a state
        // noted earlier if Inject runs again.
        foreach (var placement in placements) loadedPlacements.TryAdd(placement, false);
        Behaviour ??= ResolveBehaviour(manager);
        Behaviour.Inject(manager, settings);
    }

    public override async Task<bool> Initialize()
    {
        if (isRetryingInitialize) return false;
        if (await InitializeBehaviour()) return true;
        RetryInitialize();
        return false;
    }

    IAdvertisementBehaviour ResolveBehaviour(ServicesManager manager)
    {
        log.Error("Need assign _behaviour. Try resolve.");
        // The dummy is taken out of the candidates, so it is chosen only when nothing else exists.
        var type = ResolveType([.. manager.CreatableTypes(typeof(IAdvertisementBehaviour)).Except([typeof(DummyAdvertiseBehaviour)])]);
        if (type == null) log.Error("Can't resolve type, using DummyAdvertiseBehaviour");
        type ??= typeof(DummyAdvertiseBehaviour);
        log.Info($"Resolved type for _behaviour : {type.Name}");
        return manager.Create<IAdvertisementBehaviour>(type);
    }

    /// <summary>
    /// Prefers the first type without a reference id, then the first candidate, and gives null for
    /// an empty array.
    /// </summary>
    Type? ResolveType(Type[] candidates)
    {
        if (Array.Find(candidates, type => string.IsNullOrEmpty(ReferenceId(type))) is { } unnamed) return unnamed;
        if (candidates.Length > 1)
            log.Info($"Resolved multiple types. Resolve first : {candidates[0]}, all : {string.Join<Type>(',', candidates)}");
        return candidates.FirstOrDefault();
    }

    static string? ReferenceId(Type? type) => type?.GetCustomAttribute<ReferenceBehaviourAttribute>()?.Id;

    async Task<bool> InitializeBehaviour()
    {
        State = ServiceState.Initialization;
        if (!await Source.Initialize()) return EndInitialization(false);
        // Removing before adding keeps NoteLoaded subscribed once, however often this succeeds. It
        // has to be in place before the preloading below, whose results it records.
        Source.OnLoadedChange -= NoteLoaded;
        Source.OnLoadedChange += NoteLoaded;
        PreloadPlacements(placements.Where(placement => placement.preloadOnStart));
        return EndInitialization(true);
    }

    /// <summary>
    /// Nobody awaits this, so exceptions have to be caught here. One ends the retries with State at
    /// Failed, whereas an answer of false only leads to the next wait.
    /// </summary>
    async void RetryInitialize()
    {
        isRetryingInitialize = true;
        try
        {
            // Waits 5, 10, 20 and then 30 s each time, as the doubled 40 is cut to the maximum.
            for (int delay = InitializeRetryFirstDelaySec; ; delay = Math.Min(2 * delay, InitializeRetryMaxDelaySec))
            {
                log.Warn($"Initialize: retry in {delay} s");
                await environment.Delay(delay);
                if (await InitializeBehaviour()) break;
            }
            log.Info("Initialize: succeeded after retry");
        }
        catch (Exception e)
        {
            log.Error(e);
            State = ServiceState.Failed;
        }
        finally { isRetryingInitialize = false; }
    }
}
