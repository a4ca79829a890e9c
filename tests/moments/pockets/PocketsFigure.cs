/*
 * Measures the pockets in two ways. Shelf times the opening, sorting and filtering of a large
 * inventory, in two fresh games one after the other. Fight takes the cost of a frame in battle,
 * with the account that FullPockets prepares. Both print their own results, and Measure only
 * starts the games.
 */
namespace Moments;

/// <summary>The pockets of a player with 300 lucky things, and a fight with all that he can take along.</summary>
public sealed class PocketsFigure : Figure
{
    public override void Measure(string content)
    {
        // Both rounds run in one process, so the first also pays for what happens once, such as
        // compiling methods, and the later one shows the usual cost.
        foreach (string round in new[] { "first", "later" }) new GearHubMoment().Start(content, game => Shelf(new Tester(game), round));
        new FullPockets().Start(content, Fight);
    }

    static void Shelf(Tester tester, string round)
    {
        tester.Wait();
        var kinds = tester.Get<GlobalExtraItemConfig>().AllExtraItemObjects;
        // Fifty things for each grade: i = 49 gives index 0, i = 50 gives 1 and i = 299 gives 5,
        // so MainGrades needs at least six entries.
        for (int i = 0; i < 300; i++) tester.Game.Scenes.Scope.Give(kinds[i % kinds.Count].Id, GradeUtils.MainGrades[i / 50]);

        // The order matters: sorting and filtering work on the window that this step leaves open.
        Step("opens", () => tester.Get<UiWindowsManager>().Show<ExtraInventoryWindow>());
        Step("sorts", () => tester.Find<ExtraInventoryWindow>().Sort(ExtraItemSortType.New));
        Step("filters", () =>
        {
            tester.Find<Button>(button => button.Find<Picture>()?.Art == "funnel").Click();
            tester.Find<StatisticsFilterSelectButton>().Click();
            tester.Find<FiltersPanel>().Apply();
        });

        // The time covers the action, one frame of waiting and a drawing of the canvas, so layout
        // put off until then is counted too.
        void Step(string what, Action act)
        {
            double seconds = Time(() =>
            {
                tester.Do(act);
                tester.Wait(1 / 60f);
                tester.Game.Canvas.Draw();
            });
            Print($"shelf of 300 {what}, {round}", $"{seconds * 1000:0.0} ms");
        }
    }

    static void Fight(GameHost game)
    {
        var tester = new Tester(game);
        tester.Wait();
        tester.Tap("Letterbox");
        tester.Do(() => new FiringRange(tester.Get<Scope>()).SpawnDummies());
        // Ten seconds of fighting go by first, so that the measured frames do not include the
        // start.
        tester.Wait(10);
        var (seconds, bytes) = FrameCost(game, () => game.Frame(1 / 60f));
        Print("a frame with six things, two drones and a turret", $"{seconds * 1e6:0} µs, {bytes:0.#} bytes");
    }

    sealed class FullPockets : YardMoment
    {
        public override void Prepare(Scope account)
        {
            account.ForceOpen("Won_E09_Lock");
            account.Give("Whisk_Drone");
            account.Give("Teapot_Drone");
            // Index counts from 0 and pockets from 1, hence i + 1. Each kind gets a pocket of its
            // own, so the number of kinds must not exceed the pockets.
            foreach (var (i, kind) in account.Get<GlobalExtraItemConfig>().AllExtraItemObjects.Index()) account.Pocket(
                i + 1, kind.Id, Grade.Mythic);
        }
    }
}
