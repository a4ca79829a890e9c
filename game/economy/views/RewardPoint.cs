/*
 * Base of a chest that is tapped to collect rewards; subclasses supply its state and contents
 * through the abstract members. SetupBase requests a Refresh, which turns that state into glow,
 * check mark and rattling. CanGetRewards decides what a touch does: while true the button
 * collects, otherwise the tooltip lists the contents.
 */
namespace UI;

/// <summary>A chest on a progress bar. It rattles while it can be taken; before and after, a touch shows what is in it.</summary>
public abstract class RewardPoint : Element, ITooltipDataHolder
{
    [Inject] readonly RewardSaveModule rolls = null!;
    [Inject] readonly RewardsApplier applier = null!;

    readonly Picture glow, chest, collected;
    Tween? rattle;

    protected RewardPoint(float size = 120, TooltipTouchHandler? tooltip = null)
    {
        this.Size(size).With(
            glow = Icon("glow", size * 1.9f).Tinted(Skin.Highlight),
            chest = Icon("chest", size),
            collected = Icon("check", size * 0.55f).At(BottomRight, -size * 0.08f),
            PointsText = Small().At(Bottom, 0, -32),
            CollectButton = new Button(default).Fill());
        Tooltip = CollectButton.Add(tooltip ?? new ImageTooltipTouchHandler());
        CollectButton.Clicked = () => { if (CanGetRewards()) TryGetRewards(); };
    }

    protected Text PointsText { get; }
    protected TooltipTouchHandler Tooltip { get; }
    protected string ChestArt { set => chest.Art = value; }
    public Button CollectButton { get; }

    public bool ShouldShow => !CanGetRewards();

    public ITooltipDataList TooltipDataList
    {
        get
        {
            var (settings, rewards, source, owner) = GetRewards();
            // Plain rewards are shown with their multiplier applied and the fraction cut off: 3 at
            // 1.5 gives 4.
            if (settings == null)
                return new TooltipDataList([.. rewards.Select(reward =>
                    new TooltipImageData(reward.Icon, (int)(applier.GetRewardMultiplier(reward.resource, source) * reward.Count)))]);
            // Settings need an owner here, as the preview is made for it. Rewards with the same
            // icon become one entry per setting, and a base icon merges them all: 2 of one thing
            // and 3 of another show as 5 under it.
            return new TooltipDataList([..
                from setting in settings
                from kind in rolls.Preview(owner!, setting, source)
                    .GroupBy(reward => setting.HasBaseIcon ? setting.BaseIcon : reward.Icon)
                select new TooltipImageData(kind.Key, kind.Sum(reward => reward.Count))]);
        }
    }

    /// <summary>Settings with their owner, or else plain rewards.</summary>
    protected abstract (IReadOnlyList<IRewardSetting>? Settings,
        IReadOnlyList<ResourceRewardData> Rewards, RewardSource Source, IWithRewards? Owner) GetRewards();
    protected abstract void TryGetRewards();
    protected abstract bool CanGetRewards();
    protected abstract bool IsCollected();

    /// <summary>To be called whenever it may have become ready, or was taken.</summary>
    protected void SetupBase()
    {
        Active = true;
        RefreshSoon();
    }

    protected override void Refresh()
    {
        glow.Active = CanGetRewards();
        // Being ready wins over being collected: a chest that can be taken is neither grey nor
        // checked.
        chest.Grey = collected.Active = !glow.Active && IsCollected();
        // Refresh may run many times while the chest is ready; `??=` keeps the running rattle
        // instead of starting a second one.
        if (glow.Active) rattle ??= chest.Rattle();
        else OnDisable();
    }

    /// <summary>
    /// Also called by Refresh once the chest is not ready. A rattle can stop mid-swing, so turn and
    /// position are reset, and the null lets a later Refresh start it again.
    /// </summary>
    protected override void OnDisable()
    {
        rattle?.Stop();
        rattle = null;
        chest.Turn = 0;
        chest.Position = default;
    }
}
