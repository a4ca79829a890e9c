namespace UI.Battles;

/// <summary>
/// The battle's stage track with its chests. Passed stages are packed at the start, coming ones at the end, and the present one stretches
/// between them. A paler fill shows the best run so far.
/// </summary>
public sealed class LevelRewardProgressBar : Element
{
    const float OffsetFromStart = 0.13f, OffsetFromEnd = 0.13f;

    [Inject] readonly RunProgress runProgress = null!;

    readonly Bar progress, maxProgress;
    readonly Rows<StageMark, LevelRewardProgressElement> markers;
    float targetFill;

    public LevelRewardProgressBar(float width) => this.Size(width, 36).With(
        maxProgress = new Bar(Skin.Track with { Radius = 18 }, new(0x7C8AD0, 0x5A68B4, 0, 0, 13)).Fill(),
        progress = new Bar(default, Skin.Fill(Tone.Gold) with { Radius = 13 }).Fill(5),
        markers = new Rows<StageMark, LevelRewardProgressElement>().Fill());

    /// <summary>
    /// The place on the track, 0 to 1, of a point that is `stageProgress` of the way through `stage`, while `passed` stages are passed.
    /// </summary>
    public static float Place(int stage, float stageProgress, int passed, int count) =>
        float.Lerp(StartOf(stage, passed, count), StartOf(stage + 1, passed, count), stageProgress);

    static float StartOf(int stage, int passed, int count) =>
        stage <= passed ? OffsetFromStart * stage : 1 - OffsetFromEnd * (count - stage);

    public void ShowProgress(StageTrack track)
    {
        if (track.IsSet) SetupProgressForSetScenario(track.Passed, track.Count);
        else Setup(track.Passed, track.Count, track.StageProgress);
    }

    /// <summary>The stages' marks, and the best run.</summary>
    public void ShowMarks(StageTrack track)
    {
        bool showStageNumber = !track.HasChests;
        if (track.IsSet) SetupMaxProgressForSetScenario(track.Count, track.Best, track.Passed, showStageNumber);
        else SetupMaxProgress(track.Count, track.Best, track.Passed, showStageNumber);
    }

    void Setup(int passed, int count, float stageProgress) =>
        targetFill = passed < 0 || passed > count ? 0 : Place(passed, stageProgress, passed, count);

    void SetupMaxProgress(int count, float best, int passed, bool showStageNumber)
    {
        maxProgress.Value = 0;
        if (passed < 0 || passed > count) return;
        markers.Show([.. Enumerable.Range(0, count).Select(k =>
            Mark(k, Place(k, 1, passed, count), k < passed && showStageNumber, showStageNumber ? k + 1 : null))]);
        int bestPassed = (int)(best * count);
        if (!showStageNumber) maxProgress.Value = Place(bestPassed, best * count - bestPassed, passed, count);
    }

    /// <summary>A set is shown one half at a time, evenly spaced.</summary>
    void SetupProgressForSetScenario(int passed, int count) =>
        targetFill = (float)(passed < Half(count) ? passed : passed - Half(count)) / Half(count);

    void SetupMaxProgressForSetScenario(int count, float best, int passed, bool showStageNumber)
    {
        int half = Half(count), first = passed < half ? 0 : half;
        float border = (float)half / Math.Max(1, count);
        maxProgress.Value = 2 * (first == 0 ? MathF.Min(best, border) : best - border);
        markers.Show([.. Enumerable.Range(first, half).Select(stage =>
            Mark(stage, (stage - first + 1f) / half, stage < passed && showStageNumber, showStageNumber ? stage + 1 : null))]);
    }

    static int Half(int count) => Math.Max(1, count / 2);

    StageMark Mark(int stage, float at, bool passed, int? number) =>
        new(at, passed || runProgress.WasRewardsClaimed(stage), runProgress.GetChestViewSettings(stage).ProgressBarIcon, number);

    protected override void Update(float dt) => progress.Value += (targetFill - progress.Value) * MathF.Min(1, dt * 8);
}

/// <summary>A stage on a track: where, 0 to 1, and its chest or else its number.</summary>
public readonly record struct StageMark(float Position, bool Passed, string Icon, int? StageNumber = null);

/// <summary>A stage's chest; once it is taken, a tick.</summary>
public sealed class LevelRewardProgressElement : Element, IShows<StageMark>
{
    readonly Picture image;
    readonly Element passedMark, comingMark;
    readonly Text number;

    public LevelRewardProgressElement() : this(76) { }

    public LevelRewardProgressElement(float size) => this.Size(size).With(
        image = Icon("chest", size),
        comingMark = new Box(Skin.Button(Tone.Grey) with { Radius = size * 0.36f, LipHeight = 5, LineWidth = 5 })
            .Size(size * 0.72f).With(number = new Text(Skin.Label.On(Tone.Grey)).At(Center)),
        passedMark = new Box(Skin.Button(Tone.Green) with { Radius = size * 0.36f, LipHeight = 5, LineWidth = 5 })
            .Size(size * 0.72f).With(Icon("check", size * 0.5f)));

    public void Show(StageMark mark)
    {
        Anchor = new(mark.Position, 0.5f);
        passedMark.Active = mark.Passed;
        image.Active = !mark.Passed && mark.StageNumber == null;
        comingMark.Active = !mark.Passed && mark.StageNumber != null;
        image.Art = mark.Icon;
        number.Value = $"{mark.StageNumber}";
    }
}
