namespace UI.BattlePass;

/// <summary>What a row is given: the pass, and its own place in it.</summary>
public readonly record struct BattlePassRow(IBattlePassModule Pass, int Index)
{
    public BattlePassLevel Level => Pass.GetActiveSteps()[Index];
    public int IndexOfLastOpenedLevel => Pass.GetIndexOfLastOpenedLevel();
}

/// <summary>
/// One level: its stop on the line that runs down the pass, and a cell for each lane. Kinds differ in how far the line is lit.
/// </summary>
public abstract class BattlePassLevelTemplateBase : Element, IShows<BattlePassRow>
{
    public const float StopWidth = 140, LaneGap = 10;

    const float RowHeight = 184, LineWidth = 20;

    static readonly BoxStyle lineInactive = new(0x151A4A, 0x151A4A, 0, 0, 0), lineActive = new(0xFFC62E, 0xFFC62E, 0, 0, 0);

    readonly BattlePassRewardCell[] cells = [.. BattlePassStep.Lanes.Select(lane => new BattlePassRewardCell(lane))];
    readonly Element upperHalf, lowerHalf, upperLine, lowerLine, lastCellVisuals;
    readonly Text levelText;

    protected BattlePassLevelTemplateBase() => this.Size(Full, RowHeight).Row(gap: LaneGap).With(
        Track = Stack().Size(StopWidth, Full).With(
            upperHalf = new Box(lineInactive).Size(LineWidth, RowHeight / 2)
                .At(Top).With(upperLine = new Box(lineActive).Wide(Full).At(Top)),
            lowerHalf = new Box(lineInactive).Size(LineWidth, RowHeight / 2)
                .At(Bottom).With(lowerLine = new Box(lineActive).Wide(Full).At(Top)),
            lastCellVisuals = Icon("glow", 220).Tinted(Skin.Highlight),
            Stop = new Box(default).Size(88).Pad(new(0, 0, 0, 8)).With(levelText = Label()))).With(cells);

    /// <summary>The column of the line.</summary>
    protected Element Track { get; }

    /// <summary>The disc with the level's number.</summary>
    protected Box Stop { get; }

    public virtual void Show(BattlePassRow row)
    {
        var level = row.Level;
        foreach (var cell in cells) cell.Setup(row.Pass, level);
        levelText.Value = level.Step.level.ToString();
        Stop.Style = level.Record.isLevelUnlocked ? BattlePassProgressView.OpenStop : BattlePassProgressView.ClosedStop;
        lastCellVisuals.Active = row.Index == row.IndexOfLastOpenedLevel;
        upperHalf.Active = row.Index > 0;
        lowerHalf.Active = row.Index + 1 < row.Pass.GetActiveSteps().Count;
        var (upper, lower) = LineFill(row);
        upperLine.Active = upper > 0;
        upperLine.Height = Math.Clamp(upper, 0, 1) * RowHeight / 2;
        lowerLine.Active = lower > 0;
        lowerLine.Height = Math.Clamp(lower, 0, 1) * RowHeight / 2;
    }

    /// <summary>How much of the line is lit, from the top, above and below the row's stop. What lies outside 0 to 1 is cut off.</summary>
    protected abstract (float Upper, float Lower) LineFill(BattlePassRow row);
}
