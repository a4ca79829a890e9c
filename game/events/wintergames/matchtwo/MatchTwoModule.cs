namespace Meta.NewYearEvents;

/// <summary>The field, the points or the player's snowballs may have changed. `WithFullRegen`: the whole field is new.</summary>
public readonly record struct OnMatchTwoUpdatedWithFullRegen(bool WithFullRegen);

/// <summary>A group is about to go; its cells still hold their kind.</summary>
public readonly record struct OnSnowClaimed(IReadOnlySet<FieldCell> Group);

/// <summary>Where each piece that fell has come to lie, by its old cell.</summary>
public readonly record struct OnSnowFalling(IReadOnlyDictionary<FieldCell, FieldCell> Moves);

public sealed class MatchTwoState : StateBase
{
    /// <summary>Row by row, from the top.</summary>
    public List<SnowType> snowField { get; set; } = [];
    public Dictionary<SnowType, int> snowCount { get; set; } = [];
    public bool wasPoiShown { get; set; }
}

/// <summary>
/// Snowball Pairs: a tap takes a group of equal pieces, those above fall, and nothing is filled up. This file keeps the field.
/// </summary>
public sealed partial class MatchTwoModule(
    MatchTwoState state, MatchTwoConfig config, GameResourcesModule resources, ChristmasModule christmas, RewardsApplier applier,
    LocalMailModule mailbox, ITimeProvider time, SavesManager saves, RandomStreams streams, Scope account)
    : MetaModuleBase<MatchTwoState>(state), IStart
{
    public const int FIELD_SIDE = 6;

    const int SmallestGroup = 2;

    readonly Random random = streams["MatchTwo"];

    public bool CanGenerateSnowField => resources.Has(config.PriceForRefill);

    /// <summary>Some tap would still take a group.</summary>
    public bool HasPair
    {
        get
        {
            for (int i = 0; i < FIELD_SIDE * FIELD_SIDE; i++)
            {
                int x = i % FIELD_SIDE;
                int y = i / FIELD_SIDE;
                if (KindAt(new(x, y)) is not SnowType.None and var kind && (KindAt(new(x + 1, y)) == kind || KindAt(new(x, y + 1)) == kind))
                    return true;
            }
            return false;
        }
    }

    public static bool ValidateCoordinates(FieldCell cell) => cell.IsWithin(FIELD_SIDE);

    public static HashSet<FieldCell> GetSnowChain(IReadOnlyList<SnowType> field, FieldCell start) =>
        start.Group(FIELD_SIDE, cell => field[cell.Index(FIELD_SIDE)] is not SnowType.None and var kind
            && kind == field[start.Index(FIELD_SIDE)]);

    public (IPriceElement Price, int Owned) GetGeneratePriceData() => (config.PriceForRefill, resources.Count(config.PriceForRefill.Res));
    public Snow? GetSnowData(FieldCell cell) => GetSnowData(KindAt(cell));

    /// <summary>The largest group; of several that are equally large, the one that reaches furthest down.</summary>
    public HashSet<FieldCell> GetBiggestSnowChain()
    {
        HashSet<FieldCell> best = [];
        foreach (var cell in FieldCell.InScanOrder(FIELD_SIDE))
            if (!best.Contains(cell) && GetSnowChain(State.snowField, cell) is var group && group.Count >= best.Count) best = group;
        return best;
    }

    /// <summary>Pays for a new field, and pours it. What is left of the old one scores nothing.</summary>
    public void GenerateSnowField()
    {
        using var step = saves.InOneStep();
        if (!resources.TrySpend(config.PriceForRefill, nameof(RewardSource.MatchTwo))) return;
        foreach (var cell in FieldCell.InScanOrder(FIELD_SIDE)) Put(cell, config.Snows.RandomElementByWeight(random)!.SnowType);
        account.Publish(new OnMatchTwoUpdatedWithFullRegen(true));
    }

    /// <summary>Takes the group that the player has tapped. False: there is none.</summary>
    public bool ClearSnowChain(FieldCell tapped)
    {
        var group = GetSnowChain(State.snowField, tapped);
        if (group.Count < SmallestGroup) return false;
        using var step = saves.InOneStep();
        var kind = KindAt(tapped);
        State.snowCount[kind] = GetSnowCount(kind) + config.GetPointsForMergeCount(group.Count);
        account.Publish(new OnSnowClaimed(group));
        foreach (var cell in group) Put(cell, SnowType.None);
        account.Publish(new OnSnowFalling(MakeSnowFall()));
        return true;
    }

    public void NotifyMatchTwoUpdated() => account.Publish(new OnMatchTwoUpdatedWithFullRegen(false));

    void IStart.Start()
    {
        if (State.snowField.Count != FIELD_SIDE * FIELD_SIDE || !State.snowField.All(Enum.IsDefined)) ClearField();
        christmas.OnDataCleared += ClearData;
        account.Listen<GameResourceCountChanged>(Handle);
    }

    void ClearField()
    {
        State.snowField = [.. Enumerable.Repeat(SnowType.None, FIELD_SIDE * FIELD_SIDE)];
        State.SetChanged();
    }

    /// <summary>From the bottom up, so that all below a piece has settled when its turn comes.</summary>
    Dictionary<FieldCell, FieldCell> MakeSnowFall()
    {
        Dictionary<FieldCell, FieldCell> moves = [];
        foreach (var cell in FieldCell.InScanOrder(FIELD_SIDE).Reverse())
            if (TrySnowCellFall(cell, out var landing)) moves[cell] = landing;
        return moves;
    }

    bool TrySnowCellFall(FieldCell cell, out FieldCell landing)
    {
        landing = cell;
        if (KindAt(cell) == SnowType.None) return false;
        while (landing.Y + 1 < FIELD_SIDE && KindAt(landing with { Y = landing.Y + 1 }) == SnowType.None)
            landing = landing with { Y = landing.Y + 1 };
        if (landing == cell) return false;
        Put(landing, KindAt(cell));
        Put(cell, SnowType.None);
        return true;
    }

    SnowType KindAt(FieldCell cell) => ValidateCoordinates(cell) ? State.snowField[cell.Index(FIELD_SIDE)] : SnowType.None;

    void Put(FieldCell cell, SnowType kind)
    {
        State.snowField[cell.Index(FIELD_SIDE)] = kind;
        State.SetChanged();
    }
}
