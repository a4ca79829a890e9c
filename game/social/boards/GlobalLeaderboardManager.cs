using System.Threading;
using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

/// <summary>Keeps the boards and the server in step, a round every few seconds. It lives at the dock only: a fight asks nothing.</summary>
public sealed partial class GlobalLeaderboardManager(
    GlobalLeaderboardsModule boards, GlobalLeaderboardsConfig config,
    GlobalLeaderboardEventsConfig eventsConfig, LeaderboardEventsModule eventBoards,
    LeaderboardOutbox outbox, LeaderboardPrizes prizes, ServerManager server,
    PlayerInfoModule profile, LocksResolver locks, UiWindowsManager windows,
    Scope hub, Log log) : IStart, ITick
{
    readonly KnownBoard[] knownBoards = [boards.Of(config.LeaderboardType), .. eventsConfig.Types.Select(boards.Of)];
    float untilRound;
    bool isInRound;

    /// <summary>The rounds of this visit that are over.</summary>
    public int Rounds { get; private set; }

    /// <summary>Asks the server behind the blocker window. Returns the group that is known then, even if no answer has come.</summary>
    public async Task<GroupDataShared_V2?> GetCurrentGroupDataCall(float delayForShowLoading, string type, CancellationToken token)
    {
        await windows.AskServer(delayForShowLoading, async () => await GetCurrentGroupDataSilenceCall(type, token) != null, token);
        return server.GetCachedGroupDataShared(type);
    }

    public Task<GroupDataShared_V2?> GetCurrentGroupDataSilenceCall(string type, CancellationToken token) =>
        server.GetCurrentGroupData(profile.GetPlayerName(), type, token);

    void IStart.Start()
    {
        foreach (var board in knownBoards) board.BeginVisit();
        hub.Listen<GameAside>(OnPause);
        hub.Listen<OnLeaderboardUpdated>(_ => hub.Publish(new LocksChanged()));
        hub.Listen<OnLeaderboardEnded>(_ => hub.Publish(new LocksChanged()));
    }

    void ITick.Tick(float dt)
    {
        if (!server.IsUsed) return;
        foreach (var board in knownBoards) AnnounceEnd(board);
        // Not in the first frame, in which the game's own server makes its callers wait.
        if (!isInRound && !hub.Loop.IsAside && hub.Loop.FrameNumber > 1 && (untilRound -= dt) <= 0) RunRound();
    }

    void OnPause(GameAside e)
    {
        if (e.Aside || !server.IsUsed) return;
        log.Info("Updating global lbs");
        untilRound = 0;
    }

    void AnnounceEnd(KnownBoard board)
    {
        if (boards.GetActualGroupDataShared(board.Type) is not { } group || boards.TryGetActiveTimeLeft(board.Type, out _)) return;
        if (board.GroupWithAnnouncedEnd == group.GroupId) return;
        board.GroupWithAnnouncedEnd = group.GroupId;
        board.PrizeNews = PrizeNews.Unasked;
        hub.Publish(new OnLeaderboardEnded(board.Type));
    }

    /// <summary>If one board fails, the other boards and the next round still get their turn.</summary>
    async void RunRound()
    {
        isInRound = true;
        foreach (var board in knownBoards)
        {
            try { if (hub.Alive && server.IsOnline) await Update(board); }
            catch (OperationCanceledException) { }
            catch (Exception e) { log.Error(this, e); }
        }
        isInRound = false;
        untilRound = config.LeaderboardsUpdateDelay;
        if (++Rounds == 1 && hub.Alive) NoteNews();
    }

    async Task Update(KnownBoard board)
    {
        bool isDefault = board.Type == config.LeaderboardType;
        bool isOn = isDefault ? locks.IsUnlocked(config.StartLock) : eventBoards.CanRequestCycleEventLeaderboard(board.Type);
        var group = isOn ? await Synchronise(board) : null;
        if (board.PrizeNews == PrizeNews.Unasked && hub.Alive) await AskForPrize(board);
        if (!isOn && HasPrize(board) && !CanShowPrize(board)) group = await Fetch(board);
        if (group == null || !hub.Alive) return;
        await UpdateRules(board, group);
        if (isDefault && hub.Alive) await SendProfile(group);
    }

    async Task<GroupDataShared_V2?> Synchronise(KnownBoard board)
    {
        string type = board.Type;
        bool runs = boards.TryGetActiveTimeLeft(type, out _);
        bool looksFirst = !runs || outbox.Count(type) == 0 || outbox.IsUnanswered(type);
        var group = looksFirst ? await Fetch(board) : boards.GetActualGroupDataShared(type);

        // Also right after joining, so that the first round of a visit brings all there is to see.
        if (hub.Alive && group != null && outbox.HasToSend(type) && boards.TryGetActiveTimeLeft(type, out _))
            group = await outbox.Send(type, group, hub.EndToken);
        if (hub.Alive && boards.TryGetActiveTimeLeft(type, out _)) hub.Publish(new OnServerDataRefreshed(type));
        return group;
    }

    /// <summary>This is also how the player joins the next group.</summary>
    async Task<GroupDataShared_V2?> Fetch(KnownBoard board)
    {
        if (!server.IsOnline || !hub.Alive) return null;            // offline, the answer would be the old group
        var last = boards.GetActualGroupDataShared(board.Type);
        if (await GetCurrentGroupDataSilenceCall(board.Type, hub.EndToken) is not { } group) return null;
        outbox.CheckArrival(board.Type, group);
        if (last == null || last.GroupId == group.GroupId) return group;
        board.WonGroup = last;
        board.PrizeNews = PrizeNews.Unasked;
        return group;
    }

    async Task UpdateRules(KnownBoard board, GroupDataShared_V2 group)
    {
        if (!HasRules(board))
        {
            var rules = await server.GetConfigByVersion(group.LeaderBoardVersion, hub.EndToken);
            if (!hub.Alive) return;
            boards.UpdateLeaderBoardsConfigShared(board.Type, rules as LeaderBoardsConfigShared);
        }
        if (board.HasAnnouncedRules || !HasRules(board)) return;
        board.HasAnnouncedRules = true;
        hub.Publish(new OnLeaderboardUpdated(board.Type));
    }

    async Task SendProfile(GroupDataShared_V2 group)
    {
        if (group.Users?.Find(row => row.IsYou) is not { IsYou: true } own) return;
        if (own.Avatar != profile.GetAvatar() || own.Frame != profile.GetFrame())
            server.SetAvatarAndFrame(profile.GetAvatar(), profile.GetFrame());
        if (own.NickName != profile.GetPlayerName()) await server.SetLeaderboardNickName(profile.GetPlayerName());
    }
}
