namespace UI.Battles;

partial class NotificationsWindow
{
    readonly Element swarm, airdrop, levelCompleted;
    readonly Text levelText;

    public NotificationsWindow()
    {
        Touchable = false;
        this.With(
            swarm = Banner(Tone.Red, "skull", Letters(Tone.Red, "banner_swarm")),
            airdrop = Banner(Tone.Blue, "chest", Letters(Tone.Blue, "banner_airdrop")),
            levelCompleted = Banner(Tone.Green, "star", levelText = Letters(Tone.Green)));
    }

    static Text Letters(Tone tone, string? key = null) => new((Skin.Title with { Size = 70 }).On(tone), key);

    static Element Banner(Tone tone, string icon, Text text) => Stack().Size(Full, 150).At(Top, 0, 420).Hidden().With(
        new Box(Skin.Button(tone) with { Radius = 0, Stripes = 70, LipHeight = 10 }).Fill((-2000, 0)),
        Row(gap: 28).At(Center, 0, 5).With(Icon(icon, 104), text, Icon(icon, 104)));
}
