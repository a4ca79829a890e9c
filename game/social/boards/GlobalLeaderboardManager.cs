using System.Threading;
using IronwakeServerShared.Services;

namespace Meta.GlobalLeaderboards;

/// <summary>Keeps the boards and the server in step, a round every few seconds. It lives at the dock only: a fight asks nothing.</summary>
public sealed partial class GlobalLeaderboardManager(
    GlobalLeaderboardsModule boards, GlobalLeaderboardsConfig config, GlobalLeaderboardEventsConfig eventsConfig, LeaderboardEventsModule eventBoards,
    LeaderboardOutbox outbox, LeaderboardPrizes prizes, ServerManager server, PlayerInfoModule profile, LocksResolver locks, UiWindowsManager windows,
    Scope hub, Log log) : IStart, ITick
{
    readonly string[] types = [config.LeaderboardType, .. eventsConfig.Types];
    readonly HashSet<Guid> endedGroups = [];
    readonly HashSet<string> wasDataReceived = [];

    /// <summary>The boards of which it is known whether a prize waits.</summary>
    readonly HashSet<string> prizeIsKnown = [];
    float untilRound;
    bool isInRound;

    /// <summary>The rounds of this visit that are over.</summary>
    public int Rounds { get; private set; }

    /// <summary>Behind the blocker window. However that ends, it gives the group that is known then.</summary>
    public async Task<GroupDataShared_V2?> GetCurrentGroupDataCall(float delayForShowLoading, string type, CancellationToken token)
    {
        await windows.AskServer(delayForShowLoading, async () => await GetCurrentGroupDataSilenceCall(type, token) != null, token);
        return server.GetCachedGroupDataShared(type);
    }

    public Task<GroupDataShared_V2?> GetCurrentGroupDataSilenceCall(string type, CancellationToken token) =>
        server.GetCurrentGroupData(profile.GetPlayerName(), type, token);

    void IStart.Start()
    {
        hub.Listen<GameAside>(OnPause);
        hub.Listen<OnLeaderboardUpdated>(_ => hub.Publish(new LocksChanged()));
        hub.Listen<OnLeaderboardEnded>(_ => hub.Publish(new LocksChanged()));
    }

    void ITick.Tick(float dt)
    {
        if (!server.IsUsed) return;
        foreach (string type in types) AnnounceEnd(type);
        // Not in the first frame, in which the game's own server makes its callers wait.
        if (!isInRound && !hub.Loop.IsAside && hub.Loop.FrameNumber > 1 && (untilRound -= dt) <= 0) RunRound();
    }

    void OnPause(GameAside e)
    {
        if (e.Aside || !server.IsUsed) return;
        log.Info("Updating global lbs");
        untilRound = 0;
    }

    void AnnounceEnd(string type)
    {
        if (boards.GetActualGroupDataShared(type) is not { } group || boards.TryGetActiveTimeLeft(type, out _)) return;
        if (!endedGroups.Add(group.GroupId)) return;
        prizeIsKnown.Remove(type);
        hub.Publish(new OnLeaderboardEnded(type));
    }

    /// <summary>A board that fails keeps neither the others nor the next round from their turn.</summary>
    async void RunRound()
    {
        isInRound = true;
        foreach (string type in types)
        {
            try { if (hub.Alive && server.IsOnline) await Update(type); }
            catch (OperationCanceledException) { }
            catch (Exception e) { log.Error(this, e); }
        }
        (isInRound, untilRound) = (false, config.LeaderboardsUpdateDelay);
        if (++Rounds == 1 && hub.Alive) NoteNews();
    }

    async Task Update(string type)
    {
        bool isDefault = type == config.LeaderboardType;
        bool isOn = isDefault ? locks.IsUnlocked(config.StartLock) : eventBoards.CanRequestCycleEventLeaderboard(type);
        var group = isOn ? await Synchronise(type) : null;
        if (!prizeIsKnown.Contains(type) && hub.Alive) await AskForPrize(type);
        if (!isOn && HasPrize(type) && !boards.TryGetActualLeaderBoardsConfigShared(type, out _)) group = await Fetch(type);     // to show it on
        if (group == null || !hub.Alive) return;
        await UpdateRules(type, group);
        if (isDefault && hub.Alive) await TellProfile(group);
    }

    async Task<GroupDataShared_V2?> Synchronise(string type)
    {
        bool runs = boards.TryGetActiveTimeLeft(type, out _);
        bool looksFirst = !runs || outbox.Count(type) == 0 || outbox.IsUnanswered(type);
        var group = looksFirst ? await Fetch(type) : boards.GetActualGroupDataShared(type);

        // Also right after joining, so that the first round of a visit brings all there is to see.
        if (hub.Alive && group != null && outbox.HasToSend(type) && boards.TryGetActiveTimeLeft(type, out _))
            group = await outbox.Send(type, group, hub.Ended);
        if (hub.Alive && boards.TryGetActiveTimeLeft(type, out _)) hub.Publish(new OnServerDataRefreshed(type));
        return group;
    }

    /// <summary>This is also how the player joins the next group.</summary>
    async Task<GroupDataShared_V2?> Fetch(string type)
    {
        if (!server.IsOnline || !hub.Alive) return null;            // the answer would be the old one
        var last = boards.GetActualGroupDataShared(type)?.GroupId;
        if (await GetCurrentGroupDataSilenceCall(type, hub.Ended) is not { } group) return null;
        outbox.Compare(type, group);
        if (last != null && last != group.GroupId) prizeIsKnown.Remove(type);
        return group;
    }

    async Task UpdateRules(string type, GroupDataShared_V2 group)
    {
        if (!boards.TryGetActualLeaderBoardsConfigShared(type, out _))
        {
            var rules = await server.GetConfigByVersion(group.LeaderBoardVersion, hub.Ended);
            if (!hub.Alive) return;
            boards.UpdateLeaderBoardsConfigShared(type, rules as LeaderBoardsConfigShared);
        }
        if (boards.TryGetActualLeaderBoardsConfigShared(type, out _) && wasDataReceived.Add(type)) hub.Publish(new OnLeaderboardUpdated(type));
    }

    async Task TellProfile(GroupDataShared_V2 group)
    {
        if (group.Users?.Find(row => row.IsYou) is not { IsYou: true } own) return;
        if (own.Avatar != profile.GetAvatar() || own.Frame != profile.GetFrame()) server.SetAvatarAndFrame(profile.GetAvatar(), profile.GetFrame());
        if (own.NickName != profile.GetPlayerName()) await server.SetLeaderboardNickName(profile.GetPlayerName());
    }
}
