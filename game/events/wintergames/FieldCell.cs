namespace Meta.NewYearEvents;

/// <summary>A cell of a winter game's field: column and row, from the upper left.</summary>
public readonly record struct FieldCell(int X, int Y)
{
    public static IEnumerable<FieldCell> InScanOrder(int side) =>
        Enumerable.Range(0, side * side).Select(i => new FieldCell(i % side, i / side));

    public bool IsWithin(int side) => X >= 0 && Y >= 0 && X < side && Y < side;
    public int Index(int side) => X + side * Y;

    /// <summary>
    /// This cell and all that are joined to it by their sides, as far as they belong. Empty if it does not belong itself.
    /// </summary>
    public HashSet<FieldCell> Group(int side, Func<FieldCell, bool> belongs)
    {
        HashSet<FieldCell> group = [];
        Queue<FieldCell> waiting = new([this]);
        while (waiting.TryDequeue(out var cell))
        {
            if (!cell.IsWithin(side) || !belongs(cell) || !group.Add(cell)) continue;
            waiting.Enqueue(cell with { X = cell.X + 1 });
            waiting.Enqueue(cell with { X = cell.X - 1 });
            waiting.Enqueue(cell with { Y = cell.Y + 1 });
            waiting.Enqueue(cell with { Y = cell.Y - 1 });
        }
        return group;
    }
}
