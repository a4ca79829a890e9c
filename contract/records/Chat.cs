namespace IronwakeServerShared.Services.Chat;

/// <summary>UserId is the sender's public id.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public record struct ChatMessage(string? UserId, string? Avatar, string? Frame, string? NickName, string? Message, DateTime TimeStamp);

/// <summary>Seconds between two messages, and their lengths in UTF-16 units, both included.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public record struct ClientChatSettings(float MessageTimeOut, int MinMessageSize, int MaxMessageSize);
