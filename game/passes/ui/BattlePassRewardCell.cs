/*
 * Draws one lane's reward from the level's record and the pass, and keeps that level for the tap.
 * Setup derives the whole look from three facts: the level is open, the lane is owned, the reward
 * is claimed. Tap checks the same three before it calls the pass's Claim, and otherwise explains.
 * The cell changes nothing itself after a claim; its look follows with the next Setup.
 */
namespace UI.BattlePass;

/// <summary>One lane's reward on one level. A tap claims it, or tells what it is, or why it cannot be had.</summary>
public sealed class BattlePassRewardCell : Box
{
    const float CellSize = 140;

    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// Taps belong to the button that is laid over the whole cell, so the item takes none.
    /// </summary>
    readonly ResourceItemView item = new(CellSize) { Touchable = false };
    readonly Picture glow, lockIcon, claimedIcon;
    readonly Badge poi = new();
    readonly Box moreChip = new(Skin.Chip);
    readonly Text moreText = Small();
    IBattlePassModule pass = null!;
    BattlePassLevel shown;

    public BattlePassRewardCell(BattlePassType lane) : base(default)
    {
        Lane = lane;
        this.Fill((0, 5)).With(
            glow = Icon("glow", CellSize * 1.7f).Tinted(Skin.White),
            Stack().Size(CellSize).With(
                item,
                lockIcon = Icon("lock", 56).At(TopRight, -16, -14),
                claimedIcon = Icon("check", 84),
                moreChip.Pad((10, 2)).At(BottomLeft, -8, -6).With(moreText),
                poi),
            new Button(default) { Clicked = Tap }.Fill());
    }

    public BattlePassType Lane { get; }
    public int Level => shown.Step.level;

    public void Setup(IBattlePassModule pass, BattlePassLevel level)
    {
        this.pass = pass;
        shown = level;
        var setting = level.Step.GetRewardToDisplay(Lane);
        bool open = level.Record.isLevelUnlocked, owned = pass.IsPurchased(Lane), claimed = level.Record.IsClaimed(Lane);
        var reward = pass.GetPreview(setting);
        // A gadget detail prefers its outlined icon; other resources, or a gadget without one,
        // take the setting's base icon.
        item.Setup(reward, (reward.Resource as GadgetDetailResource)?.IconWithWhiteOutline ?? setting.baseIcon).UpdateItemView(claimed);
        item.ShowBackground(setting.BaseBg, null);
        // Ownership does not count here: an open, unclaimed reward is at full strength even in a
        // lane that still has its lock icon.
        item.Alpha = open && !claimed ? 1 : 0.7f;
        Style = Lane.Stripe(open);
        // Only one reward is drawn, so a step with three shows "+2", and a step with one hides the
        // chip.
        int further = level.Step.GetRewards(Lane).Count - 1;
        moreChip.Active = further > 0;
        moreText.Value = $"+{further}";
        lockIcon.Active = !owned;
        claimedIcon.Active = claimed;
        // Exactly the case in which a tap claims, so glow and badge must stay in line with Tap.
        glow.Active = open && owned && !claimed;
        poi.Mark = glow.Active ? "!" : null;
    }

    void Tap()
    {
        bool open = shown.Record.isLevelUnlocked;
        // The closed level is named first: in a lane that is not owned, a locked level still gives
        // the hint that it is not reached.
        if (!open || !pass.IsPurchased(Lane)) Explain(item.Data!, open ? "pass_lane_not_owned" : IBattlePassModule.HintNotReachedLockKey);
        else if (shown.Record.IsClaimed(Lane)) windows.ShowHint(IBattlePassModule.HintAlreadyClaimedLockKey);
        else pass.Claim(Level, Lane);
    }

    /// <summary>
    /// The hint is the last resort. An inventory item or extra item shows its own details instead,
    /// whatever the reason was.
    /// </summary>
    void Explain(IRewardCellData reward, string hintKey)
    {
        if (reward.Resource is InventoryItemConfigBase thing) windows.ShowItemTooltip(thing, reward.Grade);
        else if (reward.Resource is ExtraItemObject) windows.Show<ExtraItemWindow>(w => w.SetParameters(new(reward)));
        else windows.ShowHint(hintKey);
    }
}
