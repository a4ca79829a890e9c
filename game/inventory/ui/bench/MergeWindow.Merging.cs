/*
 * Merge handles the laid-out item and MergeAll whatever the chosen tab lists. Both let
 * MergeSystemModule change the items first, then report to analytics and show the outcome.
 * Clearing the bench after a success is left to the count-change listener set in Awake.
 */
namespace UI.Inventory;

// What the two buttons do. A merge is done before it is shown.
partial class MergeWindow
{
    [Inject] readonly SlotsUpgradeModule slots = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly UiWindowsManager windows = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;

    void Merge()
    {
        // Takes the grade and the partners before TryMerge, because a count change of an
        // unstackable item makes StartOver empty the selection. The success window still needs
        // these values afterwards.
        if (selection.Main is not { } main) return;
        var before = main.Grade;
        var guids = selection.PartnerGuids;
        ResourceData[] partners = [.. selection.Partners.OfType<ResourceData>()];
        if (!merging.TryMerge(main.Guid, guids))
        {
            // The refusal is asked for with the same ids that failed, and its name completes the
            // text key. StartOver then drops the cached stock, so the next attempt is judged on a
            // new one.
            windows.ShowHint($"{nameof(MergeRefusal)}_{merging.GetRefusal(main.Guid, guids)}");
            StartOver();
            return;
        }
        if (main.resource is GadgetObject) analytics.TrackEvent("gadgetMerged", ("ID", main.Id), ("rarity", main.Grade.ToString()));
        else analytics.TrackEvent(
            "weaponMerged", ("ID", main.Id), ("rarity", main.Grade.ToString()), ("upgradeLevel", main.inventoryData!.ItemData.Lvl(slots)));
        windows.Show<SuccessMergeWindow>(w => w.SetParameters((InventoryItemConfigBase)main.resource, before, partners));
    }

    void MergeAll()
    {
        // The tab's own filter decides which slots take part. An empty result is still tracked,
        // but ends before the sound and the rewards event.
        var risen = merging.MergeAll(tabs.Lists).ConvertAll(item => item.ItemData);
        analytics.TrackEvent(
            "mergeAll2", [.. risen.Select((item, i) => ($"item_{i + 1}", (object)$"{item.Grade}_{item.DefId}_{item.Lvl(slots)}"))]);
        if (risen.Count == 0) return;
        sounds.Play("Merge_Snd");
        Publish(new RewardsClaimedEvent(
            risen.ConvertAll(item => new ResourceRewardData(definitions.Get<GameResourceBase>(item.DefId), 1, item.Grade)), "MergeAll"));
    }
}
