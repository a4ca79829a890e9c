namespace Services;

/// <summary>Where the current A/B test is described, and where this machine remembers its group.</summary>
public sealed class IapAbTesting : Definition, IDefinitionSingle
{
    /// <summary>A relative address leads to the files of the game's own server.</summary>
    public string cdnUrl { get; init; } = "AbTesting/Iap/";
    public string networkMainConfigName { get; init; } = "IapAbTesting.json";
    public bool enableInEditor { get; init; }
    public bool enableInBuild { get; init; } = true;
    public string localHistoryDataFile { get; init; } = "AbTesting/iap/history.json";

    public string MainConfigNetworkPath => $"{cdnUrl.TrimEnd('/')}/{networkMainConfigName}";

    public bool Enabled(BuildMode build) => build.IsDevelopment ? enableInEditor : enableInBuild;
}

/// <summary>The test as it is downloaded.</summary>
public sealed class IapAbTestConfig
{
    public sealed record AbGroup(string groupName, int weight, Dictionary<string, string>? iapOverrides) : IRandomByWeight
    {
        int IRandomByWeight.Weight => weight;
    }

    public bool enabled { get; init; }

    /// <summary>The share of the machines with a listed version that take part.</summary>
    public float probability { get; init; }

    /// <summary>A new number is a new test.</summary>
    public int abTestNumber { get; init; }
    public List<AbGroup> groups { get; init; } = [];
    public List<string> affectedVersions { get; init; } = [];
}

/// <summary>The last test that this machine was considered for, and its group if it takes part.</summary>
public sealed class IApAbHistoryData
{
    public int lastTestVersion { get; init; } = -1;
    public IapAbTestConfig.AbGroup? lastGroup { get; init; }
}

/// <summary>Which of the store's products stand in for which.</summary>
public sealed class IapOverrideConfig(IReadOnlyDictionary<string, string>? overrides = null)
{
    public IReadOnlyDictionary<string, string> Overrides { get; } = overrides ?? new Dictionary<string, string>();

    public bool TryGetValue(string id, out string? after) => Overrides.TryGetValue(id, out after);

    public bool TryGetBefore(string id, out string? before) =>
        (before = Overrides.FirstOrDefault(pair => string.Equals(pair.Value, id, StringComparison.OrdinalIgnoreCase)).Key) != null;
}
