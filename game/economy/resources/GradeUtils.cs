/*
 * Ranks grades by their position in one array, because the numbers of the enum do not follow the
 * rank. Comparisons, star counts and single steps go through GetIndex, so a grade missing from the
 * ladder makes them throw. The equipment type decides the top grade and, from Epic upwards,
 * whether a step passes through the starred grades.
 */
using static Data.GameResources.Grade;

namespace Data.GameResources;

/// <summary>The ladder of grades.</summary>
public static class GradeUtils
{
    /// <summary>
    /// Must stay above MainGrades, whose initializer reads it: static initializers run in textual
    /// order. Starred grades directly follow their main grade, since MainGrade walks down until it
    /// meets one without stars.
    /// </summary>
    static readonly Grade[] ladder =
    [
        Common, Uncommon, Rare, Epic, Epic_Grade_1, Epic_Grade_2, Legendary, Legendary_Grade_1, Legendary_Grade_2, Legendary_Grade_3,
        Mythic, Mythic_Grade_1, Mythic_Grade_2, Mythic_Grade_3, Mythic_Grade_4,
    ];

    public static IReadOnlyList<Grade> Ladder => ladder;

    /// <summary>Those without stars.</summary>
    public static IReadOnlyList<Grade> MainGrades { get; } = Array.FindAll(ladder, grade => !grade.IsSubGrade());

    public static int GetIndex(this Grade g) =>
        Array.IndexOf(ladder, g) is >= 0 and var index ? index : throw new ArgumentOutOfRangeException(nameof(g), g, null);
    /// <summary>
    /// Unlike GetIndex, this never throws: both -1 and 15 give Common, so a step down from Common
    /// stays there.
    /// </summary>
    public static Grade GetGrade(int index) => index >= 0 && index < ladder.Length ? ladder[index] : Common;

    public static bool IsLess(this Grade grade, Grade other) => grade.GetIndex() < other.GetIndex();
    public static bool IsLessOrEqual(this Grade grade, Grade other) => grade.GetIndex() <= other.GetIndex();
    public static bool IsGreat(this Grade grade, Grade other) => grade.GetIndex() > other.GetIndex();
    public static bool IsGreatOrEqual(this Grade grade, Grade other) => grade.GetIndex() >= other.GetIndex();
    public static Grade Max(Grade a, Grade b) => a.IsGreatOrEqual(b) ? a : b;
    public static Grade Min(Grade a, Grade b) => a.IsLessOrEqual(b) ? a : b;

    /// <summary>
    /// Compares enum numbers, not ranks: 6 to 14 are the starred grades, 0 to 5 the main ones. A
    /// starred grade with a higher number needs this range widened.
    /// </summary>
    public static bool IsSubGrade(this Grade grade) => grade is >= Epic_Grade_1 and <= Mythic_Grade_4;
    /// <summary>
    /// Legendary_Grade_2 is at index 8 and Legendary at 6, which makes 2 stars.
    /// </summary>
    public static int SubGradeStarsCount(this Grade grade) => grade.IsSubGrade() ? grade.GetIndex() - grade.MainGrade().GetIndex() : 0;

    /// <summary>The grade without its stars. Its number is the one that Skin.Cell and Skin.GradeColor take.</summary>
    public static Grade MainGrade(this Grade grade) => grade.IsSubGrade() ? ladder[grade.GetIndex() - 1].MainGrade() : grade;

    public static Grade GetMaxGrade(EquipType type) => type.IsExtraType() ? Mythic : Mythic_Grade_4;
    public static bool IsMaxGrade(this Grade grade, EquipType type) => grade == GetMaxGrade(type);

    /// <summary>Extra items skip the steps with stars.</summary>
    public static Grade Increase(this Grade g, EquipType type) => (g, type.IsExtraType()) switch
    {
        (Epic, true) => Legendary,
        (Legendary or Mythic, true) => Mythic,
        _ => ladder[Math.Min(g.GetIndex() + 1, ladder.Length - 1)],
    };

    /// <summary>
    /// From Legendary, an extra item drops to Epic, any other to Epic_Grade_2.
    /// </summary>
    public static Grade Decrease(this Grade g, EquipType type) => (g, type.IsExtraType()) switch
    {
        (Legendary, true) => Epic,
        (Mythic, true) => Legendary,
        _ => GetGrade(g.GetIndex() - 1),
    };

    public static string GetLocalizationKey(this Grade grade) => grade.ToString();
}
