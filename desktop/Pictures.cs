namespace Desktop;

/// <summary>
/// Pictures as pieces of the atlas, painted for the width they are shown at. When a window
/// opens, its new pictures are painted on several cores at once.
/// </summary>
sealed unsafe class Pictures(Atlas atlas, Worlds worlds, IArt art)
{
    readonly Dictionary<(Drawing Drawing, int Width), Region> painted = [];
    Canvas? unsearched;         // null once it was searched for new pictures in this frame
    float scale;

    public void Forget() => painted.Clear();

    public void Begin(Canvas canvas, float scale)
    {
        unsearched = canvas;
        this.scale = scale;
    }

    /// <summary>`width` in units of the canvas.</summary>
    public Region Get(Drawing drawing, float width)
    {
        var key = KeyOf(drawing, width);
        if (painted.TryGetValue(key, out var region)) return region;
        PaintAllNew();
        if (painted.TryGetValue(key, out region)) return region;
        return painted[key] = drawing.Portrait is { } portrait ? worlds.PaintPortrait(portrait, key.Width) : Add(drawing.Paint(key.Width));
    }

    (Drawing Drawing, int Width) KeyOf(Drawing drawing, float width) =>
        (drawing, drawing.Soft > 0 ? drawing.Soft : Math.Max(4, (int)MathF.Round(width * scale)));

    void PaintAllNew()
    {
        if (unsearched is not { } canvas) return;
        unsearched = null;
        var unpainted = canvas.FindAll<Picture>().Where(picture => picture.ActiveInTree && art.Picture(picture.Art) != null)
            .Select(picture => KeyOf(art.Picture(picture.Art)!, picture.Size.X))
            .Where(key => !painted.ContainsKey(key)).Distinct().ToArray();
        // A portrait is taken when it comes into sight; by then its shape should be made, or scrolling would stall.
        foreach (var (drawing, _) in unpainted)
            if (drawing.Portrait is { } portrait) Task.Run(() => art.Shape(portrait.Shape)?.Make(lowDetail: false));
        var wanted = Array.FindAll(unpainted, key => key.Drawing.Portrait == null);
        var pixels = new Pixels[wanted.Length];
        Parallel.For(0, wanted.Length, i => pixels[i] = wanted[i].Drawing.Paint(wanted[i].Width));
        for (int i = 0; i < wanted.Length; i++) painted[wanted[i]] = Add(pixels[i]);
    }

    Region Add(Pixels pixels)
    {
        var region = atlas.Reserve(pixels.Width, pixels.Height);
        fixed (byte* p = pixels.Data) atlas.Upload(region, p);
        return region;
    }
}
