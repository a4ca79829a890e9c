using Data.GameResources;
using Data.Locks;

namespace Data.Settings;

public sealed class ChatConfig : Definition, IDefinitionSingle
{
    /// <summary>The chat connects only while this is open.</summary>
    public Lock? ChatLock { get; init; }
    public int ChatHistoryDisplaySize { get; init; } = 100;
}

/// <summary>The invitation to the players' group, and what is given once for following it.</summary>
public sealed class GlobalDiscordConfig : Definition, IDefinitionSingle
{
    public required string discordUrl { get; init; }
    public required ResourceRewardData openReward { get; init; }
}

/// <summary>When the player is asked what he thinks of the game, and from how many stars on he is sent to the store to say so.</summary>
public sealed class RateUsConfig : Definition, IDefinitionSingle
{
    public Lock? @lock { get; init; }
    public int minStarsToStore { get; init; } = 3;
    public float minShowIntervalDays { get; init; } = 1;
}
