/*
 * Builds the console's frame once, in the constructor: a grid of tabs, a scrolling list and a
 * status line, which the other half of the class fills. AddButton and AddLine put content into the
 * list and share buttonGrid, so neighbouring buttons stand two in a row and a line of another kind
 * starts below them.
 */
namespace Cheats;

partial class DebugConsole
{
    const float ControlWidth = 380, Gap = 12;

    readonly Element tabs;
    readonly Scroll list;
    readonly Text status;

    /// <summary>The grid that the next button joins; a line of another kind ends it.</summary>
    Element? buttonGrid;

    public DebugConsole() => Frame("console_title", width: 1020).High(1760).With(
        tabs = Grid(columns: 4, gap: Gap).Wide(Full),
        Well().Fill().With(list = new Scroll().Fill().Pad((0, 12)).Column(Gap, align: Top)),
        status = Words("F1 opens and closes", Skin.Small).Wide(Full).Colored(Skin.Pale));

    /// <summary>A button with words that are not translated.</summary>
    public static Button TextButton(Tone tone, string words, Action clicked) =>
        Button(tone).Size(Full, 96).Pad(new(16, 8, 16, 21))
            .With(Words(words, Skin.Number.On(tone)).Wide(Full)).Do(button => button.Clicked = clicked);

    static Text Words(string words, TextStyle style) => new(style with { Plain = true }) { Value = words };
    static Text Note(string words) => Words(words, Skin.Body with { Size = 30 }).Wide(Full).Aligned(Align.Left);
    static TextInput Field() =>
        new TextInput(Skin.Well, Skin.Number with { Size = 30, Plain = true }) { MostLetters = 80 }.Size(ControlWidth, 76);

    static Element Line(string label, Element control) =>
        Card().Size(Full, 120).Row(Gap).With(Words(label, Skin.Number).Wide(Full).Aligned(Align.Left), control);

    /// <summary>
    /// The first button after a line makes a new grid; three buttons in succession fill one grid as
    /// two and one.
    /// </summary>
    void AddButton(Tone tone, string words, Action clicked) =>
        (buttonGrid ??= list.Add(Grid(columns: 2, gap: Gap).Wide(Full))).Add(TextButton(tone, words, clicked));

    void AddLine(Element line)
    {
        // Otherwise a later button would join the grid above this line, out of its order.
        buttonGrid = null;
        list.Add(line);
    }
}
