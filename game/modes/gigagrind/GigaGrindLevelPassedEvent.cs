namespace Meta.GigaGrind;

/// <summary>A win has been counted, the first at its difficulty or a later one. Difficulties count from 1.</summary>
public readonly record struct GigaGrindLevelPassedEvent(int Difficulty);
