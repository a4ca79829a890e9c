namespace UI.Hub;

public sealed record StationPointerParameters(DockStation station, Action<DockStation> walkTo) : PromptParametersBase(station.Position);

/// <summary>A station's picture at the edge of the screen, with an arrow. A tap sends the hero there.</summary>
public sealed class StationPointer : PromptBase<StationPointerParameters>
{
    const float Wide = 124, FromSide = 112, Reach = Wide / 2 + 56;       // with its arrow

    [Inject] readonly Player hero = null!;

    readonly Element arrow;
    readonly Picture picture;
    readonly Badge poi = new();

    public StationPointer() => this.Size(Wide).With(
        arrow = Stack().Size(Wide).With(Icon("prompt_arrow", 64).At(Top, 0, -48)),
        new Button(Skin.Knob with { Radius = Wide / 2, LineWidth = 6 }) { Clicked = () => Parameters.walkTo(Station) }
            .Fill().With(picture = Icon("star", 100)),
        poi.At(TopRight, -4, -8));

    public DockStation Station => Parameters.station;

    protected override void SetParameters(StationPointerParameters parameters)
    {
        picture.Art = Station.Spot.Icon;
        poi.Mark = Station.IsWorthAWalk ? "!" : null;
    }

    /// <summary>It keeps to the lanes, where it hides no station: beside her for another pier, else ahead or behind.</summary>
    protected override void UpdatePosition()
    {
        var here = DockLanes.CrossingOf(hero.Position);
        var half = Canvas.Whole / 2;
        var hud = DockScreen.Hud;
        float top = half.Y - hud.Top - Reach;
        float bottom = hud.Bottom + Reach - half.Y;
        int side = MathF.Sign(DockLanes.CrossingOf(WorldPosition).X - here.X);
        var crossing = World.ToCanvas(here) - half;
        var goal = World.ToCanvas(WorldPosition) - half;
        Position = side != 0
            ? new(side * (half.X - FromSide), Math.Clamp(crossing.Y, bottom, top))
            : new(Math.Clamp((goal.X + crossing.X) / 2, FromSide - half.X, half.X - FromSide), Math.Clamp(goal.Y - Wide, bottom, top));
        var way = side != 0 ? new(side, 0) : goal - Position;
        arrow.Turn = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
    }
}
