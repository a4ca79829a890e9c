namespace Util;

/// <summary>Cuts a convex polygon into a fan of triangles.</summary>
public static class PolygonTriangulation
{
    /// <summary>Writes three indices for each triangle, and leaves the rest of the buffer alone.</summary>
    public static int[] GetFilledTriangles(int[] triangles, int verticesCount)
    {
        for (int i = 2, at = 0; i < verticesCount; i++, at += 3)
        {
            triangles[at] = 0;
            triangles[at + 1] = i;
            triangles[at + 2] = i - 1;
        }
        return triangles;
    }
}
