namespace Core;

/// <summary>All states of the account, in the order in which they are saved.</summary>
public sealed class MetaCore(IReadOnlyList<IStateWrapper> states, SavesCounterStatesBuilder counter)
{
    public IReadOnlyList<IStateWrapper> States { get; } = [.. states.OrderBy(PlaceOf)];
    public SavesCounterState SavesCounterState => counter.State;

    static int PlaceOf(IStateWrapper state) => Array.IndexOf(StateNames.All, state.TypeName) is var place and >= 0
        ? place : throw new InvalidOperationException($"{state.TypeName} is not among the {nameof(StateNames)}");
}
