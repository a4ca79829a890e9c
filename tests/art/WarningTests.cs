namespace Tests.Art;

/// <summary>Players who are blind to red or green must see warnings on floors of any colour, also in places that are yet to come.</summary>
public sealed class WarningTests
{
    /// <summary>Share of a warning's colour in what is seen, when its pulse is at its lowest.</summary>
    const float Faintest = 0.65f;

    /// <summary>The numbers say how bright such an eye finds red, green and blue light.</summary>
    [Theory]
    [InlineData("red", 0.114f, 0.783f, 0.103f)]
    [InlineData("green", 0.278f, 0.667f, 0.055f)]
    public void A_line_on_the_ground_stands_out_from_any_floor(string blindTo, float red, float green, float blue)
    {
        Vector3[] tones = [GroundPaint.EdgeOf(MarkColors.Danger).Rgb(), MarkColors.Danger.Rgb(), GroundPaint.Core.Rgb()];
        for (int i = 0; i < 512; i++)
        {
            var floor = new Vector3(i & 7, i >> 3 & 7, i >> 6) / 7;
            Assert.True(tones.Max(tone => Contrast(floor, Vector3.Lerp(floor, tone, Faintest))) >= 1.8f, $"blind to {blindTo}, on {floor}");
        }

        float Contrast(Vector3 one, Vector3 other) => Math.Max(Light(one), Light(other)) / Math.Min(Light(one), Light(other));
        float Light(Vector3 c) => 0.05f + red * MathF.Pow(c.X, 2.2f) + green * MathF.Pow(c.Y, 2.2f) + blue * MathF.Pow(c.Z, 2.2f);
    }

    [Fact]
    public void Whatever_is_pink_has_a_dark_edge()
    {
        var art = new global::Art.GameArt();
        Assert.All(art.ShapeNames, name =>
        {
            var meshes = art.Shape(name)!.Plain;
            bool isPink = meshes.Any(mesh => mesh.Corners.Any(corner => (corner.Red, corner.Green, corner.Blue) == (0xFF, 0x3D, 0x8B)));
            Assert.True(!isPink || meshes.Any(HasDarkEdge), name);
        });
    }

    /// <summary>An outline, which is dark unless the thing glows fully, or an edge that is painted.</summary>
    static bool HasDarkEdge(Mesh mesh) =>
        mesh.Indices.Take(mesh.OutlinedCount).Any(i => mesh.Corners[i].Glow < 0.95f * 255) || mesh.Corners.Any(corner => corner.Red < 0x40);
}
