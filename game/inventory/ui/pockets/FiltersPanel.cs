/*
 * Keeps the choices of the filter and applies them to the list of lucky things. Awake builds three
 * categories of buttons, and each tap runs UpdateFilter, which fades the values that would find
 * nothing among the owned items. The window calls FilterContent in its Refresh, and that reads the
 * buttons directly. Apply therefore only asks the window to show its list again and hides the
 * panel.
 */
namespace UI.Inventory;

/// <summary>
/// Narrows the shelf by grade, kind and property. In each category with choices, an item must match one of them. Closing applies it.
/// </summary>
public sealed class FiltersPanel : PocketsOverlay
{
    [Inject] readonly GameResourcesModule resources = null!;
    [Inject] readonly ExtraItemsRandomStatsModule stats = null!;
    [Inject] readonly GlobalExtraItemConfig config = null!;
    [Inject] readonly DefinitionsProvider definitions = null!;

    readonly Element gradeFilter, setFilter, statisticsFilter;
    /// <summary>
    /// One array for each category. Passes tells them apart by reference, so the same array must be
    /// used throughout.
    /// </summary>
    readonly List<FilterSelectButton[]> categories = [];
    /// <summary>
    /// Taken at each opening and used only to decide which buttons fade; FilterContent works on the
    /// rows it is given.
    /// </summary>
    FilterItem[] owned = [];
    Action? appliedAction;

    public FiltersPanel() => ContentPanel.With(
        Title("filter_title"),
        Label("filter_grade").Colored(Skin.Pale), gradeFilter = Stack().Grid(3, 16),
        Label("filter_set").Colored(Skin.Pale), setFilter = Stack().Grid(6, 14),
        Label("filter_property").Colored(Skin.Pale), statisticsFilter = Stack().Grid(2, 16),
        Space(8),
        Row(gap: 24).With(
            Button(Tone.Blue, "filter_reset").Size(400, 124).Do(button => button.Clicked = Reset),
            Button(Tone.Green, "filter_apply").Size(400, 124).Do(button => button.Clicked = Apply)));

    public int ChosenCount => categories.Sum(buttons => buttons.Count(button => button.IsSelected));

    public void ShowFilters(Action applied)
    {
        appliedAction = applied;
        Active = true;
        owned = [.. Describe(resources.GetAllResources())];
        UpdateFilter();
    }

    /// <summary>
    /// With nothing chosen the properties are not looked up at all. Both ways drop rows that are
    /// not lucky things.
    /// </summary>
    public IEnumerable<ResourceData> FilterContent(IEnumerable<ResourceData> rows) =>
        ChosenCount == 0 ? rows.Where(row => row.resource is ExtraItemObject)
            : Describe(rows).Where(item => Passes(item)).Select(item => item.Row);

    public void Apply()
    {
        appliedAction?.Invoke();
        Hide();
    }

    /// <summary>
    /// Clears every choice but leaves the panel open and does not call the applied action.
    /// </summary>
    public void Reset()
    {
        foreach (var button in categories.SelectMany(buttons => buttons)) button.Deselect();
        UpdateFilter();
    }

    /// <summary>
    /// The cross and a tap beside the panel keep the choices, just as the apply button does.
    /// </summary>
    protected override void Dismiss() => Apply();

    protected override void Awake()
    {
        // Tags of guaranteed properties come first. Several properties can share a tag, and
        // Distinct below leaves one button for each.
        var tags = definitions.GetAllOf<RandomProperty>()
            .OrderByDescending(property => property.InGuaranteedList).Select(property => property.PropertyTag);
        AddCategory(gradeFilter, [.. GradeUtils.MainGrades.Select(grade => new GradeFilterSelectButton(grade).Size(290, 100))]);
        AddCategory(setFilter, [.. config.AllExtraItemObjects.Select(kind => new SetFilterSelectButton(kind).Size(138, 144))]);
        AddCategory(statisticsFilter, [.. tags.Distinct().Select(tag => new StatisticsFilterSelectButton(tag).Size(443, 96))]);
    }

    void AddCategory(Element place, FilterSelectButton[] buttons)
    {
        categories.Add(buttons);
        foreach (var button in buttons) place.Add(button).Init(UpdateFilter);
    }

    void UpdateFilter()
    {
        foreach (var buttons in categories)
        {
            // A category is judged by the choices in the others, never by its own. Say the player
            // owns grade A of kind X and grade B of kind Y, and picks A: kind Y fades, but grade B
            // stays open, since it can be added to the choice.
            var left = Array.FindAll(owned, item => Passes(item, except: buttons));
            foreach (var button in buttons) button.UpdateState(left);
        }
    }

    /// <summary>
    /// Choices within a category widen, and categories together narrow: grades A and B with
    /// property P pass items of A or B that have P. A category without a choice lets everything
    /// through.
    /// </summary>
    bool Passes(FilterItem item, FilterSelectButton[]? except = null) => categories.TrueForAll(buttons =>
        buttons == except || !buttons.Any(button => button.IsSelected) || buttons.Any(button => button.IsSelected && button.Matches(item)));

    /// <summary>
    /// Runs lazily, looking up the properties of a row only when it is reached; ShowFilters stores
    /// the result to avoid repeating that at each tap.
    /// </summary>
    IEnumerable<FilterItem> Describe(IEnumerable<ResourceData> rows)
    {
        foreach (var row in rows)
            if (row.resource is ExtraItemObject kind)
                yield return new(row, [.. stats.GetPropertyData(row.Guid, row.Grade, kind).Select(own => own.Property.PropertyTag)]);
    }
}
