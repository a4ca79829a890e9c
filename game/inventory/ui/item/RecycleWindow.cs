/*
 * Previews what recycling an item returns, then does it once confirmed. SetParameters has to
 * supply the item before OnShow, which asks the progression module for the returned parts and
 * groups them into cells. Deconstruct makes the module do the work and publishes the things it
 * created as claimed rewards.
 */
namespace UI.Inventory;

/// <summary>Asks before an item's stars are taken off, and shows all that the player will have afterwards.</summary>
public sealed class RecycleWindow : PanelWindow
{
    [Inject] readonly CanUpgradeHelper upgrades = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;
    [Inject] readonly IAnalyticsProvider analytics = null!;

    readonly GameResourceInventoryElementWithLvl element;
    readonly Rows<RecycleData, RecycleResourceCell> container = new();
    readonly Button deconstructButton;
    IInventoryData item = null!;

    public RecycleWindow() => Frame("recycle_title", width: 900).With(
        element = new GameResourceInventoryElementWithLvl(230),
        Icon("item_next", 76).Turned(-90),
        Well().Wide(Full).Pad(28).With(container.Row(18)),
        Body("recycle_text").Wide(Full),
        deconstructButton = Button(Tone.Red, "recycle_confirm", letters: Skin.Heading).Size(440, 132));

    public void SetParameters(IInventoryData data) => item = data;

    protected override void Awake()
    {
        deconstructButton.Clicked = Deconstruct;
        CloseOnTapBeside();
    }

    protected override void HandleEnterKey() => deconstructButton.Click();

    protected override void OnShow()
    {
        element.Show(GameResourceInventoryElement.Sample(Resource(item.DefId), item.Grade));
        var returned = upgrades.ProgressionOf(item)!.GetDeconstructResources(item, out var newGrade);
        // The item itself stays with the player at a lower grade, so it joins the parts as one
        // more entry.
        returned.Add((item.DefId, newGrade));
        // Parts are equal when both Id and grade match. Two equal parts plus the item with that
        // same Id and grade make one cell with "x3"; another grade gets its own cell.
        container.Show(
            [.. returned.CountBy(part => part).Select(kind => new RecycleData(Resource(kind.Key.Id), kind.Value, kind.Key.Grade))]);
    }

    void Deconstruct()
    {
        // Sent before the item is taken apart, so it carries the grade that the item had until
        // then.
        analytics.TrackEvent(Resource(item.DefId) is GadgetObject
            ? "gadgetRecycled" : "weaponRecycled", ("ID", item.DefId), ("rarity", item.Grade.ToString()));
        var (done, created) = upgrades.ProgressionOf(item)!.Deconstruct(item);
        Close();
        // The window closes either way, but rewards are announced only on success. Each created
        // thing is its own reward of count 1, because each has its own Guid.
        if (done)
            Publish(new RewardsClaimedEvent(
                [.. created.Select(one => new ResourceRewardData(Resource(one.Id), 1, one.Guid, one.Grade))], "Recycle"));
    }

    GameResourceBase Resource(string id) => definitions.Get<GameResourceBase>(id);
}

public readonly record struct RecycleData(GameResourceBase resource, int count, Grade grade);

/// <summary>Some items of one kind that come back.</summary>
public sealed class RecycleResourceCell() : GameResourceInventoryElement(GridSize), IShows<RecycleData>
{
    int count;

    public void Show(RecycleData data)
    {
        // Stored before Show, since Caption takes its number from here.
        count = data.count;
        Show(Sample(data.resource, data.grade));
    }

    /// <summary>
    /// A single item gets no number, so "x1" does not appear.
    /// </summary>
    protected override string Caption(GameResourcesModule.ResourceData item) => count > 1 ? "x" + count.Prettify() : "";
}
