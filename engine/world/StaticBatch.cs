using System.Numerics;

namespace Engine.World;

/// <summary>Joins models that never move, so that a few shapes are placed and drawn instead of many.</summary>
public static class StaticBatch
{
    /// <summary>It has no clips, and nothing about it needs a model of its own.</summary>
    public static bool CanJoin(Model model) =>
        model is
        {
            Running: true, ShowsThrough: false, IsUnsteady: false,
            Tint.Amount: 0, Emission: 1, FoundShape: { Clips.Count: 0, Footprint: 0 }
        };

    public static int CornerCount(Model model) => model.FoundShape!.Meshes.Sum(mesh => mesh.Corners.Length);

    /// <summary>
    /// Switches the models off, and gives `root` what looks like them as they stand now: one model for ground, one for all else.
    /// </summary>
    public static void Combine(IReadOnlyList<Model> models, Body root)
    {
        Matrix4x4.Invert(root.ToWorld, out var toRoot);
        foreach (var alike in models.GroupBy(model => model.FoundShape!.Ground))
        {
            var pieces = alike.Select(model => (model.FoundShape!, model.Pose!.Places(model.Body.ToWorld * toRoot).ToArray()));
            root.Add(new Model(ShapeOf([.. pieces], ground: alike.Key)));
        }
        foreach (var model in models) model.Enabled = false;
    }

    static Shape ShapeOf((Shape Shape, Matrix4x4[] Places)[] pieces, bool ground)
    {
        return new([new("all", -1, default)], new Dictionary<string, Clip>(), Make) { Ground = ground };

        Mesh[] Make(Detail detail)
        {
            var whole = Join(pieces.SelectMany(piece => piece.Shape.In(detail).Zip(piece.Places)));
            foreach (var (form, _) in pieces) form.Forget();        // they are not drawn, so nobody else would give their meshes back
            return [whole];
        }
    }

    static Mesh Join(IEnumerable<(Mesh Mesh, Matrix4x4 Place)> parts)
    {
        List<Corner> corners = [];
        List<int> lined = [], bare = [];
        foreach (var (mesh, place) in parts)
        {
            for (int i = 0; i < mesh.Indices.Length; i++) (i < mesh.OutlinedCount ? lined : bare).Add(corners.Count + mesh.Indices[i]);
            foreach (var corner in mesh.Corners) corners.Add(Moved(corner, place));
        }
        return new([.. corners], [.. lined, .. bare], lined.Count);
    }

    static Corner Moved(Corner corner, in Matrix4x4 place)
    {
        corner.Place = Vector3.Transform(corner.Place, place);
        (corner.NormalX, corner.NormalY, corner.NormalZ) = Turned(new(corner.NormalX, corner.NormalY, corner.NormalZ), place);
        (corner.LineX, corner.LineY, corner.LineZ) = Turned(new(corner.LineX, corner.LineY, corner.LineZ), place);
        return corner;
    }

    /// <summary>Its length stays.</summary>
    static (short, short, short) Turned(Vector3 way, in Matrix4x4 place)
    {
        var turned = way == default ? way : Vector3.Normalize(Vector3.TransformNormal(way, place)) * way.Length();
        return (short.CreateSaturating(turned.X), short.CreateSaturating(turned.Y), short.CreateSaturating(turned.Z));
    }
}
