namespace Data.Entities;

/// <summary>For presets only: no remote value can name it.</summary>
public sealed class RewardDataDTOFactory : IEntityFabric
{
    [Names<GameResourceBase>] public required string resourceId { get; init; }
    public int count { get; init; } = 1;
    public Grade grade { get; init; }

    public object Create(EntitiesConfig config) => new RewardDataDTO(resourceId, count, grade);
    public string GetEntityType() => typeof(RewardDataDTO).FullName!;
}
