using Data.GameResources;
using Levels;

namespace UI;

/// <summary>Rewards in a well, items before resources. They arrive one after the other; when there are many they are smaller, and then scroll.</summary>
public sealed class RewardsContainer : Box
{
    const float Inner = 860, Gap = 14, Edge = 16;

    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly Element rows;
    readonly Text noRewardsText;
    readonly int fewestColumns, mostRows;

    public RewardsContainer(int columns, int mostRows) : base(Skin.Well)
    {
        (fewestColumns, this.mostRows) = (columns, mostRows);
        this.Wide(Inner + 2 * Edge).With(
            new Scroll().Fill().Pad(Edge).Column(align: Top).With(rows = Column(Gap)),
            noRewardsText = Body("run_no_loot").Wide(Inner));
    }

    public void SetupAll(IEnumerable<IRewardCellData> rewards)
    {
        rows.DestroyAllChild();
        var sorted = rewards.OrderBy(reward => reward.Resource is not IUnStackableItem).ToArray();
        int columns = sorted.Length > fewestColumns * mostRows ? fewestColumns + 1 : fewestColumns;
        float step = (Inner + Gap) / columns;
        var cells = Array.ConvertAll(sorted, reward => new ResourceItemView(step - Gap).Setup(reward));
        foreach (var chunk in cells.Chunk(columns)) rows.Add(Row(Gap).With(chunk));

        noRewardsText.Active = cells.Length == 0;
        // A part of the next row peeps out, to show that there is more.
        Height = Math.Clamp(MathF.Ceiling((float)cells.Length / columns), 1, mostRows + 0.35f) * step - Gap + 2 * Edge;
        this.PopInTurn(cells).Delay(0.25f);
    }

    /// <summary>All that the run has brought so far.</summary>
    public void SetupCollected() => SetupAll(
        run.GetCollectedItemsDefinitions(definitions).Select(item => new ResourceRewardData(item.Resource, 1, item.Grade))
            .Concat(run.GetCollectedResourcesDefinitions(definitions).Select(amount => new ResourceRewardData(amount.Resource, amount.Count)))
            .Where(reward => !reward.resource.HideInWinLoseScreen));
}
