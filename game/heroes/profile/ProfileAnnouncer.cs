namespace Meta.PlayerInfo;

/// <summary>Keeps the server's idea of the player right: it may be a new one, or have been away when he changed something.</summary>
sealed class ProfileAnnouncer(PlayerInfoModule info, ServerManager server, Scope account) : IStart
{
    string? told;

    public async void Start()
    {
        if (!server.IsUsed) return;
        await account.NextFrame();      // the first picture does not wait for it
        told = server.GetCachedUserInfo()?.NickName;
        server.SetAvatarAndFrame(info.GetAvatar(), info.GetFrame());
        info.OnPlayerInfoUpdated += TellName;
        TellName();
    }

    async void TellName()
    {
        string name = info.GetPlayerName();
        if (name == "" || name == told) return;
        await server.SetLeaderboardNickName(name);
        told = name;
    }
}
