/*
 * Times the inventory and the merge window with 300 items, twice over, each round in a newly
 * started game. The order within a round matters: merging comes last, because it uses up the items
 * that the other figures are measured with.
 */
namespace Moments;

/// <summary>
/// The gear screens of a player with 300 items, all of grades that "merge all" takes. The first round also pays for compiling.
/// </summary>
public sealed class InventoryFigure : Figure
{
    public override void Measure(string content)
    {
        foreach (string round in new[] { "first", "later" })
            new GearHubMoment().Start(content, game =>
            {
                var tester = new Tester(game);
                tester.Wait();
                // Tops the shelf up to 300, whatever the prepared account holds: with 24 items, it
                // adds 276.
                game.Scenes.Scope.GiveHoard(300 - tester.Get<EquipmentModule>().GetAllItems().Count(), rungs: 3);
                Print($"inventory of 300 opens, {round}", $"{Opening<InventoryWindow>(tester) * 1000:0.0} ms");
                Print($"inventory scrolls, longest frame, {round}", $"{Scrolling(tester) * 1000:0.00} ms");
                Print($"merge window opens, {round}", $"{Opening<MergeWindow>(tester) * 1000:0.0} ms");
                // Counted before the merge, as the same call afterwards gives what is left.
                int before = tester.Get<EquipmentModule>().GetAllItems().Count();
                double seconds = Time(() => tester.Get<MergeSystemModule>().MergeAll(_ => true));
                Print($"merge all, {round}",
                    $"{seconds * 1000:0.0} ms, {before} items become {tester.Get<EquipmentModule>().GetAllItems().Count()}");
            });
    }

    /// <summary>
    /// The time covers showing the window and drawing its first frame, so the cost of layout and
    /// drawing is included.
    /// </summary>
    static double Opening<T>(Tester tester) where T : Window, new() => Time(() =>
    {
        tester.Do(() => tester.Get<UiWindowsManager>().Show<T>());
        Frame(tester);
    });

    static double Scrolling(Tester tester)
    {
        tester.Wait();
        var grid = tester.Find<Scroll>(scroll => scroll.Find<OwnedItemElement>() != null);
        // Scrolls by 70 a frame, from 0 to 10430 over 150 frames, and keeps the slowest one, since
        // an average would hide a single stutter.
        return Enumerable.Range(0, 150).Max(frame => Time(() =>
        {
            grid.Offset = frame * 70;
            Frame(tester);
        }));
    }

    /// <summary>
    /// Moves the game on by a sixtieth of a second and then draws it, so a timed frame holds both
    /// update and drawing.
    /// </summary>
    static void Frame(Tester tester)
    {
        tester.Wait(1 / 60f);
        tester.Game.Canvas.Draw();
    }
}
