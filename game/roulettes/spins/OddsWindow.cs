/*
 * Shows a rules text above a scrolling list of prizes with their chances. ShowOdds is the way in:
 * it has SetParameters fill the window from the odds tables, and OnShow fits the height of the
 * list to that content.
 */
namespace UI.Roulettes;

/// <summary>How a machine of chance works, and how likely each of its prizes is.</summary>
public sealed class OddsWindow : PanelWindow
{
    const int Columns = 5;
    const float TallestList = 1200;

    readonly Text rules;
    readonly Element list, tables;

    public OddsWindow()
    {
        Frame("odds_title", width: 980).With(
            rules = Body().Wide(Full),
            list = Well().Wide(Full).Pad(4).With(new Scroll().Fill().With(tables = Column(gap: 20).Wide(Full).Pad(24))));
        CloseOnTapBeside();
    }

    public void SetParameters(string rulesKey, IEnumerable<OddsTable> odds)
    {
        rules.Say(rulesKey);
        // Removes the tables of an earlier call, which would otherwise stay above the new ones.
        tables.DestroyAllChild();
        foreach (var table in odds)
        {
            tables.Add(Label(table.TitleKey).Colored(Skin.Highlight).Wide(Full));
            tables.Add(Grid(Columns, gap: 18).With([.. table.Lines.Select(Line)]));
        }
    }

    /// <summary>
    /// The 8 is the well's padding of 4 above and below: content 500 high gives 508. From 1192 on
    /// the height stays at 1200 and the rest is scrolled.
    /// </summary>
    protected override void OnShow() => list.Height = Math.Min(TallestList, tables.Size.Y + 8);

    static Element Line(RewardOdds odds) => Column(gap: 4).With(
        new ResourceItemView(150).Setup(odds.Reward),
        Number().Wide(150).Do(share => share.Value = (odds.Share * 100).Written() + "%"));
}

public static class OddsWindows
{
    public static void ShowOdds(this UiWindowsManager windows, string rulesKey, params IEnumerable<OddsTable> odds) =>
        windows.Show<OddsWindow>(w => w.SetParameters(rulesKey, odds));
}
