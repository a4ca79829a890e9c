namespace Art.Shapes;

/// <summary>The dock's bell, gulls and small things, and what is seen across the water.</summary>
sealed class DockArt : ArtSet
{
    public override bool ShownFirst => true;

    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["podium"] = new(Dock.Podium),
        ["lantern"] = new(Dock.Lantern, Dock.LanternClips),
        ["parcels"] = new(Dock.Parcels),
        ["gull"] = new(Gulls.Sitting, Gulls.SittingClips),
        ["flying_gull"] = new(Gulls.Flying, Gulls.FlyingClips),
        ["dock_bell"] = new(DockBell.Build, DockBell.Clips),
        ["ferry"] = new(Bay.Ferry, Bay.FerryClips),
        ["town"] = new(Bay.Town),
    };
}
