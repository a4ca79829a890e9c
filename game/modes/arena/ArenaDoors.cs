/*
 * Gives the arena two entrances, a trigger to walk up to and an entry among the daily trials,
 * which both open ArenaRushWindow and are marked while a ticket is left.
 */
namespace UI.Modes;

/// <summary>The podium at the dock.</summary>
public sealed class OpenArenaRushTrigger : OpenFullScreenInteractionPointBase
{
    [Inject] readonly ArenaRushModule arena = null!;

    protected override bool HasPoi => arena.CanSpendTries;

    protected override void Show()
    {
        ui.Show<ArenaRushWindow>();
        StopPlayerMove();
    }
}

public sealed class ArenaRushElement(ArenaRushModule arena, ArenaRushMode mode, ArenaRushConfig config)
    : DailyTrialElement(20, "arena", "mode_sports")
{
    /// <summary>
    /// Computed on each read, so it follows the chosen difficulty.
    /// </summary>
    public override IRewardCellData Reward => mode.Gold;
    public override Lock? OpenLock => config.OpenLock;
    public override bool ShowsPoi => arena.CanSpendTries;

    public override void Open(UiWindowsManager windows) => windows.Show<ArenaRushWindow>();
}
