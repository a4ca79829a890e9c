namespace Meta.PlayerInfo;

public sealed class PlayerInfoData
{
    public string playerName { get; set; } = "";
    public string avatarName { get; set; } = "";
    public string frameName { get; set; } = "";
}

public sealed class PlayerInfoState : StateBase
{
    public PlayerInfoData playerInfoData { get; set; } = new();

    /// <summary>By the hero's id: true once the player has seen that he can use the hero's portrait.</summary>
    public Dictionary<string, bool> newAvatarsShown { get; set; } = [];
}

/// <summary>The name, the face and the frame by which others know the player.</summary>
public sealed class PlayerInfoModule(
    PlayerInfoState state, ServerManager server, ITimeProvider time,
    PlayerSkinsModule skins, GlobalAvatarConfig avatars, GlobalFrameConfig frames,
    DefinitionsProvider definitions) : MetaModuleBase<PlayerInfoState>(state), IStart
{
    public const int MAX_NAME_SIZE = 11;

    public event Action? OnPlayerInfoUpdated;

    PlayerInfoData Data => State.playerInfoData;

    void IStart.Start()
    {
        if (Data.playerName == "") SetPlayerName($"Player{(int)time.GetFirstStartGameTime().TimeOfDay.TotalSeconds}");
    }

    /// <summary>The player's name, or with a state that of somebody else.</summary>
    public string GetPlayerName(PlayerInfoState? state = null) => (state ?? State).playerInfoData.playerName;
    public string GetAvatar() => Data.avatarName == "" ? avatars.DefaultAvatarData.AvatarName : Data.avatarName;
    public AvatarData GetAvatarData() => avatars.GetAvatarData(Data.avatarName);
    public string GetFrame() => Data.frameName == "" ? frames.BaseFrame.Id : Data.frameName;

    public void SetPlayerName(string newName)
    {
        Data.playerName = newName.Cut(MAX_NAME_SIZE);
        NotifyUpdated();
    }

    public void SetAvatar(string avatarName)
    {
        Data.avatarName = avatarName;
        server.SetAvatarAndFrame(avatarName, GetFrame());
        NotifyUpdated();
    }

    public void SetFrame(string frameName)
    {
        Data.frameName = frameName;
        server.SetAvatarAndFrame(GetAvatar(), frameName);
        NotifyUpdated();
    }

    /// <summary>A hero has joined whose face the player has not looked at yet.</summary>
    public bool ShouldShowPoi()
    {
        var heroes = definitions.GetAllOf<PlayerBaseData>();
        for (int i = 0; i < heroes.Count; i++)
            if (heroes[i].Enabled && ShouldShowPoi(heroes[i])) return true;
        return false;
    }

    public bool ShouldShowPoi(PlayerBaseData hero) => !State.newAvatarsShown.GetValueOrDefault(hero.Id) && skins.IsUnlocked(hero);

    public void MarkNewAvatarWasShown()
    {
        foreach (var hero in definitions.GetAllOf<PlayerBaseData>().Where(hero => skins.IsUnlocked(hero)))
            State.newAvatarsShown[hero.Id] = true;
        State.SetChanged();
    }

    void NotifyUpdated()
    {
        State.SetChanged();
        OnPlayerInfoUpdated?.Invoke();
    }
}
