namespace UI.Hub;

/// <summary>
/// Pointers to the ferry, and to stations that are worth the walk and that the hero has not visited since she came to the dock. A station
/// on the screen has one only if something is ready there and she is not near. Where several would overlap, the nearest station has one;
/// the ferry comes last.
/// </summary>
sealed class DockPointers(DockStation[] stations) : Component
{
    const float UpdateInterval = 0.25f, Near = 8;
    const string Ferry = "Ferry_Spot";

    /// <summary>The least distance between the middles of two pointers, or of a pointer and the resting joystick.</summary>
    const float Spacing = 200;

    /// <summary>
    /// A pointer gives way only to one within `OverlapDistance` of it whose station is `Hysteresis` metres nearer. Else they would flicker
    /// as she runs.
    /// </summary>
    const float OverlapDistance = 130, Hysteresis = 6;

    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly Player hero = null!;
    [Inject] readonly View view = null!;

    readonly Dictionary<DockStation, Ref<StationPointer>> pointers = [];
    readonly List<DockStation> candidates = [];
    Comparison<DockStation>? nearestFirst;
    Dictionary<DockStation, Vector2> goals = [], previousGoals = [];       // with the places where their pointers belong
    float secondsToUpdate;

    /// <summary>Where the pointers are on the screen.</summary>
    public IEnumerable<Vector2> Places => pointers.Keys.Select(station => goals[station]);

    /// <summary>The pointer at that point of the screen.</summary>
    public StationPointer? At(Vector2 point) =>
        pointers.Values.Select(pointer => pointer.Get).FirstOrDefault(pointer => pointer?.Covers(point) == true);

    protected override void Update(float dt)
    {
        if ((secondsToUpdate -= dt) > 0) return;
        secondsToUpdate = UpdateInterval;
        UpdatePointers();
    }

    // Runs four times a second for as long as the player is at the dock, so it must not allocate.
    void UpdatePointers()
    {
        (goals, previousGoals) = (previousGoals, goals);
        goals.Clear();
        if (windows.IsHudOnTop && !windows.IsBlocked) Choose();
        foreach (var (station, pointer) in pointers)
        {
            if (goals.ContainsKey(station)) continue;
            pointer.Get?.Hide();
            pointers.Remove(station);
        }
        foreach (var (station, _) in goals)         // only if chosen twice in a row: she may just run past
            if (!pointers.ContainsKey(station) && previousGoals.ContainsKey(station)) pointers[station] = Show(station);
        var stick = windows.Get<ResourcesHud>()!.Joystick;
        bool isFree = windows.Get<GuideWindow>()?.HasWordsNear(stick.RestingPlace, Spacing / 2) != true;
        foreach (var (_, place) in goals) isFree &= Vector2.Distance(place, stick.RestingPlace) > Spacing;
        stick.ShowsAtRest = isFree;
    }

    void Choose()
    {
        candidates.Clear();
        foreach (var station in stations)
            if (IsToBeFound(station)) candidates.Add(station);
        candidates.Sort(nearestFirst ??= (a, b) => (IsFerry(a), Distance(a)).CompareTo((IsFerry(b), Distance(b))));
        foreach (var station in candidates)
        {
            var place = WayOut.Of(view, hero.Position, station.Position).Place;
            float spacing = pointers.ContainsKey(station) ? OverlapDistance : Spacing;
            bool isFree = true;
            foreach (var (_, other) in goals) isFree &= Vector2.Distance(place, other) > spacing;
            if (isFree) goals[station] = place;
        }
    }

    float Distance(DockStation station) => station.HeroDistance - (pointers.ContainsKey(station) ? Hysteresis : 0);

    static bool IsToBeFound(DockStation station) =>
        station.Alive && !IsPlainToSee(station) && (IsFerry(station) || station.IsWorthAWalk && !station.WasVisited);

    static bool IsPlainToSee(DockStation station) => station.IsOnScreen && (!station.HasSomethingReady || station.HeroDistance < Near);

    static bool IsFerry(DockStation station) => station.Spot.Id == Ferry;

    StationPointer Show(DockStation station)
    {
        var pointer = windows.Show<PromptsContainer>().Get<StationPointer>();
        pointer.Show(new(station));
        pointer.ToBack();               // below the names of the stations that she passes
        return pointer;
    }
}
