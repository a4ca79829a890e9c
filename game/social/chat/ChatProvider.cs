using System.Globalization;
using System.Threading;
using Grpc.Core;
using IronwakeServerShared.Services.Chat;

namespace Server.Chat;

/// <summary>The hub's one connection to the chat: made anew at each visit, and again whenever it breaks.</summary>
public sealed class ChatProvider(ServerManager server, ChatConfig config, LocksResolver locks, Scope scene, Log log)
    : IStart, IChatHubReceiver, IDisposable
{
    const float PauseAtStart = 3, PauseAfterBreak = 5, PauseBeforeReturn = 1;

    /// <summary>Limits that hold whatever a server sends.</summary>
    const int MostMessages = 1000, MostLetters = 400, MostNameLetters = 24;

    readonly CancellationTokenSource cancellation = new();
    IChatHub? hub;
    bool isLocked;

    /// <summary>The room's history; it is a new list at each connection.</summary>
    public event Action<List<ChatMessage>>? OnConnected;
    public event Action<ChatMessage>? OnMessageReceived;
    public event Action<List<ChatMessage>>? OnAllMessagesUpdated;

    public bool Available { get; private set; }
    public ClientChatSettings Settings { get; private set; }
    public List<ChatMessage> CurrentMessages { get; private set; } = [];

    /// <summary>The server lets this player read, but not write.</summary>
    public bool IsILocked() => isLocked;

    /// <summary>The message is shown when the server sends it back, as everybody's are. Throws if it could not be sent.</summary>
    public async Task SendMessage(string text)
    {
        try { await (hub ?? throw new InvalidOperationException("the chat is not connected")).SendMessageAsync(text); }
        catch (RpcException e) when (e.StatusCode == StatusCode.PermissionDenied)
        {
            isLocked = true;
            throw;
        }
    }

    /// <summary>The name by which an older host picks the room.</summary>
    public static string LanguageName(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "iv" => "Unknown",
        "zh" => culture.GetLocalizationLanguage() == LanguageType.zhHant ? "ChineseTraditional" : "ChineseSimplified",
        var code => CultureInfo.GetCultureInfo(code).EnglishName,
    };

    async void IStart.Start()
    {
        if (!server.IsOnline || !locks.IsUnlocked(config.ChatLock)) return;
        while (!await TryJoin()) await scene.WaitReal(PauseAtStart);
        OnConnected?.Invoke(CurrentMessages);
        Available = true;
        while (true)
        {
            await hub!.WaitForDisconnect();
            Available = false;
            await scene.WaitReal(PauseBeforeReturn);
            while (!await TryJoin()) await scene.WaitReal(PauseAfterBreak);
            Available = true;
            OnConnected?.Invoke(CurrentMessages);
        }
    }

    void IChatHubReceiver.OnSendMessage(ChatMessage message)
    {
        if (CurrentMessages.Count >= MostMessages) CurrentMessages = CurrentMessages[(MostMessages / 2)..];
        CurrentMessages.Add(message = Sanitized(message));
        OnMessageReceived?.Invoke(message);
        OnAllMessagesUpdated?.Invoke(CurrentMessages);
    }

    public void Dispose()
    {
        log.Info("Dispose chat");
        OnMessageReceived = null;
        cancellation.Cancel();
        hub?.Dispose();
    }

    /// <summary>When the scene has ended this is false, and the wait that follows ends the loop.</summary>
    async Task<bool> TryJoin()
    {
        hub?.Dispose();
        hub = await server.CreateChatHub(cancellation.Token, this);
        try
        {
            if (hub == null) return false;
            cancellation.Token.ThrowIfCancellationRequested();
            await hub.JoinAsyncByLanguage(server.UserId, LanguageName(CultureInfo.CurrentUICulture));
            var history = await hub.GetHistory(config.ChatHistoryDisplaySize) ?? [];
            CurrentMessages = [.. history.TakeLast(config.ChatHistoryDisplaySize).Select(Sanitized)];
            Settings = await hub.GetSettings();
            isLocked = await hub.IsILocked();
            return !cancellation.IsCancellationRequested;
        }
        catch (Exception e)
        {
            if (!cancellation.IsCancellationRequested) log.Error(this, e);
            hub?.Dispose();
            hub = null;
            return false;
        }
    }

    static ChatMessage Sanitized(ChatMessage message) =>
        message with { NickName = message.NickName.OneLine(MostNameLetters), Message = message.Message.OneLine(MostLetters) };
}
