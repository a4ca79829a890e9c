using static Meta.NewYearEvents.SeaBattleBoard;

namespace Meta.NewYearEvents;

/// <summary>The count of ducks has changed.</summary>
public readonly record struct OnResourceCountChanged;

/// <summary>The Bathtub Battle: boats and ducks lie under the foam, and each shot clears some of it. This file keeps the board.</summary>
public sealed partial class SeaBattleModule(
    SeaBattleState state, SeaBattleConfig config, GameResourcesModule resources, RewardSaveModule rolls, RewardsApplier applier,
    ChristmasModule christmas, LocalMailModule mailbox, DefinitionsProvider definitions, ITimeProvider time, SavesManager saves,
    RandomStreams streams, Scope account) : MetaModuleBase<SeaBattleState>(state), IStart
{
    readonly Random random = streams["SeaBattle"];
    SeaBattleBoard? board;

    public SeaBattleConfig SeaBattleConfig => config;

    /// <summary>The current board. Lays one out if there is none.</summary>
    public SeaBattleBoard GetField() => board ??= LayOut();

    public bool WasCellOpened(FieldCell cell) => cell.IsWithin(FIELD_SIDE) && State.seaField[cell.Index(FIELD_SIDE)];
    public FigureData? GetFigureData(int index) => State.figureDatalist.ElementAtOrDefault(index);
    public ResourceData? GetResourceData(int index) => State.resourceList.ElementAtOrDefault(index);
    public bool CanClaimFigure(int index) => GetFigureData(index) is { wasClaimed: false } && GetField().Figures[index].All(WasCellOpened);
    public int GetRemainCount() =>
        State.figureDatalist.Count(boat => !boat.wasClaimed) + State.resourceList.Count(duck => !duck.wasClaimed);

    /// <summary>Returns the cells that the shot opened. One that would open none costs nothing.</summary>
    public List<FieldCell> Shoot(SeaBattleBooster booster, FieldCell tapped)
    {
        var ducks = GetField().Resources;
        List<FieldCell> cells =
            [.. booster.GetFigureCoords(tapped).Distinct().Where(cell => cell.IsWithin(FIELD_SIDE) && !WasCellOpened(cell))];
        using var step = saves.InOneStep();
        if (cells.Count == 0 || !resources.TrySpend(booster.resource.Id, 1)) return [];
        foreach (var cell in cells)
        {
            MarkCellWasOpened(cell);
            if (ducks.IndexOf(cell) is >= 0 and var duck) ClaimResource(duck);
        }
        return cells;
    }

    /// <summary>Gives the rewards of a boat that lies open. False: some of its cells are closed, or it was claimed before.</summary>
    public bool ClaimFigure(int index)
    {
        if (!CanClaimFigure(index)) return false;
        using var step = saves.InOneStep();
        applier.Grant(TakeCargo(index), RewardSource.SeaBattle);
        return true;
    }

    /// <summary>Gives the board up. The ducks that were found are kept.</summary>
    public void ClearField()
    {
        State.seaField = [.. new bool[FIELD_SIDE * FIELD_SIDE]];
        State.figureDatalist.Clear();
        State.resourceList.Clear();
        State.presetNumber = -1;
        board = null;
        State.SetChanged();
    }

    void IStart.Start()
    {
        christmas.OnDataCleared += ClearData;
        if (config.Presets.ElementAtOrDefault(State.presetNumber) is { } preset) board = new(preset);
        bool fits = State.seaField.Count == FIELD_SIDE * FIELD_SIDE
            && State.figureDatalist.Count == (board?.Figures.Count ?? 0)
            && State.resourceList.Count == (board?.Resources.Count ?? 0);
        if (!fits) ClearField();
    }

    SeaBattleBoard LayOut()
    {
        ClearField();
        State.presetNumber = random.Next(config.Presets.Length);
        var newBoard = new SeaBattleBoard(config.Presets[State.presetNumber]);
        int colors = Enum.GetValues<FigureColor>().Length;
        State.figureDatalist.AddRange(newBoard.Figures.Select(_ => new FigureData { figureColor = (FigureColor)random.Next(1, colors) }));
        State.resourceList.AddRange(newBoard.Resources.Select(_ => new ResourceData()));
        return newBoard;
    }

    void MarkCellWasOpened(FieldCell cell)
    {
        resources.Add(config.RewardForOpen);
        State.seaField[cell.Index(FIELD_SIDE)] = true;
        State.SetChanged();
    }

    /// <summary>Marks a boat as claimed, and returns what it held, without giving it.</summary>
    List<ResourceRewardData> TakeCargo(int index)
    {
        State.figureDatalist[index].wasClaimed = true;
        State.SetChanged();
        var settings = config.RewardsData.FirstOrDefault(data => data.ElementsCount == GetField().Figures[index].Count)?.Rewards ?? [];
        return rolls.GetRewards(config, settings, RewardSource.SeaBattle);
    }

    void ClaimResource(int index)
    {
        State.resourceList[index].wasClaimed = true;
        SetResourceCount(State.resourceCount + 1);
    }
}
