/*
 * Moves the player over a grid of the dock's ground, with four stations still locked, and checks
 * at each place that no two signs overlap and that no bell plate reaches the top band of the
 * canvas. The nested moment prepares that half-open account. The test then waits at each place and
 * gathers the drawn boxes of the prompts, which the helpers turn into canvas areas and compare in
 * pairs.
 */
using Moments;

namespace Tests.Game.Dock;

/// <summary>Names, marks, prompts, and what crates wait for: all that floats over the stations.</summary>
public sealed class SignTests
{
    const float Slack = 3, Faint = 0.3f, CountersHeight = 170;

    /// <summary>In front of an open station stands one that is still shut.</summary>
    sealed class HalfOpenDock : Moment
    {
        static readonly string[] shut = ["Practice", "Shop", "SportsDay", "Overtime"];

        public override void Prepare(Scope account)
        {
            account.Reach(1, knowsDoors: false);
            account.KnowDoors(except: shut);
            foreach (var door in account.Get<DefinitionsProvider>().GetAllOf<VisualTutorialItem>())
                if (!shut.Contains(door.id)) account.Get<LocksResolver>().ForceOpen(door.@lock);
        }

        public override void Play(Tester tester) { }
    }

    [Fact]
    public void Wherever_she_stands_no_sign_lies_on_another_and_the_bells_not_under_the_counters()
    {
        using var game = new TestGame(new HalfOpenDock());
        FullDockMoment.Arrive(game.Tester);
        var ground = game.Get<Ground>();
        var stations = game.Get<Node>().Find<DockStations>()!.All.ToArray();
        var signs = game.Tester.Find<PromptsContainer>();
        Assert.Equal(4, stations.Count(station => station.IsLocked));
        for (int x = -16; x <= 16; x++)
            for (int z = -12; z <= 14; z += 2)
            {
                var place = new Vector3(x, 0, z);
                // Points off the ground are left out, and so are the doormats of open stations
                // with a margin of 0.4. The mat of a locked station stays in the test.
                if (Vector3.Distance(ground.Nearest(place), place) > 0.1f || stations.Any(station => IsOnDoormat(station, place))) continue;
                game.Get<Player>().Position = place;
                game.Tester.Wait(0.4f);
                var plates = signs.Children.OfType<PromptBase>().Where(sign => sign is not StationPointer)
                    .SelectMany(sign => Plates(sign).Select(plate => (Sign: sign, Words: WordsOf(plate), Area: AreaOf(plate)))).ToArray();
                Assert.DoesNotContain(plates, plate => plate.Sign is BellPlate && plate.Area.Top > Canvas.Whole.Y - CountersHeight);
                // A plate also meets itself here, and plates of one sign may overlap, so only
                // pairs from different signs count.
                foreach (var one in plates)
                    foreach (var other in plates)
                        Assert.False(one.Sign != other.Sign && Meet(one.Area, other.Area), $"{one.Words} on {other.Words} from {place}");
            }
    }

    static bool IsOnDoormat(DockStation station, Vector3 place) =>
        !station.IsLocked && Vector3.Distance(station.Position, place) < station.Spot.radius + 0.4f;

    static IEnumerable<Box> Plates(Element part)
    {
        // A faint or inactive element hides its whole branch. Otherwise the first styled box on a
        // branch is the plate, and nothing inside it is looked at.
        if (!part.Active || part.Alpha < Faint) return [];
        return part is Box box && box.Style != default ? [box] : part.Children.OfType<Element>().SelectMany(Plates);
    }

    static string WordsOf(Box plate) => string.Join(" ", plate.FindAll<Text>().Select(text => text.Value));

    static Area AreaOf(Box plate)
    {
        var low = plate.CanvasPosition - plate.Size / 2;
        return new(low.X, low.Y, low.X + plate.Size.X, low.Y + plate.Size.Y);
    }

    /// <summary>
    /// Both sides of the shared area must exceed the slack: an overlap 10 wide and 2 high passes as
    /// mere touching.
    /// </summary>
    static bool Meet(Area one, Area other) =>
        one.Cut(other) is var both && both.Right - both.Left > Slack && both.Top - both.Bottom > Slack;
}
