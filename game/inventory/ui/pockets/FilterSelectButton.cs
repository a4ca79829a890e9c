/*
 * Holds the buttons of the filter panel, one for each grade, kind or property. A tap toggles the
 * button and calls the action given to Init, after which the panel calls UpdateState on its
 * buttons with the items that remain. Each subclass supplies its look and its Matches test.
 */
namespace UI.Inventory;

/// <summary>An item with the tags of its properties, looked up once for all buttons.</summary>
public readonly record struct FilterItem(ResourceData Row, string[] Tags);

/// <summary>One value that the shelf can be narrowed to.</summary>
public abstract class FilterSelectButton : Button
{
    const float FadeValue = 0.35f;

    /// <summary>
    /// The check mark is also where the choice is stored: IsSelected reads and writes its Active.
    /// </summary>
    readonly Picture selected = Icon("check", 60).At(TopRight, -10, -14).Hidden();

    protected FilterSelectButton(BoxStyle face, Element sign) : base(face) => this.Pad(new(12, 4, 12, 12)).With(sign, selected);

    public bool IsSelected { get => selected.Active; private set => selected.Active = value; }
    public bool IsFaded { get; private set; }

    public abstract bool Matches(FilterItem item);

    /// <summary>
    /// The choice is switched before the call, so the action already counts it. A faded button
    /// ignores taps.
    /// </summary>
    public void Init(Action changed) => Clicked = () =>
    {
        if (IsFaded) return;
        IsSelected = !IsSelected;
        changed();
    };

    /// <summary>
    /// Does not call the action; the caller has to update the states afterwards.
    /// </summary>
    public void Deselect() => IsSelected = false;

    /// <summary>`content`: what the other categories let through.</summary>
    public void UpdateState(IEnumerable<FilterItem> content)
    {
        // A chosen button never fades, even with no matches, or the player could not tap it to
        // undo the choice.
        IsFaded = !IsSelected && !content.Any(Matches);
        Alpha = IsFaded ? FadeValue : 1;
    }
}

public sealed class GradeFilterSelectButton(Grade grade)
    : FilterSelectButton(GradeFace(grade), Number(grade.GetLocalizationKey()).Wide(Full))
{
    public override bool Matches(FilterItem item) => item.Row.Grade == grade;

    /// <summary>A button in the colour of a grade.</summary>
    public static BoxStyle GradeFace(Grade grade)
    {
        var (frame, field) = Skin.Cell((int)grade);
        return Skin.Card with { Top = field.Top, Bottom = field.Bottom, Lip = frame.Lip };
    }
}

public sealed class SetFilterSelectButton(ExtraItemObject kind) : FilterSelectButton(Skin.Card, Icon(kind.Icon, 100))
{
    public override bool Matches(FilterItem item) => item.Row.resource == kind;
}

/// <summary>
/// The tag is also the stem of the text key: "luck" would be titled by "luck_title".
/// </summary>
public sealed class StatisticsFilterSelectButton(string propertyTag)
    : FilterSelectButton(Skin.Card, Number(propertyTag + "_title").Wide(Full))
{
    /// <summary>
    /// An item may have several properties; one with this tag is enough.
    /// </summary>
    public override bool Matches(FilterItem item) => item.Tags.Contains(propertyTag);
}
