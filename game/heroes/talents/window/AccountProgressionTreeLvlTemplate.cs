/*
 * Draws one TreeRow of the ladder and is filled again through Show whenever the window passes its
 * rows. The constructor builds the fixed parts once, and Show then sets only texts, styles,
 * talents and the heights of the lit rails. Those heights come from the module's progress in both
 * columns, compared with the level of this row.
 */
namespace UI.AccountProgression;

/// <summary>
/// One account level of the ladder: its talents from the bottom up, on two rails that light up as far as they are bought.
/// </summary>
public sealed class AccountProgressionTreeLvlTemplate : Element, IShows<TreeRow>
{
    /// <summary>Where the columns lie, from the middle.</summary>
    public const float FirstX = -90, SecondX = 280;
    /// <summary>
    /// Also the full length of a lit rail, so the row and its rails keep the same height.
    /// </summary>
    const float RowHeight = 460;

    static readonly BoxStyle rail = new(0x121644, 0x121644, 0, 0, 0),
        litRail = new(0x4FD8FF, 0x4FD8FF, 0, 0, 0), goldenRail = new(0xFFC93E, 0xFFC93E, 0, 0, 0);

    [Inject] readonly AccountProgressionTreeModule tree = null!;
    readonly Rows<(TemplateData, TreeType), LevelAbilityTemplate> first, second;
    readonly Box firstProgress, secondProgress, secondRail, plate, reached;
    readonly Text level;

    public AccountProgressionTreeLvlTemplate() => this.Size(Full, RowHeight).With(
        reached = new Box(new(0x3A50B4, 0x3A50B4, 0, 0, 0) { FaceAlpha = 0.55f }).Fill(),
        new Box(rail with { FaceAlpha = 0.5f }).Size(Full, 4).At(Bottom),
        new Box(rail).Size(32, Full).At(Bottom, FirstX).With(firstProgress = new Box(litRail).Wide(18).At(Bottom)),
        secondRail = new Box(rail).Size(32, Full).At(Bottom, SecondX).With(secondProgress = new Box(goldenRail).Wide(18).At(Bottom)),
        plate = new Box(Skin.Chip).Size(190, 96).At(Left, 48).With(level = Heading().Wide(160).At(Center, 0, 4)),
        first = new Rows<(TemplateData, TreeType), LevelAbilityTemplate>().Size(200, Full).Column().At(Center, FirstX),
        second = new Rows<(TemplateData, TreeType), LevelAbilityTemplate>().Size(200, Full).Column().At(Center, SecondX));

    public void Show(TreeRow row)
    {
        int lvl = row.First.lvl, account = tree.MaxAvailableLvlSection;
        level.Say("account_level", lvl);
        plate.Style = lvl == account ? Skin.Button(Tone.Gold) : lvl < account ? Skin.Card : Skin.Chip;
        reached.Active = lvl <= account;
        // Reversed so that the talent bought first ends up at the bottom. The second column needs
        // no reversal, as its rows hold one talent each.
        first.Show([.. row.First.data.Reverse().Select(node => (node, TreeType.First))]);
        second.Show([.. (row.Second?.data ?? []).Select(node => (node, TreeType.Second))]);

        // A rail is lit up to the next talent.
        var firstTalents = tree.GetCurrProgress(TreeType.First);
        var secondTalents = tree.GetCurrProgress(TreeType.Second);
        // Rows below the current one are lit fully and rows above it not at all. With 1 of 3
        // talents bought, the current row gets (1 + 0.5) / 3 = 0.5, which is 230 of 460 and the
        // middle of the second talent's share.
        firstProgress.Height = RowHeight * (firstTalents.Next == null || lvl < firstTalents.Level
            ? 1 : lvl == firstTalents.Level ? (firstTalents.Bought + 0.5f) / row.First.data.Count : 0);
        // Compares with NextLevel, because Level is that of the last bought talent in this column.
        secondProgress.Height = RowHeight * (secondTalents.Next == null || lvl < secondTalents.NextLevel
            ? 1 : lvl == secondTalents.NextLevel ? 0.5f : 0);
        secondRail.Active = lvl >= tree.GetFirstAvailableLevel(TreeType.Second);
    }
}
