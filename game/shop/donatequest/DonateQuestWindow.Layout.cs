/*
 * Builds the window's fixed frame once: the countdown, the progress bar with its level badge, and
 * the list of levels in a well of fixed height. The elements kept in fields start without content;
 * Awake gives the timer its source, and Refresh fills the texts, the bar and the list.
 */
namespace UI.DonateQuest;

partial class DonateQuestWindow
{
    readonly ListView<int, DonateQuestTemplate> levels = new();
    readonly CountdownView timer = new("ends_in");
    readonly Bar levelProgress = Progress(Tone.Gold);
    readonly Text levelText, levelProgressText;

    public DonateQuestWindow() => Frame("tip_jar_title", width: 980).With(
        timer,
        Row(gap: 24).Wide(Full).With(
            Stack().Size(220).With(Icon("glow", 380).Tinted(Skin.Highlight).Faded(0.6f), Icon("hub_jar", 220)),
            Column(gap: 16).Wide(Full).With(
                Row(gap: 20).Wide(Full).With(
                    Stack().Size(Full, 84).With(
                        levelProgress.Size(470, 60).At(Right).With(levelProgressText = Number()),
                        Icon("level_badge", 96).At(Left).With(levelText = Label())),
                    new InfoButton("tip_jar_info")),
                Small("store_play_money").Wide(Full).Colored(Skin.Highlight))),
        Well().Size(Full, 1130).Pad((12, 4)).With(levels.Fill().Pad((0, 12))));
}
