namespace UI;

/// <summary>The loot of the run.</summary>
public sealed class RewardsContainer(int columns, int mostRows) : RewardsGridView(columns, mostRows, emptyKey: "run_no_loot")
{
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    /// <summary>Shows what the run has brought so far, except resources with HideInWinLoseScreen.</summary>
    public void SetupCollected() => UpdateContents(
        run.GetCollectedItemsDefinitions(definitions).Select(item => new ResourceRewardData(item.Resource, 1, item.Grade))
            .Concat(run.GetCollectedResourcesDefinitions(definitions)
            .Select(amount => new ResourceRewardData(amount.Resource, amount.Count)))
            .Where(reward => !reward.resource.HideInWinLoseScreen));
}
