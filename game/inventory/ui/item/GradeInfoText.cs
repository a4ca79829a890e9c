namespace UI.Inventory;

/// <summary>What an item gains at one grade: bright once it has it, dim and locked before.</summary>
public sealed class GradeInfoText : Element, IShows<GradeInfoText.Line>
{
    public readonly record struct Line(string TextKey, Grade Grade, bool IsActive);

    [Inject] readonly ILocalizationManager texts = null!;

    readonly Box gem;
    readonly Picture icon;
    readonly Text desc;

    public GradeInfoText() => this.Row(18).Wide(Full).With(
        gem = new Box(default).Size(50).With(icon = Icon("check", 34)),
        desc = Body().Aligned(Align.Left).Wide(Full));

    /// <summary>A line for each main grade at which that kind gains something, for an item of grade `itemGrade`.</summary>
    public static Line[] LinesOf(InventoryItemConfigBase kind, Grade itemGrade, ILocalizationManager texts) =>
    [
        .. from settings in kind.PerGradeSettings
           let key = settings.GetDescLocalizationKey(kind.DescLocalizationKey)
           where !settings.grade.IsSubGrade() && !texts.IsTextEmptyInEnglish(key)
           select new Line(key, settings.grade, itemGrade.IsGreatOrEqual(settings.grade)),
    ];

    public void Show(Line line)
    {
        gem.Style = Skin.Cell((int)line.Grade).Field with { Radius = 16, Line = Skin.Ink, LineWidth = 4, Stripes = 0 };
        icon.Art = line.IsActive ? "check" : "lock";
        desc.Colored(line.IsActive ? Skin.White : 0x8FA0DC)
            .Say("item_at_grade", texts.Localize(line.Grade.GetLocalizationKey()), texts.Localize(line.TextKey));
    }
}
