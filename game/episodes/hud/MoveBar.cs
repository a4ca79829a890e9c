namespace UI.Battles;

/// <summary>An upright gauge that fills while the hero runs. Its colour climbs with it, and at the top it burns.</summary>
public sealed class MoveBar : Element
{
    const float High = 250, ColorChangeDuration = 0.5f, Wiggle = 14, WiggleSeconds = 0.4f, WigglePeriod = 0.7f;

    /// <summary>In ascending order; the last one is for the maximum.</summary>
    static readonly (float LimitPercent, uint Color)[] bands = [(0.34f, 0x5CBEFF), (0.67f, 0x86E05A), (1, 0xFFDE52), (1, 0xFF8A1F)];
    static readonly float[] delimiters = [0.34f, 0.67f];

    readonly Box fill;
    readonly Element counter, counterIcon, fire, headerIcon;
    readonly Element[] marks;
    uint bandColor = bands[0].Color, colorBefore = bands[0].Color;
    float sinceBand, burning;

    public MoveBar() => this.Size(44, High).With(
        new Box(Skin.Track with { Radius = 22 }).Fill(),
        fill = new Box(new(bandColor, bandColor, 0, 0, 17) { Gloss = 0.2f, Rim = 0.5f }).Size(34, High - 10).At(Bottom, 0, 5).Do(b => b.Origin = Bottom),
        Stack().Fill().With(marks = [.. delimiters.Select(at => new Box(new(Skin.White, Skin.White, 0, 0, 2)).Size(34, 5).At(Bottom, 0, at * High))]),
        counter = Stack().Size(64).At(Bottom).With(
            counterIcon = new Box(Skin.Knob).Size(58, 30),
            fire = Icon("move_flame", 84)),
        headerIcon = Icon("running_shoe", 92).At(Bottom, 0, -84));

    // Across from the weapon buttons, for either hand.
    protected override void Awake() => Add(new LeftRightHandController());

    public void SetFillAmount(float value, bool maxReached)
    {
        Alpha = MathF.Min(1, 0.35f + value * 6);        // empty, it steps back
        fire.Active = maxReached;
        counterIcon.Active = !maxReached && value != 1;
        fill.Scale = new(1, value);
        counter.Position = new(0, value * High - 32);
        for (int i = 0; i < marks.Length; i++) marks[i].Alpha = value < delimiters[i] ? 0.25f : 0.9f;

        int band = 0;
        while (band < bands.Length - 1 && (maxReached || bands[band].LimitPercent < value)) band++;
        if (bands[band].Color != bandColor) (colorBefore, bandColor, sinceBand) = (fill.Style.Top, bands[band].Color, 0);
    }

    // Without tweens: it changes all through a fight, and each would allocate.
    protected override void LateUpdate(float dt)
    {
        uint color = Skin.Mix(colorBefore, bandColor, MathF.Min(1, (sinceBand += dt) / ColorChangeDuration));
        fill.Style = fill.Style with { Top = color, Bottom = color };
        burning = fire.Active ? (burning + dt) % WigglePeriod : 0;
        float t = MathF.Min(1, burning / WiggleSeconds);
        (headerIcon.Turn, headerIcon.Scale) = (Wiggle * MathF.Sin(3 * t * MathF.Tau) * (1 - t), new(1 + 0.18f * MathF.Sin(t * MathF.Tau) * (1 - t)));
    }
}
