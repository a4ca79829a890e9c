/*
 * Shows a grade with a bar that compares the material owned with the material needed. The crafting
 * window uses it both for the grades to choose from, at a count of 1, and for the price of the
 * chosen count. UpdateContent fills everything but the tick, which IsSelected sets.
 */
namespace UI.Inventory;

/// <summary>A grade that can be crafted, with the amount of material that the player has and the amount that it costs.</summary>
public sealed class GradeExtraItemSelectView : Button
{
    [Inject] readonly ExtraItemDisassembleMergeManager crafts = null!;
    [Inject] readonly GameResourcesModule resources = null!;

    readonly Cell itemCell;
    readonly Picture material, tick;
    readonly Text gradeText, progressBarText;
    readonly Bar shortBar, completedBar;

    public GradeExtraItemSelectView(Grade grade) : base(Skin.Card)
    {
        Grade = grade;
        this.Size(490, 196).Pad(new(18, 8, 24, 16)).Row(20).With(
            Stack().With(itemCell = new Cell(146) { Touchable = false }, tick = Icon("check", 76).At(BottomRight, -14, -6).Hidden()),
            Column(gap: 14).Wide(Full).With(
                gradeText = Label().Wide(Full),
                Stack().Size(Full, 56).With(
                    shortBar = Progress(Tone.Blue).Fill(),
                    completedBar = Progress(Tone.Green).Fill(),
                    progressBarText = Number().Wide(200).At(Center, 14),
                    material = Icon("fluff", 68).At(Left, -16))));
    }

    public Grade Grade { get; private set; }
    public bool IsSelected { set => tick.Active = value; }

    public void UpdateContent(Grade grade, int craftCount)
    {
        Grade = grade;
        // Only the first element of the price is shown, and the grade must have one.
        var price = crafts.GetPricesForCraft(grade)!.price[0];
        // A count of 0 still shows the price of one: at 20 apiece, counts 0 and 1 give 20, and 3
        // gives 60.
        long needed = price.count * Math.Max(1, craftCount);
        int owned = resources.Count(price.res);

        itemCell.Show(ExtraItemCraftWindow.RandomIcon, grade, "");
        gradeText.Say(grade.GetLocalizationKey());
        material.Art = price.res.Icon;
        progressBarText.Value = $"{owned.Prettify()}/{needed.Prettify()}";
        // The cast keeps the fraction: 30 of 40 gives 0.75, where whole numbers would give 0. Any
        // surplus is capped at 1.
        shortBar.Value = completedBar.Value = Math.Min(1, (float)owned / needed);
        shortBar.Active = owned < needed;
        completedBar.Active = owned >= needed;
    }
}
