/*
 * Gives the challenge windows their common frame, and holds the tabs and the dock card that lead
 * to them. A derived window calls Page once while it is built and fills the column it gets back.
 * Awake then wires the pass button, and Refresh chooses between the offer and the bought mark. A
 * window that overrides Awake or Refresh must call the base, as EpisodeChallengeWindow does, or
 * this row stops working.
 */
namespace UI.Modes;

/// <summary>
/// What the windows of both kinds of challenge share: their size, the pass that doubles their pay, and the tabs between them.
/// </summary>
public abstract class ChallengeWindowBase : PanelWindow
{
    [Inject] protected readonly EndlessChallengeModule challenge = null!;
    [Inject] protected readonly UiWindowsManager windows = null!;

    readonly Button buyPass = Button(Tone.Blue, "challenge_pass_offer", "double_pay", Skin.Number).High(92);
    readonly AmountChip passBought = new("double_pay");

    /// <summary>To be filled with the page's parts, one below the other.</summary>
    protected Element Page(string titleKey)
    {
        var page = Column(gap: 22).Size(Full, 1240);
        passBought.Text.Colored(Skin.Gain).Say("challenge_pass_bought");
        Frame(titleKey, width: 1020).With(
            Row().Size(Full, 92).With(buyPass, passBought, Space(), new InfoButton("InfoWindowChallenges_desc")),
            page,
            new TabRow(new EpisodeChallengeTab(), new EndlessChallengeTab()));
        return page;
    }

    protected override void Awake()
    {
        buyPass.Clicked = () => windows.Show<ChallengeRewardsPassWindow>();
        // The pass is sold in another window, so this one learns of the purchase through the
        // event.
        Listen<ChallengeRewardsPassBoughtEvent>(_ => RefreshSoon());
    }

    protected override void Refresh()
    {
        passBought.Active = challenge.WasChallengePassBought;
        // The opposite of the chip, so that just one of the two is shown.
        buyPass.Active = !passBought.Active;
    }
}

sealed class EpisodeChallengeTab() : WindowTab<EpisodeChallengeWindow>("star", "challenge_title")
{
    [Inject] readonly ChallengeStatisticModule statistics = null!;

    protected override bool ShouldShowPoi => statistics.HasRewardToClaim;
}

sealed class EndlessChallengeTab() : WindowTab<EndlessChallengeWindow>("station_dares_icon", "dares_title")
{
    [Inject] readonly EndlessChallengeModule challenge = null!;
    [Inject] readonly EndlessChallengeConfig config = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    protected override bool IsLocked => !challenge.IsUnlocked;
    /// <summary>
    /// WaitsForDraw already demands that the challenge is unlocked, so this is false for a locked
    /// tab.
    /// </summary>
    protected override bool ShouldShowPoi => challenge.WaitsForDraw;

    /// <summary>
    /// The ! relies on a missing OpenLock counting as open, since only a locked tab should get
    /// here.
    /// </summary>
    protected override void OnLockedTap() => windows.ShowHint(config.OpenLock!.DescLocalizationKey);
}

/// <summary>The three cards at the dock.</summary>
public sealed class ChallengeEnter : EpisodeSetEnter
{
    [Inject] readonly EndlessChallengeModule challenge = null!;
    [Inject] readonly ChallengeStatisticModule statistics = null!;

    protected override bool HasPoi => challenge.WaitsForDraw || statistics.HasRewardToClaim;

    /// <summary>
    /// Opens the episode window even when the mark comes from a waiting draw; the endless tab there
    /// shows the same mark.
    /// </summary>
    protected override void ShowWindow(EpisodesSet config) => ui.Show<EpisodeChallengeWindow>();
}
