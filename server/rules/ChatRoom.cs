/*
 * Runs the chat on two kinds of state: messages in the database, and the set of joined connections
 * in memory. Connect checks the secret, then gives the connection a callback that passes a frame
 * through db.Do to Handle. Handle looks the caller up again, lets Answer choose the rule by the
 * frame's method id, and queues the reply until after the commit. A connection must join before it
 * can speak or read the history.
 */
using IronwakeServer.DB.Data;
using IronwakeServerShared.Services.Chat;

namespace IronwakeServer;

/// <summary>The chat's rules: one room for all, whatever their language.</summary>
sealed class ChatRoom(Database db, Players players, ServerContent content, Func<DateTime> now)
{
    const int KeptMessages = 100;

    /// <summary>
    /// The game gets these through GetSettings. Say takes only MaxMessageSize from here; it has its
    /// own `pause` and its own test for blank text.
    /// </summary>
    static readonly ClientChatSettings settings = new(MessageTimeOut: 3, MinMessageSize: 1, MaxMessageSize: 200);

    /// <summary>Less than the players are told: two messages can come closer on their way.</summary>
    static readonly TimeSpan pause = TimeSpan.FromSeconds(2);

    /// <summary>
    /// Has no lock of its own: it is touched only under Handle, which runs as work given to db.Do.
    /// </summary>
    readonly HashSet<ChatConnection> joined = [];

    public async Task<ChatConnection> Connect(string? secret, bool inline)
    {
        // An unknown or banned secret throws here, before there is a connection. The player found
        // is dropped, because Handle finds him anew for each frame and so notices a later ban.
        await db.Do(() =>
        {
            players.Caller(secret);
            return [];
        }).ConfigureAwait(false);
        return new(inline, (connection, frame) => db.Do(() => Handle(connection, secret, frame)));
    }

    /// <summary>A refusal ends only the call, not the connection.</summary>
    byte[] Handle(ChatConnection connection, string? secret, HubFrame frame)
    {
        // `with` keeps Call and Method, so the reply bears the number of its question. Since the
        // refusal is caught here, db.Do sees a normal return: a rule must refuse before its first
        // write.
        try { frame = frame with { Status = StatusCode.OK, Value = Answer(connection, players.Caller(secret), frame) }; }
        catch (RpcException e) { frame = frame with { Status = e.StatusCode, Value = Wire.Pack(e.Status.Detail) }; }
        if (frame.Call != HubFrame.Unanswered) db.AfterCommit(() => connection.Send(frame.Pack()));  // in order with pushed messages
        return [];
    }

    byte[] Answer(ChatConnection connection, PlayerData me, HubFrame frame)
    {
        // On gives null for another method's id, so `??` tries the next. A match gives packed
        // bytes, even for Nil, and ends the chain.
        return On(HubCalls.SendMessageAsync, text => IfJoined(connection, () => Say(me, text)))
            ?? On(HubCalls.JoinAsyncByLanguage, a => Join(connection, me, a.Id))
            ?? On(HubCalls.JoinAsync, id => Join(connection, me, id))
            ?? On(HubCalls.GetHistory, most => IfJoined(connection, () => History(most)))
            ?? On(HubCalls.GetSettings, _ => settings)
            ?? On(HubCalls.IsILocked, _ => IsLocked(me))
            ?? throw Refusal.Of(StatusCode.Unimplemented, "unknown method");

        byte[]? On<TArgs, TResult>(HubCall<TArgs, TResult> call, Func<TArgs, TResult> rule) =>
            call.Id == frame.Method ? Wire.Pack(rule(Refusal.Unpack<TArgs>(frame.Value))) : null;
    }

    T IfJoined<T>(ChatConnection connection, Func<T> rule) =>
        joined.Contains(connection) ? rule() : throw Refusal.Of(StatusCode.FailedPrecondition, "join first");

    bool IsLocked(PlayerData me) => me.IsCheater || content.Barred.Muted.Contains(me.PublicId);

    Nil Join(ChatConnection connection, PlayerData me, string? id)
    {
        me.RequireId(id);
        // Ended connections leave the set only here, at somebody's next join.
        joined.RemoveWhere(other => other.IsOver);
        joined.Add(connection);
        return Nil.Default;
    }

    /// <summary>
    /// The inner query picks the newest, the outer one puts them oldest first: of ids 1 to 5 with
    /// `most` 2, it picks 5 and 4 and returns 4, 5. SQLite reads a negative LIMIT as no limit,
    /// hence the Math.Max.
    /// </summary>
    List<ChatMessage> History(int most) => db.Rows("SELECT message FROM (SELECT * FROM chat ORDER BY id DESC LIMIT @1) ORDER BY id",
        row => Wire.Unpack<ChatMessage>((byte[])row[0]), Math.Max(0, most));

    Nil Say(PlayerData me, string? text)
    {
        if (IsLocked(me)) throw Refusal.Of(StatusCode.PermissionDenied, "locked");
        // A null text is refused here too, since a comparison with null is false.
        Refusal.Unless(text?.Length <= settings.MaxMessageSize, "size");
        text = Refusal.Cleaned(text, settings.MaxMessageSize);
        Refusal.Unless(!string.IsNullOrWhiteSpace(text), "blank");
        var time = now();
        // Duration drops the sign. If the clock was set back an hour, the difference is -1 hour
        // and he may speak; without it he would be silent until the clock caught up.
        if ((time - me.LastSpoke).Duration() < pause) throw Refusal.Of(StatusCode.ResourceExhausted, "too soon");

        var message = Wire.Pack(new ChatMessage(me.PublicId, me.Avatar, me.Frame, me.NickName, text, time));
        db.Run("UPDATE players SET spoke = @2 WHERE id = @1", me.UserId, time.Ticks);
        db.Run("INSERT INTO chat(message) VALUES(@1)", message);
        // OFFSET 100 finds the 101st newest message: with ids 1 to 101 that is 1, and it alone
        // goes. With 100 or fewer the subquery is NULL and nothing is deleted.
        db.Run("DELETE FROM chat WHERE id <= (SELECT id FROM chat ORDER BY id DESC LIMIT 1 OFFSET @1)", KeptMessages);
        // Only players who have joined by now: one who joins later in this commit finds the message in the history.
        ChatConnection[] listeners = [.. joined];
        var push = new HubFrame(HubFrame.Unanswered, HubCalls.OnSendMessage.Id, StatusCode.OK, message).Pack();
        db.AfterCommit(() => Array.ForEach(listeners, listener => listener.Send(push)));
        return Nil.Default;
    }
}
