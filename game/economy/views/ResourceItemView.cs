namespace UI;

/// <summary>A cell that shows a reward. A touch tells more about the reward.</summary>
public class ResourceItemView : Cell, IShows<IRewardCellData>, ITooltipDataHolder
{
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly GlobalEquipTypeSettings slots = null!;
    [Inject] readonly HeroCardCells heroCards = null!;

    bool isDisguised, shouldShow = true;

    public ResourceItemView() : this(180) { }

    public ResourceItemView(float size) : base(size)
    {
        Add(new ImageTooltipTouchHandler());
        Released += () => { if (ShouldShow && !Canvas!.Input.Down && HasWindow) ShowWindow(); };
    }

    public IRewardCellData? Data { get; private set; }

    /// <summary>For a pack: its contents, which a touch lists instead of describing the one thing that is shown.</summary>
    public ITooltipDataList? Contents { get; set; }

    bool HasWindow => Contents == null && Data is not HiddenRewardData && Data?.Resource is InventoryItemConfigBase or ExtraItemObject;
    /// <summary>None for weapons, gadgets and lucky things: they have a window of their own.</summary>
    public ITooltipDataList? TooltipDataList => Contents ?? (HasWindow ? null : Data?.TooltipDataList ?? Data?.Resource);

    /// <summary>False: a touch does nothing. It never gives a surprise away.</summary>
    public bool ShouldShow
    {
        get => shouldShow && (Contents != null || Data is not HiddenRewardData { TooltipDataList: null });
        set => shouldShow = value;
    }

    public bool HidesSpecialMark { get; set; }

    /// <summary>For an item that another player wears: the levels that its window shows.</summary>
    public SlotsUpgradeState? SlotsUpgradeState { get; set; }

    /// <summary>Shows the icon without a frame, where the resource has one.</summary>
    public bool ShowsClearIcon { get; set; }

    public void Show(IRewardCellData item) => Setup(item);

    /// <summary>Items show their grade. A single item shows no amount.</summary>
    public ResourceItemView Setup(IRewardCellData data, string? overrideIcon = null, string? overrideCount = null)
    {
        Data = data;
        Active = true;
        isDisguised = overrideIcon != null || data is HiddenRewardData;
        RefreshSoon();
        bool isItem = data.Resource is IUnStackableItem;
        var grade = !isItem && data.Resource is GameResource counted ? counted.Grade : data.Grade;
        Show(overrideIcon ?? IconOf(data, grade), grade, overrideCount ?? (isItem && data.Count == 1 ? "" : data.Count.Prettify()));
        if (overrideIcon == null) ShowBackground(data.Background, data.BackgroundColor);
        return this;
    }

    string IconOf(IRewardCellData data, Grade grade) => data switch
    {
        HiddenRewardData => data.Icon,
        { Resource: ExtraItemObject lucky } => lucky.IconAt(grade),
        { Resource: { } resource } when ShowsClearIcon => resource.ClearIcon,
        _ => data.Icon,
    };

    /// <summary>Turns the cell grey, as for a reward that was claimed.</summary>
    public void UpdateItemView(bool shouldFade) => Grey = shouldFade;

    protected override void Refresh()
    {
        var resource = isDisguised ? null : Data?.Resource;
        ShowMarks(resource as IWithEquipTypeDef, slots, HidesSpecialMark);
        if (resource is SkinCardResource card) ShowAsCardOf(heroCards.IconOf(card.playerBaseData), card.Icon);
    }

    void ShowWindow()
    {
        if (Data!.Resource is InventoryItemConfigBase item) windows.ShowItemTooltip(item, Data.Grade, SlotsUpgradeState);
        else windows.Show<ExtraItemWindow>(w => w.SetParameters(new(Data) { disassembleRewardsClaimSilence = true }));
    }
}
