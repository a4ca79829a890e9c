/*
 * Rewrites the text of an old save into the new state with at most one record. An unset start, an
 * unknown event id or an index beyond the first schedule gives a state without records.
 */
namespace Meta.TemporaryEvents;

/// <summary>Version 0 kept only one running event, by its id. It becomes the current event of the first schedule.</summary>
sealed class ChangeFullTemporaryEventsStateMigration(StatesSerializer serializer, GlobalTemporaryEventConfig config)
    : FirstMigration<TemporaryEventsState>
{
    sealed class OldTemporaryEventsState
    {
        public DateTime startEvent { get; set; }
        public string? currentEventId { get; set; }
    }

    public override string Execute(string text)
    {
        var old = serializer.DeserializeIgnoreType<OldTemporaryEventsState>(text);
        var state = new TemporaryEventsState();
        int index = config.TemporarySchedules
            .Select(schedule => schedule.ScheduleDays.ToList().FindIndex(day => day.TemporaryEventConfig.Id == old.currentEventId))
            .FirstOrDefault(found => found >= 0, -1);
        // The start is moved back by the entry's offset, because TryGetStartDate adds it again: a
        // weekly entry of day 3 begun on a Wednesday saves the Sunday before. `index >= 0` comes
        // first, so an empty list is never indexed.
        if (old.startEvent != default && index >= 0 && config.TemporarySchedules[0] is var first && index < first.ScheduleDays.Count)
            state.temporaryEvents.Add(new() { eventIndex = index, startSchedulePeriodTime = old.startEvent - first.OffsetOf(index) });
        return serializer.Serialize(state);
    }
}
