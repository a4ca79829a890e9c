namespace UI.Battles;

/// <summary>How far a run came: a marker for each stage, the reached ones lit, and the goal at the end.</summary>
public sealed class LevelProgressBar : Element
{
    readonly Bar bar;
    readonly Element markers;

    public LevelProgressBar(float width) => this.Size(width, 84).With(
        bar = Progress(Tone.Gold).Size(width, 44),
        markers = Stack().Fill(),
        Icon("trophy", 84).At(Right, -36));

    /// <summary>The share of the whole bar that is filled, 0 to 1.</summary>
    public static float FilledShare(int passed, int count, float progress) => (Math.Min(passed, count - 1) + progress) / count;

    /// <param name="progress">The way through the stage after those passed; null where that has not begun, as in a bonus level.</param>
    public void Setup(int passed, int count, float? progress)
    {
        markers.DestroyAllChild();
        bar.Value = 0;
        if (passed < 0 || passed > count) return;
        for (int i = 0; i < count; i++)
        {
            var tone = i < passed || (i == passed && progress != null) ? Tone.Gold : Tone.Grey;
            var marker = markers.Add(new Box(Skin.Button(tone) with { Radius = 36, LipHeight = 7 }).Size(72));
            marker.With(new Text(Skin.Label.On(tone)) { Value = $"{i + 1}" }.At(Center, 0, 3)).Anchor = new((float)i / count, 0.5f);
        }
        bar.DOFillAmount(FilledShare(passed, count, progress ?? 0), 0.6f).Delay(0.25f);
    }
}
