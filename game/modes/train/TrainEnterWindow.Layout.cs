namespace UI.TrainEnter;

partial class TrainEnterWindow
{
    /// <summary>How far left of the middle the line runs, and how fast the land passes.</summary>
    public const float TrackX = -250, Speed = 420;
    const float SleeperStep = 84;

    readonly Scroll scroll;
    readonly Rows<int, CarriageElementView> cells;
    readonly Element sleepers;
    readonly Button close;

    // Later parts lie over earlier ones: a carriage over the one before it, and all of them over the trees.
    public TrainEnterWindow() => this.With(
        new Box(new(0x14204E, 0x1D5560, 0, 0, 0)) { Solid = true }.Fill((-2000, 0)),
        new Box(new(0x39406E, 0x4C5580, 0, 0, 0)).Size(330, Full).At(Center, TrackX),
        sleepers = Column(SleeperStep - 28).At(Top, TrackX).With([.. Enumerable.Range(0, 25).Select(_ => Sleeper())]),
        Rail(TrackX - 80),
        Rail(TrackX + 80),
        new TrainTreesSpawner(Speed).Fill(),
        scroll = new Scroll { ClipFade = 0 }.Fill().Pad(new(0, 200, 0, 240)).With(cells = new Rows<int, CarriageElementView>().Column()),
        new Box(Skin.Panel with { Radius = 0 }) { Solid = true }.Size(5000, 164).At(Top, 0, -12),
        Title("train_title").Wide(700).At(Top, 0, 34),
        new InfoButton("InfoWindowTrain_desc").At(TopLeft, 24, 22),
        close = IconButton(Tone.Red, "close").At(TopRight, 24, 22));

    static Box Sleeper() => new Box(new(0x7A5A58, 0x5E4450, Skin.Ink, 3, 6)).Size(250, 28);

    static Box Rail(float x) => new Box(new(0xB9C6E0, 0xB9C6E0, Skin.Ink, 3, 0)).Size(20, Full).At(Center, x);

    protected override void Update(float dt)
    {
        base.Update(dt);
        sleepers.Position = new(TrackX, SleeperStep - (float)(Loop.RealTime * Speed % SleeperStep));
    }

    protected override void Appear() => this.Faded(0).FadeTo(1, 0.15f);

    protected override Tween Vanish() => this.FadeTo(0, 0.15f);
}
