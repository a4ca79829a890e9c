namespace Data.GameResources;

/// <summary>What a daily mission costs.</summary>
public sealed class MissionTicketRes : GameResource, IDefinitionSingle;
