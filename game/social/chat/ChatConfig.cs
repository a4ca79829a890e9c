namespace Data.Settings;

public sealed class ChatConfig : Definition, IDefinitionSingle
{
    /// <summary>The chat connects only while this is open.</summary>
    public Lock? ChatLock { get; init; }
    public int ChatHistoryDisplaySize { get; init; } = 100;
}
