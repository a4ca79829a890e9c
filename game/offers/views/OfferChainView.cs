namespace UI.Offers;

public enum ChainLinkState { Claimed, Next, Locked }

/// <summary>One offer of a chain, as it is shown. It is free unless it has shop data or an advertisement's placement.</summary>
public sealed record ChainLink(IReadOnlyList<IRewardCellData> Rewards, ChainLinkState State)
{
    public ByRealShopData? ShopData { get; init; }
    public string? AdPlacement { get; init; }
    /// <summary>Takes a link that is not bought. After an advertisement it runs even if the window has gone.</summary>
    public Action? Claim { get; init; }
}

/// <summary>
/// Offers that are taken one after the other, on a path that winds down through rows of two. It takes the room that is left.
/// </summary>
public sealed class OfferChainView : Box
{
    readonly Scroll scroller = new();
    readonly List<OfferChainRow> rows = [];
    int nextRow;

    public OfferChainView() : base(Skin.Well) => this.Size(Full, Full).With(scroller.Fill(4).Pad(20).Column(align: Top));

    public void Show(IReadOnlyList<ChainLink> links)
    {
        int count = (links.Count + 1) / 2;
        while (rows.Count < count) rows.Add(scroller.Add(new OfferChainRow(isRight: rows.Count % 2 == 0)));
        foreach (var (i, row) in rows.Index())
        {
            row.Active = i < count;
            if (row.Active) row.Setup(links[2 * i], links.ElementAtOrDefault(2 * i + 1), isLast: i == count - 1);
        }
        nextRow = links.Index().FirstOrDefault(link => link.Item.State == ChainLinkState.Next).Index / 2;
    }

    /// <summary>To the top when all are taken.</summary>
    public void ScrollToUnClaimed(float seconds = 0)
    {
        if (nextRow < rows.Count) scroller.ScrollTo(rows[nextRow], seconds);
    }
}

/// <summary>Two links with the arrow between them, and below the second the arrow to the next row.</summary>
sealed class OfferChainRow : Element
{
    const float ArrowSize = 64;

    readonly OfferChainCell first = new(), second = new();
    readonly Picture arrowAcross, arrowDown;

    public OfferChainRow(bool isRight) => this.Size(Full, OfferChainCell.CellHeight + ArrowSize).With(
        first.At(isRight ? TopLeft : TopRight),
        second.At(isRight ? TopRight : TopLeft),
        arrowAcross = Icon(isRight ? "page_next" : "page_back", ArrowSize).At(Top, 0, (OfferChainCell.CellHeight - ArrowSize) / 2),
        arrowDown = Icon("page_next", ArrowSize)
            .At(isRight ? BottomRight : BottomLeft, (OfferChainCell.CellWidth - ArrowSize) / 2).Turned(-90));

    public void Setup(ChainLink link, ChainLink? link2, bool isLast)
    {
        first.Setup(link);
        second.Active = arrowAcross.Active = link2 != null;
        arrowDown.Active = !isLast;
        if (link2 != null) second.Setup(link2);
    }
}
