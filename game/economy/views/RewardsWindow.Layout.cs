using Data.GameResources;

namespace UI.GameResources;

partial class RewardsWindow
{
    const float GridWidth = 856, Gap = 16;

    readonly Element grid;
    readonly Text pageNumber, claimText;
    readonly Button claim, anywhere;

    public RewardsWindow()
    {
        this.With(
            Backdrop(),
            anywhere = new Button(default).FillScreen(),
            Frame = new RibbonPanel("gift", "rewards_title").Holding(
                grid = Well().Pad(20),
                pageNumber = Number().Colored(Skin.Pale),
                claim = Button(Tone.Green).Size(540, 136).With(claimText = new(Skin.Title.On(Tone.Green)))),
            Number("tap_to_continue").Colored(Skin.Pale).At(Bottom, 0, 120));
        (Frame.Sheet.Width, Frame.Sheet.Solid) = (Fit, false);
    }

    protected RibbonPanel Frame { get; }

    /// <summary>The fewer they are, the larger; a few have room for their names. The panel is as large as they need.</summary>
    List<Element> LayOut(IRewardCellData[] rewards)
    {
        grid.DestroyAllChild();
        int columns = rewards.Length <= 3 ? rewards.Length : (int)Math.Ceiling(Math.Sqrt(rewards.Length));
        float size = Math.Min(rewards.Length == 1 ? 400 : 320, (GridWidth + Gap) / columns - Gap);
        grid.Grid(columns, Gap).Wide(Math.Max(660, columns * (size + Gap) + 24));
        return [.. rewards.Select(reward => grid.Add(Column(gap: 10).With(
            new ResourceItemView(size).Setup(reward),
            rewards.Length > 4 ? null : new Text(rewards.Length == 1 ? Skin.Heading : Skin.Number, reward.Resource.TitleLocalizationKey).Wide(size))))];
    }
}
