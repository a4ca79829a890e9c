namespace Data.Skins;

/// <summary>What a view shows behind and in front of a hero's portrait.</summary>
public sealed class PortraitOverride : Definition
{
    /// <summary>Behind the hero, and its colour.</summary>
    [Names(Asset.Picture)] public string? backdrop { get; init; }
    public uint backdropColor { get; init; } = Skin.White;

    /// <summary>As a share of the height of the portrait.</summary>
    public float backdropSize { get; init; } = 1;

    /// <summary>So many sparks twinkle in front.</summary>
    public int glints { get; init; }
}

public sealed class SkinOverrideIcon
{
    public required PlayerBaseData playerData { get; init; }
    [Names(Asset.Picture)] public required string skinIcon { get; init; }
}

/// <summary>The pictures on the reward cells of heroes' invitations: the portrait, unless a hero has another picture here.</summary>
public sealed class HeroCardCells : Definition, IDefinitionSingle
{
    public IReadOnlyList<SkinOverrideIcon> skinOverrideIcons { get; init; } = [];

    public string IconOf(PlayerBaseData hero) =>
        skinOverrideIcons.FirstOrDefault(own => own.playerData == hero)?.skinIcon ?? hero.PortraitImage;
}
