/*
 * Packs all meshes of a shape, full and rough, into one corner buffer and one index buffer under a
 * single vertex array. The constructor gathers them in two lists, notes each mesh's range in a
 * batch, then uploads both lists once. Batches know the array only by its number, so they cannot
 * be drawn after Dispose.
 */
using System.Runtime.InteropServices;
using Engine.World;

namespace Desktop.Pipeline;

/// <summary>The meshes of one shape in the driver's buffers, and a batch for each of its parts.</summary>
sealed unsafe class ShapeBuffers : IDisposable
{
    readonly int array = Gl.New(Gl.GenVertexArrays), cornerBuffer = Gl.New(Gl.GenBuffers), indexBuffer = Gl.New(Gl.GenBuffers);

    public ShapeBuffers(Shape shape, bool lowDetail, DrawOrder drawOrder)
    {
        var full = lowDetail ? shape.Plain : shape.Meshes;
        var rough = shape.Rough;
        var corners = new List<Corner>(full.Concat(rough).Sum(mesh => mesh.Corners.Length));
        var indices = new List<int>(full.Concat(rough).Sum(mesh => mesh.Indices.Length));
        // The spread runs Store at once, so both lists are filled before the upload. Rough meshes
        // pair with full ones by index, so there must be none or at least as many.
        Batches = [.. full.Select((mesh, i) =>
            new Batch(
                array, Store(mesh), rough.Length > 0 ? Store(rough[i]) : default, drawOrder, throwsShadow: !shape.Ground, mesh.Corners))];

        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, cornerBuffer);
        Gl.Upload<Corner>(Gl.ArrayBuffer, CollectionsMarshal.AsSpan(corners), Gl.StaticDraw);
        int bytes = sizeof(Corner);
        // Offsets follow Corner's layout: three floats fill bytes 0 to 11, so the shorts begin at
        // 12.
        Gl.Attribute(0, 3, Gl.Float, bytes, 0);
        Gl.Attribute(1, 4, Gl.Short, bytes, 12, normalized: true);
        Gl.Attribute(2, 4, Gl.Short, bytes, 20, normalized: true);
        Gl.Attribute(3, 4, Gl.UnsignedByte, bytes, 28, normalized: true);
        Gl.Attribute(4, 2, Gl.UnsignedByte, bytes, 32, normalized: true);
        // The vertex array records this binding, so it must still be bound here.
        Gl.BindBuffer(Gl.ElementBuffer, indexBuffer);
        Gl.Upload<int>(Gl.ElementBuffer, CollectionsMarshal.AsSpan(indices), Gl.StaticDraw);

        MeshRange Store(Mesh mesh)
        {
            // Indices are stored unshifted; after a mesh of 100 corners, the next has FirstCorner
            // 100, which drawing must add.
            var range = new MeshRange(indices.Count, mesh.Indices.Length, shape.Ground ? 0 : mesh.OutlinedCount, corners.Count);
            corners.AddRange(mesh.Corners);
            indices.AddRange(mesh.Indices);
            return range;
        }
    }

    public Batch[] Batches { get; }

    /// <summary>The number of the scene in which it was last drawn.</summary>
    public int LastScene { get; set; }

    public void Dispose()
    {
        Gl.Delete(Gl.DeleteVertexArrays, array);
        Gl.Delete(Gl.DeleteBuffers, cornerBuffer);
        Gl.Delete(Gl.DeleteBuffers, indexBuffer);
    }
}
