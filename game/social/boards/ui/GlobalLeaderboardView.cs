using IronwakeServerShared.Services;

namespace UI.GlobalLeaderboards;

/// <summary>
/// What the windows of all boards do: show what has changed, note it as seen, and then ask for a prize. The window closes after a prize, or
/// when there is no board to show.
/// </summary>
public sealed class GlobalLeaderboardView : Element
{
    [Inject] readonly GlobalLeaderboardsModule boards = null!;
    [Inject] readonly GlobalLeaderboardManager manager = null!;
    [Inject] readonly CheaterConditionsModule cheaters = null!;

    readonly GlobalLeaderboardScrollRect activeScroll = new();
    readonly Element noConnectionPanel;
    GroupDataShared_V2? shown;

    public GlobalLeaderboardView() => this.Size(Full, Full).With(
        activeScroll,
        noConnectionPanel = new Box(Skin.Well with { FaceAlpha = 0.9f }) { Solid = true }
            .Fill().Column(gap: 28, align: Center).Hidden().With(
            Icon("server_off", 240),
            Body("boards_no_connection").Wide(720),
            Button(Tone.Gold, "error_ok").Wide(380).Do(button => button.Clicked = CloseWindow)));

    /// <summary>The time left of the group that is shown, which may be over: while its prize waits, the next group runs already.</summary>
    public TimeSpan TimeLeft => boards.TimeLeft(shown);

    /// <summary>`onlyRewards`: the board is over, and is not noted as seen.</summary>
    public async void Show(string type, bool onlyRewards)
    {
        if (activeScroll.IsAnimating) return;
        shown = boards.GetGroupToShow(type);
        if (shown == null)
        {
            CloseWindow();
            return;
        }
        var group = shown;
        bool isActual = !onlyRewards && boards.Of(type).WonGroup == null;
        if (isActual && boards.TryGetActiveTimeLeft(type, out _)) cheaters.UpdateNumberOfDaysActivityInLeaderboard(type);
        noConnectionPanel.Active = boards.ShouldRemindToUpdate(type);
        if (!noConnectionPanel.Active && boards.WasPlacesChanged(type)) await activeScroll.StartAnimation(type);
        else activeScroll.UpdateScroll(type);
        if (isActual) boards.UpdateGroupDataShared(type, group);
        TryClaimRewards(type);
    }

    public async void TryClaimRewards(string type)
    {
        if (await manager.TryClaimRewards(type) && Alive) CloseWindow();
    }

    void CloseWindow() => FindUp<Window>()!.Close();
}
