namespace Battle;

/// <summary>A search for a clear arc casts up to thousands of rays, so all jumpers of the scene share one search a frame.</summary>
public sealed class ArcSearch(Colliders colliders, MainLoop loop)
{
    int lastFrame = -1;

    public Colliders Colliders => colliders;

    /// <summary>False: ask again in the next frame.</summary>
    public bool TryTakeTurn()
    {
        if (lastFrame == loop.FrameNumber) return false;
        lastFrame = loop.FrameNumber;
        return true;
    }
}
