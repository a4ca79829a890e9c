/*
 * Holds what PatrolModule saves, and makes the first state. The setters don't report a change, so
 * whoever writes a value must call SetChanged afterwards.
 */
namespace Meta.PatrolSystem;

public sealed class PatrolState : StateBase
{
    /// <summary>When the tram last left.</summary>
    public TimeMark lastClaimTime { get; set; }
    public int quickPatrolForEnergyLeft { get; set; }
    public int quickPatrolForAdsLeft { get; set; }
    public int freeQuickPatrolsLeft { get; set; }
}

sealed class PatrolStateBuilder(
    PatrolConfig config, ITimeProvider clock, StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves)
    : StateProvider<PatrolState>(migrator, serializer, saves)
{
    /// <summary>
    /// Free rides are left at 0 here; Reset and Handle in PatrolModule raise them.
    /// </summary>
    protected override PatrolState MakeDefaultState()
    {
        var state = new PatrolState
        {
            lastClaimTime = clock.GetTime(),
            quickPatrolForEnergyLeft = config.QuickPatrolsForFuel,
            quickPatrolForAdsLeft = config.QuickPatrolsForAds,
        };
        state.SetChanged();
        return state;
    }
}
