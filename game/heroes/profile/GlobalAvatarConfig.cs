namespace Data.Avatars;

/// <summary>The portraits by which players are shown to each other.</summary>
public sealed class GlobalAvatarConfig : Definition, IDefinitionSingle
{
    public IReadOnlyList<AvatarData> AvatarDataList { get; init; } = [];
    public required AvatarData DefaultAvatarData { get; init; }

    /// <summary>No player can choose these.</summary>
    public IReadOnlyList<TownsfolkPortrait> TownsfolkPortraits { get; init; } = [];

    /// <summary>The default one for a name that is not known here: it may come from a newer game.</summary>
    public AvatarData GetAvatarData(string? avatarName)
    {
        for (int i = 0; i < AvatarDataList.Count; i++)
            if (AvatarDataList[i].AvatarName == avatarName) return AvatarDataList[i];
        return DefaultAvatarData;
    }

    /// <summary>A townsperson's own picture, or else that of the avatar.</summary>
    public string GetTownsfolkIcon(string? avatarName)
    {
        for (int i = 0; i < TownsfolkPortraits.Count; i++)
            if (TownsfolkPortraits[i].AvatarName == avatarName) return TownsfolkPortraits[i].AvatarIcon;
        return GetAvatarData(avatarName).AvatarIcon;
    }
}

public sealed class TownsfolkPortrait
{
    public required string AvatarName { get; init; }
    [Names(Asset.Picture)] public required string AvatarIcon { get; init; }
}

public sealed class AvatarData : ILocalizableItem
{
    /// <summary>As it is stored in a profile.</summary>
    public required string AvatarName { get; init; }
    public PlayerBaseData? PlayerData { get; init; }
    [Names(Asset.Picture)] public required string AvatarIcon { get; init; }
    public Lock? SelectLock { get; init; }

    [Names(Asset.Text)] public string TitleLocalizationKey => PlayerData?.TitleLocalizationKey ?? AvatarName + "_title";

    string ILocalizableItem.Id => AvatarName;
}

/// <summary>Names for those who have none of their own.</summary>
public class DefaultNamesConfig : Definition
{
    public required IReadOnlyList<string> DefaultNames { get; init; }

    public string GetRandomName(Random random) => random.Pick(DefaultNames);

    protected override void Check(Action<string> fault) { if (DefaultNames.Count == 0) fault("there is no name in it"); }
}

public sealed class DefaultPlayerNamesConfig : DefaultNamesConfig;
