namespace IronwakeServerShared.Services.Chat;

/// <summary>One connection to the chat. A new connection needs a new hub.</summary>
public interface IChatHub : IDisposable
{
    Task<ClientChatSettings> GetSettings();

    /// <summary>The newest messages of the room, the oldest of them first.</summary>
    Task<List<ChatMessage>?> GetHistory(int maxCount);
    Task JoinAsync(string id);
    Task JoinAsyncByLanguage(string id, string locale);

    /// <summary>This player may read, but not write.</summary>
    Task<bool> IsILocked();
    Task SendMessageAsync(string message);

    /// <summary>Done when the connection is over, for whatever reason.</summary>
    Task WaitForDisconnect();
}

public interface IChatHubReceiver
{
    void OnSendMessage(ChatMessage message);
}

/// <summary>Turns the hub's methods into the calls of HubCalls.</summary>
public abstract class ChatHubCaller : IChatHub
{
    public Task<ClientChatSettings> GetSettings() => Ask(HubCalls.GetSettings, Nil.Default);
    public Task<List<ChatMessage>?> GetHistory(int maxCount) => Ask(HubCalls.GetHistory, maxCount);
    public Task JoinAsync(string id) => Ask(HubCalls.JoinAsync, id);
    public Task JoinAsyncByLanguage(string id, string locale) => Ask(HubCalls.JoinAsyncByLanguage, (id, locale));
    public Task<bool> IsILocked() => Ask(HubCalls.IsILocked, Nil.Default);
    public Task SendMessageAsync(string message) => Ask(HubCalls.SendMessageAsync, message);
    public abstract Task WaitForDisconnect();
    public abstract void Dispose();

    protected abstract Task<TResult> Ask<TArgs, TResult>(HubCall<TArgs, TResult> call, TArgs args);
}
