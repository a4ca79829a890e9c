/*
 * Lists the bosses of the current meeting under a countdown, and holds the button to the meeting's
 * shop. OnShow fills the list from the event's config, while Refresh, repeated twice a second,
 * only switches the countdown between the meeting's end and the next start. When the schedule
 * changes, WasBossRushUpdated runs OnShow again, which either swaps the bosses or closes the
 * window.
 */
namespace UI.BossRush;

/// <summary>The bosses of the meeting that is on. The window closes when an event of another kind follows.</summary>
public sealed class BossRushChooseWindow : PanelWindow
{
    [Inject] readonly BossRushModule module = null!;

    readonly CountdownView countdown;
    readonly Rows<BossConfigWithDelay, BossView> bosses;

    public BossRushChooseWindow() => Frame("boss_rush_title", width: 980).With(
        Row(gap: 20).Wide(Full)
            .With(new InfoButton(InfoKeys.BossRush), countdown = new CountdownView(), Space(), new BossShopButton()),
        new Scroll().Size(Full, 1110).Pad((0, 12)).Column(align: Top).With(
            bosses = new Rows<BossConfigWithDelay, BossView>().Column(gap: 18).Wide(Full)),
        Body("boss_rush_text").Wide(Full));

    protected override void Awake()
    {
        RefreshEvery = 0.5f;
        countdown.TimeLeft = () => module.IsResting ? module.TimeToNext : module.TimeLeft;
        Listen<WasBossRushUpdated>(_ => OnShow());
    }

    protected override void Refresh()
    {
        countdown.Key = module.IsResting ? "starts_in" : "ends_in";
        // TimeToNext is zero when no next start is known, so a resting meeting without a successor
        // shows no countdown.
        countdown.Active = !module.IsResting || module.TimeToNext > TimeSpan.Zero;
    }

    protected override void OnShow()
    {
        // BossRushMode.Reopen checks Open right after showing this window, because it may close
        // here at once.
        if (module.BossRushTemporaryEventConfig is { } meeting) bosses.Show(meeting.BossConfigsWithDelay);
        else Close();
    }
}

/// <summary>The way into the meeting's shop, marked while something there can be had.</summary>
public sealed class BossShopButton : Element
{
    [Inject] readonly BossShopModule shop = null!;
    [Inject] readonly VipCardModule club = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Badge badge = new();

    public BossShopButton() => this.With(
        Button(Tone.Blue, "boss_shop_button", "memo").Size(280, 104).Do(button => button.Clicked = () => windows.Show<BossShopWindow>()),
        badge);

    protected override void Awake()
    {
        Listen<WasBossShopUpdated>(_ => RefreshSoon());
        Listen<VipCardUpdateEvent>(_ => RefreshSoon());
    }

    /// <summary>
    /// Either the club's daily reward or something in the shop is enough for the mark, hence the
    /// two events listened to above.
    /// </summary>
    protected override void Refresh() => badge.Mark = club.CanClaimBossRushDailyReward || shop.ShouldShowPoi() ? "!" : null;
}
