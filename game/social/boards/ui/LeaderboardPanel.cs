/*
 * Polls the boards module for the default type's place and points, and rewrites the texts only
 * when that pair differs from the one last shown. The countdown asks for its time separately, and
 * a click passes the board type to the manager.
 */
namespace UI.GlobalLeaderboards;

/// <summary>The default board on the main screen: the player's place, his points, and how long it still runs.</summary>
public sealed class LeaderboardPanel : Button
{
    [Inject] readonly GlobalLeaderboardsModule boards = null!;
    [Inject] readonly PlayerInfoModule profile = null!;
    [Inject] readonly GlobalLeaderboardManager manager = null!;

    readonly AvatarView avatar = new(84);
    readonly Text placeText = Label(), pointsText = Small();
    readonly CountdownView timerText = new(letters: Skin.Small, bare: true);
    (int Place, long Points) shown = (-1, -1);

    public LeaderboardPanel() : base(Skin.Card) => this.Size(460, 96).Pad(new(10, 0, 22, 9)).Row(gap: 10).With(
        avatar,
        placeText.Colored(Skin.Highlight).Aligned(Align.Left).Wide(Full),
        Column().With(Row(gap: 6).With(Icon("cheer", 40), pointsText), timerText));

    protected override void Awake()
    {
        base.Awake();
        RefreshEvery = 0.5f;
        timerText.TimeLeft = () => boards.TimeLeft(boards.LeaderboardType);
        Clicked = async () => await manager.ShowGlobalLeaderboardWindow(boards.LeaderboardType);
    }

    protected override void Refresh()
    {
        // Stands before the early return, so a new avatar or frame appears even when place and
        // points are unchanged.
        avatar.Show(profile.GetAvatar(), profile.GetFrame());
        var now = boards.GetActualPanelViewData(boards.LeaderboardType);
        // A first result of (0, 0) still differs from the initial (-1, -1), so a dash and 0 points
        // are written.
        if (now == shown) return;
        shown = now;
        placeText.Say("boards_place", now.Place > 0 ? now.Place : "–");
        pointsText.Value = $"{now.Points}";
    }
}
