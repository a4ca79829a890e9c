/*
 * Draws one talent from a node and its column, and passes a tap on to the enclosing
 * AccountProgressionTreeWindow. Show stores the talent and column that Press later hands over, so
 * it has to run before the first tap. What is bought and what comes next is read from the tree
 * module at each Show, not kept here.
 */
namespace UI.AccountProgression;

/// <summary>One talent on the ladder: in colour once it is bought, framed in gold while it is the next.</summary>
public sealed class LevelAbilityTemplate : Element, IShows<(TemplateData Node, TreeType Column)>
{
    [Inject] readonly AccountProgressionTreeModule tree = null!;
    readonly Cell cell;
    readonly Badge badge;
    readonly Picture glow;
    TreeType column;

    public LevelAbilityTemplate() => this.Size(176, Full).With(
        glow = Icon("glow", 300).Tinted(Skin.Highlight),
        Stack().With(cell = new Cell(176), badge = new Badge()));

    public TemplateData Talent { get; private set; } = null!;

    public void Show((TemplateData Node, TreeType Column) item)
    {
        (Talent, column) = item;
        bool bought = tree.IsBought(column, Talent), next = tree.GetCurrProgress(column) is { Available: true } progress
            && progress.Next == Talent;
        string unit = Talent.template is AccountProgressionTreeTemplateParams { IsPercent: true } ? "%" : "";
        // A bought talent takes the normal icon. An unbought one takes iconInactive, or the normal
        // icon where that is null.
        string icon = (bought ? null : Talent.template.iconInactive) ?? Talent.template.icon;
        // A shown value of 5 reads "+5%" for a percent talent and "+5" otherwise, and zero leaves
        // the text empty.
        cell.Show(icon, !bought ? 0 : column == TreeType.First
            ? 2 : 4, Talent.ShownValue == 0 ? "" : $"+{Talent.ShownValue.Written()}{unit}");
        cell.Grey = !bought && !next;
        glow.Active = next;
        badge.Mark = next && tree.CanUpgrade(column) ? "!" : null;
    }

    public void Press() => FindUp<AccountProgressionTreeWindow>()!.ShowConfirmation(cell, Talent, column);

    protected override void Awake() => cell.Clicked = Press;
}
