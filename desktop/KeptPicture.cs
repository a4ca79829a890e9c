using System.Numerics;
using System.Runtime.InteropServices;
using Desktop.Pipeline;
using Engine.World;
using Raylib_cs;
using Image = Engine.World.Image;

namespace Desktop;

/// <summary>
/// Keeps the picture of a still screen, so that not all of it is drawn in each frame. The world behind a veil is drawn once, and again
/// when something happens there. The finished picture lies in a texture of our own, in which only what has changed is drawn again, because
/// a driver may not keep its back buffer.
/// </summary>
sealed unsafe class KeptPicture(OrvexRenderPipeline pipeline, QuadBatch batch)
{
    const float MostOfScreen = 0.8f;

    readonly Changes changes = new();
    readonly List<Quad> touched = [];
    Image world, kept;
    int worldState;
    bool keptIsWhole, wasMostOfScreen;

    /// <summary>Marks an area as changed whose quad stays the same while its piece of the atlas is painted anew.</summary>
    public void MarkChanged(Vector4 area) => changes.Add(area);

    /// <summary>Before the interface is painted. `view` null: no world is to be seen.</summary>
    public void Begin(View? view, Region stage)
    {
        changes.Screen = batch.Screen;
        int state = HashCode.Combine(batch.Screen, view == null ? 0 : pipeline.StateOf(view));
        if (state == worldState && kept.Id != 0) return;
        Forget();
        worldState = state;
        world = view == null ? default : pipeline.Capture(view, stage);
        kept = pipeline.Passes.Get((int)batch.Screen.X, (int)batch.Screen.Y);
    }

    /// <summary>Instead of the batch's Flush.</summary>
    public void End(Region stage)
    {
        changes.Compare(batch.Waiting);
        var screen = new Region(0, 0, kept.Width, kept.Height);
        bool isRestless = changes.Share > MostOfScreen && wasMostOfScreen;  // then the kept picture would cost time and save none
        wasMostOfScreen = changes.Share > MostOfScreen;
        if (isRestless)
        {
            keptIsWhole = false;
            DrawPart(0, stage, new(0, 0, screen.Width, screen.Height));
        }
        else
        {
            if (!keptIsWhole) changes.AddAll();
            keptIsWhole = true;
            foreach (var area in changes.Areas) DrawPart(pipeline.FramebufferOf(kept), stage, area);
            pipeline.Show(kept, 0, screen);
        }
        changes.Clear();
        batch.Discard();
    }

    public void Forget()
    {
        pipeline.Passes.Release(world);
        pipeline.Passes.Release(kept);
        world = default;
        kept = default;
        keptIsWhole = false;
        changes.Clear();
    }

    void DrawPart(int framebuffer, Region stage, Vector4 area)
    {
        touched.Clear();
        foreach (ref readonly var quad in batch.Waiting)
            if (Rectangles.Area(Rectangles.Intersect(quad.Bounds, area)) > 0)
                touched.Add(quad with { Crop = Rectangles.Intersect(quad.Crop, area) });
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)area.X, kept.Height - (int)area.W, (int)(area.Z - area.X), (int)(area.W - area.Y));
        Gl.BindFramebuffer(Gl.Framebuffer, framebuffer);
        if (world.Id == 0 || stage.Width < kept.Width || stage.Height < kept.Height) Raylib.ClearBackground(Color.Black);
        if (world.Id != 0) pipeline.Show(world, framebuffer, stage);
        Gl.BindFramebuffer(Gl.Framebuffer, framebuffer);
        batch.Draw(CollectionsMarshal.AsSpan(touched));
        Rlgl.DisableScissorTest();
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }
}
