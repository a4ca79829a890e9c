using IronwakeServerShared.Services;

namespace Meta.Mail;

/// <summary>
/// Turns the lines of a letter, code or prize into rewards. They may come from anywhere, so one that makes no sense is left out.
/// </summary>
public static class GiftLines
{
    /// <summary>A limit, because each item is an object of its own in the save and a cell in a window.</summary>
    const int MostItems = 500;

    /// <summary>Null when the game has no such resource or grade, or the count is below 1.</summary>
    public static ResourceRewardData? AsReward(this ItemData? line, DefinitionsProvider definitions)
    {
        if (line is not { id: { } id, count: > 0 } || GradeOf(line) is not { } grade) return null;
        definitions.Get<ItemsMigrationMap>().TryMigrateID(ref id);
        return definitions.TryGet<GameResourceBase>(id) is { } resource ? new(resource, line.count, grade) : null;
    }

    /// <summary>Items come first, one by one; then one sum for each other resource, with the grade of its first line.</summary>
    public static List<ResourceRewardData> AsRewards(this IEnumerable<ItemData?>? lines, DefinitionsProvider definitions, Log log)
    {
        List<ResourceRewardData> items = [], sums = [];
        foreach (var line in lines ?? [])
        {
            if (line.AsReward(definitions) is not { } reward) Complain(line, definitions, log);
            else if (reward.resource is IUnStackableItem)
                items.AddRange(Enumerable.Range(0, Math.Min(reward.resCount, MostItems - items.Count))
                    .Select(_ => new ResourceRewardData(reward, count: 1)));
            else if (sums.FindIndex(sum => sum.resource == reward.resource) is >= 0 and var at)
                sums[at] = new(sums[at], int.CreateSaturating((long)sums[at].resCount + reward.resCount));
            else sums.Add(reward);
        }
        return [.. items, .. sums];
    }

    static Grade? GradeOf(ItemData line) => Enum.TryParse<Grade>(line.grade, out var grade) && Enum.IsDefined(grade) ? grade : null;

    static void Complain(ItemData? line, DefinitionsProvider definitions, Log log)
    {
        if (line is not { count: > 0 }) return;
        log.Warn(definitions.TryGet<GameResourceBase>(line.id ?? "") == null
            ? $"{line.id.OneLine(80)} can not be found by IDefinitionById!"
            : $"{line.grade.OneLine(80)} can not be converted to Grade!");
    }
}
