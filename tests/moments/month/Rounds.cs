namespace Moments;

/// <summary>Where the typical player goes at the dock. He leaves each place with what it gives for nothing.</summary>
public sealed class Rounds(Tester tester, DoorLog doors, Action playBattle)
{
    /// <summary>Their marks ask for spending, which is left to the habits.</summary>
    static readonly HashSet<string?> spendingDoors = ["Gear", "Talents"];

    readonly Gleaner gleaner = new(tester, playBattle);

    public Scope Dock => tester.Game.Scenes.Scope;

    Visitor Visitor => field ??= new(tester, doors, gleaner);

    /// <summary>Goes wherever a "!" or NEW shows.</summary>
    public void FollowMarks()
    {
        gleaner.Tidy();
        NoteMarks();
        VisitAll(place => IsMarked(place) && !spendingDoors.Contains(DoorOf(place)));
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

    /// <summary>Goes to any open station or button, and stays there.</summary>
    public void EnterAny(Random random) => Visitor.Enter(random.Pick(WaysTo(_ => true)).Way);

    public void Tidy() => gleaner.Tidy();

    public void FollowHabits(IEnumerable<Habit> habits)
    {
        foreach (var habit in habits)
        {
            if (!Visitor.Enter(habit.Way)) continue;
            tester.Do(() => habit.Deed(Dock));
            gleaner.Tidy();
        }
    }

    /// <summary>Names the battle that `start` has begun at the end of that way; null when it has begun none.</summary>
    public string? SetOut(Way way, Func<Scope, string?> start)
    {
        string? step = null;
        if (!Visitor.Enter(way)) return null;
        tester.Do(() => step = start(Dock));
        if (step == null) gleaner.Tidy();
        return step;
    }

    public bool IsOpen(Way way) => Visitor.IsOpen(way);

    static bool IsMarked(Node place) =>
        place is DockStation { HasPoi: true } or DockStation { IsNew: true } or HubFeature { WantsAttention: true };

    static string? DoorOf(Node place) => place.Get<VisualTutorialElement>()?.Id;

    void NoteMarks()
    {
        foreach (var station in Visitor.OpenStations) doors.NoteMark(station.Spot.Id, IsMarked(station));
        foreach (var button in Visitor.OpenButtons) doors.NoteMark(button.GetType().Name, IsMarked(button));
    }

    /// <summary>A battle on the way builds the dock anew: so the ways are kept, not the places.</summary>
    (Way Way, string? Door)[] WaysTo(Func<Node, bool> wanted) =>
    [
        .. Visitor.OpenStations.Where(station => wanted(station)).Select(station => (Way.Over(station.Spot.Id), DoorOf(station))),
        .. Visitor.OpenButtons.Where(button => wanted(button)).Select(button => (Way.To(button), DoorOf(button))),
    ];

    bool VisitAll(Func<Node, bool> wanted)
    {
        var visits = WaysTo(wanted);
        foreach (var (way, door) in visits)
        {
            if (!Visitor.Enter(way)) continue;
            doors.NoteTry(door);
            gleaner.Tidy();
        }
        return visits.Length > 0;
    }
}
