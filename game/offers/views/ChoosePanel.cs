namespace UI.Offers;

/// <summary>Rewards of which the player taps one. It lies over the window that holds it, hidden until it is shown.</summary>
public sealed class ChoosePanel : Element
{
    readonly Rows<IRewardCellData, Choice> cells;
    readonly Element sheet;
    Action<ResourceRewardData>? onChosen;

    public ChoosePanel(string titleKey = "offers_choose")
    {
        cells = new(cell => cell.Clicked = () => Choose(cell));
        this.Fill().Hidden().With(
            Backdrop(),
            sheet = Stack().With(
                Panel().Pad(new(36, 32, 36, 52)).Column(gap: 24).Wide(900).With(
                    Heading(titleKey).Wide(700),
                    Well().Wide(Full).Pad(24).With(cells.Grid(4, gap: 20))),
                IconButton(Tone.Red, "close").At(TopRight, -16, -16).Do(button => button.Clicked = Close)));
    }

    public IReadOnlyList<ResourceItemView> Cells => cells.Cells;

    public void Show(IReadOnlyList<ResourceRewardData> rewards, Action<ResourceRewardData>? onChosen)
    {
        this.onChosen = onChosen;
        cells.Show(rewards);
        Active = true;
        sheet.Pop();
    }

    public void Close() => Active = false;

    void Choose(Choice cell)
    {
        onChosen?.Invoke((ResourceRewardData)cell.Data!);
        Close();
    }

    /// <summary>A tap chooses, and opens no tooltip.</summary>
    sealed class Choice : ResourceItemView
    {
        public Choice() => ShouldShow = false;
    }
}
