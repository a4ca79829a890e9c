/*
 * Lists how an item's figures change from one grade to the next. `Show` builds the general lines
 * itself, takes the others from the item's definition, and for weapons puts a computed damage
 * figure in place of the plain one. Each own line evaluates the same function at both grades.
 */
namespace UI.Inventory;

/// <summary>What an item gains by rising one grade: its figures before and after, and the new grade's own text.</summary>
public sealed class MergeGains : Element
{
    [Inject] readonly GlobalGradeSettings grades = null!;
    [Inject] readonly SlotsUpgradeModule slots = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly Rows<(string, string), InfoLine> lines = new();
    readonly Text gradeDesc;

    public MergeGains() => this.Column(6).Wide(Full)
        .With(lines.Column(4).Wide(Full), gradeDesc = Body().Colored(Skin.Highlight).Wide(Full));

    /// <summary>
    /// The lines first, then the description, which is included even while it is inactive.
    /// </summary>
    public IEnumerable<Element> Parts => lines.Cells.Append<Element>(gradeDesc);

    public void Show(InventoryItemConfigBase item, Grade from)
    {
        var to = from.Increase(item.EquipType);
        List<(string, string)> gains = [Line("MergeWindow_MaxLvl", grade => grades.GetSettingsForGrade(grade).maxLvl)];
        gains.Add(Line("item_might", grade => item.GetPowerForLevel(LevelAt(grade), grade)));
        var fromLevels = item.GetGradeInfoString(to, item.EquipType, LevelAt(from), LevelAt(to), texts);
        if (item is WeaponDataConfigBase weapon)
        {
            gains.Add(Line("weapon_figure_damage", grade => (int)WeaponFigures.Of(Scope, weapon, grade, LevelAt(grade)).Damage));
            string damage = ParamType.Damage.Localize(texts);       // the figure above contains it already
            // Lines are matched by their localized name, so this works only while both sides use
            // the same text for damage.
            fromLevels = [.. fromLevels.Where(line => line.Name != damage)];
        }
        lines.Show([.. gains, .. fromLevels]);

        string? key = item.GetGradeDescKey(to);
        // Hidden when the grade has no key or the English text is empty, whatever the current
        // language.
        gradeDesc.Active = key != null && !texts.IsTextEmptyInEnglish(key);
        if (gradeDesc.Active) gradeDesc.Say(key!);

        // Asked for each grade separately, as the slot's level can differ between them; the
        // figures then contain both changes.
        int LevelAt(Grade grade) => slots.GetLevelFromEquipTypeAndGrade(item.EquipType, grade);
        (string, string) Line(string name, Func<Grade, int> value) =>
            (texts.Localize(name), ItemTexts.FormatChange(value(from), value(to)));
    }
}
