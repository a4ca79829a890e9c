namespace UI.Inventory;

/// <summary>A window in which items are picked from a grid: it says what state each of them is in.</summary>
public interface IElementStateDefinable
{
    ElementState GetElementState(ResourceData item);
}

/// <summary>Fills the grid of such a window.</summary>
public static class GameResourcesMergeGrid
{
    /// <summary>`orderByState`: within one state the items keep their order.</summary>
    public static void UpdateContents<TCell>(
        this ListView<(ResourceData, ElementState), TCell> grid,
        IEnumerable<ResourceData> items, IElementStateDefinable states, bool orderByState)
        where TCell : Element, IShows<(ResourceData, ElementState)>, new()
    {
        var cells = items.Select(item => (Item: item, State: states.GetElementState(item)));
        grid.Show([.. orderByState ? cells.OrderBy(cell => cell.State) : cells]);
    }
}
