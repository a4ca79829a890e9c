using Grpc.Core;
using Grpc.Core.Interceptors;
using IronwakeServer;
using IronwakeServerShared.Services;
using Moments;

namespace Tests.Game.Server;

/// <summary>A start with the game's own server, whose answers a test may replace or hold back.</summary>
sealed class ScriptedServer(bool fromTheTitle = false) : HubMoment
{
    readonly Dictionary<string, Func<Task<byte[]>>> script = [];

    /// <summary>
    /// Called with the path of each call that the real server has answered, before the game gets the answer. If it throws, the answer is
    /// lost.
    /// </summary>
    public Action<string>? OnAnswered { get; set; }

    /// <summary>
    /// The path of a call that times out on its way there, once. `DeliverDelayedCall` then lets it reach the real server after all.
    /// </summary>
    public string? DelayedCall { get; set; }
    public Func<Task>? DeliverDelayedCall { get; private set; }

    /// <summary>On the saves of an earlier game: the player is given nothing more.</summary>
    public bool KeepsSave { get; init; }

    public override Scene? FirstScene => fromTheTitle ? null : base.FirstScene;

    /// <summary>The paths of the calls so far, with their options.</summary>
    public List<(string Path, CallOptions Options)> Asked { get; } = [];

    public override void Prepare(Scope account)
    {
        if (!KeepsSave) base.Prepare(account);
    }

    public int Count<TArgs, TResult>(Call<TArgs, TResult> call)
    {
        lock (Asked) return Asked.Count(asked => asked.Path == call.Method.FullName);
    }

    public void Answer<TArgs, TResult>(Call<TArgs, TResult> call, Func<TResult> answer) =>
        Answer(call, () => Task.FromResult(Wire.Pack(answer())));
    public void Answer<TArgs, TResult>(Call<TArgs, TResult> call, Func<Task<byte[]>> answer) => script[call.Method.FullName] = answer;

    /// <summary>The real server answers it again.</summary>
    public void Release<TArgs, TResult>(Call<TArgs, TResult> call) => script.Remove(call.Method.FullName);

    /// <summary>It is answered when the test says so.</summary>
    public Action<TResult> Hold<TArgs, TResult>(Call<TArgs, TResult> call)
    {
        var answer = new TaskCompletionSource<byte[]>();
        Answer(call, () => answer.Task);
        return result => answer.SetResult(Wire.Pack(result));
    }

    public override GameHost Start(IPainter painter, GameFolders folders, StartOptions? options = null) => IronwakeGame.Start(
        painter, folders, FirstScene, (options ?? Options).AtUnlessSet(StartDate), Prepare,
        server: new Middleman(this, new(folders.Player, folders.Content) { AlwaysAtOnce = true }));

    sealed class Middleman(ScriptedServer owner, EmbeddedServer real) : Interceptor, IEmbeddedServer
    {
        public CallInvoker Invoker => real.Invoker.Intercept(this);
        public HttpMessageHandler Files => real.Files;

        public override AsyncUnaryCall<TResponse> AsyncUnaryCall<TRequest, TResponse>(
            TRequest request, ClientInterceptorContext<TRequest, TResponse> context, AsyncUnaryCallContinuation<TRequest, TResponse> next)
        {
            lock (owner.Asked) owner.Asked.Add((context.Method.FullName, context.Options));
            if (owner.DelayedCall == context.Method.FullName)
            {
                owner.DelayedCall = null;
                owner.DeliverDelayedCall = () => next(request, context).ResponseAsync;
                return Answering(Task.FromException<TResponse>(new TimeoutException()));
            }
            if (!owner.script.TryGetValue(context.Method.FullName, out var answer) && owner.OnAnswered == null)
                return next(request, context);
            var response = answer == null
                ? Pass(next(request, context).ResponseAsync, context.Method.FullName) : (Task<TResponse>)(object)answer();
            return Answering(response);
        }

        static AsyncUnaryCall<T> Answering<T>(Task<T> response) =>
            new(response, Task.FromResult(Metadata.Empty), () => default, () => [], () => { });

        async Task<T> Pass<T>(Task<T> response, string path)
        {
            var value = await response.ConfigureAwait(false);
            owner.OnAnswered?.Invoke(path);
            return value;
        }

        public void Join(Func<DateTime> clock, Func<bool> hurried, Action<Exception> log) => real.Join(clock, hurried, log);
        public void Dispose() => real.Dispose();

        public IEnumerable<(string, string)> Audit(KnownToGame game) => real.Audit(game);
    }
}
