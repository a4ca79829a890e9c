/*
 * Ties the names of the dock's shapes to their builders; lantern, gull and ferry also bring clips,
 * and each read of Shapes makes a new dictionary.
 */
namespace Art.Shapes;

/// <summary>Lantern Dock.</summary>
sealed class DockArt : ArtSet
{
    public override Dictionary<string, Sculpture> Shapes => new()
    {
        ["deck"] = new(Dock.Deck),
        ["podium"] = new(Dock.Podium),
        ["lantern"] = new(Dock.Lantern, Dock.LanternClips),
        ["mooring"] = new(Dock.Mooring),
        ["parcels"] = new(Dock.Parcels),
        ["gull"] = new(Dock.Gull, Dock.GullClips),
        ["sea"] = new(Dock.Sea),
        ["ferry"] = new(Dock.Ferry, Dock.FerryClips),
        ["town"] = new(Dock.Town),
        ["cloud"] = new(Dock.Cloud),
    };
}
