namespace Moments;

/// <summary>Goes a way to its end: on foot to a station, or by a button of the main screen.</summary>
public sealed class Visitor(Tester tester, DoorLog doors, Gleaner gleaner)
{
    public IEnumerable<DockStation> OpenStations => tester.Get<Node>().Find<DockStations>()!.All.Where(station => station.IsOpen);

    public IEnumerable<HubFeature> OpenButtons =>
        tester.Game.Canvas.FindAll<HubFeature>().Where(button => button is { Available: true, IsOpen: true } and not HudDropdown);

    public bool IsOpen(Way way) => (way.InnerDoor == null || tester.Get<VisualTutorialsModule>().IsShown(IdOf(way.InnerDoor)))
        && (way.Spot != null ? OpenStations.Any(station => station.Spot.Id == way.Spot) : OpenButtons.Any(way.IsButton!));

    /// <summary>False while the way is shut.</summary>
    public bool Enter(Way way)
    {
        if (!IsOpen(way)) return false;
        doors.Leave();
        if (way.Spot != null) WalkTo(way.Spot);
        else Press(OpenButtons.First(way.IsButton!));

        if (way.Further != null) Press(FindFurther(way.Further));
        if (way.InnerDoor != null) doors.Enter(IdOf(way.InnerDoor));
        return true;
    }

    string IdOf(string door) => tester.Get<DefinitionsProvider>().Get<VisualTutorialItem>(door + "_Door").id;

    /// <summary>Tries again when a pop-up opens on the way, or when the dock is built anew for an event.</summary>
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

    /// <summary>Finds that button in the first window that has it, and closes the windows above, such as an offer.</summary>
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
