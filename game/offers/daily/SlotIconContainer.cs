/*
 * Setup switches a card's goods between cells and a single picture, and dims or marks them once
 * they are bought.
 */
namespace UI.DailyOffers;

/// <summary>The goods on a card of the board: the offer's own picture above the amount, or else a cell for each reward.</summary>
public sealed class SlotIconContainer : Element
{
    const float CellSize = 176, Room = 280;

    readonly Rows<IRewardCellData, Reward> rewardViews = new();
    readonly Picture picture = Icon("gift", CellSize);
    readonly Text countText = Heading();

    public SlotIconContainer() => this.High(CellSize).With(
        new Overflow(rewardViews.Row(gap: 12), Room, sideways: true), picture, countText.At(Bottom, 0, -8));

    public void Setup(PossibleOffer offer, IReadOnlyList<IRewardCellData> goods, bool wasBought)
    {
        // An empty list clears the cells when the offer has its own picture.
        rewardViews.Show(offer.hasOverrideVisual ? goods : []);
        foreach (var cell in rewardViews.Cells) cell.IsClaimed = wasBought;
        picture.Active = !offer.hasOverrideVisual;
        picture.Art = offer.iconTemplate ?? "";
        picture.Grey = wasBought;
        // Only the first reward's amount is written, and only above 1: a single item gets no
        // number.
        countText.Value = picture.Active && goods is [{ Count: > 1 } first, ..] ? first.Count.Prettify() : "";
    }

    sealed class Reward : RewardResourceItemViewWithClaimedIcon
    {
        public Reward() : base(CellSize) => Item.ShowsClearIcon = true;
    }
}
