using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Data.GameResources;

/// <summary>An amount of something, or that many items of one grade.</summary>
public class ResourceRewardDataWithoutWeight : IRewardCellData, IAudited
{
    public required GameResourceBase resource { get; init; }
    public Grade grade { get; init; }
    public int resCount { get; init; } = 1;

    [JsonIgnore] public Guid Guid { get; set; }
    [JsonIgnore] public bool IsGuaranteed { get; init; }

    public string Id => resource.Id;
    public Grade Grade => grade;
    public string Icon => resource.Icon;
    public int Count => resCount;
    public string Text => "x" + resCount.Prettify();
    public GameResourceBase Resource => resource;
    public ITooltipDataList TooltipDataList => resource;
    public string RewardType => resource.ResourceType;

    public string InactiveIcon(Log log) => resource.InactiveIcon(log);

    void IAudited.Audit(Action<string> fault)
    {
        if (resCount < 1) fault($"nobody can be given {resCount} of {resource}");
    }
}

/// <summary>A reward that can be drawn by weight. Two are equal when they give the same, whatever their weights.</summary>
public sealed class ResourceRewardData() : ResourceRewardDataWithoutWeight, IRandomByWeight
{
    [SetsRequiredMembers]
    public ResourceRewardData(GameResourceBase resource, int count, Grade grade = Grade.Common) : this(resource, count, 0, grade) { }

    [SetsRequiredMembers]
    public ResourceRewardData(GameResourceBase resource, int count, Guid guid, Grade grade) : this(resource, count, grade) => Guid = guid;

    [SetsRequiredMembers]
    public ResourceRewardData(GameResourceBase resource, int count, int weight, Grade grade) : this()
    {
        this.resource = resource;
        resCount = count;
        this.weight = weight;
        this.grade = grade;
    }

    /// <summary>A copy. A count or a weight of 0 keeps the source's.</summary>
    [SetsRequiredMembers]
    public ResourceRewardData(ResourceRewardData source, int count = 0, int weight = 0)
        : this(source.resource, count == 0 ? source.resCount : count, weight == 0 ? source.weight : weight, source.grade) =>
            Guid = source.Guid;

    [SetsRequiredMembers]
    public ResourceRewardData(ResourceRewardData source, Grade grade) : this(source) => this.grade = grade;

    [SetsRequiredMembers]
    public ResourceRewardData(ResourceRewardData source, Guid guid) : this(source) => Guid = guid;

    /// <summary>One piece of the resource with that id. If there is none, `resource` is null and the count is 0: drop it.</summary>
    [SetsRequiredMembers]
    public ResourceRewardData(DefinitionsProvider definitions, string id, Grade grade) : this(definitions.TryGet<GameResourceBase>(id)!, 0)
    {
        if (resource != null)
        {
            resCount = 1;
            this.grade = grade;
        }
    }

    /// <summary>Its chance against the others of its list.</summary>
    public int weight { get; init; } = 1;

    int IRandomByWeight.Weight => weight;

    /// <summary>A copy with the count multiplied and rounded down. A count like 29 then becomes 30.</summary>
    public ResourceRewardData Scaled(float multiplier) => new(this) { resCount = ((int)(resCount * multiplier)).RoundFromX9() };

    public static ResourceRewardData operator *(ResourceRewardData reward, int times) =>
        new(reward) { resCount = int.CreateSaturating((long)reward.resCount * times) };
    public static bool operator ==(ResourceRewardData? a, ResourceRewardData? b) => Equals(a, b);
    public static bool operator !=(ResourceRewardData? a, ResourceRewardData? b) => !Equals(a, b);

    public override bool Equals(object? obj) =>
        obj is ResourceRewardData other && (resource, resCount, grade) == (other.resource, other.resCount, other.grade);
    public override int GetHashCode() => HashCode.Combine(resource, resCount, grade);
    public override string ToString() => $"Resource '{Id}': weight {weight}, grade {grade}, count {resCount}";
}
