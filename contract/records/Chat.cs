namespace IronwakeServerShared.Services.Chat;

/// <summary>UserId is the sender's public id.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public record struct ChatMessage(string? UserId, string? Avatar, string? Frame, string? NickName, string? Message, DateTime TimeStamp);

/// <summary>The seconds between two messages, and the least and greatest length of each, in UTF-16 units.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public record struct ClientChatSettings(float MessageTimeOut, int MinMessageSize, int MaxMessageSize);
