/*
 * Builds the arena window's element tree and keeps the parts that change in readonly fields. The
 * constructor only places them. Awake in the other half of the class then attaches the clicks and
 * the timer's source, and Refresh fills in counts, marks and texts.
 */
namespace UI.Modes;

partial class ArenaRushWindow
{
    readonly AmountChip tickets;
    readonly CountdownView timer;
    readonly DifficultyPicker difficulty;
    /// <summary>
    /// Refresh shows this row only while a next difficulty exists and is still locked.
    /// </summary>
    readonly Element nextOpens;
    readonly Text nextOpensText;
    readonly ResourceItemView gold;
    readonly Button buyTickets, start;
    readonly ClubButton sweep;
    /// <summary>
    /// Lies in one Stack with the start button, after it, and marks that a ticket is left.
    /// </summary>
    readonly Badge badge = new();

    public ArenaRushWindow() => Frame("arena_title", width: 1000).With(
        Row(gap: 16).Wide(Full).With(
            tickets = new AmountChip("sport_token"),
            buyTickets = IconButton(Tone.Green, "plus", 84),
            timer = new CountdownView("resets_in"),
            Space(),
            new InfoButton(InfoKeys.Arena)),
        new ModePoster("mode_sports", "arena_text", 0x1D63CF, 0x4FC8E8),
        difficulty = new DifficultyPicker(),
        nextOpens = Row(gap: 10).With(Icon("lock", 44), Small("arena_next"), nextOpensText = Small().Colored(Skin.Pale)),
        Card().Wide(Full).Row(gap: 32).Pad(new(32, 20, 32, 30)).With(
            gold = new ResourceItemView(200),
            Column(gap: 8).Wide(Full).With(Heading("arena_prize"), Body("arena_prize_text").Wide(Full))),
        Row(gap: 24).With(
            sweep = new ClubButton("mode_sweep").Size(380, 140),
            Stack().With(
                start = Button(Tone.Gold, "episode_start", "sport_token", Skin.Title).Size(500, 140),
                badge)));
}
