namespace Core.Advertisement;

/// <summary>A rewarded advertisement was seen to its end.</summary>
public readonly record struct AdWatchEvent;
