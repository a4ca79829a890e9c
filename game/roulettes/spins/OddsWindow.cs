using Roulettes;

namespace UI.Roulettes;

/// <summary>How a machine of chance works, and how likely each of its prizes is.</summary>
public sealed class OddsWindow : PanelWindow
{
    readonly Text rules;
    readonly Element tables;

    public OddsWindow()
    {
        Frame("odds_title", width: 980).High(1500).With(
            rules = Body().Wide(Full),
            Well().Fill().Pad(4).With(new Scroll().Fill().With(tables = Column(gap: 20).Wide(Full).Pad(24))));
        CloseOnTapBeside();
    }

    public void SetParameters(string rulesKey, IEnumerable<OddsTable> odds)
    {
        rules.Say(rulesKey);
        tables.DestroyAllChild();
        foreach (var table in odds)
        {
            tables.Add(Label(table.TitleKey).Colored(Skin.Highlight).Wide(Full));
            tables.Add(Grid(5, gap: 18).With([.. table.Lines.Select(Line)]));
        }
    }

    static Element Line(RewardOdds odds) => Column(gap: 4).With(
        new ResourceItemView(150).Setup(odds.Reward),
        Number().Wide(150).Do(share => share.Value = (odds.Share * 100).Written() + "%"));
}

public static class OddsWindows
{
    public static void ShowOdds(this UiWindowsManager windows, string rulesKey, params IEnumerable<OddsTable> odds) =>
        windows.Show<OddsWindow>(w => w.SetParameters(rulesKey, odds));
}
