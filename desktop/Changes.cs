using System.Numerics;
using static Desktop.Rectangles;

namespace Desktop;

/// <summary>Where the interface looks different from the picture before, as a few rectangles of whole pixels that do not overlap.</summary>
sealed class Changes
{
    const int MostAreas = 8;

    readonly List<Vector4> areas = [];
    readonly List<Quad> before = [];

    public List<Vector4> Areas => areas;
    public Vector2 Screen { get; set; }

    public float Share
    {
        get
        {
            float sum = 0;
            foreach (var area in areas) sum += Area(area);
            return sum / (Screen.X * Screen.Y);
        }
    }

    public void Clear() => areas.Clear();
    public void AddAll() => Add(new(0, 0, Screen.X, Screen.Y));

    public void Add(Vector4 area)
    {
        area = Intersect(Vector4.Round(area) + new Vector4(-2, -2, 2, 2), new(0, 0, Screen.X, Screen.Y));
        if (Area(area) == 0) return;
        for (int i = Partner(area); i >= 0; i = Partner(area))
        {
            area = Union(area, areas[i]);
            areas.RemoveAt(i);
        }
        areas.Add(area);
    }

    /// <summary>Quads are compared in their order. A wrong guess about which were put in or taken out only draws too much.</summary>
    public void Compare(ReadOnlySpan<Quad> now)
    {
        var old = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(before);
        int shift = now.Length - old.Length;
        for (int n = 0, o = 0; n < now.Length || o < old.Length;)
        {
            if (n < now.Length && o < old.Length && Quad.Same(now[n], old[o]))
            {
                n++;
                o++;
            }
            else if (o == old.Length || shift > 0 && n < now.Length && !ShowSamePiece(now[n], old[o]))
            {
                shift--;
                n = MarkChanged(now, n);
            }
            else if (n == now.Length || shift < 0 && !ShowSamePiece(now[n], old[o]))
            {
                shift++;
                o = MarkChanged(old, o);
            }
            else
            {
                n = MarkChanged(now, n);
                o = MarkChanged(old, o);
            }
        }
        before.Clear();
        before.AddRange(now);
    }

    static bool ShowSamePiece(in Quad a, in Quad b) => a.Uv == b.Uv;

    int MarkChanged(ReadOnlySpan<Quad> quads, int index)
    {
        Add(quads[index].Bounds);
        return index + 1;
    }

    /// <summary>
    /// The index of the area to join this one with: one that it touches or, if there are too many, the one with which least is wasted.
    /// -1 for none.
    /// </summary>
    int Partner(Vector4 area)
    {
        int best = -1;
        float least = float.MaxValue;
        for (int i = 0; i < areas.Count; i++)
        {
            if (Area(Intersect(area, areas[i])) > 0) return i;
            float waste = Area(Union(area, areas[i])) - Area(areas[i]);
            if (areas.Count >= MostAreas && waste < least)
            {
                best = i;
                least = waste;
            }
        }
        return best;
    }
}
