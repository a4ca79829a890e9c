/*
 * Measures what it costs to draw an interface, in a window 972 wide, for a synthetic grid and for
 * the inventory. Measure opens each scene through InWindow. Busy builds the grid, and Compare
 * reads its elements back from the canvas to give the plain loop one quad for each active Box or
 * Text. The grid is reported as a ratio and in milliseconds, the inventory in milliseconds alone,
 * after its moment has been played.
 */
using Art;
using Raylib_cs;

namespace Moments;

/// <summary>A window of 600 boxes and 150 texts, against the plainest loop that draws a textured quad in the place of each.</summary>
sealed class InterfaceFigure : Figure
{
    public override void Measure(string content)
    {
        InWindow(content, 972, new Busy(), Compare);
        var inventory = new InventoryMoment();
        InWindow(content, 972, inventory.FirstScene, window =>
        {
            inventory.Play(new Tester(window.Game));
            Print("drawing the inventory at 972 x 1728", $"{Cost(window.Draw, 10).Seconds * 1000:0.0} ms a frame");
        }, inventory.Prepare);
    }

    static void Compare(Desktop.GameWindow window)
    {
        var canvas = window.Game.Canvas;
        // The same 972 that Measure opens the window with: if one changes alone, the quads no
        // longer match the size of what they stand for.
        float scale = 972 / Canvas.Whole.X;
        // Canvas positions are centres with y pointing up, while Raylib wants top left corners
        // with y pointing down. So y is taken from the canvas height, then half the size is
        // subtracted. The array is made before the timing, which keeps the search out of the plain
        // loop's cost.
        Rectangle[] quads = [.. canvas.FindAll<Element>().Where(e => e is Box or Text && e.ActiveInTree).Select(e =>
            new Rectangle((new Vector2(e.CanvasPosition.X, Canvas.Whole.Y - e.CanvasPosition.Y) - e.Size / 2) * scale, e.Size * scale))];
        var texture = Raylib.LoadTextureFromImage(Raylib.GenImageGradientLinear(128, 128, 0, Color.Blue, Color.Blank));
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
        double ratio = Ratio(window.Draw, () =>
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.Black);
            foreach (var quad in quads) Raylib.DrawTexturePro(texture, new(0, 0, 128, 128), quad, default, 0, Color.White);
            Raylib.EndDrawing();
        }, Time);
        Print("a busy window at 972 x 1728", $"{ratio:0.00} x the plain loop, {Cost(window.Draw, 10).Seconds * 1000:0.0} ms a frame");
    }

    sealed class Busy : Scene
    {
        /// <summary>
        /// Each of the 150 cells has a frame, a field, a track and a badge, 4 x 150 = 600 boxes,
        /// and one label.
        /// </summary>
        protected override void Build(Node root) =>
            root.Scope.Get<Canvas>().Add(Grid(columns: 10, gap: 4).With([.. Enumerable.Range(0, 150).Select(i =>
            new Box(Skin.Cell(i % 6).Frame).Size(102, 122).With(
                new Box(Skin.Cell(i % 6).Field).Fill(8),
                new Box(Skin.Track).Size(80, 26).At(Bottom, 0, 14),
                new Box(Skin.Badge).Size(30).At(TopRight),
                Kit.Small().Do(text => text.Value = $"Lv {i}")))]));
    }
}
