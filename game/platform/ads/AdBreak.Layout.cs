/*
 * Builds and animates the poster of an advertisement. The constructor stacks the layers from back
 * to front, Awake calls Arrive once to start the motion, and each Update passes the remaining time
 * to ShowTimeLeft. A tap on the poster is only reported; the time, the close button or the back
 * key end the break.
 */
namespace Platform.Ads;

partial class AdBreak
{
    /// <summary>
    /// Seconds before the sticker with the catch line appears. It is full-sized after 1.7 + 0.35 =
    /// 2.05 of the 5 seconds, which leaves almost 3 to read it.
    /// </summary>
    const float CatchDelay = 1.7f;

    readonly Picture rays, picture;
    readonly Element sign, sticker;
    readonly Text promise, secondsText;
    readonly Bar timeBar;

    /// <summary>
    /// Order matters: the untouchable layer of pictures lies over the big button and lets taps
    /// through to it, and the close button comes last to stay above both.
    /// </summary>
    public AdBreak(Advertiser advertiser, bool rewards, string? debugLine = null) => this.Fill().With(
        new Box(new(advertiser.Bottom, advertiser.Bottom, 0, 0, 0)) { Solid = true }.FillScreen(),
        new Button(new(advertiser.Top, advertiser.Bottom, 0, 0, 0)) { Clicked = OnTap }.Fill(new(-2000, 0, -2000, 0)),
        new Element { Touchable = false }.Fill().With(
            rays = Icon("rays", 2300).Tinted(0xFFFFFF).Faded(0.3f).At(Center, 0, 20),
            Icon("glow", 1200).Tinted(0xFFF4C8).Faded(0.6f).At(Center, 0, 20),
            sign = Stack().At(Top, 0, 190).With(
                Icon("ribbon", 980),
                new Text(Skin.Hero with { Size = 84, Line = 0x6E0C2C }, advertiser.Name).Wide(700).At(Top, 0, 34)),
            promise = new Text(Skin.Title with { Size = 68, Wrap = true }, advertiser.Promise).Wide(940).At(Center, 0, 440),
            picture = Icon(advertiser.Picture, 660).At(Center, 0, -10),
            sticker = new Box(Skin.Knob with { Radius = 40, Shadow = 0.45f })
                .Wide(900).Pad(new(44, 34, 44, 44)).At(Center, 0, -490).Turned(-3).With(
                new Text(Skin.Body with { Size = 52 }, advertiser.Catch).Colored(Skin.Ink).Wide(Full)),
            new Box(Skin.Chip).Pad((28, 14)).At(TopLeft, 32, 48).With(Label("ad_break_title")),
            Column(gap: 14).At(Bottom, 0, 70).With(
                Row(gap: 16).With(
                    new Box(Skin.Chip with { Radius = 48 }).Size(96).With(secondsText = Title()),
                    timeBar = Progress(Tone.Gold).Wide(720)),
                Label(rewards ? "ad_break_rewarded" : "ad_break_plain").Wide(1000)),
            debugLine == null ? null : Small().Do(text => text.Value = debugLine).At(BottomLeft, 16, 12)),
        CloseButton = IconButton(Tone.Red, "close", 104).At(TopRight, 32, 32));

    public Button CloseButton { get; }

    void Arrive()
    {
        ShowTimeLeft(Seconds);
        rays.Spin(10);
        picture.Pop(0.45f);
        // Starts at one end of the swing, so that the yoyo loop rocks evenly between -3 and 3.
        picture.Turn = -3;
        picture.TurnTo(3, 0.9f, Ease.InOutSine).Loop(Repeat.Yoyo);
        sign.ComeFrom(0, 300, 0.4f);
        promise.Pop(0.5f);
        // Hidden by its scale until the sequence lets it grow.
        sticker.Scale = Vector2.Zero;
        this.Sequence().Wait(CatchDelay).Append(sticker.ScaleTo(1, 0.35f, Ease.OutBack));
    }

    void ShowTimeLeft(float secondsLeft)
    {
        timeBar.Value = 1 - secondsLeft / Seconds;
        // Rounded up and held at 1 or more: 3.2 seconds left show as 4 with the bar at 0.36, and
        // the last update, at zero or just below, still shows 1.
        secondsText.Value = IntToStringCache.GetString(Math.Max(1, (int)MathF.Ceiling(secondsLeft)));
    }

    void OnTap()
    {
        picture.Punch();
        Clicked?.Invoke();
    }
}
