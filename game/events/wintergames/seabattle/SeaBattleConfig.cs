namespace Meta.NewYearEvents;

/// <summary>A kind of shot: one of its resource opens a pattern of cells.</summary>
public sealed class SeaBattleBooster
{
    public required ChristmasBoosterResource resource { get; init; }
    public required IReadOnlyList<Vector2> figure { get; init; }

    /// <summary>False: along that axis the pattern lies where it is written, wherever the player taps.</summary>
    public bool withCoordXOffset { get; init; } = true;
    public bool withCoordYOffset { get; init; } = true;

    public IEnumerable<FieldCell> GetFigureCoords(FieldCell tapped) => figure.Select(offset =>
        new FieldCell((int)offset.X + (withCoordXOffset ? tapped.X : 0), (int)offset.Y + (withCoordYOffset ? tapped.Y : 0)));
}

public sealed class SeaBattleConfig : Definition, IDefinitionSingle, IWithRewards
{
    /// <summary>What a boat of so many cells gives.</summary>
    public sealed class RewardData
    {
        public required int ElementsCount { get; init; }
        public required IReadOnlyList<RewardSetting> Rewards { get; init; }
    }

    /// <summary>Given for each cell that is opened, and never scaled.</summary>
    public required ResourceRewardData RewardForOpen { get; init; }
    public required int RequiredCountToBuy { get; init; }
    public required ResourceRewardData RewardForBuy { get; init; }
    public required IReadOnlyList<SeaBattleBooster> Boosters { get; init; }

    /// <summary>One for each booster.</summary>
    public required IReadOnlyList<ByRealShopData> BoosterOffers { get; init; }

    /// <summary>Rows of cells: 0 water, 1 boat, 2 duck. Saves know a preset by its place, so add new ones at the end.</summary>
    public required int[][][] Presets { get; init; }
    public required LocalMailItem LocalMailItemTemplate { get; init; }
    public required IReadOnlyList<RewardData> RewardsData { get; init; }

    public string SOId => Id;
    public IReadOnlyList<IReadOnlyList<IRewardSetting>> AllRewards => field ??= [.. RewardsData.Select(data => data.Rewards)];

    /// <summary>They lie under the foam until they are won.</summary>
    public bool HidesRewards => true;

    protected override void Check(Action<string> fault)
    {
        const int side = SeaBattleBoard.FIELD_SIDE;
        if (RequiredCountToBuy < 1) fault("the main reward must ask for something");
        if (Boosters.Count == 0 || Boosters.Count != BoosterOffers.Count) fault("there must be boosters, and an offer for each");
        if (Presets.Length == 0) fault("there is no preset");
        if (Presets.Any(rows => rows.Length != side || rows.Any(row => row.Length != side))) fault($"a preset must be {side} by {side}");
        else foreach (var boat in Presets.SelectMany(rows => new SeaBattleBoard(rows).Figures)) CheckBoat(boat, fault);
    }

    void CheckBoat(HashSet<FieldCell> boat, Action<string> fault)
    {
        if (!RewardsData.Any(data => data.ElementsCount == boat.Count)) fault($"a boat of {boat.Count} cells gives nothing");
        if (boat.Select(cell => cell.X).Distinct().Count() * boat.Select(cell => cell.Y).Distinct().Count() != boat.Count)
            fault($"a boat of {boat.Count} cells has a bend, and is drawn without");
    }
}
