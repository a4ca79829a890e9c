using UI.BattlePass;

namespace UI.Festivals;

/// <summary>The line creeps from the last open stop towards the next, as the festival's resource comes in.</summary>
public sealed class FestivalBattlePassLevelTemplate : BattlePassLevelTemplateBase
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
