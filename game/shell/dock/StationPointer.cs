namespace UI.Hub;

public sealed record StationPointerParameters(DockStation station) : PromptParametersBase(station.Position);

/// <summary>
/// A station's picture where the way there leaves the screen, with an arrow. A tap sends the hero there; drags go through it to the stick.
/// </summary>
public sealed class StationPointer : PromptBase<StationPointerParameters>
{
    const float Diameter = 124, FollowRate = 14;

    [Inject] readonly Player hero = null!;
    [Inject] readonly AudioPlayer sounds = null!;

    readonly Element arrow;
    readonly Picture picture;

    public StationPointer() => this.Size(Diameter).With(
        arrow = Stack().Size(Diameter).With(Icon("prompt_arrow", 64).At(Top, 0, -48)),
        new Box(Skin.Knob with { Radius = Diameter / 2, LineWidth = 6 }).Fill().With(picture = Icon("star", 100)));

    public DockStation Station => Parameters.station;

    /// <summary>Looks and sounds like a tapped button, because the joystick below it gets the tap.</summary>
    public void ShowTapped()
    {
        picture.Punch();
        sounds.Play("Tap_Snd");
    }

    protected override void SetParameters(StationPointerParameters parameters) => picture.Art = Station.Spot.Icon;

    protected override void UpdatePosition() => Follow(share: 1);

    /// <summary>Glides to its new place and direction, because both jump where her way turns a corner.</summary>
    protected override void LateUpdate(float dt) => Follow(share: 1 - MathF.Exp(-FollowRate * dt));

    void Follow(float share)
    {
        var way = WayOut.Of(World, hero.Position, WorldPosition);
        Position = Vector2.Lerp(Position, way.Place - Canvas.Whole / 2, share);
        float turn = float.RadiansToDegrees(MathF.Atan2(-way.Direction.X, way.Direction.Y));
        arrow.Turn += MathF.IEEERemainder(turn - arrow.Turn, 360) * share;
    }
}
