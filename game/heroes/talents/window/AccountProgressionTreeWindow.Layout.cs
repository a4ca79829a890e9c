/*
 * Builds the window's element tree: the ladder, the header over it, the resource views, the
 * buttons and the two confirmation windows. The elements kept in fields are those that the other
 * half of the class fills, wires up or toggles later.
 */
namespace UI.AccountProgression;

partial class AccountProgressionTreeWindow
{
    readonly ListView<TreeRow, AccountProgressionTreeLvlTemplate> rows;
    readonly TreeConfirmationWindow confirm;
    readonly ButtonConfirmationWindow buttonConfirm;
    /// <summary>
    /// Empty until Awake adds a template for each injected ButtonAbility.
    /// </summary>
    readonly Element buttons;
    readonly Button close;

    /// <summary>
    /// The two column labels take their x from the constants of the row template, so that they move
    /// along with the rails.
    /// </summary>
    public AccountProgressionTreeWindow() => this.With(
        new Box(new(0x161A4C, 0x2A378A, 0, 0, 0)) { Solid = true }.FillScreen(),
        rows = new ListView<TreeRow, AccountProgressionTreeLvlTemplate>().Fill(new(0, 330, 0, 0)).Pad(new(0, 60, 0, 80)),
        new Box(Skin.Panel) { Solid = true }.Size(1100, 420).At(Top, 0, -60).With(
            Title("talents_title").At(Bottom, 0, 104),
            Label("talents_first").Colored(Skin.Pale).At(Bottom, AccountProgressionTreeLvlTemplate.FirstX, 36),
            Label("talents_second").Colored(Skin.Highlight).At(Bottom, AccountProgressionTreeLvlTemplate.SecondX, 36)),
        new AccountProgressBar().At(TopLeft, 24, 24),
        Row(gap: 36).At(TopLeft, 210, 30).With(new GameResourceView("Coins_Res", 270), new GameResourceView("Crystals_Res", 270)),
        close = IconButton(Tone.Red, "close").At(TopRight, 24, 24),
        buttons = Column(gap: 20).At(BottomRight, 24, 40),
        confirm = new TreeConfirmationWindow(),
        buttonConfirm = new ButtonConfirmationWindow());
}
