/*
 * Compares the pass with what is on the screen at each Refresh, then either jumps to the new state
 * or animates towards it. ShowAt does all the drawing and records it in `shown`, also in the
 * middle of a run, so an interrupted run is continued from where it stood. Setup must name the
 * pass first; without one, or without levels, Refresh draws nothing.
 */
namespace UI.BattlePass;

/// <summary>
/// The level that a pass has reached, and the bar towards the next. When points come, it runs through each level in turn.
/// </summary>
public sealed class BattlePassProgressView : Element
{
    const float SecondsPerLevel = 0.5f;

    public static readonly BoxStyle
        OpenStop = Skin.Button(Tone.Gold) with { Radius = 44, LipHeight = 8 },
        ClosedStop = Skin.Chip with { Radius = 44 };

    readonly Text levelText, progressText;
    readonly Bar progress;
    IBattlePassModule? pass;
    IReadOnlyList<BattlePassLevel> levelsShown = [];
    Tween? sequence;

    /// <summary>What is on the screen: the place of the level being filled, and the points within it.</summary>
    (int Index, int Points) shown;

    public BattlePassProgressView(float height = 76) => this.Size(Full, height).With(
        Stack().Fill(new(height * 0.7f, height * 0.17f, 0, height * 0.17f)).With(
            progress = Progress(Tone.Gold).Fill().Pad(new(height * 0.3f, 0, 8, 0)).With(progressText = Small().Wide(Full))),
        new Box(OpenStop with { Radius = height / 2 }).Size(height).At(Left).Pad(new(0, 0, 0, 8)).With(levelText = Number()));

    public void Setup(IBattlePassModule pass)
    {
        this.pass = pass;
        RefreshSoon();
    }

    protected override void Awake() => Listen<BattlePassUpdatedEvent>(e => { if (e.Pass == pass) RefreshSoon(); });

    /// <summary>
    /// Forgetting the list makes the next Refresh jump, so progress made while the view was off is
    /// not played back.
    /// </summary>
    protected override void OnDisable() => levelsShown = [];

    protected override void Refresh()
    {
        sequence?.Stop();
        if (pass?.GetActiveSteps() is not { Count: > 0 } levels) return;
        // The place of the level being filled: 0 when none is open, and one past the end when all
        // are, which ShowAt draws as completed.
        int goal = pass.GetIndexOfLastOpenedLevel() + 1;
        // The lists are compared by reference, as a new season makes another. The run only goes
        // forward, so a lower goal needs a jump as well.
        bool jumps = levels != levelsShown || goal < shown.Index;
        levelsShown = levels;
        if (jumps) ShowAt(goal, PointsIn(goal));
        else RunTo(goal);
    }

    void RunTo(int goal)
    {
        var run = this.Sequence();
        // From index 1 with 40 points to goal 3: level 1 fills from 40 to its width, level 2 from
        // 0 to its width, and level 3 from 0 to its present points.
        for (int i = shown.Index; i <= goal; i++)
        {
            // The callbacks run after the loop has moved on, so each needs its own copies and not
            // the shared `i`.
            int index = i, from = i == shown.Index ? shown.Points : 0, to = PointsIn(i);
            run.Append(this.Animate(SecondsPerLevel, t => ShowAt(index, (int)MathF.Round(float.Lerp(from, to, t)))));
            if (index < goal) run.Call(() => levelText.Punch(0.5f));
        }
        sequence = run;
    }

    int PointsIn(int index)
    {
        if (index >= levelsShown.Count) return 0;
        var (current, span) = pass!.GetLevelPointBorders(levelsShown[index].Step.level);
        // A level that is already passed counts as full: at 500 points, a level from 230 to 460
        // gives 270 of 230, cut to 230.
        return Math.Clamp(current, 0, span);
    }

    void ShowAt(int index, int points)
    {
        shown = (index, points);
        if (index >= levelsShown.Count)
        {
            levelText.Value = levelsShown[^1].Step.level.ToString();
            progress.Value = 1;
            progressText.Say("pass_completed");
            return;
        }
        int level = levelsShown[index].Step.level, span = pass!.GetLevelPointBorders(level).Span;
        // The disc tells the level reached, one below the level being filled, so 0 is shown while
        // level 1 fills.
        levelText.Value = Math.Max(0, level - 1).ToString();
        progressText.Value = $"{points}/{span}";
        progress.Value = span > 0 ? (float)points / span : 0;
    }
}
