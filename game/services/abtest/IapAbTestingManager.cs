/*
 * Downloads the test's description, decides once whether this machine joins and in which group,
 * and publishes the result through GroupName and OverrideConfig. Start waits for the platform
 * services, then StartAsync reads the stored history, calls Download and, for a new test number,
 * Decide, and ends in LoadConfig. Until LoadConfig has accepted a group, readers see the name NA
 * and no overrides.
 */
using Newtonsoft.Json;

namespace Services;

/// <summary>Puts this machine into a group of the current test, or leaves it out. That is decided once for each test, for good.</summary>
public sealed class IapAbTestingManager(
    IapAbTesting settings, ServicesManager services, BuildMode build, IWeb web, PlatformFiles files, IAnalyticsProvider analytics,
    ITimeProvider time, RandomStreams streams, Log log) : IStart
{
    const string NoGroup = "NA", GroupParam = "AB_GROUP";

    readonly Random random = streams["IapAbTesting"];

    /// <summary>The test's number and the group's name, as in "3_B".</summary>
    public string GroupName { get; private set; } = NoGroup;
    public IapOverrideConfig OverrideConfig { get; private set; } = new();

    async void IStart.Start()
    {
        await services.WhenInitialized;
        await StartAsync();
    }

    public async Task StartAsync()
    {
        if (!settings.Enabled(build))
        {
            log.Info("abtests are disabled for this platform");
            return;
        }
        var history = files.Read<IApAbHistoryData>(settings.localHistoryDataFile) ?? new();
        try
        {
            if (await Download() is not { } test) return;
            if (history.lastTestVersion != test.abTestNumber)
            {
                history = Decide(test);
                // A machine that was left out is stored too, with a null group, so it is not drawn
                // again for this test.
                files.Write(settings.localHistoryDataFile, history);
            }
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Info($"abtest load failed {e.GetType().Name} : {e.Message.Trim()}");       // being offline is no fault
        }
        // Also reached when the download failed, so a group stored earlier still applies offline;
        // a test that is switched off has returned above.
        LoadConfig(history.lastTestVersion, history.lastGroup);
    }

    /// <summary>Null when no test runs.</summary>
    async Task<IapAbTestConfig?> Download()
    {
        // The ticks change the address each time, so a cache keyed by address cannot answer with
        // an old file.
        var text = await web.Get($"{settings.MainConfigNetworkPath}?r={time.GetTime().Ticks}");
        log.Info(text);
        var test = JsonConvert.DeserializeObject<IapAbTestConfig>(text, PlatformFiles.Json);
        if (test == null) log.Warn("abtest config is null");
        else if (!test.enabled) log.Info("abtests are disabled");
        return test is { enabled: true } ? test : null;
    }

    IApAbHistoryData Decide(IapAbTestConfig test)
    {
        bool joins = test.affectedVersions.Contains(AppRoot.GameVersion.ToString(3)) && random.NextDouble() <= test.probability;
        var group = joins ? test.groups.RandomElementByWeight(random) : null;
        analytics.SetParam(GroupParam, group == null ? NoGroup : $"{test.abTestNumber}_{group.groupName}");
        if (group == null) log.Info("abtests are not enabled by conditions");
        return new() { lastTestVersion = test.abTestNumber, lastGroup = group };
    }

    void LoadConfig(int testNumber, IapAbTestConfig.AbGroup? group)
    {
        if (group?.iapOverrides == null)
        {
            log.Info("abtests are disabled - null group or overrides");
            return;
        }
        OverrideConfig = new(group.iapOverrides);
        GroupName = $"{testNumber}_{group.groupName}";
    }
}
