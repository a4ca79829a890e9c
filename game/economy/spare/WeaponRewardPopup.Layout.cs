/*
 * Builds the popup's elements once and keeps those that the rest of the class fills and animates.
 * It starts hidden.
 */
namespace UI;

partial class WeaponRewardPopup
{
    readonly Element card;
    readonly ResourceItemView cell;
    readonly Text titleText, currLvl, amount;
    readonly Bar progress;
    readonly Picture cardIcon, canUpgrade;

    /// <summary>
    /// The dim button fills the screen behind the card, and the card takes no touches itself, so
    /// the button is what closes the popup.
    /// </summary>
    public WeaponRewardPopup() => this.Fill().Hidden().With(
        new Button(Skin.Dim) { Clicked = () => CloseAnimation() }.FillScreen(),
        card = new Box(Skin.Panel) { Touchable = false }.Column(gap: 24).Pad(new(48, 36, 48, 60)).Wide(640).With(
            titleText = Title().Wide(Full),
            cell = new(340),
            currLvl = Heading(),
            progress = Progress(Tone.Green).Size(460, 64).With(
                amount = Label(),
                cardIcon = Icon("coin", 96).At(Left, -40),
                canUpgrade = Icon("item_up", 84).At(Right, -36))));
}
