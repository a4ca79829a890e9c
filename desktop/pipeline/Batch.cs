using System.Numerics;
using System.Runtime.InteropServices;
using Engine.World;

namespace Desktop.Pipeline;

/// <summary>Where a mesh lies in the buffers of its shape.</summary>
readonly record struct MeshRange(int FirstIndex, int Count, int OutlinedCount, int FirstCorner);

/// <summary>One thing that is drawn with a mesh: three rows of its matrix, and its state.</summary>
[StructLayout(LayoutKind.Sequential)]
struct MeshInstance
{
    public Vector4 Row0, Row1, Row2;
    public uint Tint;
    public float Flash, Emission, Spare;
    public const int Bytes = 64;
}

/// <summary>
/// When a model is drawn. The ground comes late, because most of it is covered. `ShowsThrough` is seen as a silhouette behind things and
/// ground, which are therefore drawn before it.
/// </summary>
enum DrawOrder { Things, Ground, HidesNobody, ShowsThrough }

/// <summary>A mesh and all things of this picture that are drawn with it, in one call if the settings allow that.</summary>
sealed class Batch(int vertexArray, MeshRange full, MeshRange rough, DrawOrder drawOrder, bool throwsShadow, Corner[] corners)
{
    public readonly int VertexArray = vertexArray;
    public readonly MeshRange Full = full, Rough = rough;
    public readonly DrawOrder DrawOrder = drawOrder;

    readonly (Vector3 Middle, float Radius) ball = BallAround(corners);
    readonly List<MeshInstance> things = [];

    /// <summary>
    /// Where its things lie in the common buffer: from `Start` on, the first `SeenCount` are in the picture, the first `ShadowCount` throw
    /// a shadow.
    /// </summary>
    public int Start { get; private set; }
    public int SeenCount { get; private set; }
    public int ShadowCount { get; private set; }

    public bool IsEmpty => things.Count == 0;

    public void Clear() => things.Clear();
    public void Add(in MeshInstance thing) => things.Add(thing);

    /// <summary>Appends the things that matter for a picture.</summary>
    public void Choose(in Frustum frustum, List<MeshInstance> chosen)
    {
        Start = chosen.Count;
        SeenCount = 0;
        foreach (ref readonly var thing in CollectionsMarshal.AsSpan(things))
        {
            var (middle, radius) = BallOf(thing);
            if (radius == 0) continue;
            if (frustum.Sees(middle, radius)) chosen.Insert(Start + SeenCount++, thing);
            else if (throwsShadow && frustum.SeesShadowOf(middle, radius)) chosen.Add(thing);
        }
        ShadowCount = throwsShadow ? chosen.Count - Start : 0;
    }

    (Vector3 Middle, float Radius) BallOf(in MeshInstance thing)
    {
        var middle = new Vector4(ball.Middle, 1);
        var squares = thing.Row0 * thing.Row0 + thing.Row1 * thing.Row1 + thing.Row2 * thing.Row2;
        float scale = MathF.Sqrt(MathF.Max(squares.X, MathF.Max(squares.Y, squares.Z)));
        return (new(Vector4.Dot(thing.Row0, middle), Vector4.Dot(thing.Row1, middle),
            Vector4.Dot(thing.Row2, middle)), ball.Radius * scale);
    }

    static (Vector3, float) BallAround(Corner[] corners)
    {
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        foreach (var corner in corners)
        {
            low = Vector3.Min(low, corner.Place);
            high = Vector3.Max(high, corner.Place);
        }
        var middle = (low + high) / 2;
        return (middle, corners.Length == 0 ? 0 : corners.Max(corner => Vector3.Distance(corner.Place, middle)));
    }
}
