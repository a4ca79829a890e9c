namespace Meta.GigaGrind;

/// <summary>A pass has been counted, the first of its difficulty or a later one. Difficulties count from 1.</summary>
public readonly record struct GigaGrindLevelPassedEvent(int Difficulty);
