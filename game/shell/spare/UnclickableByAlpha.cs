namespace UI;

/// <summary>Lets touches pass through its element wherever the picture is more transparent than `threshold`, 0 to 1.</summary>
public sealed class UnclickableByAlpha(Picture imageToBlock, float threshold) : Component
{
    /// <summary>Pixels across: finer than any finger.</summary>
    const int MaskWidth = 96;

    [Inject] readonly IArt art = null!;

    string? maskArt;
    Pixels? mask;

    protected override void OnEnable() => ((Element)Node).SolidAt = point => AlphaAt(point) >= threshold;

    protected override void OnDisable() => ((Element)Node).SolidAt = null;

    float AlphaAt(Vector2 point)
    {
        if (!imageToBlock.Covers(point)) return 0;
        if (maskArt != imageToBlock.Art) PaintMask();
        if (mask == null) return 1;
        var share = imageToBlock.FromCanvas(point) / imageToBlock.Size;
        int column = Math.Min((int)(share.X * mask.Width), mask.Width - 1);
        int row = Math.Min((int)((1 - share.Y) * mask.Height), mask.Height - 1);
        return mask.Data[(row * mask.Width + column) * 4 + 3] / 255f;
    }

    /// <summary>A portrait has pixels only on the screen, so it counts as filled.</summary>
    void PaintMask()
    {
        maskArt = imageToBlock.Art;
        mask = art.Picture(maskArt) is { Portrait: null } drawing ? drawing.Paint(MaskWidth) : null;
    }
}
