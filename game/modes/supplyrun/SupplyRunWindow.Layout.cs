/*
 * Builds the supply run window from top to bottom: countdown, description, board, tries and
 * buttons. The constructor only places the controls; Awake gives them their actions, and Refresh
 * decides which are visible.
 */
namespace UI.SupplyRun;

partial class SupplyRunWindow
{
    readonly GameResourceView soup;
    /// <summary>
    /// Created before the constructor runs, because its Countdown is placed on its own above the
    /// board.
    /// </summary>
    readonly LeaderboardView leaderboard = new();
    readonly Element triesRow;
    /// <summary>
    /// One entry for each try: true while it is left, false once it is used.
    /// </summary>
    readonly Rows<bool, EpisodeTryCounter> counters;
    readonly CountdownView untilReset;
    /// <summary>
    /// start and oneMore lie on the same spot of a stack, so only one of them may be active at a
    /// time.
    /// </summary>
    readonly Button start, oneMore, shop, roulette;
    readonly Badge triesBadge = new(), shopBadge = new(), rouletteBadge = new();

    public SupplyRunWindow() => Frame("supply_run_title", width: 980).With(
        leaderboard.Countdown,
        Row(gap: 24).Wide(Full).With(
            new InfoButton("InfoWindowSupplyRun_desc"),
            Body("supply_run_text").Wide(Full),
            soup = new GameResourceView("Soup_Res", 200)),
        leaderboard.Size(Full, 920),
        triesRow = Row(gap: 20).High(84).With(
            Label("supply_run_tries"),
            counters = new Rows<bool, EpisodeTryCounter>().Row(gap: 10),
            untilReset = new CountdownView("resets_in", Skin.Small)),
        Stack().Size(Full, 150).With(
            Stack().At(Left).With(shop = IconButton(Tone.Blue, "shop", 144), shopBadge),
            Stack().With(
                start = Button(Tone.Gold, "supply_run_start", letters: Skin.Title).Size(540, 150),
                oneMore = Button(Tone.Green, "supply_run_one_more", letters: Skin.Title).Size(540, 150),
                triesBadge),
            Stack().At(Right).With(roulette = IconButton(Tone.Blue, "crouton", 144), rouletteBadge)));
}
