/*
 * Runs a second ads service in a real TestGame, against the game's own LocalAdMediation, so a test
 * can cause trouble there and watch the service cope. Start injects and initialises the service in
 * the game's loop and steps it once. After that, time passes only when a test waits, which is why
 * answers are read with Answer, which throws instead of blocking. The log gathers what the loop
 * writes, and the retry test reads its waits and starts from there. The last tests leave the
 * service aside for the ad button, the debugger button and the permissions.
 */
using Moments;
using static Services.CompositeBehaviourIndex;

namespace Tests.Game.Ads;

/// <summary>A second service beside the game's own, with the same placements.</summary>
public sealed class AdServiceTests : IDisposable
{
    /// <summary>
    /// A bare window that only gives the advertisement container a place on the screen.
    /// </summary>
    sealed class Stall : Window;

    const string Rewarded = "RewardedDefault";

    readonly TestGame game = new();
    readonly List<string> log = [];

    public AdServiceTests()
    {
        // The log is attached only after this wait, so lines written earlier by the game's own
        // service do not enter the counts of retries and starts.
        game.Tester.WaitForAd();
        game.Host.Loop.Log.Written += line => log.Add(line.Text);
    }

    LocalAdMediation Mediation => game.Get<LocalAdMediation>();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Without settings the collection is empty rather than null, and the adapter then fails to
    /// start. The largest int as the memory limit keeps the memory of the machine that runs the
    /// tests from deciding the outcome.
    /// </summary>
    AppLovinAdsBehaviour Adapter(bool hasSettings = true) => new()
    {
        settingsCollection = new() { collection = hasSettings ? [game.Tester.Def<AppLovinSettings>("DesktopAdUnits")] : [] },
        initTimeOutSec = 5,
        disableB2BMaxRamMb = int.MaxValue,
    };

    /// <summary>
    /// A null behaviour leaves the service to find one by itself. The single wait afterwards lets
    /// the start take its first step, so the returned service may already have failed or still be
    /// retrying.
    /// </summary>
    AdsService Start(IAdvertisementBehaviour? behaviour)
    {
        var service = new AdsService { Behaviour = behaviour };
        game.Tester.Do(() =>
        {
            game.Host.Application.Inject(service);
            service.Inject(game.Get<ServicesManager>());
            service.Initialize();
        });
        game.Tester.Wait();
        return service;
    }

    /// <summary>
    /// In the first row the waits 5, 10, 20 and 30 add up to 65 s, so at 70 s the fifth wait is
    /// running. Its retry is the one that works, which makes one first start and five retries: 6.
    /// In the second row the answer is merely late: one wait is logged, but the SDK is started only
    /// once.
    /// </summary>
    [Theory]
    [InlineData(AdTrouble.FailsToStart, 70, "5 10 20 30 30", 6)]
    [InlineData(AdTrouble.Slow, 6, "5", 1)]
    public void A_start_that_fails_or_is_late_is_tried_until_it_works(AdTrouble trouble, int seconds, string waits, int starts)
    {
        Mediation.Trouble = trouble;
        var service = Start(Adapter());
        game.Tester.Wait(seconds);
        // Failed is not final here: the service reports it between tries and still recovers once
        // the trouble is gone.
        Assert.Equal((ServiceState.Failed, false), (service.State, service.IsLoaded(Rewarded)));
        Mediation.Trouble = AdTrouble.None;
        // The longest wait is 30 s, so 31 s is enough for the next try wherever in the wait the
        // trouble ended.
        game.Tester.WaitUntil(() => service.IsLoaded(Rewarded), seconds: 31);

        // The seconds are the last word but one of each retry line, so rewording that log message
        // breaks this check.
        Assert.Equal(waits, string.Join(' ', log.Where(line => line.Contains("Initialize: retry")).Select(line => line.Split(' ')[^2])));
        Assert.Equal(starts, log.Count(line => line.EndsWith("Initialize > MAX SDK")));
        Assert.All(game.TakeFaults(), fault => Assert.Contains("Initializ", fault.Text));
    }

    [Fact]
    public void Without_a_behaviour_it_finds_the_adapter_and_that_without_settings_fails_and_throws_nothing()
    {
        var service = Start(null);
        Assert.Equal((typeof(AppLovinAdsBehaviour), ServiceState.Failed, false),
            (service.BehaviourType, service.State, service.IsLoaded(Rewarded)));
        // The refusal has to be there at once: no step is made between the request and its answer.
        Assert.Equal("AppLovin behaviour is not initialized", service.Request(Rewarded).Answer().Error);
        Assert.Empty(service.GetTable());
        Assert.All(game.TakeFaults(), fault => Assert.Null(fault.Error));
    }

    [Fact]
    public void A_late_subscriber_hears_what_is_loaded_and_the_service_describes_itself()
    {
        var service = Start(Adapter());
        List<string> loaded = [];
        // Nothing steps the game between subscribing and the check, so the four calls must come
        // from the act of subscribing itself. Placements that are not loaded are reported too,
        // with False.
        service.OnLoadedChange += (placement, isLoaded) => loaded.Add($"{placement} {isLoaded}");
        Assert.Equal(["RewardedDefault True", "InterstitialDefault True", "AppOpenDefault False", "BannerDefault False"], loaded);
        // ElementAt counts from zero, so this is the second row of the table, and only its first
        // five cells are compared.
        Assert.Equal(["**RewardedDefault**", true, true, "**town-rewarded**", AppLovinAdsType.Rewarded],
            service.GetTable().ElementAt(1).Take(5));
        Assert.StartsWith("town-rewarded,town-interstitial,", Mediation.ExtraParameters["disable_b2b_ad_unit_ids"]);
        Assert.True(service.IsEnoughSettings(game.Get<ServicesManager>().SettingsCollection.GetServiceSettings<AdsService>()!));
    }

