namespace UI.Roulettes;

/// <summary>What the cells of one roll have given so far.</summary>
public sealed class RolledRewardsGrid : Element
{
    readonly List<IRewardCellData> rewards = [];
    readonly Rows<IRewardCellData, Won> cells = new();
    readonly RewardResourceItemView only = new(300);

    public RolledRewardsGrid() => this.With(cells.Grid(4, gap: 8), only.Hidden());

    /// <summary>`alone`: no other will follow, so it may be large.</summary>
    public void AddReward(IRewardCellData reward, bool alone)
    {
        if (alone) only.Show(reward);
        else rewards.Add(reward);
        cells.Show(rewards);
        (alone ? only : cells.Cells[^1]).Pop();
    }

    public void Clear()
    {
        rewards.Clear();
        cells.Show(rewards);
        only.Active = false;
    }

    sealed class Won() : RewardResourceItemView(126);
}
