namespace UI.Hub;

/// <summary>
/// Says what waits out of sight: to the left, to the right and along the hero's own lane, the nearest station that is worth the walk and
/// where she has not been in this visit. When none is left, the way back to the ferry.
/// </summary>
sealed class DockPointers(DockStation[] stations, Action<DockStation> walkTo) : Component
{
    const float LookEvery = 0.25f, Near = 6;
    const string Ferry = "Ferry_Spot";

    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly Player hero = null!;

    readonly DockStation?[] goals = new DockStation?[3];
    readonly Ref<StationPointer>[] pointers = new Ref<StationPointer>[3];
    float lookIn;

    protected override void Update(float dt)
    {
        if ((lookIn -= dt) > 0) return;
        lookIn = LookEvery;
        Array.Clear(goals);
        if (windows.IsHudOnTop && !windows.IsBlocked) Choose();
        for (int side = 0; side < goals.Length; side++) Show(ref pointers[side], goals[side]);
    }

    void Choose()
    {
        DockStation? ferry = null;
        foreach (var station in stations)
        {
            if (!station.Alive || IsPlainToSee(station)) continue;
            if (station.Spot.Id == Ferry) ferry = station;
            if (!station.IsWorthAWalk || station.WasVisited) continue;
            ref var goal = ref goals[SideOf(station)];
            if (goal == null || station.HeroDistance < goal.HeroDistance) goal = station;
        }
        if (ferry != null) goals[SideOf(ferry)] ??= ferry;
    }

    static bool IsPlainToSee(DockStation station) => station.IsOnScreen && (!station.HasSomethingReady || station.HeroDistance < Near);

    int SideOf(DockStation station) => 1 + MathF.Sign(DockLanes.CrossingOf(station.Position).X - DockLanes.CrossingOf(hero.Position).X);

    void Show(ref Ref<StationPointer> pointer, DockStation? goal)
    {
        if (pointer.Get?.Station == goal) return;
        pointer.Get?.Hide();
        pointer = default;
        if (goal == null) return;
        pointer = windows.Show<PromptsContainer>().Get<StationPointer>();
        pointer.Get!.Show(new(goal, walkTo));
    }
}
