/*
 * Shows the season ticket as a list of levels under a head with the season's name, countdown and
 * progress. The window binds the shared base to the quest pass, and each row works out for itself
 * whether it sells the next level. A tap on that row's price opens ConfirmBuyUnlockWindow, where
 * the purchase is made.
 */
namespace UI.BattlePass;

public sealed class QuestBattlePassWindow : BattlePassWindowBase<QuestBattlePassLevelTemplate>
{
    [Inject] readonly QuestBattlePassModule module = null!;

    readonly BattlePassProgressView levelProgress = new(88);
    readonly CountdownView timer = new("ends_in", Skin.Small);
    readonly Text seasonNameText;

    public QuestBattlePassWindow() : base("pass_quest_title")
    {
        Head.With(timer, Card().Wide(Full).Column(gap: 8).With(
            seasonNameText = Heading().Aligned(Align.Left).Wide(Full),
            Row(gap: 12).Wide(Full).With(levelProgress, Icon("quest_points", 72))));
        Corner.With(new InfoButton(InfoKeys.BattlePass));
    }

    protected override IBattlePassModule Pass => module;

    /// <summary>
    /// The lane is not passed on: a tap on either one opens the same window for the whole pass.
    /// </summary>
    protected override void ShowConfirmWindow(BattlePassType lane) => windows.Show<DoubleBattlePassWindow>(w => w.SetParameters(module));

    protected override void OnShow()
    {
        levelProgress.Setup(module);
        // The method itself is handed over, not its result, so the countdown can ask again and
        // follows the start date when a new season moves it.
        timer.TimeLeft = module.GetTimeUntilReset;
        // True only while no lane is owned, the offer is not yet marked as shown, and enough days
        // of the season have passed.
        if (module.ShouldShowDoubleOffer) windows.Show<DoubleBattlePassOfferWindow>(w => w.SetParameters(module));
    }

    protected override void Refresh()
    {
        if (module.Config.shouldDisplayName) seasonNameText.Value = module.Config.seasonName;
        else seasonNameText.Say("QuestBattlePassWindow_header", module.SeasonNumber);
        base.Refresh();
    }
}

/// <summary>
/// The line is lit up to the last open stop, whose row sells the next level. While none is open, the first row sells its own.
/// </summary>
public sealed class QuestBattlePassLevelTemplate : BattlePassLevelTemplateBase
{
    const float StopLift = 44;

    [Inject] readonly QuestBattlePassModule module = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Button unlockButton;
    readonly PriceElementView price = new(Skin.Small);
    /// <summary>
    /// Null on a row that sells nothing. The config's check demands a price on each step once
    /// levels can be bought, so the selling row has one to pass on.
    /// </summary>
    IPriceElement? levelPrice;

    public QuestBattlePassLevelTemplate() => Track.With(
        unlockButton = new Button(Skin.Button(Tone.Green) with { LipHeight = 9, Radius = 24 }) { Clicked = OpenConfirmWindow }
            .Size(StopWidth - 4, 88).Pad(new(0, 0, 0, 9)).At(Bottom).With(price));

    public override void Show(BattlePassRow row)
    {
        base.Show(row);
        // With levels open up to index 3, row 3 sells the level of row 4. With none open the index
        // is -1, which Max turns into row 0. Once all are open, GetFirstLockedLevel gives -1 and
        // no row sells.
        bool sells = module.CanBuyLvl && module.GetFirstLockedLevel() != -1 && row.Index == Math.Max(0, row.IndexOfLastOpenedLevel);
        levelPrice = sells ? ((QuestBattlePassStep)row.Level.Step).priceResource : null;
        unlockButton.Active = sells;
        // The disc moves to make room for the button, and goes back to 0 when the row is shown
        // again without one.
        Stop.Position = new(0, sells ? StopLift : 0);
        if (levelPrice != null) price.Setup(levelPrice, enough: true);
    }

    /// <summary>
    /// With index 2 as the last open one, rows 0 and 1 are lit in both halves, row 2 only above its
    /// stop, and row 3 not at all.
    /// </summary>
    protected override (float Upper, float Lower) LineFill(BattlePassRow row) =>
        (row.Index <= row.IndexOfLastOpenedLevel ? 1 : 0, row.Index < row.IndexOfLastOpenedLevel ? 1 : 0);

    void OpenConfirmWindow() => windows.Show<ConfirmBuyUnlockWindow>(w => w.SetParameters(levelPrice!, module.GetFirstLockedLevel()));
}
