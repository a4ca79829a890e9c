namespace Data.Settings;

/// <summary>The invitation to the players' group, and what is given once for following it.</summary>
public sealed class GlobalDiscordConfig : Definition, IDefinitionSingle
{
    public required string discordUrl { get; init; }
    public required ResourceRewardData openReward { get; init; }
}
