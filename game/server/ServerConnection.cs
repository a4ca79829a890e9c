using System.Threading;
using IronwakeServerShared.Services;

namespace Server;

/// <summary>
/// The start's dealings with the server: sign-in, the clock, a ban, and which save counts. Whatever comes of them the game goes on, if need be
/// with the local save alone, and nothing of the player's is deleted.
/// </summary>
sealed class ServerConnection(
    ServerManager server, ServerLink link, ServerConfig config, SignIn signIn, IConnectionSourceProvider source, LocalSaveProvider files,
    PreferencesProvider preferences, ITimeProvider time, UiWindowsManager windows, ILocalizationManager texts, IAnalyticsProvider analytics, Scope scene,
    Log log)
{
    const string BanKey = "IsBannedKey";
    const float Pause = 1;
    const int MostAttempts = 3;

    /// <summary>The player has given up waiting.</summary>
    CancellationTokenSource stop = new();

    /// <summary>Cancelled when there is nothing more to wait for.</summary>
    CancellationTokenSource connected = new();

    /// <summary>As this server last said. It holds for no other.</summary>
    public bool IsBanned => preferences.Read(link.KeyOf(BanKey), false);

    public async Task Run()
    {
        signIn.ReportPlatform();
        if (!server.IsUsed || !server.Supported) return;
        for (int attempt = 1; attempt <= MostAttempts; attempt++)
        {
            try
            {
                if (await signIn.Run()) await Attempt();
                return;
            }
            catch (Exception e) when (e is not OperationCanceledException)
            {
                log.Error(this, e);
                ReportFailure(e.Message);
            }
            await scene.WaitReal(Pause);
        }
    }

    async Task Attempt()
    {
        (stop, connected) = (new(), new());
        analytics.TrackEvent("ConnectToServer", ("Internet", link.IsOpen ? "ReachableViaLocalAreaNetwork" : "NotReachable"));
        var settling = Settle();
        if (!settling.IsCompleted) ShowWaiting();
        Func<Task>? question;
        try { question = await settling; }
        finally
        {
            connected.Cancel();
            windows.Hide<LoadingGameWithDisconnectBtnWindow>();
        }
        if (question != null) await question();
    }

    /// <summary>All that needs no player. What is then to be put to him comes back.</summary>
    async Task<Func<Task>?> Settle()
    {
        if (await Connect() is not { } account)
        {
            ReportFailure("No answer");
            return null;
        }
        preferences.Write(link.KeyOf(BanKey), account.IsBanned);
        preferences.Save();
        if (account.IsBanned) return null;
        bool onServer = account is { Result: true, IsNewUser: false, LastSaveSource.Length: > 0 }, here = files.SaveExist();
        log.Info($"IsWithServerSave {onServer} localexist {here}");
        if (account.IsNewUser) analytics.TrackEvent("custom_first_open");
        if (!onServer) return null;
        if (here) return IsInConflict(account) ? () => PutConflict(account) : null;
        return await Download() ? null : TellFailedDownload;
    }

    async Task<AccountInfoResult?> Connect()
    {
        while (!stop.IsCancellationRequested)
        {
            try
            {
                long asked = SystemTimer.GetTicks();
                time.SyncTime(asked, await server.SyncTime(stop.Token));
                if (await server.Init(stop.Token) is { } account) return account;
            }
            catch (Exception e)
            {
                if (!stop.IsCancellationRequested) log.Error(this, e);
            }
            if (link.Host == null || stop.IsCancellationRequested) break;       // the game's own server will not think better of it
            await scene.WaitReal(Pause);
        }
        return null;
    }

    bool IsInConflict(AccountInfoResult account)
    {
        // The game's own server lies among the saves, and moves with them to another folder or machine.
        bool fromElsewhere = link.Host != null && account.LastSaveSource != source.ConnectionSource;
        bool behind = files.ReadSaveNumber() < account.LastSaveNumber;
        if (behind) account.LastSaveSource = SavesConflictWindow.LocalIsBehind;
        return behind || fromElsewhere;
    }

    Task PutConflict(AccountInfoResult account)
    {
        analytics.TrackEvent("SavesConflict");
        return windows.Show<SavesConflictWindow>(w => w.SetParameters(account)).DisplayTask;
    }

    async Task<bool> Download()
    {
        analytics.TrackEvent("LoadSaveFromServer", ("Status", "Start"));
        var outcome = await server.Load(stop.Token);
        analytics.TrackEvent("LoadSaveFromServer", ("Status", "Finished"));
        return outcome == LoadOutcome.Loaded;
    }

    Task TellFailedDownload() => windows.Show<ErrorWindow>(w => w.SetParameters("Failed to load save", texts.Localize("server_no_download"))).DisplayTask;

    async void ShowWaiting()
    {
        var (isConnected, giveUp) = (connected.Token, (Action)stop.Cancel);
        windows.Show<LoadingGameWithDisconnectBtnWindow>(w => w.SetParameters(giveUp, isConnected, showDisconnectButton: false));
        await scene.WaitReal(config.OnStartInitTimeOut + config.LoadTimeOut);
        if (!isConnected.IsCancellationRequested) windows.Show<ConnectionErrorWindow>(w => w.SetParameters(isConnected, giveUp));
    }

    void ReportFailure(string message) => analytics.TrackEvent("FailedConnectToServer", ("Message", message.Length < 16 ? message : message[..14]));
}
