/*
 * Builds the parts that hero screens share: background, resource counters, hero preview, texts and
 * the lower panel. The base constructor runs before those of derived screens, so ContentPanel
 * exists by the time they fill it. Texts, colours and the hero's shape come later, from Refresh.
 */
namespace UI.Skins;

partial class HeroScreen
{
    /// <summary>
    /// Used both for the body's position and for the model's Floor, so that the two stay in step.
    /// </summary>
    const float PodiumHeight = 0.22f;

    readonly Box background;
    readonly Text title, motto, grade, levelText;
    readonly StarRow stars;
    readonly Picture invitationIcon;
    readonly Text invitations;
    readonly Preview preview;
    readonly HeroPortrait portrait;
    readonly Model hero;
    readonly Element panel;
    readonly Button close;

    protected HeroScreen()
    {
        this.With(
            new Box(new(0x161A4C, 0x161A4C, 0, 0, 0)) { Solid = true }.FillScreen(),
            background = new Box(default).Size(5000, 1100).At(Top),
            Icon("rays", 1300).Faded(0.22f).At(Top, 0, -20),
            portrait = new HeroPortrait(preview = new Preview(Looks.Dock, height: 3.2f).Size(900, 810)).At(Top, 0, 180),
            Row(gap: 36).At(TopLeft, 44, 24).With(new GameResourceView("Coins_Res", 270), new GameResourceView("Sandwich_Res", 270)),
            close = IconButton(Tone.Red, "close").At(TopRight, 24, 24),
            Column().At(Top, 0, 128).With(title = Title(), motto = Small().Colored(Skin.Pale)),
            Column(gap: 4, TopLeft).At(TopLeft, 40, 300).With(grade = Label(), levelText = Heading(), stars = new StarRow(56)),
            Row(gap: 8).At(TopRight, 40, 300).With(invitationIcon = Icon("star", 84), invitations = Heading()),
            panel = Stack().Fill(new(-8, 980, -8, -60)).With(
                ContentPanel = Panel().Fill().Column(gap: 20).Pad(new(40, 36, 40, 100))));
        preview.Stage.Add(new Body { Scale = new(0.8f, 1, 0.8f) }).Add(new Model("podium"));
        // The model starts disabled, and Refresh enables it once it has set the shape of the hero
        // on display.
        hero = preview.Stage.Add(new Body { Position = new(0, PodiumHeight, 0) })
            .Add(new Model("penny_home") { Floor = PodiumHeight, Enabled = false });
        preview.Stage.Position = new(0, 0.16f, 0);
    }

    /// <summary>A column for what the screen says and sells.</summary>
    protected Element ContentPanel { get; }
}
