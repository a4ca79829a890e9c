/*
 * Keeps a set of picked Guids and derives the rest of the screen from it. Refresh reads the lucky
 * things anew, passes them to the grid with this window as the source of their states, and
 * previews what the picked ones would give. Taps on cells and grade buttons only change the set
 * and ask for a refresh.
 */
namespace UI.Inventory;

/// <summary>The player picks lucky things, one by one or by grade, sees what they would leave, and takes them apart.</summary>
public sealed partial class ExtraItemDisassembleWindow : PocketsScreen, IElementStateDefinable
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly EquipmentModule equipment = null!;
    [Inject] readonly ExtraItemDisassembleMergeManager crafts = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// Holds Guids and not rows, so picks survive when Refresh rebuilds `currContent`. Picked
    /// leaves out a Guid whose item is gone.
    /// </summary>
    readonly HashSet<Guid> currSelected = [];
    ResourceData[] currContent = [];

    IRewardCellData[] Picked => [.. currContent.Where(row => currSelected.Contains(row.Guid)).Cast<IRewardCellData>()];

    public ElementState GetElementState(ResourceData item) =>
        currSelected.Contains(item.Guid) ? ElementState.Selected : equipment.IsStarred(item.Guid)
            ? ElementState.Locked : ElementState.ActiveForMerge;

    protected override void Awake()
    {
        Listen<GameResourceCountChanged>(_ => RefreshSoon());
        disassembleBtn.Clicked = Disassemble;
        foreach (var buttons in selectButtons) buttons.SelectButton.Clicked = () => ToggleGrade(buttons.Grade);
    }

    protected override void Refresh()
    {
        // False sorts before true, so things without a star come first, then higher grades. The
        // ordinal comparison of ids does not depend on the player's language.
        currContent =
        [
            .. resources.GetAllResources()
                .Where(row => row.resource is ExtraItemObject)
                .OrderBy(row => equipment.IsStarred(row.Guid))
                .ThenByDescending(row => row.Grade.GetIndex())
                .ThenBy(row => row.Id, StringComparer.Ordinal),
        ];
        grid.UpdateContents(currContent, this, orderByState: false);
        EmptyHint.Active = currContent.Length == 0;
        EmptyHint.Say("pockets_none");
        foreach (var buttons in selectButtons) buttons.Selected.Active = IsAllPicked(buttons.Grade);

        // Read once, because the property filters the whole content on each call.
        var picked = Picked;
        views.Show(crafts.GetRewardsForDisassemble(picked));
        pickedText.Value = "x" + picked.Length;
        disassembleBtn.Interactable = preview.Active = picked.Length > 0;
        hint.Active = !preview.Active;
    }

    Guid[] Candidates(Grade grade) =>
        [.. currContent.Where(row => row.Grade == grade && !equipment.IsStarred(row.Guid)).Select(row => row.Guid)];
    /// <summary>
    /// A grade without candidates must not count as picked: every set is a superset of an empty
    /// one, so its tick would show.
    /// </summary>
    bool IsAllPicked(Grade grade) => Candidates(grade) is { Length: > 0 } all && currSelected.IsSupersetOf(all);

    void ToggleGrade(Grade grade)
    {
        // With one of three candidates picked, a tap adds the other two, and the next tap removes
        // all three.
        if (IsAllPicked(grade)) currSelected.ExceptWith(Candidates(grade));
        else currSelected.UnionWith(Candidates(grade));
        RefreshSoon();
    }

    void SetForDisassemble(ExtraItemDisassembleElement cell)
    {
        // Remove returns false for a thing that was not picked, and only then is it added.
        if (cell.State == ElementState.Locked) windows.Show<StarredExtraItemHintWindow>();
        else if (!currSelected.Remove(cell.Item.Guid)) currSelected.Add(cell.Item.Guid);
        RefreshSoon();
    }

    void Disassemble()
    {
        // Must come before Clear, since Picked is worked out from the set.
        crafts.Disassemble(Picked);
        currSelected.Clear();
        grid.Offset = 0;
        RefreshSoon();
    }
}
