/*
 * Presents a prize that LeaderboardPrizes has already applied and saved. SetParameters hands it
 * over, OnShow fills in chest, place and rewards and starts the animations, and the button and the
 * Enter key both end in Close. OnClose then hides the board windows and publishes the rewards, so
 * anything that reacts to the claim hears of it only once the player is done here.
 */
namespace UI.GlobalLeaderboards;

/// <summary>
/// The place that the player has won, and its chest. He owns the prize already: closing the window in any way only announces it.
/// </summary>
public sealed class GlobalLeaderboardRewardsWindow : PanelWindow
{
    /// <summary>At this height a row is cut off, which shows that there is more.</summary>
    const float MostHeight = 690;

    [Inject] readonly LeaderboardPrizes prizes = null!;
    [Inject] readonly GlobalLeaderboardsModule boards = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly Picture rays = Icon("rays", 760), chestIcon = Icon("stage_chest_wood", 340), placeIcon = Icon("trophy", 170);
    readonly Text placeText = new(Skin.Hero), boardName;
    readonly Rows<IRewardCellData, ResourceItemView> cells = new();
    /// <summary>
    /// Has no value until SetParameters is called, and both OnShow and OnClose read it, so the
    /// window can't be shown without that call.
    /// </summary>
    LeaderboardPrize prize = null!;

    public GlobalLeaderboardRewardsWindow() => Frame("boards_over", width: 920, closes: false).With(
        boardName = Heading().Wide(Full).Colored(Skin.Highlight),
        new Element { Clips = true }.Size(Full, 420)
            .With(rays.Tinted(Skin.Highlight).Faded(0.6f), chestIcon, placeIcon.At(Center, 200, -90).Turned(-10)),
        placeText,
        Well().Wide(Full).Pad(24).With(new Overflow(cells.Grid(4, gap: 16), MostHeight).Wide(Full)),
        Button(Tone.Green, "claim", letters: Skin.Title).Size(540, 136).Do(button => button.Clicked = Close));

    public void SetParameters(LeaderboardPrize won) => prize = won;

    protected override void OnShow()
    {
        var chest = prizes.GetChestViewData(prize.Type, prize.Place);
        chestIcon.Art = chest?.ChestIcon ?? chestIcon.Art;
        // The art is replaced only if there is some; a place without an icon of its own hides the
        // element and leaves the old art in it.
        placeIcon.Active = chest?.ChestPlaceIcon != null;
        placeIcon.Art = chest?.ChestPlaceIcon ?? placeIcon.Art;
        // The boards of the events share one title; only the default board has its own.
        boardName.Say(prize.Type == boards.LeaderboardType ? "boards_title" : "boards_event_title");
        placeText.Say("boards_place", prize.Place);
        cells.Show(prize.Rewards);
        rays.Spin(12);
        chestIcon.Pop(0.5f);
        // Needs the cells that Show has just made, so it has to come after it.
        this.PopInTurn(cells.Cells).Delay(0.4f);
        sounds.Play("Chest_Snd");
    }

    protected override void HandleEnterKey() => Close();

    protected override void OnClose()
    {
        // Hides both kinds of board window without asking which board the prize is from.
        windows.Hide<GlobalLeaderboardWindow>();
        windows.Hide<ResourceSpendGlobalLeaderboardWindow>();
        Publish(new RewardsClaimedEvent(prize.Rewards, LeaderboardPrizes.Source));
    }
}
