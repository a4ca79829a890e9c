/*
 * Builds the fixed tree of the pack window: the stage with the box and the next legendary reward,
 * a row for each of the two guarantees, and the two buttons to buy. The parts that change are
 * fields, which Refresh fills and Awake wires in the other half of the class. Two panels lie
 * outside the frame and serve the choice of a legendary reward.
 */
namespace UI.Roulettes;

partial class PremiumPackWindow
{
    /// <summary>
    /// Both show the same legendary reward, large on the stage and small beside its bar.
    /// </summary>
    readonly ResourceItemView itemView = new(230), miniItemView = new(112);
    readonly RollButton roll1Button = new(Tone.Green, "box_open"), rollNButton = new(Tone.Gold, "box_open");
    readonly Bar epicSlider = Progress(Tone.Blue), legendarySlider = Progress(Tone.Gold);
    readonly Text descText = Body(), epicSliderText = Number(), legendarySliderText = Number();
    readonly ChoosePanel choosePanel = new("box_choose_title");
    readonly Button infoButton, chooseLegendaryRewardBtn, vipInfoCloseBtn, clubButton;
    readonly Element box, vipCardIcon, vipInfoPanel;

    public PremiumPackWindow()
    {
        Frame("box_title", width: 1000).Column(gap: 22).With(
            Row(gap: 36).Wide(Full).With(
                infoButton = HelpButton(), Space(), new GameResourceView("Token_Res", 230), new GameResourceView("Crystals_Res", 270)),
            new OfferStage(520).Holding(
                box = Icon("lost_property_box", 440).At(Center, -190),
                Column(gap: 16).At(Center, 260).With(
                    itemView,
                    Stack().With(
                        chooseLegendaryRewardBtn = Button(Tone.Blue, "box_choose").Wide(290),
                        vipCardIcon = Icon("club_card", 76).At(TopRight, -24, -28)))),
            descText.Wide(Full),
            Guarantee(new Cell(112).Do(cell => cell.Show("gift", Grade.Epic, "")), epicSlider, epicSliderText),
            Guarantee(miniItemView, legendarySlider, legendarySliderText),
            Row(gap: 28).With(roll1Button.Wide(420), rollNButton.Wide(420)));
        // Added to the window, not to the frame's column, so they take no row there; the
        // full-screen button lets a tap beside the club's box close it.
        this.With(choosePanel, vipInfoPanel = Stack().Fill().Hidden().With(
            vipInfoCloseBtn = new Button(default).FillScreen(),
            new Box(Skin.Bubble) { Solid = true }.Wide(900).Pad(32).Row(gap: 24).At(Center, 0, -480).With(
                Icon("club_card", 140),
                Body("box_club_only").Wide(Full),
                clubButton = Button(Tone.Gold, "box_to_club"))));
    }

    static Box Guarantee(Element reward, Bar slider, Text text) =>
        Card().Wide(Full).Row(gap: 20).With(reward, slider.Size(Full, 68).With(text.Wide(Full)));
}
