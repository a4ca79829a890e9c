using IronwakeServer.DB.Data;

namespace IronwakeServer;

/// <summary>What a call says beside its arguments.</summary>
readonly record struct CallHeaders(string? Secret, string? Standing, string? Claim);

/// <summary>Which rule answers which call. Unpacks the arguments and, except for OnAnyCaller, finds the player who calls.</summary>
sealed class CallTable(Players players)
{
    sealed record Entry(Method<byte[], byte[]> Method, Func<CallHeaders, byte[], byte[]> Answer);

    readonly Dictionary<string, Entry> entries = [];

    public IEnumerable<Method<byte[], byte[]>> Methods => entries.Values.Select(entry => entry.Method);

    /// <summary>For a caller who may not have signed in yet: the rule gets his secret unchecked.</summary>
    public void OnAnyCaller<TArgs, TResult>(Call<TArgs, TResult> call, Func<string?, TArgs, TResult> rule) =>
        Add(call, (headers, args) => rule(headers.Secret, args));

    /// <summary>For a call that does not name its caller.</summary>
    public void On<TArgs, TResult>(Call<TArgs, TResult> call, Func<TArgs, TResult> rule) => OnAnyCaller(call, (secret, args) =>
    {
        players.Caller(secret);
        return rule(args);
    });

    /// <summary>`claimed`: the id that the call gives as the caller's own.</summary>
    public void On<TArgs, TResult>(Call<TArgs, TResult> call, Func<TArgs, string> claimed, Func<PlayerData, TArgs, TResult> rule) =>
        On(call, claimed, (me, args, _) => rule(me, args));

    public void On<TArgs, TResult>(
        Call<TArgs, TResult> call, Func<TArgs, string> claimed, Func<PlayerData, TArgs, CallHeaders, TResult> rule) =>
        Add(call, (headers, args) => rule(players.Caller(headers.Secret).RequireId(claimed(args)), args, headers));

    public void On<TArgs>(Call<TArgs, Nil> call, Func<TArgs, string> claimed, Action<PlayerData, TArgs> rule) =>
        On(call, claimed, (me, args) =>
    {
        rule(me, args);
        return Nil.Default;
    });

    public byte[] Answer(string path, CallHeaders headers, byte[] request)
    {
        if (request.Length > Wire.MostBytes) throw Refusal.Of(StatusCode.ResourceExhausted, "too large");
        if (!entries.TryGetValue(path, out var entry)) throw Refusal.Of(StatusCode.Unimplemented, "unknown method");
        return entry.Answer(headers, request);
    }

    void Add<TArgs, TResult>(Call<TArgs, TResult> call, Func<CallHeaders, TArgs, TResult> rule) =>
        entries.Add(call.Method.FullName, new(call.Method, (headers, request) => Wire.Pack(rule(headers, Refusal.Unpack<TArgs>(request)))));
}
