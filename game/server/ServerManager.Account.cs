using System.Threading;
using Grpc.Core;
using IronwakeServerShared.Services;
using MessagePack;

namespace Server;

public enum LoadOutcome
{
    Loaded,

    /// <summary>The server answered, but with no save, or none that this game can use.</summary>
    Refused,

    /// <summary>No answer came, or the disk would not take it.</summary>
    Failed,
}

// Signing in, the clock, and the server's copy of the save.
partial class ServerManager
{
    const float PauseBetweenDownloads = 1;

    /// <summary>The letters that a slow line sends in a second. The larger a save is, the longer its upload may take.</summary>
    const int SlowestUploadRate = 10_000;

    AccountInfoResult? cachedUserInfo;

    /// <summary>Stops uploads at the start until it is settled which copy counts, as the server's may be the only good one.</summary>
    public bool HoldsUploads { get; set; }

    public bool IsSaveSending => inFlight.Contains(Calls.Save);

    /// <summary>When the server last accepted an upload; `default` when it never did.</summary>
    public DateTime LastSaveTime => files.LastSaveTime;

    /// <summary>The answer to the last sign-in.</summary>
    public AccountInfoResult? GetCachedUserInfo() => cachedUserInfo;

    /// <summary>The server has refused to sign the player in, and is not asked again.</summary>
    public bool IsRefused { get; private set; }

    /// <summary>Signs in. Only the token ends the wait for the answer.</summary>
    public async Task<AccountInfoResult?> Init(CancellationToken token = default)
    {
        if (!Available || IsRefused) return null;
        try { return await SignIn(token); }
        catch (Exception e)
        {
            IsRefused = IsRefusal(e);
            Report(e, token);
            return null;
        }
    }

    async Task<AccountInfoResult?> SignIn(CancellationToken token)
    {
        try { return await RequestUserInfo(token); }
        catch (RpcException e) when (IsRefusal(e) && e.Status.Detail == Wire.WrongSecret)
        {
            log.Warn($"[{nameof(ServerManager)}] The server does not take this player for who he was there");
            return await identity.AsSomebodyNew(() => RequestUserInfo(token));
        }
    }

    async Task<AccountInfoResult?> RequestUserInfo(CancellationToken token)
    {
        var answer = await Send(Calls.GetUserInfo, (UserId, NickName, AppRoot.GameVersion.ToString(3)), deadline: null, token);
        cachedUserInfo = LogAnswer(new Answer<AccountInfoResult>(true, answer));
        InitDone = (answer ?? throw new InvalidDataException("the sign-in was answered with nothing")).Result;
        return answer;
    }

    /// <summary>The server's time. A failure reaches the caller.</summary>
    public async Task<DateTime> SyncTime(CancellationToken token = default)
    {
        var now = await Send(Calls.GetUtcTime, Nil.Default, config.LoadTimeOut, token);
        // Every timer is saved by this clock, and modules add years to it or take them away: that must not overflow.
        return now.Year is >= 1900 and < 2200 ? now : throw new InvalidDataException($"the server says that it is {now:u}");
    }

    /// <summary>
    /// Takes the texts now, and sends them once they are `written`. If the server were ahead of the disk after a crash, the next start
    /// would find a conflict where there is none.
    /// </summary>
    public async Task<bool> Save(IReadOnlyList<IStateWrapper> states, long saveNumber, Task<bool> written)
    {
        if (!IsOnline || HoldsUploads || !inFlight.Add(Calls.Save)) return false;
        try
        {
            List<KeyValuePair<string, string>> texts = [.. states.Select(state => KeyValuePair.Create(state.TypeName, state.SavedText))];
            var invoker = link.Invoker!;
            var headers = Headers();
            var upload = (UserId, (string?)NickName, texts, source.ConnectionSource, saveNumber);
            SerializedTime timeout = config.SaveTimeout + texts.Sum(state => state.Value.Length) / SlowestUploadRate;
            bool? accepted = await Task.Run<bool?>(async () =>
                await written ? await Send(invoker, Calls.Save, upload, headers, timeout, default) : null);
            if (accepted == true) files.LastSaveTime = time.GetTime();
            if (accepted == false) log.Warn($"[{nameof(ServerManager)}] Server rejected save {saveNumber}");
            return accepted == true;
        }
        catch (Exception e)
        {
            Report(e, default);
            return false;
        }
        finally { inFlight.Remove(Calls.Save); }
    }

    /// <summary>
    /// Puts the server's copy in the place of the local files; it asks until it is
    /// answered or stopped. Unless that succeeds, nothing changes.
    /// </summary>
    public async Task<LoadOutcome> Load(CancellationToken stop)
    {
        if (!IsOnline)
        {
            log.Error("Try load from server but no available");
            return LoadOutcome.Failed;
        }
        log.Info("StartLoading data from server");
        if (await Download(stop) is not { } answer) return LoadOutcome.Failed;
        if (!answer.Success || downloads.Accept(answer.States) is not { } states)
        {
            log.Error("Failed to load save");
            return LoadOutcome.Refused;
        }
        if (!files.Replace(states))
        {
            log.Error("Failed to load the save: it could not be written");
            return LoadOutcome.Failed;
        }
        log.Info("Save loaded");
        return LoadOutcome.Loaded;
    }

    async Task<StatesResponse?> Download(CancellationToken stop)
    {
        for (int attempt = 1; !stop.IsCancellationRequested; attempt++)
        {
            try
            {
                // Each attempt may take longer than the last, or else a large save would never arrive on a slow line.
                if (await Send(Calls.Load, (UserId, NickName), config.LoadTimeOut * attempt, stop) is { } answer) return answer;
            }
            catch (Exception e) { Report(e, stop); }
            if (!stop.IsCancellationRequested) await application.WaitReal(PauseBetweenDownloads);
        }
        return null;
    }
}
