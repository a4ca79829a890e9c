namespace Data.GameResources;

/// <summary>Whatever the player can have and be given, from a coin to a weapon.</summary>
public abstract class GameResourceBase : Definition, ITooltipDataList, ILocalizableItem
{
    public bool HideInWinLoseScreen { get; init; }
    public bool disableGetNotification { get; init; }
    public uint notificationTextColor { get; init; } = Skin.White;

    /// <summary>The picture behind its icon in a cell, and that picture's colour. Without them, a glow in its grade's colour.</summary>
    [Names(Asset.Picture)] public string? backgroundSprite { get; init; }
    public uint? backgroundColor { get; init; }
    [Names(Asset.Picture)] public string? inactiveSprite { get; init; }

    [Names(Asset.Text)] public virtual string TitleLocalizationKey => Id + "_title";
    public virtual string DescLocalizationKey => Id + "_desc";
    public string LockDescLocalizationKey => Id + "_lock_desc";

    /// <summary>Only items that the inventory shows are marked as new.</summary>
    public virtual bool ShowInInventory => true;
    public virtual bool ShowInStorage => true;

    public abstract string Icon { get; }
    public virtual string ClearIcon => Icon;

    public virtual IReadOnlyList<TooltipData> DataList => [new TooltipTextData(TitleLocalizationKey, "emptyDescKey")];

    /// <summary>What analytics calls this kind of reward.</summary>
    public string ResourceType => GetType().Name;

    /// <summary>Its picture while it is locked. Without one, its usual icon is shown, and a warning is logged.</summary>
    public string InactiveIcon(Log log)
    {
        if (inactiveSprite == null) log.Warn("Missing inactiveSprite for " + Id);
        return inactiveSprite ?? Icon;
    }
}
