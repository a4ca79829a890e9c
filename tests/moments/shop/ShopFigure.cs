/*
 * Times the shop in a real window: opening it twice, scrolling it and letting it stand. Time spent
 * on the game's frame and on drawing is taken with Time, and allocated bytes with Cost. A frame at
 * the dock is measured before the shop is opened, as the number to compare the idle shop with.
 */
namespace Moments;

sealed class ShopFigure : Figure
{
    const float Frame = 1 / 60f;

    public override void Measure(string content) =>
        InWindow(content, 540, new UI.Hub.HubScene(), prepare: new CornerShopMoment().Prepare, measure: window =>
    {
        var game = window.Game;
        var tester = new Tester(window.Game);
        tester.CloseAllPopUps();
        window.Draw();
        long atTheDock = Cost(() => game.Frame(Frame)).Bytes;
        // The first opening includes one-time work such as compiling; the second shows what
        // remains.
        foreach (string which in new[] { "first", "second" })
        {
            double made = Time(() =>
            {
                tester.Do(() => tester.Get<UiWindowsManager>().Show<MetaShopWindow>());
                game.Frame(Frame);
            });
            Print($"the shop's {which} opening", $"{made * 1000:0} ms, and {Time(window.Draw) * 1000:0} ms for its first picture");
            tester.Wait();
            // Only the first is closed. The second stays open for the scrolling below.
            if (which == "first") tester.Back();
        }

        var shelves = tester.Find<MetaShopWindow>().Find<Scroll>()!;
        // A target far beyond the end, so the list travels all the way down.
        shelves.ScrollTo(100_000, 2);
        // 120 frames of 1/60 s are two seconds of play. Sorted, index 60 serves as the median and
        // the last is the longest.
        double[] frames = [.. Enumerable.Range(0, 120).Select(_ => Time(() => game.Frame(Frame)) + Time(window.Draw)).Order()];
        Print("a frame while it scrolls, drawn", $"median {frames[60] * 1000:0.0} ms, longest {frames[^1] * 1000:0.0} ms");
        var (seconds, bytes) = Cost(() => game.Frame(Frame));
        Print("a frame while it stands still", $"{seconds * 1e6:0} µs, {bytes} bytes ({atTheDock} at the dock without it)");
    });
}
