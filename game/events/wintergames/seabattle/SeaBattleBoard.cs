/*
 * Reads the rows of a preset once and sorts their cells into boats and ducks. The scan order fixes
 * each index, and the module's saved lists are filled in that same order, so another order here
 * would attach saved claims to the wrong boats.
 */
namespace Meta.NewYearEvents;

public enum FieldType { UnExist = 0, Empty = 1, Filled = 2, Resource = 3 }

/// <summary>What a preset hides. Saves know its boats and ducks by their places in these lists.</summary>
public sealed class SeaBattleBoard
{
    public const int FIELD_SIDE = 8;

    readonly int[][] rows;

    public SeaBattleBoard(int[][] rows)
    {
        this.rows = rows;
        foreach (var cell in FieldCell.InScanOrder(FIELD_SIDE))
        {
            // A boat is added whole at its first cell; FigureAt keeps its later cells from adding
            // it again.
            if (GetFieldType(cell) == FieldType.Resource) Resources.Add(cell);
            else if (IsFilled(cell) && FigureAt(cell) < 0) Figures.Add(cell.Group(FIELD_SIDE, IsFilled));
        }
    }

    public List<HashSet<FieldCell>> Figures { get; } = [];
    public List<FieldCell> Resources { get; } = [];

    /// <summary>-1 where there is none.</summary>
    public int FigureAt(FieldCell cell) => Figures.FindIndex(figure => figure.Contains(cell));

    public FieldType GetFieldType(FieldCell cell) => !cell.IsWithin(FIELD_SIDE) ? FieldType.UnExist : rows[cell.Y][cell.X] switch
    {
        > 1 => FieldType.Resource,
        1 => FieldType.Filled,
        _ => FieldType.Empty,
    };

    bool IsFilled(FieldCell cell) => GetFieldType(cell) == FieldType.Filled;
}