    [Fact]
    public void Every_placement_of_the_settings_has_a_unit_and_a_strange_one_is_answered_with_a_failure()
    {
        var settings = new AdsSettings { AdsPlacementCollection = game.Tester.Def<AdPlacementCollection>("AdPlacements") };
        var service = Adapter();
        var units = service.settingsCollection!.Single().relations;
        // Assert.All passes on an empty list, so this line also proves that there are placements
        // to check.
        Assert.Contains(settings.GetDescriptions(), placement => placement.Id == Rewarded);
        Assert.All(settings.GetDescriptions(), placement => Assert.True(units.TryGetValue(placement.Id, out _)));

        var answer = game.Get<AdsEnvironment>().PlacementNotFound(settings.GetDescriptions().First());
        Assert.Equal((false, AdsResult.Failed), (answer.IsSuccess, answer.Data.AdsResult));
        // The failure is both returned and logged: exactly one fault, whose text is the returned
        // error behind a prefix.
        Assert.Equal("Ads[AdvertisementsHelper] " + answer.Error, Assert.Single(game.TakeFaults()).Text);
    }

    [Fact]
    public void A_listener_hears_the_press_before_any_reward()
    {
        var ad = game.Get<UiWindowsManager>().Show<Stall>().Add(new UI.AdvertisementContainer());
        var heard = new List<string>();
        ad.Setup("test", _ => heard.Add("reward"));
        // The press listener is added after the reward callback, so the expected order can only
        // come from when each is called, not from the order of registration.
        ad.AddListener(() => heard.Add("press"));
        game.Tester.Wait();
        game.Tester.WatchAd(ad);
        Assert.Equal(["press", "reward"], heard);
    }

    [Fact]
    public void The_composite_falls_back_only_when_it_is_switched_and_then_asks_one_member()
    {
        var service = Start(new AdvertisementsCompositeBehaviour
        {
            defaultCompositeBehavioursIndex = Behaviour1,
            MainBehaviour = Adapter(hasSettings: false),
            AltBehaviour = new DummyAdvertiseBehaviour(),
        });
        // Naming Behaviour1 as the default does not yet send requests to it. Until SetTarget is
        // called the request ends here, although the other member could answer.
        Assert.EndsWith("Behaviour not found", service.Request(Rewarded).Answer().Error);
        service.SetPermissionState("personalised", false);      // accepted, and changes nothing
        service.SetTarget(Behaviour1);
        Assert.EndsWith("Request don't exists", service.Cancel(Rewarded).Answer().Error);

        Task<Callback<AdsData>> request = null!;
        game.Tester.Do(() => request = service.Request(Rewarded));
        // The two waits enclose the moment of the answer: still open after 1.9 s, finished by 2.1
        // s.
        game.Tester.Wait(1.9f);
        Assert.False(request.IsCompleted);
        game.Tester.Wait(0.2f);
        Assert.Equal((AdsResult.Finished, null), (request.Answer().Data.AdsResult, game.Tester.Break()));
        // Comparing with a list of two also fixes the number of faults.
        Assert.Equal([true, true], game.TakeFaults().Select(fault => fault.Text.Contains("Settings not found")));
    }

    [Fact]
    public void A_button_can_be_made_to_open_the_debugger()
    {
        var button = game.Tester.Open<TestersWindow>().Button;
        game.Tester.Tap(button);
        Assert.True(game.Get<UiWindowsManager>().IsActive<MediationDebuggerWindow>());
    }

    sealed class TestersWindow : Window
    {
        /// <summary>
        /// Property initialisers run before the constructor's body, so Button already exists here.
        /// The debugger button is added as its child, and a tap on the parent must reach it.
        /// </summary>
        public TestersWindow() => Add(Button).Add(new MediationDebugerButton());

        public Button Button { get; } = new Button(default).Size(200);
    }

    /// <summary>
    /// Holds a function rather than a task, so that the question is put only when the service calls
    /// Initialize.
    /// </summary>
    sealed record Asked(string Permission, Func<Task<string>> Answer) : IPermission
    {
        public Task<string> Initialize(CancellationToken ct) => Answer();
    }

    [Fact]
    public void Permissions_are_asked_in_turn_and_the_last_answer_is_kept()
    {
        var window = game.Tester.Open<ATTWindow>();
        async Task<string> AfterTheWindow()
        {
            await window.AwaitPlayClick();
            return "no";
        }
        // Both entries bear the same name. Were they asked at once, the "yes" would come first and
        // the late "no" would replace it; asked in turn, "yes" comes last and stays.
        var service = new PermissionService
        {
            Permissions = [new Asked("tracking", AfterTheWindow), new Asked("tracking", () => Task.FromResult("yes"))],
        };
        game.Tester.Do(() => service.Initialize());
        // Still Null, because the first permission waits for the tap and holds up the rest.
        Assert.Equal(ServiceState.Null, service.State);
        game.Tester.Tap("NEXT");
        Assert.Equal((ServiceState.Success, "yes"), (service.State, service.GetPermsission("tracking").Answer()));
    }
}
