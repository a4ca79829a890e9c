namespace UI.Roulettes;

/// <summary>What the cells of one roll have given so far.</summary>
public sealed class RolledRewardsGrid : Element
{
    readonly List<IRewardCellData> rewards = [];
    readonly Rows<IRewardCellData, RewardCell> cells = new();
    readonly RewardResourceItemView singleView = new(300);

    public RolledRewardsGrid() => this.With(cells.Grid(4, gap: 8), singleView.Hidden());

    /// <summary>`isSingle`: no other will follow, so it may be large.</summary>
    public void AddReward(IRewardCellData reward, bool isSingle)
    {
        if (isSingle) singleView.Show(reward);
        else rewards.Add(reward);
        cells.Show(rewards);
        (isSingle ? singleView : cells.Cells[^1]).Pop();
    }

    public void Clear()
    {
        rewards.Clear();
        cells.Show(rewards);
        singleView.Active = false;
    }

    sealed class RewardCell() : RewardResourceItemView(126);
}
