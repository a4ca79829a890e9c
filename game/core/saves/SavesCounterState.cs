namespace Meta.Saves;

/// <summary>The number of the last save: of two copies, it tells which is the later one.</summary>
public sealed class SavesCounterState : IState
{
    [Within(0, 1e15)] public long SavesIterator { get; set; }
}

public sealed class SavesCounterStatesBuilder(
    StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves, AccountProgressionTreeModuleState talents)
    : StateProvider<SavesCounterState>(migrator, serializer, saves)
{
    /// <summary>Who got far before saves were counted starts high, so that his copy beats a fresh one.</summary>
    protected override SavesCounterState MakeDefaultState() => new() { SavesIterator = talents.firstLvl > 2 ? 1000 : 0 };
}
