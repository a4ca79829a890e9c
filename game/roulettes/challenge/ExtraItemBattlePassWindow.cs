/*
 * Shows the pass of ExtraItemBattlePassModule as a broom page, with the next milestone and the
 * season's countdown above the levels. OnShow first lets the module settle and set up the season,
 * then may open the double offer. Refresh reads points, target and clock from the module again,
 * and passes the target on as the key by which the milestone view finds its reward. The page class
 * at the end supplies the tab and its mark.
 */
namespace UI.BattlePass;

/// <summary>The Cleaning Rota, one of the pages that the broom at the dock opens.</summary>
public sealed class ExtraItemBattlePassWindow : BattlePassWindowBase<ExtraItemBattlePassLevelTemplate>
{
    [Inject] readonly ExtraItemBattlePassModule module = null!;
    [Inject] readonly IReadOnlyList<IBroomPage> pages = null!;

    readonly ExtraItemProgressRewardView nextReward = new(104);
    readonly Bar progress = Progress(Tone.Gold);
    readonly Text pointsText = Number();
    readonly CountdownView timer = new("ends_in", Skin.Small);

    public ExtraItemBattlePassWindow() : base("rota_title")
    {
        Head.With(timer, Card().Wide(Full).Row(gap: 16).With(
            Icon("grease", 104),
            Column(gap: 6).Wide(Full).With(
                Label("rota_how").Aligned(Align.Left).Wide(Full),
                progress.Wide(Full).With(pointsText.Wide(Full))),
            nextReward));
        Corner.With(new InfoButton("rota_rules"));
    }

    protected override IBattlePassModule Pass => module;

    /// <summary>
    /// The lane is not used: whichever one is pressed, the same double window opens.
    /// </summary>
    protected override void ShowConfirmWindow(BattlePassType lane) =>
        windows.Show<ExtraDoubleBattlePassWindow>(w => w.SetParameters(module));

    protected override void Awake()
    {
        base.Awake();
        ((Element)Head.Parent!).High(BroomWindow.FrameHeight).Add(BroomWindow.Tabs(pages));
        // Zero stands in until the first season's clock runs; Refresh hides the timer for that
        // time.
        timer.TimeLeft = () => module.TryGetTimeUntilReset(out var left) ? left : TimeSpan.Zero;
    }

    protected override void OnShow()
    {
        // Must come before the offer check, because it may end the old season and begin another.
        // While the challenge is locked it changes nothing.
        module.TryInitBattlePass();
        if (module.ShouldShowDoubleOffer) windows.Show<ExtraDoubleBattlePassOfferWindow>(w => w.SetParameters(module));
    }

    protected override void Refresh()
    {
        base.Refresh();
        int needed = module.GetCurrentPointsToUnlock();
        pointsText.Value = $"{module.Points}/{needed}";
        // 150 points of 200 fill 0.75. When all levels are open, the target stays at the last
        // level's points while the player's points can go on rising, hence the cap at 1.
        progress.Value = Math.Min(1, (float)module.Points / needed);
        timer.Active = module.TryGetTimeUntilReset(out _);
        // Milestones are identified by their points, so this must be the exact target of a level.
        nextReward.Setup(needed, module);
    }
}

/// <summary>The line is lit for each open level.</summary>
public sealed class ExtraItemBattlePassLevelTemplate : BattlePassLevelTemplateBase
{
    protected override (float Upper, float Lower) LineFill(BattlePassRow row) => row.Index <= row.IndexOfLastOpenedLevel ? (1, 1) : (0, 0);
}

/// <summary>A level of the pass as a milestone that only shows what it gives.</summary>
public sealed class ExtraItemProgressRewardView(float size) : ProgressRewardViewBase(size)
{
    protected override void ShowReward(IWithProgressRewards module, bool canClaim)
    {
        Needed.Active = false;
        // This pass returns only a setting, never a plain reward. If no level has these points,
        // the setting is null and the old picture stays.
        if (module.GetReward(RequiredCount).Setting is { } setting)
            Reward.UpdateContent(module.Config!, setting, module.ProgressRewardSource);
    }
}

public sealed class ExtraDoubleBattlePassWindow : DoubleBattlePassWindow;

public sealed class ExtraDoubleBattlePassOfferWindow : DoubleBattlePassOfferWindow;

sealed class ExtraItemBattlePassPage(ExtraItemBattlePassModule module) : IBroomPage
{
    public int Place => 40;
    public bool ShouldShowPoi => module.HasRewardsToClaim;

    public Tab MakeTab() => new ExtraItemBattlePassTab(this);

    sealed class ExtraItemBattlePassTab(IBroomPage page) : WindowTab<ExtraItemBattlePassWindow>("ticket_paid", "rota_tab")
    {
        protected override bool ShouldShowPoi => page.ShouldShowPoi;
    }
}
