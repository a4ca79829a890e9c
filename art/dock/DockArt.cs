namespace Art.Shapes;

/// <summary>Lantern Dock.</summary>
sealed class DockArt : ArtSet
{
    public override bool ShownFirst => true;

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["deck"] = new(Dock.Deck),
        ["podium"] = new(Dock.Podium),
        ["lantern"] = new(Dock.Lantern, Dock.LanternClips),
        ["mooring"] = new(Dock.Mooring),
        ["parcels"] = new(Dock.Parcels),
        ["gull"] = new(Gulls.Sitting, Gulls.SittingClips),
        ["flying_gull"] = new(Gulls.Flying, Gulls.FlyingClips),
        ["garland"] = new(Dock.Garland, Dock.GarlandClips),
        ["dock_bell"] = new(DockBell.Build, DockBell.Clips),
        ["sea"] = new(Bay.Sea),
        ["ferry"] = new(Bay.Ferry, Bay.FerryClips),
        ["town"] = new(Bay.Town),
        ["cloud"] = new(Bay.Cloud),
    };
}
