using Meta.VisualTutorials;
using UI.Hub;

namespace Moments;

/// <summary>The typical player's ways about the dock: on foot to the stations, and by the buttons of the main screen.</summary>
public sealed class Rounds(Tester tester, DoorLog doors, Action playBattle)
{
    /// <summary>Their marks ask for spending, which is left to the habits.</summary>
    static readonly HashSet<string?> desks = ["Gear", "Talents"];

    readonly Gleaner gleaner = new(tester, playBattle);

    public Scope Dock => tester.Game.Scenes.Scope;

    IEnumerable<DockStation> Stations => tester.Get<Node>().Find<DockStations>()!.All.Where(station => station.IsOpen);
    IEnumerable<HubFeature> Buttons => tester.Game.Canvas.FindAll<HubFeature>().Where(button => button is { Available: true, IsOpen: true } and not HudDropdown);

    /// <summary>Goes wherever a "!" or NEW shows.</summary>
    public void FollowMarks()
    {
        gleaner.Tidy();
        NoteMarks();
        VisitAll(place => IsMarked(place) && !desks.Contains(DoorOf(place)));
        NoteMarks();
    }

    /// <summary>Goes through each door that has opened. That may bring the introduction of the next one.</summary>
    public void LookAtWhatIsNew()
    {
        gleaner.Tidy();
        while (VisitAll(place => DoorOf(place) is { } door && doors.IsUntried(door))) { }
    }

    public void VisitEverything()
    {
        gleaner.Tidy();
        VisitAll(_ => true);
    }

    /// <summary>And stays there.</summary>
    public void EnterAny(Random random) => Enter(random.Pick(WaysTo(_ => true)).Way);

    public void Tidy() => gleaner.Tidy();

    public void Keep(IEnumerable<Habit> habits)
    {
        foreach (var habit in habits.Where(habit => Enter(habit.Way)))
        {
            tester.Do(() => habit.Deed(Dock));
            gleaner.Tidy();
        }
    }

    /// <summary>Names the battle that `start` has begun at the end of that way; null when it has begun none.</summary>
    public string? SetOut(Way way, Func<Scope, string?> start)
    {
        string? step = null;
        if (!Enter(way)) return null;
        tester.Do(() => step = start(Dock));
        if (step == null) gleaner.Tidy();
        return step;
    }

    public bool IsOpen(Way way) => (way.InnerDoor == null || tester.Get<VisualTutorialsModule>().IsShown(way.InnerDoor))
        && (way.Spot != null ? Stations.Any(station => station.Spot.Id == way.Spot) : Buttons.Any(way.IsButton!));

    static bool IsMarked(Node place) => place is DockStation { HasPoi: true } or DockStation { IsNew: true } or HubFeature { WantsAttention: true };

    static string? DoorOf(Node place) => place.Get<VisualTutorialElement>()?.Id;

    void NoteMarks()
    {
        foreach (var station in Stations) doors.NoteMark(station.Spot.Id, IsMarked(station));
        foreach (var button in Buttons) doors.NoteMark(button.GetType().Name, IsMarked(button));
    }

    /// <summary>A battle on the way builds the dock anew: so the ways are kept, not the places.</summary>
    (Way Way, string? Door)[] WaysTo(Func<Node, bool> wanted) =>
    [
        .. Stations.Where(station => wanted(station)).Select(station => (Way.Over(station.Spot.Id), DoorOf(station))),
        .. Buttons.Where(button => wanted(button)).Select(button => (Way.To(button), DoorOf(button))),
    ];

    bool VisitAll(Func<Node, bool> wanted)
    {
        var visits = WaysTo(wanted);
        foreach (var (way, door) in visits)
        {
            if (!Enter(way)) continue;
            doors.NoteTry(door);
            gleaner.Tidy();
        }
        return visits.Length > 0;
    }

    /// <summary>False while the way is shut.</summary>
    bool Enter(Way way)
    {
        if (!IsOpen(way)) return false;
        doors.Leave();
        if (way.Spot != null) WalkTo(way.Spot);
        else Press(Buttons.First(way.IsButton!));

        if (way.Further != null) Press(FindFurther(way.Further));
        if (way.InnerDoor != null) doors.Enter(way.InnerDoor);
        return true;
    }

    /// <summary>A pop-up may come just as she sets off, or the dock be built anew for an event.</summary>
    void WalkTo(string spot, int tries = 3)
    {
        try
        {
            tester.WalkTo(spot);
        }
        catch (InvalidOperationException) when (tries > 1)
        {
            tester.Game.Input.Move = default;
            gleaner.Tidy();
            WalkTo(spot, tries - 1);
            return;
        }
        if (tester.Station(spot).Point is Episodes.EpisodeEnter trapdoor) tester.Wait(trapdoor.exitTime);
    }

    /// <summary>An offer may have come up over the window.</summary>
    Element FindFurther(Func<Window, Element?> find)
    {
        for (var windows = tester.Get<UiWindowsManager>(); windows.Top is { } top && !windows.IsHudOnTop; tester.Back())
            if (find(top) is { } button) return button;
        throw new InvalidOperationException("no window has the button that leads further");
    }

    void Press(Element holder)
    {
        tester.Do((holder as Button ?? holder.Find<Button>()!).Click);
        tester.Wait();
    }
}
