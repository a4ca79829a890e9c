namespace UI.Roulettes;

/// <summary>How near the next super roll is, and the way to the super board. It counts up from what it showed last.</summary>
public sealed class SuperRouletteView : Box
{
    const float AnimSeconds = 0.6f;

    readonly Bar superRouletteProgress = Progress(Tone.Gold);
    readonly Text roulettePointsText = Number(), countText = Heading();
    readonly SkullView[] skullViews;
    readonly Sparkles activation = new(14, 220);
    readonly Badge poi = new();
    float shown, goal = -1;

    public SuperRouletteView(string pointsIcon, int skulls) : base(Skin.Card)
    {
        skullViews = [.. Enumerable.Range(0, skulls).Select(index => new SkullView(index, skulls) { Scale = new(0.7f) })];
        this.Fill().Pad(new(20, 10, 16, 19)).Row(gap: 16).With(
            Stack().With(Icon(pointsIcon, 104), countText.At(BottomRight, -10, -8)),
            Column(gap: -14).Wide(Full).With(
                skulls == 0 ? null : Row().Wide(Full).With([.. skullViews.SelectMany(skull => new[] { Space(0).Wide(Full), skull })]),
                superRouletteProgress.Wide(Full).With(roulettePointsText.Wide(Full))),
            Stack().With(OpenBtn = Button(Tone.Blue, "wheel_super").Wide(250), poi, activation));
    }

    public Button OpenBtn { get; }

    /// <summary>`rolls`: how many super rolls the points would pay for, with the part of the next.</summary>
    public void UpdateProgress(float rolls)
    {
        countText.Value = rolls < 1 ? "" : $"x{(int)rolls}";
        poi.Mark = rolls < 1 ? null : "!";
        float to = Math.Min(1, rolls), from = to < shown ? 0 : shown;
        if (to == goal) return;
        goal = to;
        this.StopTweens();
        this.Animate(AnimSeconds, t => ShowAt(float.Lerp(from, to, t)), Ease.OutCubic).Then(() => { if (to >= 1) activation.Burst(); });
    }

    void ShowAt(float progress)
    {
        superRouletteProgress.Value = shown = progress;
        roulettePointsText.Value = $"{(int)MathF.Round(progress * 100)}%";
        foreach (var skull in skullViews) skull.UpdateState(progress);
    }
}
