namespace Meta.PlayerInfo;

/// <summary>Tells the server the player's name and portrait at each start: it may be a new one, or was away when they changed.</summary>
sealed class ProfileAnnouncer(PlayerInfoModule info, ServerManager server, Scope account) : IStart
{
    string? announcedName;

    public async void Start()
    {
        if (!server.IsUsed) return;
        await account.NextFrame();      // the first picture does not wait for it
        announcedName = server.GetCachedUserInfo()?.NickName;
        server.SetAvatarAndFrame(info.GetAvatar(), info.GetFrame());
        info.OnPlayerInfoUpdated += TellName;
        TellName();
    }

    async void TellName()
    {
        string name = info.GetPlayerName();
        if (name == "" || name == announcedName) return;
        await server.SetLeaderboardNickName(name);
        announcedName = name;
    }
}
