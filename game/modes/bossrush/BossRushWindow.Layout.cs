/*
 * Builds the element tree of the boss window: banner, agenda, reward bar, difficulty chooser,
 * start button and rest countdown. The constructor only creates and places them; the other half of
 * the class sets the clicks in Awake, the boss's data in OnShow and the changing values in
 * Refresh.
 */
namespace UI.BossRush;

partial class BossRushWindow
{
    readonly BossBanner banner;
    readonly Rows<BossRushProperty, BossRushPropertyView> properties;
    readonly MilestoneBar bar;
    readonly Text difficultyText, bestScore;
    readonly Button less, more, start;
    /// <summary>
    /// The two arrows stay visible at the ends of the range and only lose their Interactable.
    /// </summary>
    readonly Element difficultyRow;
    /// <summary>
    /// Takes over from start and difficultyRow, which are hidden while the module is resting.
    /// </summary>
    readonly CountdownView restTimer;

    public BossRushWindow() => Frame("boss_rush_title", width: 980).With(
        banner = new BossBanner().With(new BossShopButton().At(Bottom, 180, 40)),
        Well().Wide(Full).Pad(20).Column(gap: 12).With(
            Label("boss_rush_agenda").Colored(Skin.Highlight),
            properties = new Rows<BossRushProperty, BossRushPropertyView>().Column(gap: 12).Wide(Full)),
        Well().Wide(Full).Pad(new(88, 24, 32, 12)).With(bar = new MilestoneBar(120)),
        difficultyRow = Card().Wide(Full).Row(gap: 16).With(
            less = IconButton(Tone.Blue, "page_back", 112),
            Column().Wide(Full).With(
                Row(gap: 16).With(Label("boss_rush_difficulty"), difficultyText = Title().Colored(Skin.Highlight)),
                bestScore = Small().Colored(Skin.Pale)),
            more = IconButton(Tone.Blue, "page_next", 112)),
        start = Button(Tone.Gold, "boss_rush_start", letters: Skin.Title).Size(600, 150),
        restTimer = new CountdownView("starts_in", Skin.Heading));
}

public sealed class BossRushPropertyView : Box, IShows<BossRushProperty>
{
    readonly Picture icon;
    readonly Text text;

    public BossRushPropertyView() : base(Skin.Card) => this.Wide(Full).Pad(new(20, 12, 20, 21)).Row(gap: 20).With(
        icon = Icon("memo", 88),
        text = Body().Wide(Full).Aligned(Align.Left));

    public void Show(BossRushProperty property)
    {
        // Replaces the "memo" icon that the constructor put in.
        icon.Art = property.AbilityIcon;
        text.Say(property.DescLocalizationKey);
    }
}
