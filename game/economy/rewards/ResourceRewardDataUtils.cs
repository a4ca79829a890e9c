/*
 * Adds rewards to lists in three forms: drawable rewards, cells for display and records of a save.
 * The AddRewards overloads feed their rewards singly to AddReward, which hands Merge a test for an
 * equal entry and a way to build the sum. GetRewardForSave and GetRewardFromSave convert between a
 * reward and its record, and only resource id, grade and count survive that trip.
 */
namespace Data.GameResources;

/// <summary>A reward as it lies in a save.</summary>
public sealed record ResourceRewardDataForSave(string resourceDefId, Grade grade, int resCount);

/// <summary>Adds rewards to lists. Amounts of the same resource become one sum, which moves to the end. Items always stay apart.</summary>
public static class ResourceRewardDataUtils
{
    /// <summary>
    /// Entries that differ in weight stay separate. The sum is a copy of the match, so it keeps
    /// that one's weight and Guid.
    /// </summary>
    public static void AddReward(this List<ResourceRewardData> rewards, ResourceRewardData? other)
    {
        if (other is null) return;
        Merge(rewards, other, other.resource, r => (r.resource, r.grade, r.weight) == (other.resource, other.grade, other.weight),
            match => new(match, match.resCount + other.resCount));
    }

    public static void AddReward(this List<IRewardCellData> rewards, IRewardCellData? other)
    {
        if (other == null) return;
        // Summing would replace the hidden cell with a plain reward that shows the resource's own
        // icon.
        if (other is HiddenRewardData)
        {
            rewards.Add(other);
            return;
        }
        Merge(rewards, other, other.Resource,
            r => r is not HiddenRewardData && (r.Resource, r.Guid, r.Grade) == (other.Resource, other.Guid, other.Grade),
            match => new ResourceRewardData(match.Resource, match.Count + other.Count, match.Grade));
    }

    public static void AddReward(
        this List<ResourceRewardDataForSave> rewards, ResourceRewardDataForSave? other, DefinitionsProvider definitions)
    {
        if (other == null) return;
        // The definition only tells items from amounts. An unknown id gives null, and its records
        // are still summed.
        Merge(rewards, other, definitions.TryGet<GameResourceBase>(other.resourceDefId),
            r => (r.resourceDefId, r.grade) == (other.resourceDefId, other.grade),
            match => match with { resCount = match.resCount + other.resCount });
    }

    /// <summary>
    /// Null adds nothing. `others` must not be `rewards` itself, which changes during the loop.
    /// </summary>
    public static void AddRewards(this List<ResourceRewardData> rewards, IEnumerable<ResourceRewardData>? others)
    {
        foreach (var other in others ?? []) rewards.AddReward(other);
    }

    public static void AddRewards(this List<IRewardCellData> rewards, IEnumerable<IRewardCellData>? others)
    {
        foreach (var other in others ?? []) rewards.AddReward(other);
    }

    public static void AddRewards(
        this List<ResourceRewardDataForSave> rewards, IEnumerable<ResourceRewardDataForSave>? others, DefinitionsProvider definitions)
    {
        foreach (var other in others ?? []) rewards.AddReward(other, definitions);
    }

    public static ResourceRewardDataForSave GetRewardForSave(this ResourceRewardData reward) =>
        new(reward.Id, reward.grade, reward.resCount);

    /// <summary>Null when the game no longer has that resource.</summary>
    public static ResourceRewardData? GetRewardFromSave(this ResourceRewardDataForSave saved, DefinitionsProvider definitions)
    {
        // The migration may replace the id, so it works on a local and leaves the record as it
        // was.
        string id = saved.resourceDefId;
        definitions.Get<ItemsMigrationMap>().TryMigrateID(ref id);
        return definitions.TryGet<GameResourceBase>(id) is { } resource ? new(resource, saved.resCount, saved.grade) : null;
    }

    static void Merge<T>(List<T> rewards, T other, GameResourceBase? resource, Predicate<T> matches, Func<T, T> sum)
    {
        int at = resource is IUnStackableItem ? -1 : rewards.FindIndex(matches);
        // The sum is appended before the match is removed, so `at` still points to the match: A 5,
        // B 2 plus A 3 becomes B 2, A 8.
        rewards.Add(at < 0 ? other : sum(rewards[at]));
        if (at >= 0) rewards.RemoveAt(at);
    }
}
