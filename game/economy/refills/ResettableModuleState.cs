namespace Meta.ResettableModule;

public sealed class ResettableModuleState : StateBase
{
    public TimeMark lastResetDay { get; set; }
    public TimeMark lastResetWeek { get; set; }
}

/// <summary>A new player's last reset is today, so nothing is reset on the first day.</summary>
sealed class ResettableModuleStateBuilder(StatesMigrator migrator, StatesSerializer serializer, LocalSaveProvider saves, ITimeProvider time)
    : StateProvider<ResettableModuleState>(migrator, serializer, saves)
{
    protected override ResettableModuleState MakeDefaultState()
    {
        var state = new ResettableModuleState { lastResetDay = time.GetDay(), lastResetWeek = time.GetWeekStart() };
        state.SetChanged();
        return state;
    }
}
