/*
 * Draws weighted random properties for extra items and keeps them by item guid, together with the
 * grade they were drawn for. GetPropertyData reuses a stored draw while the grade matches;
 * otherwise it replaces the entry with a new one from GenerateProperties. Resolve then looks the
 * stored places up in the config, so a change to a property there also reaches items drawn
 * earlier.
 */
namespace Meta.RandomStats;

/// <summary>`PropertyIndex`: its place among the properties of the item's grade.</summary>
public sealed record PropertyData(int PropertyIndex, [property: Within(1, 1000)] int StackCount);

public sealed class RandomStatGradeData
{
    public Grade Grade { get; set; }
    public List<PropertyData> Data { get; set; } = [];
}

public sealed class ExtraItemsRandomStatsState : StateBase
{
    public Dictionary<Guid, RandomStatGradeData> Data { get; set; } = [];
}

/// <summary>The properties of each extra item: drawn when they are first asked for, and the same from then on.</summary>
public sealed class ExtraItemsRandomStatsModule(ExtraItemsRandomStatsState state, EquipmentModule equipment, RandomStreams streams, Log log)
    : MetaModuleBase<ExtraItemsRandomStatsState>(state), IStart
{
    /// <summary>
    /// Each draw moves this stream on, even one that the caller does not store, and so changes what
    /// later draws give.
    /// </summary>
    readonly Random random = streams["ExtraItemStats"];

    /// <summary>Forgets what was taken apart.</summary>
    void IStart.Start()
    {
        // ToArray copies the keys first, because the loop removes from the same dictionary.
        foreach (var gone in State.Data.Keys.Where(guid => equipment.Find(guid) == null).ToArray())
        {
            State.Data.Remove(gone);
            State.SetChanged();
        }
    }

    public IEnumerable<(BoosterEffectData Booster, int Stacks)> GetOrCreateRandomStatData(Guid guid, Grade grade, ExtraItemObject item) =>
        GetPropertyData(guid, grade, item).SelectMany(own => own.Property.Boosters.Select(booster => (booster, own.Stacks)));

    /// <summary>In the order of the draw: the guaranteed one first.</summary>
    public IEnumerable<(RandomProperty Property, int Stacks)> GetPropertyData(Guid guid, Grade grade, ExtraItemObject item)
    {
        // A new grade discards the old draw, since the places count within the list of one grade.
        // An empty draw is stored too and is not tried again at that grade.
        if (!State.Data.TryGetValue(guid, out var stored) || stored.Grade != grade)
        {
            State.Data[guid] = stored = new() { Grade = grade, Data = GenerateProperties(grade, item) };
            State.SetChanged();
        }
        return Resolve(stored.Data, grade, item);
    }

    /// <summary>A place that the table no longer has is left out.</summary>
    public static IEnumerable<(RandomProperty Property, int Stacks)> Resolve(List<PropertyData> drawn, Grade grade, ExtraItemObject item)
    {
        foreach (var data in drawn)
            if (item.StatsAt(grade)?.Properties.ElementAtOrDefault(data.PropertyIndex) is { } property)
                yield return (property, data.StackCount);
    }

    /// <summary>Draws, and stores nothing.</summary>
    public List<PropertyData> GenerateProperties(Grade grade, ExtraItemObject item)
    {
        List<PropertyData> drawn = [];
        if (item.StatsAt(grade) is not { } stats)
        {
            log.Warn(item.Set?.RandomStats == null
                ? $"Random stats is null for {item.Id}:{grade}" : $"Data for grade {grade} in Set {item.Set.Id} is null");
            return drawn;
        }
        var guaranteed = stats.Properties.FindAll(property => property.InGuaranteedList);
        var others = stats.Properties.FindAll(property => !property.InGuaranteedList);
        // With guaranteed properties in the table, a PropertiesCount of 3 takes one of them and
        // two others. Picks are not removed, so a property can come twice, each time with its own
        // stacks. The place stored is the one in the full list, which Resolve reads, not in the
        // filtered list.
        for (int i = 0; i < stats.PropertiesCount; i++)
            if ((i == 0 && guaranteed.Count > 0 ? guaranteed : others).RandomElementByWeight(random) is { } picked)
                drawn.Add(new(stats.Properties.IndexOf(picked), picked.DrawStacks(random)));
        return drawn;
    }
}
