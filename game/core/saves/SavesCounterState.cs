namespace Meta.Saves;

/// <summary>The last save: of two copies, its number tells which is the later one.</summary>
public sealed class SavesCounterState : IState
{
    [Within(0, 1e15)] public long SavesIterator { get; set; }

    /// <summary>The game's time at that save. The next start compares it with the clock, and so notices a jump.</summary>
    public TimeMark SavedAt { get; set; }

    /// <summary>When the player first started the game, on whichever machine.</summary>
    public TimeMark FirstStart { get; set; }

    /// <summary>The jumps of the clock, back or ahead; the latest last.</summary>
    public List<ClockSetBack> SetBacks { get; set; } = [];
}

public sealed class SavesCounterStatesBuilder(
    StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves, AccountProgressionTreeModuleState talents)
    : StateProvider<SavesCounterState>(migrator, serializer, saves)
{
    /// <summary>A player who got far before saves were counted starts at a high number, so that his copy beats a fresh one.</summary>
    protected override SavesCounterState MakeDefaultState() => new() { SavesIterator = talents.firstLvl > 2 ? 1000 : 0 };
}
