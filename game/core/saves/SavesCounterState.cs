namespace Meta.Saves;

/// <summary>The number of the last save: of two copies, it tells which is the later one.</summary>
public sealed class SavesCounterState : IState
{
    public long SavesIterator { get; set; }
}

public sealed class SavesCounterStatesBuilder(StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves)
    : StateProvider<SavesCounterState>(migrator, serializer, saves)
{
    protected override SavesCounterState MakeDefaultState() => new();
}
