using System.Numerics;
using Desktop.Pipeline;
using Engine.World;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Decides what may be left out of a picture, above all where the processor draws: there the world stands still behind a veil, and is not
/// drawn where a bar at the bottom hides it. The painter tells what it paints; the picture before says what to expect.
/// </summary>
sealed class StillScreen(OrvexRenderPipeline pipeline, QuadBatch batch)
{
    readonly KeptPicture kept = new(pipeline, batch);

    bool isStill, isPaused;
    double worldTime;
    int coveredBelow, leftOut;      // pixels of the world that lie under a bar at the bottom
    int veils, veilsBefore;         // painted so far in this picture, and in the whole of the one before

    /// <summary>The processor draws, so it pays to leave things out.</summary>
    public bool IsSoftware { get; init; }

    /// <summary>The veil of another window will lie over what is painted now.</summary>
    public bool IsBehindVeil => isStill && veils < veilsBefore;

    /// <summary>Before the interface is painted: draws the world.</summary>
    public void Begin(View view, Region stage)
    {
        isPaused = view.Time == worldTime;
        worldTime = view.Time;
        veilsBefore = veils;
        isStill = IsSoftware && (view.Hidden || veilsBefore > 0);
        leftOut = isStill ? 0 : coveredBelow;
        if (isStill) kept.Begin(view.Hidden ? null : view, stage);
        else DrawWorld(view, stage, leftOut);
    }

    /// <summary>The painter begins with the interface, perhaps anew.</summary>
    public void BeginInterface()
    {
        veils = 0;
        coveredBelow = 0;
    }

    /// <summary>False: the interface must be painted once more.</summary>
    public bool End(View view, Region stage)
    {
        if (coveredBelow < leftOut && batch.Calls == 0) DrawWorld(view, stage);        // the bar has gone
        if (!isStill) return true;
        if (batch.Calls == 0)
        {
            kept.End(stage);
            return true;
        }
        // The atlas or the batch was full, so a part of the interface was drawn before the world behind it.
        batch.Discard();
        DrawWorld(view, stage);
        return false;
    }

    /// <summary>Marks an area as changed whose quad stays the same while its piece of the atlas is painted anew.</summary>
    public void MarkChanged(Vector4 area) { if (isStill) kept.MarkChanged(area); }

    /// <summary>A box comes next: the background of a screen, a bar at its bottom, a veil, or none of these.</summary>
    public void Expect(in Spot spot, in BoxStyle s, float scale)
    {
        if (HidesAll(spot, s)) batch.Discard();
        if (IsSoftware) coveredBelow = Math.Max(coveredBelow, (int)(HeightHidden(spot, s) * scale) - 1);
        // A thin veil counts only in a pause, because the player sees through it whether the world moves.
        if ((s.FaceAlpha > 0.8f || isPaused && s.FaceAlpha > 0) && HidesAll(spot, s with { FaceAlpha = 1 })) veils++;
    }

    /// <summary>An opaque box hides what was painted there. `half`: half the size of the rectangle within its round corners.</summary>
    public void Cover(in Quad box, Vector2 half, float sink)
    {
        if (!IsSoftware) return;
        var middle = new Vector2(box.Box.X, box.Box.Y - sink);
        var unfaded = box.Clip + new Vector4(1, box.ClipFade + 1, -1, -box.ClipFade - 1);
        batch.Cover(Rectangles.Intersect(new(middle - half, middle.X + half.X, middle.Y + half.Y), unfaded));
    }

    /// <summary>Turns a large picture in steps, or else the whole screen would change in each frame.</summary>
    public Quad TurnInSteps(in Quad large) => isStill && pipeline.Thrifty ? large.TurnedInSteps() : large;

    void DrawWorld(View view, Region stage, int below = 0)
    {
        kept.Forget();
        isStill = false;
        bool fillsWindow = new Vector2(stage.Width, stage.Height) == batch.Screen && !view.Hidden && view.Camera != null;
        if (!fillsWindow) Raylib.ClearBackground(Color.Black);
        if (!view.Hidden) pipeline.Render(view, stage, below);
    }

    static bool HidesAll(in Spot spot, in BoxStyle style) => HeightHidden(spot, style) >= Canvas.Whole.Y;

    /// <summary>How far up from the bottom a box hides the whole width of the canvas.</summary>
    static float HeightHidden(in Spot spot, in BoxStyle style) =>
        spot is { Alpha: >= 1, Matrix: { M11: 1, M22: 1, M12: 0, M31: <= 0, M32: <= 0 } } && style is { FaceAlpha: >= 1, Radius: 0 } &&
        spot.Clip == new Area(0, 0, Canvas.Whole.X, Canvas.Whole.Y) && spot.Matrix.M31 + spot.Size.X >= Canvas.Whole.X
            ? MathF.Min(spot.Matrix.M32 + spot.Size.Y, Canvas.Whole.Y)
            : 0;
}
