/*
 * Builds the look of the rating window and defines its pulsing star. The constructor keeps the
 * stars, the buttons and the verdict in fields, for Awake and Choose to work on. Each star
 * animates itself in LateUpdate until Choose calls StopAnimation on all five.
 */
namespace UI.RateUs;

partial class RateUsWindow
{
    readonly RateUsStar[] stars = [.. Enumerable.Range(0, 5).Select(index => new RateUsStar(index))];
    readonly Button rateBtn, laterBtn;
    readonly Text verdict;

    public RateUsWindow() => Frame("rate_title", width: 940).With(
        Stack().Size(Full, 250).With(
            Icon("glow", 620).Tinted(Skin.Highlight).Faded(0.45f),
            Icon("mail", 250).Turned(8),
            Icon("heart", 110).At(Center, 124, 70).Turned(-14)),
        Body("rate_text").Wide(Full),
        Well().Wide(Full).Pad(new(16, 36, 16, 28)).Column(gap: 20).With(
            Row(gap: 18).With(stars),
            verdict = Label("rate_verdict_0").Wide(Full).Colored(Skin.Highlight)),
        Offer = Column(gap: 14).Hidden(),
        Row(gap: 24).With(
            laterBtn = Button(Tone.Blue, "rate_later").Size(340, 128),
            rateBtn = Button(Tone.Green, "rate_send", letters: Skin.Heading).Size(460, 128)));

    /// <summary>
    /// Filled by RateUsWindowWithOffer in its own constructor, which can rely on this column
    /// because the base constructor has run by then.
    /// </summary>
    protected Element Offer { get; }
}

/// <summary>Pulses until any of the stars is touched, each a little after the one before.</summary>
public sealed class RateUsStar : Button
{
    const float Largest = 1.25f, ScaleDuration = 1, DelayDuration = 0.5f, StartDelayDuration = 0.2f;

    readonly Picture emptyStar, filledStar;
    float time;
    bool pulses = true;

    public RateUsStar(int index) : base(default)
    {
        // A negative start is the delay: the star with index 4 begins at -0.8 and rests for 0.8 s.
        time = -index * StartDelayDuration;
        this.Size(144).With(
            emptyStar = Icon("star", 132).Faded(0.7f).Do(star => star.Grey = true),
            filledStar = Icon("star", 144).Hidden());
    }

    public void ChangeSprite(bool lit) => filledStar.Active = lit;

    public void StopAnimation()
    {
        pulses = false;
        emptyStar.Scale = Vector2.One;
    }

    protected override void LateUpdate(float dt)
    {
        const float Leg = DelayDuration + ScaleDuration;
        if (!pulses || (time += dt) < 0) return;
        // A triangle wave with a period of 3 s. At time 1 legTime is 1, which gives half the
        // growth, 1.125; at 1.5 the star is largest; from 2.5 to 3.5 it rests at 1.
        float legTime = Leg - MathF.Abs(time % (2 * Leg) - Leg);
        emptyStar.Scale = new(float.Lerp(1, Largest, Ease.InOutSine.At(MathF.Max(0, legTime - DelayDuration) / ScaleDuration)));
    }
}
