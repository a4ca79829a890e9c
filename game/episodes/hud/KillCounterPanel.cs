/*
 * Shows a developer's kill count in a corner, with the text pushed in by callers through the two
 * update methods, since it reads no game state itself.
 */
namespace UI.Battles;

/// <summary>For developers: enemies beaten against enemies spawned, and those the game had to take away itself.</summary>
public sealed class KillCounterPanel : Window
{
    readonly Element panel;
    readonly Text killCounterText, autoKillText;

    public KillCounterPanel()
    {
        Touchable = false;
        this.With(panel = new Box(Skin.Chip).Column(4).Pad((24, 14)).At(TopRight, 24, 340).Hidden().With(
            killCounterText = Number(),
            autoKillText = new Text(Skin.Small with { Wrap = true }).Wide(320).Hidden()));
    }

    protected override Layer Layer => Layer.Tooltip;

    public void UpdateText(int killCount, int spawnedCount)
    {
        // With 0 spawned the whole panel goes, and autoKillText inside it too, whatever its own
        // count is.
        panel.Active = spawnedCount != 0;
        killCounterText.Value = $"{killCount}/{spawnedCount}";
    }

    public void UpdateAutoKillText(int count, string unitName)
    {
        autoKillText.Active = count > 0;
        autoKillText.Value = $"AutoKills: {count}\nLast: {unitName}";
    }
}
