using System.Threading;
using IronwakeServerShared.Services;

namespace Server;

/// <summary>
/// The start's dealings with the server: sign-in, the clock, a ban, and which save counts. Whatever comes of them the game goes on, if need
/// be with the local save alone, and nothing of the player's is deleted.
/// </summary>
sealed class ServerConnection(
    ServerManager server, ServerLink link, ServerConfig config, SignIn signIn, IConnectionSourceProvider source, LocalSaveProvider files,
    PreferencesProvider preferences, ITimeProvider time, UiWindowsManager windows,
    ILocalizationManager texts, IAnalyticsProvider analytics, Scope scene,
    Log log)
{
    const string BanKey = "IsBannedKey";
    const float Pause = 1;
    const int MostAttempts = 3;

    /// <summary>What this server said last. A ban holds at no other server.</summary>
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
        analytics.TrackEvent("ConnectToServer", ("Internet", link.IsOpen ? "ReachableViaLocalAreaNetwork" : "NotReachable"));
        var stop = new CancellationTokenSource();
        var connecting = Connect(stop.Token);
        if (!connecting.IsCompleted) ShowWaiting(connecting, stop.Cancel);
        var answer = await connecting;
        if (answer.Saves == SavesVerdict.NotFetched)
        {
            await TellFailedDownload();
            return;         // nothing is uploaded in this run: a new game must not take the place of a good copy
        }
        if (answer.Saves is SavesVerdict.Differs or SavesVerdict.LocalIsBehind) await ShowConflict(answer);
        server.HoldsUploads = false;
    }

    /// <summary>The part that asks the player nothing.</summary>
    async Task<ConnectionAnswer> Connect(CancellationToken stop)
    {
        if (await FindAccount(stop) is not { } account)
        {
            ReportFailure("No answer");
            return new(null, SavesVerdict.Local);
        }
        preferences.Write(link.KeyOf(BanKey), account.IsBanned);
        preferences.Save();
        if (account.IsBanned) return new(account, SavesVerdict.Local);
        bool onServer = account is { Result: true, IsNewUser: false, LastSaveSource.Length: > 0 }, existsHere = files.SaveExist();
        log.Info($"IsWithServerSave {onServer} localexist {existsHere}");
        if (account.IsNewUser) analytics.TrackEvent("custom_first_open");
        if (!onServer) return new(account, SavesVerdict.Local);
        server.HoldsUploads = true;
        return new(account, existsHere ? Compare(account) : await Download(stop));
    }

    async Task<AccountInfoResult?> FindAccount(CancellationToken stop)
    {
        while (!stop.IsCancellationRequested)
        {
            try
            {
                long askedAt = SystemTimer.GetTicks();
                time.SyncTime(askedAt, await server.SyncTime(stop));
                if (await server.Init(stop) is { } account) return account;
            }
            catch (Exception e)
            {
                if (!stop.IsCancellationRequested) log.Error(this, e);
            }
            // A server that has refused the player will do so again, and the game's own would fail in the same way.
            if (server.IsRefused || link.Host == null || stop.IsCancellationRequested) break;
            await scene.WaitReal(Pause);
        }
        return null;
    }

    SavesVerdict Compare(AccountInfoResult account)
    {
        if (files.ReadSaveNumber() < account.LastSaveNumber) return SavesVerdict.LocalIsBehind;
        // The game's own server lies among the saves, and moves with them to another folder or machine.
        bool fromElsewhere = link.Host != null && account.LastSaveSource != source.ConnectionSource;
        return fromElsewhere ? SavesVerdict.Differs : SavesVerdict.Local;
    }

    Task ShowConflict(ConnectionAnswer answer)
    {
        analytics.TrackEvent("SavesConflict");
        return windows.Show<SavesConflictWindow>(w => w.SetParameters(answer)).DisplayTask;
    }

    async Task<SavesVerdict> Download(CancellationToken stop)
    {
        analytics.TrackEvent("LoadSaveFromServer", ("Status", "Start"));
        var outcome = await server.Load(stop);
        analytics.TrackEvent("LoadSaveFromServer", ("Status", "Finished"));
        return outcome == LoadOutcome.Loaded ? SavesVerdict.Fetched : SavesVerdict.NotFetched;
    }

    Task TellFailedDownload() =>
        windows.Show<ErrorWindow>(w => w.SetParameters("Failed to load save", texts.Localize("server_no_download"))).DisplayTask;

    async void ShowWaiting(Task<ConnectionAnswer> connecting, Action giveUp)
    {
        windows.Show<LoadingGameWithDisconnectBtnWindow>(w => w.SetParameters(connecting, giveUp, showDisconnectButton: false));
        await scene.WaitReal(config.OnStartInitTimeOut + config.LoadTimeOut);
        if (!connecting.IsCompleted) windows.Show<ConnectionErrorWindow>(w => w.SetParameters(connecting, giveUp));
    }

    void ReportFailure(string message) =>
        analytics.TrackEvent("FailedConnectToServer", ("Message", message.Length < 16 ? message : message[..14]));
}
