/*
 * Starts supply run battles and pays for each with a try. TryStart hands BattleEntry a fee made of
 * a check, a charge and a refund, all from SupplyRunsModule, so the count of tries is kept in one
 * place. Reopen brings the window back, except after a scene reboot.
 */
namespace Modes;

public sealed class SupplyRunMode(
    SupplyRunsModule supplyRuns, SupplyRunLeaderboardModule board,
    SupplyRunsGlobalConfig config, TemporaryEventsModule schedules, BattleEntry battles)
    : BattleMode(EpisodeType.SupplyRun, RewardSource.SupplyRun)
{
    /// <summary>Soup that is fetched now counts on the board.</summary>
    public bool IsOn => schedules.IsOn<SupplyRunTemporaryEventConfig>() && board.IsActivePeriod();

    /// <summary>False when it is not on, or no try is left.</summary>
    public bool TryStart()
    {
        if (!IsOn) return false;
        // The config may be null between events; the IsOn test above is what the null-forgiving
        // operator relies on.
        var entry = new RunEntry(Type, supplyRuns.SupplyRunTemporaryEventConfig!.EpisodeConfig) { mightType = config.mightType };
        return battles.TryStart(new(entry)
        {
            Fee = new(() => supplyRuns.AvailableTriesCount > 0, supplyRuns.TrySpend, supplyRuns.Refund),
            CountsStart = false,
        });
    }

    public override string Label(BattleRunData run, Level level) => SetLabel(run, level);

    public override Task Reopen(UiWindowsManager windows) =>
        schedules.WasSceneRebooted ? Task.CompletedTask : windows.Show<SupplyRunWindow>().DisplayTask;
}
