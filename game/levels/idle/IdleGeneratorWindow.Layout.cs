/*
 * Builds the window's controls once, in the constructor, and keeps those that change later in
 * readonly fields. The other part of the class wires the buttons in Awake and fills the rest in
 * Refresh, which also replaces the coin art set here.
 */
namespace UI.IdleGenerators;

partial class IdleGeneratorWindow
{
    readonly Picture rays, machine, barIcon, takeIcon;
    readonly Text level, amount, fullText, descriptionText;
    readonly Button info, description, take, upgrade;
    readonly CountdownView timer;
    readonly Bar fillBar;

    public IdleGeneratorWindow()
    {
        Frame("idle_take", width: 900).With(
            Well().Size(Full, 520).Do(well => well.Clips = true).With(
                rays = Icon("rays", 1000).Tinted(0xFFC93A).Faded(0.25f),
                machine = Icon("coin", 460),
                new Box(Skin.Chip).Pad((24, 8)).At(TopLeft, 8, 8).With(level = Label().Colored(Skin.Highlight)),
                description = new Button(Skin.Chip with { FaceAlpha = 0.92f }).Wide(740).Pad(32).With(descriptionText = Body().Wide(Full)),
                info = Button(Tone.Blue).Size(96).At(TopRight, 4, 4).With(Heading().Do(mark => mark.Value = "?"))),
            Stack().Size(800, 110).With(
                fillBar = Progress(Tone.Gold).Size(750, 64).At(Right),
                amount = Label().At(Center, 25),
                barIcon = Icon("coin", 120).At(Left)),
            Stack().High(64).With(timer = new("idle_full_in"), fullText = Label("idle_full").Colored(Skin.Highlight)),
            Row(gap: 24).With(
                upgrade = Button(Tone.Blue, "idle_upgrade", "item_up").Size(390, 132),
                take = Button(Tone.Green).Size(390, 132).Row(gap: 12)
                    .With(takeIcon = Icon("coin", 72), new Text(Skin.Heading.On(Tone.Green), "idle_take"))));
        CloseOnTapBeside();
    }
}
