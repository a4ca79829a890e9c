/*
 * Lists the sets that have an open level. Show decides from the count of active sets whether the
 * panel appears at all, and Refresh fills one SynergySet for each kind with an opened level. Each
 * SynergySet reads the bonuses of its set and writes the open ones as lines of text.
 */
namespace UI.Inventory;

/// <summary>The sets of which a level is open, each with what it gives.</summary>
public sealed class SynergyPanel : PocketsOverlay
{
    [Inject] readonly ExtraItemSetsModule sets = null!;
    [Inject] readonly GlobalExtraItemConfig config = null!;

    readonly Text synergySetText;
    readonly Rows<ExtraItemObject, SynergySet> rows = new();

    public SynergyPanel() => ContentPanel.With(synergySetText = Title(), rows.Wide(Full).Column(14));

    /// <summary>False, and it stays hidden, while no level of any set is open.</summary>
    public bool Show() => Active = sets.GetActiveSetCount() > 0;

    protected override void Refresh()
    {
        synergySetText.Say("pockets_sets", sets.GetActiveSetCount());
        // Goes through all configured kinds, so the rows follow the order of the config and not
        // that of opening.
        rows.Show([.. config.AllExtraItemObjects.Where(kind => sets.GetOpenedCount(kind.Set) > 0)]);
    }
}

public sealed class SynergySet : Box, IShows<ExtraItemObject>
{
    [Inject] readonly ExtraItemSetsModule sets = null!;
    [Inject] readonly ILocalizationManager texts = null!;

    readonly Picture icon;
    readonly Text headerText, lines;

    public SynergySet() : base(Skin.Card) => this.Wide(Full).Pad(new(24, 16, 24, 26)).Row(24).With(
        icon = Icon("pocket", 130),
        Column(6, Left).Wide(Full).With(
            headerText = Label().Colored(Skin.Highlight),
            lines = Body().Aligned(Align.Left).Wide(Full)));

    /// <summary>
    /// Equal bonus texts are merged into one line, in the order of their first appearance, while
    /// the header counts levels. With open texts "+5", "+5" and "+3" in a set of four levels, the
    /// header ends in 3/4 and the lines are "2× +5" and "+3".
    /// </summary>
    public void Show(ExtraItemObject kind)
    {
        // Localized before grouping, so levels with different keys but the same wording are merged
        // too.
        string[] open = [.. sets.GetBonuses(kind.Set).Where(bonus => bonus.Opened)
            .Select(bonus => texts.Localize(bonus.Level.LocalizationKey))];
        icon.Art = kind.Icon;
        headerText.Value = $"{texts.Localize(kind.TitleLocalizationKey).ToUpperInvariant()}  {open.Length}/{kind.Set!.Data.Count}";
        lines.Value = string.Join('\n',
            from line in open
            group line by line into same
            select same.Count() > 1 ? $"{same.Count()}× {same.Key}" : same.Key);
    }
}
