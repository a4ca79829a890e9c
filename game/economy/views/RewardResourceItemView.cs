namespace UI;

/// <summary>A reward that is still to come: a fixed one, or a setting, as far as its roll is known.</summary>
public class RewardResourceItemView : Element, IShows<IRewardCellData>
{
    [Inject] readonly RewardSaveModule rolls = null!;

    public RewardResourceItemView() : this(180) { }
    public RewardResourceItemView(float size) => this.Size(size).With(Item = new(size));

    protected ResourceItemView Item { get; }

    public void Show(IRewardCellData item) => UpdateContent(item);

    public void UpdateContent(IRewardCellData? data, bool isTooltipActive = true)
    {
        Active = data != null;
        if (data != null) Item.Setup(data).ShouldShow = isTooltipActive;
    }

    public void UpdateContent(IWithRewards owner, IRewardSetting setting, RewardSource source, bool isTooltipActive = true)
    {
        var first = rolls.Preview(owner, setting, source).FirstOrDefault();
        Active = first is not null;
        if (first is null) return;
        Item.Setup(first, setting.HasBaseIcon ? setting.BaseIcon : null);
        Item.ShowBackground(setting.BaseBg, null);
        Item.ShouldShow = isTooltipActive && !setting.HasBaseIcon;      // a tooltip would give the surprise away
    }
}

/// <summary>A reward that is ticked off once the player has it.</summary>
public class RewardResourceItemViewWithClaimedIcon : RewardResourceItemView
{
    readonly Picture claimedIcon;

    public RewardResourceItemViewWithClaimedIcon() : this(180) { }
    public RewardResourceItemViewWithClaimedIcon(float size) : base(size) =>
        this.With(claimedIcon = Icon("check", size * 0.55f).At(Center, 0, size * 0.04f).Hidden());

    public bool IsClaimed
    {
        get => claimedIcon.Active;
        set => Item.UpdateItemView(claimedIcon.Active = value);
    }
}
