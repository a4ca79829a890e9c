using Newtonsoft.Json;

namespace Data.Entities;

/// <summary>Makes an entity: a small piece of game data, such as a gift.</summary>
public interface IEntityFabric
{
    object Create(EntitiesConfig config);
    string GetEntityType();
}

public sealed class DefaultConfig
{
    public required string Key { get; init; }
    public required IEntityFabric EntityFabric { get; init; }
}

/// <summary>The entities that come with the game.</summary>
public sealed class EntityPresets : Definition, IDefinitionSingle
{
    public IReadOnlyList<DefaultConfig> entityFabricsLocalPresets { get; init; } = [];

    protected override void Check(Action<string> fault)
    {
        foreach (var (key, count) in entityFabricsLocalPresets.CountBy(preset => preset.Key))
            if (count > 1) fault($"the key \"{key}\" is there {count} times");
    }
}

/// <summary>One entry of the remote value. `Data`: the JSON of a factory of that `Type`.</summary>
public readonly record struct EntityConfig(string Key, string Type, string Data);

/// <summary>
/// Hands out entities by key. A remote value may replace or add their factories, so that a gift can change without a new build.
/// </summary>
public sealed class EntitiesConfig(EntityPresets presets, Log log)
{
    public const string Variable = "rate_us_gift";

    /// <summary>The kinds of factory that a remote value can contain, by their `Type`.</summary>
    static readonly Dictionary<string, Func<string, IEntityFabric?>> fabricConverter = new()
    {
        [RewardDataBundleFactory.TypeName] = JsonConvert.DeserializeObject<RewardDataBundleFactory>,
    };

    readonly Dictionary<string, object> instances = [];
    Dictionary<string, IEntityFabric> fabrics = GetLocalFabrics(presets);

    public int InstancesCount => instances.Count;

    /// <summary>The same entity each time, until another remote value arrives; null when the key has no factory.</summary>
    public T? Get<T>(string key) where T : class
    {
        if (!instances.TryGetValue(key, out var entity) && (entity = Create<object>(key)) != null) instances[key] = entity;
        return (T?)entity;
    }

    public T? Create<T>(string key) where T : class => fabrics.GetValueOrDefault(key)?.Create(this).CastTo<T>();
    public List<T> GetAll<T>() => [.. instances.Values.OfType<T>()];

    /// <summary>A faulty entry ends the reading. The entries before it still apply.</summary>
    public void ApplyRemoteValue(string? remote)
    {
        fabrics = GetLocalFabrics(presets);
        if (string.IsNullOrEmpty(remote)) return;
        instances.Clear();
        try
        {
            foreach (var entry in JsonConvert.DeserializeObject<EntityConfig[]>(remote) ?? [])
            {
                fabrics[entry.Key] = fabricConverter[entry.Type](entry.Data) ?? throw new JsonException($"\"{entry.Key}\" has no data");
                log.Info($"Deserialized fabric: {fabrics[entry.Key]}");
            }
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or ArgumentException)
        {
            log.Warn($"{nameof(EntitiesConfig)} could not parse remote '{Variable}', keeping local presets: {e.Message}");
        }
    }

    /// <summary>The presets in the form of a remote value, as a model for writing one.</summary>
    public string GetJsonFromDefaultConfigs() =>
        JsonConvert.SerializeObject(presets.entityFabricsLocalPresets.Select(CreateEntityConfigFromDefault), Formatting.Indented);

    public static EntityConfig CreateEntityConfigFromDefault(DefaultConfig preset) =>
        new(preset.Key, preset.EntityFabric.GetEntityType(), JsonConvert.SerializeObject(preset.EntityFabric, Formatting.Indented));

    static Dictionary<string, IEntityFabric> GetLocalFabrics(EntityPresets presets) =>
        presets.entityFabricsLocalPresets.ToDictionary(p => p.Key, p => p.EntityFabric);
}
