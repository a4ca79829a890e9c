/*
 * Carries the grade of a passed mission to subscribers, once its rewards are added.
 */
namespace Meta.Missions;

public readonly record struct MissionPassedEvent(Grade Grade);
