/*
 * Builds the texts that tell what an item's levels and grades give, out of its might settings and
 * main boosters. GetTextsDataForLevel lets each booster describe itself at one level, while
 * GetGradeInfoString compares two grades, summing with StackValues and writing with Signed. Both
 * throw through MightAt when the grade they start from has no might settings; a grade without main
 * boosters settings merely gives no description key.
 */
namespace Data.Inventory;

partial class InventoryItemConfigBase
{
    /// <summary>What the levels give: a text, and the values that go into it.</summary>
    public sealed record PerLevelData(string perLevelDescLocalizationKey, IReadOnlyList<string> descriptions);

    [Names(Asset.Text)] public override string DescLocalizationKey => base.DescLocalizationKey;

    /// <summary>
    /// The English text may be empty; GetTextsDataForLevel tests for that and passes the result to
    /// the boosters as useParamName.
    /// </summary>
    public string PerLevelDescLocalizationKey => DescLocalizationKey + "_per_level";

    /// <summary>True for a statistic that this kind of item leaves out of its texts.</summary>
    public virtual bool IsAdditionalCheck(ParamType type) => false;

    public string? GetGradeDescKey(Grade grade) => GetMainBoostersSettingsForGrade(grade)?.GetDescLocalizationKey(DescLocalizationKey);

    public IEnumerable<string> GetGradeKeys() => Enum.GetValues<Grade>().Select(GetGradeDescKey).OfType<string>();

    public PerLevelData GetTextsDataForLevel(int level, Grade grade, ILocalizationManager texts)
    {
        var might = MightAt(grade);
        bool useParamName = texts.IsTextEmptyInEnglish(PerLevelDescLocalizationKey);
        var values = might.PerLevelStackableBoosters
            .Where(booster => booster is not ParamModificatorBoosterData modifier || !IsAdditionalCheck(modifier.parameterType))
            .Select(booster => booster.GetLocalizedInfoForLevel(might.StacksAt(level), useParamName, texts));
        return new(PerLevelDescLocalizationKey, [.. values.Where(text => text.Length > 0)]);
    }

    /// <summary>
    /// What the levels give at the grade below `grade` and, with `nextLvl`, also at `grade`, which may allow more levels. Statistics that
    /// the levels do not change are left out.
    /// </summary>
    public IReadOnlyList<(string Name, string Value)> GetGradeInfoString(
        Grade grade, EquipType equipType, int lvl, int? nextLvl, ILocalizationManager texts)
    {
        // Null when `grade` has no might settings, and then the lower grade's values stand alone.
        // Without nextLvl it is worked out at lvl and serves only to filter.
        var next = GetMightSettingsForGrade(grade) is { } settings ? StackValues(settings, nextLvl ?? lvl) : null;
        var lines = new List<(string, string)>();
        foreach (var (key, value) in StackValues(MightAt(grade.Decrease(equipType)), lvl))
        {
            // Drops a statistic that `grade` lacks, so next[key] below finds its key.
            if (IsAdditionalCheck(key.Param) || next?.ContainsKey(key) == false) continue;
            // A zero stays when the upper grade's value is not zero, as when the lower level has
            // no stacks yet.
            if (value == 0 && (next?[key] ?? 0) == 0) continue;
            string text = Signed(value, key.Param, key.Kind);
            if (nextLvl != null && next != null) text = ItemTexts.FormatChange(text, Signed(next[key], key.Param, key.Kind));
            lines.Add((key.Param.Localize(texts), text));
        }
        return lines;
    }

    /// <summary>
    /// Boosters with the same statistic and kind add up: 0.05 and 0.02 at 3 stacks give 0.21. The
    /// order is that of first appearance, and GetGradeInfoString lists its lines in it.
    /// </summary>
    static OrderedDictionary<(ParamType Param, ModificatorType Kind), double> StackValues(MightGradeSettings settings, int level)
    {
        var sums = new OrderedDictionary<(ParamType, ModificatorType), double>();
        foreach (var modifier in settings.PerLevelStackableBoosters.OfType<ParamModificatorBoosterData>())
        {
            var key = (modifier.parameterType, modifier.modificationType);
            sums[key] = sums.GetValueOrDefault(key) + modifier.value * settings.StacksAt(level);
        }
        return sums;
    }

    /// <summary>
    /// The first case must stay above the second, which would also catch Damage with PctStack: 0.5
    /// is written there as +50, but as +50% for other shares.
    /// </summary>
    static string Signed(double value, ParamType param, ModificatorType kind) => (param, kind) switch
    {
        (ParamType.Damage, ModificatorType.PctStack) or (ParamType.DamageReduceDelimiter, ModificatorType.Abs) =>
            $"+{(value * 100).Written()}",
        (_, ModificatorType.Pct or ModificatorType.PctStack) => $"+{(value * 100).Written()}%",
        _ => $"+{value.Written()}",
    };
}
