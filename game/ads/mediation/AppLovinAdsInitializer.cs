/*
 * Starts the mediation SDK and, after success, creates the controller through which preloads,
 * requests and cancels run. Initialize has to succeed first: until then Ordinary throws, and so do
 * the methods that reach it. StartSdk turns the SDK's event into a task, which Initialize awaits
 * with or without a limit. Calls for a single unit pass through GetController, which throws for an
 * undefined type, while the batch preload hands over CanPreload, which logs the unit and answers
 * false.
 */
using System.Threading;

namespace Services.Advertisements.Mediation;

/// <summary>Starts the mediation, and owns the one stack of controllers that serves all formats from then on.</summary>
sealed class AppLovinAdsInitializer(IAdMediation mediation, AdsEnvironment environment)
{
    const string Prefix = "APLAds[Initializer]";

    readonly AdsLogHelper log = environment.LogAs(Prefix);
    AdsPreloadedController<AppLovinAdsUnitSettings, AppLovinAdsShowResponse>? ordinary;

    /// <summary>A start that is under way. It outlasts a time-out, so that the next try joins it.</summary>
    TaskCompletionSource<MediationConfiguration>? sdkInitialization;

    /// <summary>Can be subscribed to after a successful start.</summary>
    public event Action<AppLovinAdsUnitSettings, bool> OnLoadChanged
    {
        // Adding before a successful start throws through Ordinary, while removing at that time
        // does nothing, so clean-up may also run after a failed start.
        add => Ordinary.OnLoadedChanged += value;
        remove => ordinary?.OnLoadedChanged -= value;
    }

    AdsPreloadedController<AppLovinAdsUnitSettings, AppLovinAdsShowResponse> Ordinary =>
        ordinary ?? throw new InvalidOperationException("not started");

    /// <summary>With a time-out below 1 it waits for as long as it takes.</summary>
    public async Task<Callback<MediationConfiguration>> Initialize(int initTimeOutSec)
    {
        if (sdkInitialization != null) log.Info("Initialize > waiting for the MAX SDK initialization started earlier");
        // With a limit of 10 s and an SDK that answers after 12 s, the first call fails at 10 s
        // but leaves the field set. A second call at 11 s awaits the same task and gets the answer
        // at 12 s, without starting the SDK twice.
        var starting = (sdkInitialization ??= StartSdk()).Task;
        if (initTimeOutSec >= 1 && !starting.IsCompleted && await Task.WhenAny(starting, environment.Delay(initTimeOutSec)) != starting)
        {
            log.Error($"Initialize < {log.EResponse}: no answer from MAX SDK in {initTimeOutSec} s");
            return Callback.Failed.WithError("Initialization timed out");
        }
        var configuration = await starting;
        // Cleared once answered, so that a call after a failed start begins a new one instead of
        // reading the old answer again.
        sdkInitialization = null;
        // Completing the task may run this continuation inside the SDK's own event, so the rest is
        // put off to a later turn.
        await environment.NextTurn();
        if (!configuration.IsSuccessfullyInitialized)
        {
            log.Error($"Initialize < {log.EResponse}: MAX SDK is not initialized");
            return Callback.Failed.Without(configuration);
        }
        // An existing controller is kept: replacing it on a second success would leave the
        // OnLoadChanged subscribers attached to the old one.
        ordinary ??= environment.CreateController(new AppLovinAdsOrdinaryProvider(mediation, environment));
        log.Info($"Initialize < {log.SResponse}");
        return Callback.Success.With(configuration);
    }

    public Task Preload(IEnumerable<AppLovinAdsUnitSettings> unitSettingsCollection) =>
        Ordinary.Preload(AdvertisementsHelper.CreatePreloadRequest(unitSettingsCollection, CanPreload, CreatePreloadRequest));

    public Task Preload(AppLovinAdsUnitSettings unit) => GetController(unit).Preload(CreatePreloadRequest(unit));
    public bool IsLoaded(AppLovinAdsUnitSettings unit) => GetController(unit).IsLoaded(unit);

    public Task<Callback<AppLovinAdsShowResponse, bool>> Request(AppLovinAdsUnitSettings unit, float delay, CancellationToken ct) =>
        GetController(unit).Request(unit, delay, loadAfterShow: false, ct);

    public Task<Callback<AppLovinAdsShowResponse, bool>> Cancel(AppLovinAdsUnitSettings unit) => GetController(unit).Cancel(unit);
    public void ShowMeditationDebuger() => mediation.ShowMediationDebugger();

    TaskCompletionSource<MediationConfiguration> StartSdk()
    {
        var started = new TaskCompletionSource<MediationConfiguration>();
        // Subscribed before Initialize is called, or an answer given during that call would be
        // missed and the task would never complete. The handler removes itself, so repeated starts
        // do not pile up handlers.
        mediation.Initialized += HandleSdkInitialized;
        log.Info("Initialize > MAX SDK");
        mediation.SetCreativeDebuggerEnabled(environment.IsDevelopment);
        mediation.Initialize();
        return started;

        void HandleSdkInitialized(MediationConfiguration configuration)
        {
            mediation.Initialized -= HandleSdkInitialized;
            started.TrySetResult(configuration);
        }
    }

    bool CanPreload(AppLovinAdsUnitSettings unit)
    {
        if (!Enum.IsDefined(unit.Type)) log.Error($"Can't preload {unit}: unsupported type");
        return Enum.IsDefined(unit.Type);
    }

    /// <summary>
    /// The limit for one attempt comes first and the limit for the whole preload second, 10 and 30
    /// s by default. Both are floats, so swapping them would still compile.
    /// </summary>
    static AdsPreloadRequest<AppLovinAdsUnitSettings> CreatePreloadRequest(AppLovinAdsUnitSettings unit) =>
        new(unit, unit.preloadRequestMaxTime, unit.prelodMaxTime);

    AdsPreloadedController<AppLovinAdsUnitSettings, AppLovinAdsShowResponse> GetController(AppLovinAdsUnitSettings unitSettings) =>
        Enum.IsDefined(unitSettings.Type)
            ? Ordinary
            : throw new ArgumentOutOfRangeException(nameof(unitSettings), unitSettings.Type,
                $"{Prefix} Can't {nameof(GetController)} adUnit with type: {unitSettings.Type}, id: {unitSettings.Id}");
}
