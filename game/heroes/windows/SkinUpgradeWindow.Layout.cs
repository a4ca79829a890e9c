/*
 * Builds the level bar, three stat rows, the price with its note, and the two buttons. Refresh
 * later shows or hides them to suit the hero's level and stars.
 */
namespace UI.Skins;

partial class SkinUpgradeWindow
{
    /// <summary>
    /// Filled by Stat while the constructor runs. Refresh goes through it to write the values and
    /// hides the row through the text's Parent, so the text must stay a direct child.
    /// </summary>
    readonly Dictionary<ParamType, Text> stats = [];
    readonly Bar levelBar;
    readonly Text levelCount, note;
    readonly PriceDataView price;
    readonly Button upgrade, evolve;

    public SkinUpgradeWindow() => ContentPanel.With(
        levelBar = Progress(Tone.Gold).Size(Full, 64).With(levelCount = Label()),
        Stat(ParamType.MaxHealth, "heart", "heroes_health"),
        Stat(ParamType.Damage, "talent_damage", "heroes_damage"),
        Stat(ParamType.DamageReduceDelimiter, "armor", "heroes_defence"),
        Column(gap: 8, Center).Fill().With(note = Label().Colored(Skin.Highlight), price = new PriceDataView(Skin.Heading)),
        upgrade = Button(Tone.Gold, "heroes_level_up", letters: Skin.Title).Size(560, 140),
        evolve = Button(Tone.Gold, "heroes_evolve", "star", Skin.Title).Size(560, 140));

    Box Stat(ParamType type, string icon, string key) =>
        Card().Wide(Full).Row(gap: 16).With(Icon(icon, 60), Label(key), Space(), stats[type] = Heading());
}
