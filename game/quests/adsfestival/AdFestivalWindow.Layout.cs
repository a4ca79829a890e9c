/*
 * Builds the fair's window once, in the constructor: picture, text, points track, the offer with
 * its reward, and the button for the advertisement. Awake attaches the clicks to the buttons made
 * here, and Refresh fills the track and the offer.
 */
namespace UI.Quests;

partial class AdFestivalWindow
{
    readonly PointsTrackView track = new("telly");
    readonly ResourceItemView resourceItemView = new(150);
    /// <summary>
    /// Only adsButton may ask first; adsButton2 sits in the initially hidden confirmPanel and goes
    /// straight to the advertisement.
    /// </summary>
    readonly Button adsButton, adsButton2, closePanel;
    readonly Element confirmPanel;
    readonly Text offerText;

    public AdFestivalWindow()
    {
        Frame("fair_title", width: 1020).With(
            Stack().Size(Full, 300).With(Icon("rays", 520).Tinted(Skin.Highlight).Faded(0.35f), Icon("telly", 280).Turned(4)),
            Body("fair_text").Wide(Full),
            track,
            Well().Wide(Full).Pad(28).Row(gap: 28).With(resourceItemView, offerText = Body().Aligned(Align.Left).Wide(Full)),
            adsButton = Button(Tone.Gold, "fair_watch", "telly", Skin.Heading).Size(520, 136),
            confirmPanel = Column(gap: 20).Wide(Full).Hidden().With(
                Label("fair_confirm"),
                Row(gap: 24).With(
                    closePanel = Button(Tone.Blue, "fair_not_now").Wide(340),
                    adsButton2 = Button(Tone.Gold, "fair_watch", "telly").Wide(340))));
        CloseOnTapBeside();
    }
}
