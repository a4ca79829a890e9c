/*
 * Builds four hidden strips, one for each kind of banner. Begin switches one on and the others
 * off, so all can take the same place at the top. Three come from Banner, with the text between
 * two equal icons; the boss has a row of its own with a face and a name.
 */
namespace UI.Battles;

partial class NotificationsWindow
{
    readonly Element swarm, airdrop, levelCompleted, boss;
    readonly Text levelText, bossName;
    readonly Picture bossFace;

    public NotificationsWindow()
    {
        Touchable = false;
        Add(new HiddenInPauses());
        this.With(
            swarm = Banner(Tone.Red, "skull", Letters(Tone.Red, "banner_swarm")),
            airdrop = Banner(Tone.Blue, "chest", Letters(Tone.Blue, "banner_airdrop")),
            levelCompleted = Banner(Tone.Green, "star", levelText = Letters(Tone.Green)),
            boss = Strip(Tone.Red, 190).With(Row(gap: 28).At(Center, 0, 5).With(
                bossFace = Icon("skull", 260),
                Column(gap: 0).With(Label("stage_boss_wave").Colored(Skin.Highlight), bossName = Letters(Tone.Red)))));
    }

    /// <summary>
    /// Without a key the text waits for Say, as levelText and bossName do before their banner
    /// begins.
    /// </summary>
    static Text Letters(Tone tone, string? key = null) => new((Skin.Title with { Size = 70 }).On(tone), key);

    static Element Banner(Tone tone, string icon, Text text) =>
        Strip(tone, 140).With(Row(gap: 28).At(Center, 0, 5).With(Icon(icon, 104), text, Icon(icon, 104)));

    static Element Strip(Tone tone, float height) => Stack().Size(Full, height).Hidden().With(
        new Box(Skin.Button(tone) with { Radius = 0, Stripes = 70, LipHeight = 10 }).Fill((-2000, 0)));
}
