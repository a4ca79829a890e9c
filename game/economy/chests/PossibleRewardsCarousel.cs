using Data.GameResources;

namespace UI;

/// <summary>A strip of all that may come out of a chest, to be pushed sideways.</summary>
public sealed class PossibleRewardsCarousel : Element
{
    readonly Carousel<IRewardCellData, RewardCell> scroller = new(step: RewardCell.CellSize + 16);

    public PossibleRewardsCarousel() => this.Size(Full, RewardCell.CellSize + 32).With(Well().Fill().Pad((6, 0)).With(scroller.Fill()));

    public void Setup(IReadOnlyList<IRewardCellData> items)
    {
        scroller.Show(items);
        scroller.GoTo(0, seconds: 0.1f);
    }
}

/// <summary>One reward of that strip.</summary>
public sealed class RewardCell() : ResourceItemView(CellSize)
{
    public const float CellSize = 150;
}
