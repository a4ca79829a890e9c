using Data.GameResources;
using Levels;

namespace UI;

/// <summary>Rewards in a well, items above and resources below. They arrive one after the other, and scroll when there are many.</summary>
public sealed class RewardsContainer : Box
{
    const float Inner = 860, Gap = 14, Edge = 16;

    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly RewardsGridView topRewards, bottomRewards;
    readonly Text noRewardsText;
    readonly int mostRows;
    readonly float cellSize;

    public RewardsContainer(int columns, int mostRows) : base(Skin.Well)
    {
        (this.mostRows, cellSize) = (mostRows, (Inner + Gap) / columns - Gap);
        this.Wide(Inner + 2 * Edge).With(
            new Scroll().Fill().Pad(Edge).Column(Gap, Top).With(
                topRewards = new RewardsGridView(columns, cellSize, Gap),
                bottomRewards = new RewardsGridView(columns, cellSize, Gap)),
            noRewardsText = Body("run_no_loot").Wide(Inner));
    }

    public void SetupAll(IEnumerable<IRewardCellData> rewards)
    {
        var byKind = rewards.ToLookup(reward => reward.Resource is IUnStackableItem);
        topRewards.UpdateContents([.. byKind[true]]);
        bottomRewards.UpdateContents([.. byKind[false]]);
        int rows = topRewards.RowCount + bottomRewards.RowCount;
        noRewardsText.Active = rows == 0;
        // A part of the next row peeps out, to show that there is more.
        Height = Math.Clamp(rows, 1, mostRows + 0.35f) * (cellSize + Gap) - Gap + 2 * Edge;
        this.PopInTurn([.. topRewards.Cells, .. bottomRewards.Cells]).Delay(0.25f);
    }

    /// <summary>All that the run has brought so far.</summary>
    public void SetupCollected() => SetupAll(
        run.GetCollectedItemsDefinitions(definitions).Select(item => new ResourceRewardData(item.Resource, 1, item.Grade))
            .Concat(run.GetCollectedResourcesDefinitions(definitions).Select(amount => new ResourceRewardData(amount.Resource, amount.Count)))
            .Where(reward => !reward.resource.HideInWinLoseScreen));
}

/// <summary>Reward cells in rows; a row that is not full stands in the middle.</summary>
public sealed class RewardsGridView(int columns, float cellSize, float gap) : Element
{
    public List<ResourceItemView> Cells { get; } = [];
    public int RowCount => (Cells.Count + columns - 1) / columns;

    public void UpdateContents(IReadOnlyList<IRewardCellData> rewards)
    {
        foreach (var row in Children.ToArray()) row.Destroy();
        Cells.Clear();
        this.Column(gap).Active = rewards.Count > 0;
        foreach (var chunk in rewards.Chunk(columns))
        {
            var row = Add(Row(gap));
            foreach (var reward in chunk)
            {
                Cells.Add(row.Add(new ResourceItemView(cellSize)));
                Cells[^1].Setup(reward);
            }
        }
    }
}
