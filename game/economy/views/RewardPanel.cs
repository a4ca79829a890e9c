/*
 * Shows rewards as a row of cells in a padded well; a new list goes to the same row.
 */
namespace UI;

/// <summary>A few rewards side by side.</summary>
public sealed class RewardPanel : Element
{
    readonly Rows<IRewardCellData, ResourceItemView> cells = new();

    public RewardPanel() => this.With(Well().Pad(20).With(cells.Row(gap: 16)));

    public void ShowResources(IReadOnlyList<ResourceRewardData> rewards) => cells.Show(rewards);
}
