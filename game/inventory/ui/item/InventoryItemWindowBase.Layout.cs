/*
 * Builds the frame that the item windows share and keeps open places in it for derived windows.
 * Their constructors run after this one and add to the places, as InventoryItemWithLvlWindowBase
 * does with its level bar, price and buttons. Setup later fills the texts and hides what does not
 * apply.
 */
namespace UI.Inventory;

partial class InventoryItemWindowBase
{
    protected readonly GameResourceInventoryElement InventoryElement = new(236);
    protected readonly Sparkles Glitter = new(16, 330);

    /// <summary>Places for what derived windows add: beside the picture, below it, above the buttons, and among them.</summary>
    protected readonly Element Beside = Column(gap: 14, align: TopLeft),
        Details = Column(gap: 16), Footer = Column(gap: 16), Buttons = Row(gap: 18);
    protected readonly Element MightRow = Row();

    readonly Box header;
    readonly Element gradeWell;
    readonly Text gradeText, wornText, descText, paramsText, lockText;
    /// <summary>
    /// Setup makes it forget its number when the item changes, so the difference between two items
    /// is not shown as a gain.
    /// </summary>
    readonly StatChip mightChip;
    readonly Rows<GradeInfoText.Line, GradeInfoText> gradeTexts = new();
    readonly Button equipBtn;

    /// <summary>
    /// The lock text lies in Footer and the equip button in Buttons, so a derived window that hides
    /// those places hides these as well.
    /// </summary>
    protected InventoryItemWindowBase() => Frame("item_info", width: 980).Column(20).With(
        header = new Box(default).Wide(Full).Pad(new(24, 28, 28, 20)).Row(28).With(
            Stack().With(InventoryElement, Glitter),
            Beside.Wide(Full).With(
                gradeText = Label(),
                MightRow.Wide(Full).With(
                    Space(16), mightChip = new StatChip("might", 220) { ChangeAt = new(170, -20) }, Space(16), wornText = Small()))),
        descText = Body().Wide(Full),
        Details.Wide(Full).With(paramsText = Label().Colored(Skin.Highlight).Wide(Full)),
        gradeWell = Well().Wide(Full).Pad((24, 18)).With(gradeTexts.Wide(Full).Column(8)),
        Footer.Wide(Full).With(lockText = Number().Colored(Skin.Highlight).Wide(Full)),
        Buttons.With(equipBtn = Button(Tone.Green, "item_equip", letters: Skin.Heading).Size(320, 132)));
}
