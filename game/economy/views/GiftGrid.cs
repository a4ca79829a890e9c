namespace UI;

/// <summary>Gifts in a well that fits them. The fewer there are, the larger they are; up to four have their names below them.</summary>
public sealed class GiftGrid : Box
{
    const float Widest = 856, Gap = 16;

    public GiftGrid() : base(Skin.Well) => this.Pad(20);

    /// <summary>Returns the cells, so that the caller can let them appear.</summary>
    public List<Element> LayOut(IReadOnlyList<IRewardCellData> rewards)
    {
        this.DestroyAllChild();
        int columns = rewards.Count <= 3 ? Math.Max(1, rewards.Count) : (int)Math.Ceiling(Math.Sqrt(rewards.Count));
        float size = Math.Min(rewards.Count == 1 ? 400 : 320, (Widest + Gap) / columns - Gap);
        var letters = (rewards.Count == 1 ? Skin.Heading : Skin.Number) with { Wrap = true };
        this.Grid(columns, Gap, Top).Wide(Math.Max(660, columns * (size + Gap) + 24));
        return [.. rewards.Select(reward => Add(Column(gap: 10).With(
            new ResourceItemView(size).Setup(reward),
            rewards.Count > 4 ? null : new Text(letters, reward.Resource.TitleLocalizationKey).Wide(size))))];
    }
}
