/*
 * Shows one archive entry in the common extra item window and lets the player claim its reward.
 * Kind, Grade and Effects are worked out from the entry field, so exchanging that field is enough
 * to turn to another entry. SetParameters supplies the entry and, if the caller has one, a source
 * of the list to step through. Refresh then sets the button, the check mark and the reward from
 * what the archive says.
 */
using static Meta.ExtraInventory.ExtraItemArchiveModule;

namespace UI.Modes;

/// <summary>An entry of the scrapbook: what all such things have, and the reward for having had one.</summary>
public sealed class ExtraItemForArchiveWindow : ExtraItemWindowBase
{
    [Inject] readonly ExtraItemArchiveModule archive = null!;
    [Inject] readonly GlobalExtraItemArchiveConfig config = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly ResourceItemView reward;
    readonly Picture claimedIcon;
    readonly Button claimButton;
    readonly Text claimText;
    ArchiveItemData entry;
    Func<IReadOnlyList<ArchiveItemData>>? extraItemsAction;

    public ExtraItemForArchiveWindow() => Buttons.With(
        Stack().With(reward = new ResourceItemView(150), claimedIcon = Icon("check", 90)),
        claimButton = Button(Tone.Green).Size(520, 132).With(claimText = new Text(Skin.Heading.On(Tone.Green)).Wide(Full)));

    protected override ExtraItemObject Kind => entry.extraItemObject;
    protected override Grade Grade => entry.grade;

    /// <summary>
    /// One line for each property of this grade, and none if the grade has no stats. Only the first
    /// can be known: with 3 properties and a guaranteed one, it is described and the other two show
    /// the lock text; without one, all three do. A set Property must come with a set
    /// guaranteedRandomProperty.
    /// </summary>
    protected override IEnumerable<ExtraItemDesc.Effect> Effects =>
        Enumerable.Range(0, Kind.StatsAt(Grade)?.PropertiesCount ?? 0).Select(line =>
        line == 0 && entry.Property is { } guaranteed
            ? Describe(guaranteed, entry.guaranteedRandomProperty!.StackCount)
            : new(texts.Localize(config.RandomPropertyLockLey), IsGuaranteed: false));

    public void SetParameters(ArchiveItemData data, Func<IReadOnlyList<ArchiveItemData>>? all = null)
    {
        entry = data;
        extraItemsAction = all;
    }

    protected override void Awake()
    {
        base.Awake();
        // Reads the field at the tap, so after a move to a neighbour it claims for the entry now
        // shown.
        claimButton.Clicked = () => archive.TryClaimReward(entry);
    }

    protected override void Refresh()
    {
        base.Refresh();
        bool canGet = claimButton.Interactable = archive.CanGetReward(entry);
        // Set before the next line, which reads Active back to choose between collected and
        // missing.
        claimedIcon.Active = archive.WasClaimed(entry);
        claimText.Say(canGet ? "scrapbook_stick" : claimedIcon.Active ? "scrapbook_collected" : "scrapbook_missing");
        reward.Setup(archive.GetReward(entry)).UpdateItemView(shouldFade: !canGet);
    }

    protected override bool HasNeighbour(int step) => Neighbour(step) != null;
    /// <summary>
    /// Valid only after HasNeighbour was true for the same step; otherwise there is no value to
    /// take.
    /// </summary>
    protected override void MoveToNeighbour(int step) => entry = Neighbour(step)!.Value;

    /// <summary>
    /// Asks for the list anew each time. No source, an entry that is no longer in the list (place
    /// -1) or a step past either end gives null: in a list of 5, place 4 and step 1 make 5, which
    /// is not below the count.
    /// </summary>
    ArchiveItemData? Neighbour(int step)
    {
        List<ArchiveItemData> all = [.. extraItemsAction?.Invoke() ?? []];
        int place = all.IndexOf(entry);
        return place >= 0 && place + step >= 0 && place + step < all.Count ? all[place + step] : null;
    }
}
