/*
 * Shows the account-level pass: the window hands LevelBattlePassModule to its base through Pass
 * and adds the account level in the corner. The row template draws the line, and the hub tab opens
 * the window.
 */
namespace UI.BattlePass;

public sealed class LevelBattlePassWindow : BattlePassWindowBase<LevelBattlePassLevelTemplate>
{
    [Inject] readonly LevelBattlePassModule module = null!;
    [Inject] readonly AccountProgressionModule account = null!;

    readonly Text accountLevel = Heading();

    public LevelBattlePassWindow() : base("pass_level_title")
    {
        Head.With(Body("pass_level_text").Wide(Full));
        Corner.With(Icon("level_badge", 128), accountLevel);
    }

    protected override IBattlePassModule Pass => module;

    protected override void Refresh()
    {
        accountLevel.Value = account.CurrentLevel.ToString();
        base.Refresh();
    }
}

/// <summary>An open level's whole piece of the line is lit.</summary>
public sealed class LevelBattlePassLevelTemplate : BattlePassLevelTemplateBase
{
    /// <summary>
    /// There is no partial fill, because this pass opens by account level and its module keeps the
    /// default point borders of (0, 0).
    /// </summary>
    protected override (float Upper, float Lower) LineFill(BattlePassRow row) => row.Level.Record.isLevelUnlocked ? (1, 1) : (0, 0);
}

public sealed class LevelBattlePassButton() : HubTab("hub_pass", "hub_pass", "LongService_Door")
{
    [Inject] readonly LevelBattlePassModule module = null!;
    [Inject] readonly UiWindowsManager windows = null!;

    /// <summary>
    /// Counts only unclaimed rewards in owned lanes, on levels before the first locked one.
    /// </summary>
    protected override string? Mark => module.HasRewardsToClaim ? "!" : null;
    protected override void Open() => windows.Show<LevelBattlePassWindow>();
}
