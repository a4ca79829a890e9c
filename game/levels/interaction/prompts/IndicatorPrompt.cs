namespace UI.Prompts;

public sealed record IndicatorPromptParameters(
    Vector3 worldPosition, float indicatorScale = 1, float iconScale = 1, string? overrideIcon = null, Tone? overrideBackground = null)
    : PromptParametersBase(worldPosition);

/// <summary>An arrow at the edge of the screen, to something beyond it. While that is in sight the arrow stays where it was.</summary>
public sealed class IndicatorPrompt : PromptBase<IndicatorPromptParameters>
{
    [Inject] readonly UiWindowsManager windows = null!;

    readonly Box backgroundCircle;
    readonly Picture icon;

    public IndicatorPrompt() => this.Size(112).With(
        Icon("prompt_arrow", 72).At(Top, 0, -56),
        backgroundCircle = new Box(default).Fill(),
        icon = Icon("star", 80));

    protected override float TargetScale => Parameters.indicatorScale;

    /// <summary>
    /// Where a line from the middle of the screen leaves the area of the arrows, counted from the middle. The corner of the screen that
    /// begins at `hiddenCorner` does not belong to it.
    /// </summary>
    public static Vector2 OnEdge(Vector2 way, Vector2 hiddenCorner = default)
    {
        var bounds = PromptsContainer.IndicatorBounds;
        var half = Canvas.Whole / 2;
        var room = half - new Vector2(way.X > 0 ? bounds.Right : bounds.Left, way.Y > 0 ? bounds.Top : bounds.Bottom);
        float share = 1 / MathF.Max(MathF.Abs(way.X) / room.X, MathF.Abs(way.Y) / room.Y);
        if (way.X * hiddenCorner.X > 0 && way.Y * hiddenCorner.Y > 0)
            share = MathF.Min(share, MathF.Max(hiddenCorner.X / way.X, hiddenCorner.Y / way.Y));
        return way * share;
    }

    protected override void SetParameters(IndicatorPromptParameters parameters)
    {
        icon.Art = parameters.overrideIcon ?? "star";
        icon.Scale = new(parameters.iconScale);
        backgroundCircle.Style = Skin.Button(parameters.overrideBackground ?? Tone.Blue) with { Radius = 56, LipHeight = 0, Gloss = 0 };
    }

    protected override void UpdatePosition()
    {
        var way = World.ToCanvas(WorldPosition) - Canvas.Whole / 2;
        if (World.Camera?.IsBehind(WorldPosition) == true) way = way == default ? -Vector2.UnitY : -way;
        else if (MathF.Abs(way.X) < Canvas.Whole.X / 2 && MathF.Abs(way.Y) < Canvas.Whole.Y / 2) return;
        Position = OnEdge(way, windows.Get<HudScreen>()?.WeaponsCorner ?? default);
        Turn = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
        icon.Turn = -Turn;
    }
}
