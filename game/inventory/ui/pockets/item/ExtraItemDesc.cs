/*
 * Draws one line of the item window, either a property or a level of a set, with one Show for
 * each. A row should stay with one kind, as it does in the two lists of ExtraItemWindowBase,
 * because neither Show undoes all that the other sets.
 */
namespace UI.Inventory;

/// <summary>One line about a lucky thing: a property, or a level of its set.</summary>
public sealed class ExtraItemDesc : Box, IShows<ExtraItemDesc.Effect>, IShows<ExtraItemDesc.Synergy>
{
    public readonly record struct Effect(string Text, bool IsGuaranteed);

    /// <summary>`Number` counts from 1.</summary>
    public readonly record struct Synergy(string TextKey, bool Opened, int Number, int Points);

    readonly Picture icon;
    readonly Text text, numberText, pointsText;

    public ExtraItemDesc() : base(Skin.Card) => this.Size(Full, 104).Pad(new(22, 4, 22, 12)).Row(16).With(
        numberText = Heading().Colored(Skin.Pale).Wide(40),
        icon = Icon("star", 56),
        text = Number().Aligned(Align.Left).Wide(Full),
        pointsText = Small().Colored(Skin.Highlight));

    public void Show(Effect line)
    {
        // Set in both cases, so that a row shown again with another effect does not keep the old
        // colours.
        Style = line.IsGuaranteed ? Skin.Card with { Top = 0x9A7BF0, Bottom = 0x7350D0, Lip = 0x4A2F9A } : Skin.Card;
        icon.Art = line.IsGuaranteed ? "star" : "sparkle";
        text.Value = line.Text;
        numberText.Active = pointsText.Active = false;
    }

    public void Show(Synergy line)
    {
        icon.Art = line.Opened ? "check" : "lock";
        Alpha = line.Opened ? 1 : 0.6f;
        numberText.Value = line.Number.Prettify();
        text.Say(line.TextKey);
        // The number of points helps to choose the text key and then fills the text.
        pointsText.Say(TextsExtensions.KeyFor("lucky_points", line.Points), line.Points);
    }
}
