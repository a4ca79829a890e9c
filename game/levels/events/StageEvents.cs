namespace Levels;

/// <summary>A run has begun, of an episode or not.</summary>
public readonly record struct RunStartedEvent;

/// <summary>The first stage of an episode has begun. `sceneName` is the level's save name, here and in the other stage events.</summary>
public readonly record struct EpisodeStartedEvent(string sceneName, EpisodeType type, int starsCount);

/// <summary>The last stage of an episode was won.</summary>
public readonly record struct EpisodePassedEvent(EpisodeType type, string EpisodeId);

/// <summary>A stage has begun; they count from 0.</summary>
public readonly record struct StageStartedEvent(string sceneName, EpisodeType type, int starsCount, int stageNumber);

/// <summary>So many stages were played, won or lost. The piggy banks fill by that.</summary>
public readonly record struct StagesPlayedEvent(float Count);

/// <summary>One part of a stage that has several is over.</summary>
public readonly record struct StageEndedEvent(string sceneName, EpisodeType type, int starsCount, int stageIndex);
