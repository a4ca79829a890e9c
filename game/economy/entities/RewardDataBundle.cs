using Newtonsoft.Json;

namespace Data.Entities;

/// <summary>A reward that names its resource by id, so that a remote value can contain it.</summary>
public sealed record RewardDataDTO([property: Names<GameResourceBase>] string ResourceId, int Count, Grade Grade = Grade.Common);

public sealed record RewardDataBundle(IReadOnlyList<RewardDataDTO> Datas);

public sealed class RewardDataBundleFactory : IEntityFabric
{
    public const string TypeName = "RewardDataBundle";

    [JsonProperty("_datas", Required = Required.Always)] public required IReadOnlyList<RewardDataDTO> Datas { get; init; }

    public object Create(EntitiesConfig config) => new RewardDataBundle([.. Datas]);
    public string GetEntityType() => TypeName;
}
