/*
 * Draws the bar for whichever LocationHealthBar it was last given. Views come from a pool: Show
 * binds one to its source, LateUpdate keeps it over the unit and releases it once the source is
 * gone, and Paint reads the fills that the source has worked out.
 */
namespace Battle;

/// <summary>
/// Paints a health bar: green for the hero and allies, red for all others, and a strip for the shield. The hero's lies below the feet.
/// </summary>
public sealed class HealthBarView : UnitMark
{
    const float Edge = 3.5f, ShieldHeight = 16;

    static readonly BoxStyle
        track = Skin.Track with { LineWidth = Edge, Radius = 11 },
        trail = new(0xFFF4D0, 0xFFE08A, 0, 0, 8),
        friendly = Skin.Fill(Tone.Green) with { Stripes = 0, Radius = 8 },
        hostile = Skin.Fill(Tone.Red) with { Stripes = 0, Radius = 8 },
        shield = new(0xD8FCFF, 0x4FD8FF, 0, 0, 5),
        regenerating = shield with { Stripes = 12 };

    readonly Text number;
    Ref<LocationHealthBar> source;
    long shownPoints;

    public HealthBarView() => this.With(number = new Text(Skin.Small).Wide(150).At(Center, 0, 1));

    public void Show(LocationHealthBar bar)
    {
        source = bar;
        // No count of points matches -1, so a reused view writes its number anew.
        shownPoints = -1;
        number.Active = bar.Unit is Player;
        // For other units the width grows with the radius: 0.2 gives 74, raised to 76; 1 gives
        // 130; from 2 on it stays at 200.
        this.Size(number.Active ? 172 : Math.Clamp(60 + 70 * bar.Unit.ColliderRadius, 76, 200), number.Active ? 30 : 18);
        Active = true;
        // Places the bar at once, or it could show where its last unit stood.
        LateUpdate(0);
    }

    protected override void LateUpdate(float dt)
    {
        if (source.Get is not { Unit: var unit }) { Release(); return; }
        PutOver(unit.ShownPosition + (unit is Player ? new Vector3(0, 0, 1.25f) : new(0, unit.Height + 0.35f, 0)));
        if (!number.Active) return;
        // Rounded up, so that 0.3 points read as 1 and not as 0 while the unit lives.
        long points = (long)Math.Ceiling(unit.Health!.CurrentValue);
        if (points != shownPoints) number.Value = NumberTexts.Of(shownPoints = points);
    }

    protected override void Paint(IPainter painter, in Spot spot)
    {
        if (source.Get is not { } bar) return;
        if (bar.ShieldCapacity > 0)
        {
            // A shield worth half the hit points is half as wide as the bar, 86 of 172. The strip
            // overlaps the bar by one edge, which the bar, painted after it, covers.
            var size = new Vector2(MathF.Max(40, spot.Size.X * MathF.Min(1, bar.ShieldCapacity)), ShieldHeight);
            PaintBar(painter, Part(spot, new(6, spot.Size.Y - Edge), size), bar.Shield, bar.IsRestoringShields ? regenerating : shield);
        }
        PaintBar(painter, spot, bar.HitPoints, bar.Unit.Fraction is Fraction.Player or Fraction.Allies ? friendly : hostile);
    }

    static void PaintBar(IPainter painter, in Spot spot, in TrailedFill fill, in BoxStyle style)
    {
        painter.Box(spot, track with { Radius = MathF.Min(track.Radius, spot.Size.Y / 2) });
        var inside = spot.Size - new Vector2(2 * Edge);
        // The trail is painted from the start of the bar, and the fill over it, so only the part
        // lost is seen.
        if (fill.Trail > fill.Value) PaintFill(painter, Part(spot, new(Edge), inside with { X = inside.X * fill.Trail }), trail);
        if (fill.Value > 0) PaintFill(painter, Part(spot, new(Edge), inside with { X = MathF.Max(4, inside.X * fill.Value) }), style);
    }

    static void PaintFill(IPainter painter, in Spot spot, in BoxStyle style) =>
        painter.Box(spot, style with { Radius = MathF.Min(style.Radius, MathF.Min(spot.Size.X, spot.Size.Y) / 2) });

    /// <summary>
    /// The translation comes first in the product, so the corner counts in the bar's own
    /// coordinates.
    /// </summary>
    static Spot Part(in Spot whole, Vector2 corner, Vector2 size) =>
        whole with { Matrix = Matrix3x2.CreateTranslation(corner) * whole.Matrix, Size = size };
}
