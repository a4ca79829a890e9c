namespace Levels;

/// <summary>On the GlobalMessageBus: a level counts as done without having been played. `SceneName` is its save name.</summary>
public readonly record struct SwipeEpisodeEvent(int StarsCount, string SceneName, EpisodeType EpisodeType);
