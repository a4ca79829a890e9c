namespace UI.Hub;

/// <summary>
/// Where the hero's way to a place leaves the picture, and in which direction. She keeps to the lanes, so a pointer there hides no station.
/// </summary>
readonly record struct WayOut(Vector2 Place, Vector2 Direction)
{
    /// <summary>How far the middle of a pointer keeps from the sides, the HUD and a doormat, so that there is room for its arrow.</summary>
    const float FromSide = 112, FromHud = 118, BeforeDoormat = 200;

    /// <summary>A way that leads less than this to a side counts as straight ahead: a lane ahead only looks slanted.</summary>
    const float SidewaysTolerance = 60;

    static readonly Vector2 least = new(FromSide, DockScreen.Hud.Bottom + FromHud);
    static readonly Vector2 most = Canvas.Whole - new Vector2(FromSide, DockScreen.Hud.Top + FromHud);

    public static WayOut Of(View view, Vector3 from, Vector3 to)
    {
        Span<Vector3> corners = stackalloc Vector3[DockLanes.MostCorners];
        corners = corners[..DockLanes.Between(from, to, corners)];
        var at = view.ToCanvas(corners[0]);         // not the hero's place: she cuts this corner, and on a bridge it can lie behind her
        float besideLane = MathF.Abs(at.X - view.ToCanvas(from).X);
        var way = Vector2.Zero;
        foreach (var corner in corners[1..])
        {
            way = view.ToCanvas(corner) - at;
            float sideways = MathF.Abs(way.X) < SidewaysTolerance ? 0 : way.X;
            float share = MathF.Min(ShareInside(at.X, sideways, least.X, most.X), ShareInside(at.Y, way.Y, least.Y, most.Y));
            if (share < 1)
            {
                var place = at + way * share;
                if (MathF.Abs(way.X) > MathF.Abs(way.Y)) place.Y += VerticalShift(place.Y, besideLane);
                return new(Vector2.Clamp(place, least, most), way);
            }
            at += way;
        }
        return new(Vector2.Clamp(at - Vector2.Normalize(way) * BeforeDoormat, least, most), way);       // all of it is in sight
    }

    /// <summary>
    /// By how much a pointer on a lane across is moved up or down, because such a lane looks narrow, and other things lie over its sides.
    /// Found by trial at the shipped dock: low in the picture, names hang over its far side; high in the picture, marks hang over its near
    /// side, and also a doormat over the far one if she stands beside her own lane.
    /// </summary>
    static float VerticalShift(float height, float besideLane)
    {
        const float Low = 770, High = 1180, Down = -30, Up = 38;
        float whenHigh = Math.Clamp((305 - besideLane) / 4, -5, Up);
        return float.Lerp(Down, whenHigh, Math.Clamp((height - Low) / (High - Low), 0, 1.2f));
    }

    static float ShareInside(float from, float way, float least, float most) =>
        MathF.Abs(way) < 1 ? 1 : Math.Clamp(((way > 0 ? most : least) - from) / way, 0, 1);
}
