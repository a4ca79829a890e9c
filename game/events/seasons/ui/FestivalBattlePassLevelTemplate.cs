namespace UI.Festivals;

/// <summary>The line creeps from the last open stop towards the next, as the festival's resource comes in.</summary>
public class FestivalBattlePassLevelTemplate : BattlePassLevelTemplateBase
{
    protected override (float Upper, float Lower) LineFill(BattlePassRow row)
    {
        float halves = 2 * row.Pass.GetCurrentProgress();
        return (row.Index - row.IndexOfLastOpenedLevel) switch
        {
            < 0 => (1, 1),
            0 => (1, halves),
            1 => (halves - 1, 0),
            _ => (0, 0),
        };
    }
}

/// <summary>A snowflake lies between two stops, and is lit when the upper one is open.</summary>
public sealed class ChristmasBattlePassLevelTemplate : FestivalBattlePassLevelTemplate
{
    readonly Picture delimeterImg = Icon("snowflake", 40);

    public ChristmasBattlePassLevelTemplate() => Track.With(delimeterImg.At(Bottom));

    public override void Show(BattlePassRow row)
    {
        base.Show(row);
        delimeterImg.Active = row.Index + 1 < row.Pass.GetActiveSteps().Count;
        delimeterImg.Grey = !row.Level.Record.isLevelUnlocked;
    }
}
