namespace UI;

/// <summary>
/// Rewards in a well, items before resources. They arrive one after the other; when there are many they are smaller, and then scroll.
/// It is as high as its rows.
/// </summary>
public class RewardsGridView : Box
{
    const float Gap = 14, Padding = 16;

    readonly Scroll scroll;
    readonly Element rows;
    readonly Text noRewardsText;
    readonly int fewestColumns, mostRows;
    readonly float innerWidth;

    /// <summary>`emptyKey`: what it says while there is nothing.</summary>
    public RewardsGridView(int columns, int mostRows, float width = 892, string? emptyKey = null) : base(Skin.Well)
    {
        fewestColumns = columns;
        this.mostRows = mostRows;
        innerWidth = width - 2 * Padding;
        this.Wide(width).With(
            scroll = new Scroll().Fill().Pad(Padding).Column(align: Top).With(rows = Column(Gap)),
            noRewardsText = Body(emptyKey).Wide(innerWidth));
        Clear();
        noRewardsText.Active = false;       // it appears only after the owner has set the contents
    }

    /// <summary>The first row lies at the bottom.</summary>
    public bool IsReverse { get; init; }

    /// <summary>The most rows of the smaller cells, where more of them fit than `mostRows`.</summary>
    public int MostSmallRows { get; init; }

    public bool Scrollable { get => scroll.Movable; init => scroll.Movable = value; }

    public IReadOnlyList<ResourceItemView> Cells { get; private set; } = [];

    /// <summary>`animate` false: for a list that is written again while it is looked at.</summary>
    public void UpdateContents(IEnumerable<IRewardCellData> rewards, bool animate = true)
    {
        rows.DestroyAllChild();
        var sorted = rewards.OrderBy(reward => reward.Resource is not IUnStackableItem).ToArray();
        var (columns, most) = sorted.Length > fewestColumns * mostRows
            ? (fewestColumns + 1, Math.Max(mostRows, MostSmallRows))
            : (fewestColumns, mostRows);
        float step = (innerWidth + Gap) / columns;
        var cells = Array.ConvertAll(sorted, reward => MakeCell(reward, step - Gap));
        var chunks = cells.Chunk(columns);
        foreach (var chunk in IsReverse ? chunks.Reverse() : chunks) rows.Add(Row(Gap).With(chunk));
        Cells = cells;

        noRewardsText.Active = cells.Length == 0;
        // A part of the next row peeps out, to show that there is more.
        Height = Math.Clamp(MathF.Ceiling((float)cells.Length / columns), 1, most + 0.35f) * step - Gap + 2 * Padding;
        if (animate) this.PopInTurn(cells).Delay(0.25f);
    }

    public void Clear() => UpdateContents([], animate: false);

    /// <summary>The cell of that resource, if there is one, counts up by so much.</summary>
    public void AnimateBonus(GameResourceBase resource, int count)
    {
        if (Cells.FirstOrDefault(cell => cell.Data!.Resource == resource) is not { Data: { } shown } cell) return;
        cell.Punch(0.2f, 0.5f);
        cell.Animate(0.45f, t => cell.Setup(shown, overrideCount: (shown.Count + (int)(count * t)).Prettify()));
    }

    protected virtual ResourceItemView MakeCell(IRewardCellData reward, float size) => new ResourceItemView(size).Setup(reward);
}
