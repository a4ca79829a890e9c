/*
 * Shows possible rewards as a strip of equal cells that scrolls sideways, or up and down when
 * built upright. Setup may be called again with another list.
 */
namespace UI;

/// <summary>A strip of all that may come out of a chest, to be pushed along.</summary>
public sealed class PossibleRewardsCarousel : Element
{
    const float Thickness = RewardCell.CellSize + 32;

    readonly Carousel<IRewardCellData, RewardCell> scroller;

    public PossibleRewardsCarousel(bool upright = false)
    {
        // One step is a cell and its gap: 150 + 16 = 166.
        scroller = new(step: RewardCell.CellSize + 16, upright: upright);
        if (upright) this.Size(Thickness, Full).With(Well().Fill().Pad((0, 6)).With(scroller.Fill()));
        else this.Size(Full, Thickness).With(Well().Fill().Pad((6, 0)).With(scroller.Fill()));
    }

    public void Setup(IReadOnlyList<IRewardCellData> items)
    {
        // The items go in first, so that the way back to the start runs over the new list.
        scroller.Show(items);
        scroller.GoTo(0, seconds: 0.1f);
    }
}

public sealed class RewardCell() : ResourceItemView(CellSize)
{
    public const float CellSize = 150;
}
