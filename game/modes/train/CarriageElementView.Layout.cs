/*
 * Builds the fixed parts of one cell of the train in the constructor: the carriage with its number
 * plate and might chip on the track, and the card to the right of it. The other half of the class
 * only fills, tints and switches these parts. The two buttons, the lock and the claimed text share
 * the bottom of the card, which works because Refresh leaves just one of them active.
 */
namespace UI.TrainEnter;

partial class CarriageElementView
{
    /// <summary>
    /// TrainEnterWindow multiplies this by the cells above the target to know how far to scroll, so
    /// a gap between cells would put the scroll off.
    /// </summary>
    public const float Length = 450;
    const float CardWidth = 570, CardX = 240, RewardsGap = 10, LargestReward = 180;

    readonly Picture picture, glow;
    readonly Element plate, card, power, lockIcon, claimedText;
    readonly Text digits, title, powerText;
    readonly Element rewards;
    readonly Button start, claim;

    public CarriageElementView() => this.Size(1080, Length).With(
        picture = Icon("train_engine_icon", 500).At(Center, TrainEnterWindow.TrackX),
        plate = new Box(Skin.Button(Tone.Gold) with { Radius = 48, LipHeight = 8 }).Size(96).At(Center, TrainEnterWindow.TrackX, 60).With(
            digits = new Text(Skin.Heading.On(Tone.Gold)).At(Center, 0, 4)),
        glow = Icon("glow", 760).Tinted(Skin.Highlight).At(Center, CardX).Hidden(),
        card = new Box(Skin.Panel).Size(CardWidth, 420).At(Center, CardX).With(
            title = Label().Wide(CardWidth - 50).At(Top, 0, 18),
            rewards = Row(RewardsGap).High(LargestReward).At(Top, 0, 76),
            start = Button(Tone.Gold, "train_board", letters: Skin.Heading).Size(380, 116).At(Bottom, 0, 32),
            claim = Button(Tone.Green, "claim", letters: Skin.Heading).Size(380, 116).At(Bottom, 0, 32),
            lockIcon = Icon("lock", 88).At(Bottom, 0, 46),
            claimedText = Label("train_done").Colored(Skin.Gain).At(Bottom, 0, 66)),
        power = new Box(Skin.Chip).High(62).Row(8).Pad(new(10, 0, 24, 0)).At(Center, TrainEnterWindow.TrackX, -24).Hidden().With(
            Icon("might", 52),
            powerText = Number()));
}
