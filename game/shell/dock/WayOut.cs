namespace UI.Hub;

/// <summary>
/// Where the hero's way to a place leaves the picture, and in which direction. She keeps to the lanes, so a pointer there hides no station.
/// </summary>
readonly record struct WayOut(Vector2 Place, Vector2 Direction)
{
    /// <summary>What the middle of a pointer keeps away from: there is its arrow.</summary>
    const float FromSide = 112, FromHud = 118, BeforeDoormat = 200;

    static readonly Vector2 least = new(FromSide, DockScreen.Hud.Bottom + FromHud);
    static readonly Vector2 most = Canvas.Whole - new Vector2(FromSide, DockScreen.Hud.Top + FromHud);

    public static WayOut Of(View view, Vector3 from, Vector3 to)
    {
        var at = view.ToCanvas(from);
        var way = Vector2.Zero;
        foreach (var corner in DockLanes.Between(from, to))
        {
            way = view.ToCanvas(corner) - at;
            float share = MathF.Min(ShareInside(at.X, way.X, least.X, most.X), ShareInside(at.Y, way.Y, least.Y, most.Y));
            if (share < 1)
            {
                var place = at + way * share;
                if (MathF.Abs(way.X) > MathF.Abs(way.Y)) place.Y += Aside(place.Y);
                return new(Vector2.Clamp(place, least, most), way);
            }
            at += way;
        }
        return new(Vector2.Clamp(at - Vector2.Normalize(way) * BeforeDoormat, least, most), way);       // all of it is in sight
    }

    /// <summary>
    /// The way across looks narrow. Seen from near, names of stations hang over its far side; from further south, marks over its near side.
    /// </summary>
    static float Aside(float height) => float.Lerp(-30, 45, Math.Clamp((height - 950) / 150, 0, 1));

    static float ShareInside(float from, float way, float least, float most) =>
        MathF.Abs(way) < 1 ? 1 : Math.Clamp(((way > 0 ? most : least) - from) / way, 0, 1);
}
