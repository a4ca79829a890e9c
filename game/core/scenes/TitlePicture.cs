namespace Core;

/// <summary>The game's name under the cracked bell, on an evening sky: for the title screen and the loading screen.</summary>
public sealed class TitlePicture : Element
{
    readonly Picture bell;

    public TitlePicture() => this.FillScreen().With(
        new Box(new(0x1B1660, 0x1B1660, 0, 0, 0)).Fill(),
        Stack().Size(Canvas.Whole.X, Canvas.Whole.Y).With(
            new Box(new(0x1B1660, 0xB4529E, 0, 0, 0)).Fill((-2000, 0)),
            Icon("rays", 1500).At(Top, 0, -330).Tinted(0xFFC93A).Faded(0.28f),
            Icon("glow", 900).At(Top, 0, -30).Tinted(0xFFB520).Faded(0.5f),
            Row().At(Bottom).With([.. Enumerable.Range(0, 5).Select(_ => Icon("skyline", 1080))]),
            bell = Icon("iron_bell", 480).At(Top, 0, 170),
            new Text(Skin.Hero with { Size = 176, LineWidth = 13, Drop = 12, Top = 0xFFF3B0, Bottom = 0xFFB21C }, "game_name")
                .Wide(1000).At(Top, 0, 640),
            Heading("game_motto").Colored(Skin.Pale).Wide(960).At(Top, 0, 860)));

    protected override void Awake() => bell.Origin = new(0.5f, 0.9f);

    // By the clock, so that the two pictures that fade into each other swing alike.
    protected override void Update(float dt) => bell.Turn = 7 * MathF.Sin((float)Loop.RealTime * 2.2f);
}
