namespace UI.Battles;

/// <summary>An upright gauge that fills while the hero runs. Its colour changes as it fills, and a flame burns at the top.</summary>
public sealed class MoveBar : Element
{
    const float BarHeight = 250, ColorChangeDuration = 0.5f, WiggleDegrees = 14, WiggleSeconds = 0.4f, WigglePeriod = 0.7f;

    /// <summary>
    /// The colours up to a share of the gauge: of the fill, of the light at its top, and of the marks that it has passed.
    /// </summary>
    readonly record struct MoveBarProgress(float LimitPercent, uint FillColor, uint BlickColor, uint DelimetrColor);

    /// <summary>In ascending order; the last one is for the maximum.</summary>
    static readonly MoveBarProgress[] bands =
    [
        new(0.34f, 0x3FA4F5, 0x9CDCFF, 0xE2F4FF),
        new(0.67f, 0x62C83C, 0xB8F58A, 0xEEFFDC),
        new(1, 0xFFC93A, 0xFFF09A, 0xFFFBE0),
        new(1, 0xFF6A1F, 0xFFC23A, 0xFFF0B0),
    ];
    static readonly float[] delimiters = [0.34f, 0.67f];

    readonly Box fill;
    readonly Element counter, counterIcon, fire, headerIcon;
    readonly Box[] marks;
    MoveBarProgress current = bands[0], previous = bands[0], shown = bands[0];
    float sinceBandChange, burnTime;

    public MoveBar() => this.Size(44, BarHeight).With(
        new Box(Skin.Track with { Radius = 22 }).Fill(),
        fill = new Box(new(0, 0, 0, 0, 17) { Gloss = 0.2f, Rim = 0.5f }).Size(34, BarHeight - 10).At(Bottom, 0, 5)
            .Do(b => b.Origin = Bottom),
        Stack().Fill()
            .With(marks =
                [.. delimiters.Select(at => new Box(new(Skin.White, Skin.White, 0, 0, 2)).Size(34, 5).At(Bottom, 0, at * BarHeight))]),
        counter = Stack().Size(64).At(Bottom).With(
            counterIcon = new Box(Skin.Knob).Size(58, 30),
            fire = Icon("move_flame", 84)),
        headerIcon = Icon("running_shoe", 92).At(Bottom, 0, -84));

    // On the side opposite the weapon buttons, also for a left-handed player.
    protected override void Awake() => Add(new LeftRightHandController());

    public void SetFillAmount(float value, bool maxReached)
    {
        Alpha = MathF.Min(1, 0.35f + value * 6);        // pale while it is empty
        fire.Active = maxReached;
        counterIcon.Active = !maxReached && value != 1;
        fill.Scale = new(1, value);
        counter.Position = new(0, value * BarHeight - 32);

        int band = 0;
        while (band < bands.Length - 1 && (maxReached || bands[band].LimitPercent < value)) band++;
        if (bands[band] != current)
        {
            previous = shown;
            current = bands[band];
            sinceBandChange = 0;
        }
    }

    // Without tweens: it changes all through a fight, and each would allocate.
    protected override void LateUpdate(float dt)
    {
        ShowColors(MathF.Min(1, (sinceBandChange += dt) / ColorChangeDuration));
        burnTime = fire.Active ? (burnTime + dt) % WigglePeriod : 0;
        float t = MathF.Min(1, burnTime / WiggleSeconds);
        headerIcon.Turn = WiggleDegrees * MathF.Sin(3 * t * MathF.Tau) * (1 - t);
        headerIcon.Scale = new(1 + 0.18f * MathF.Sin(t * MathF.Tau) * (1 - t));
    }

    void ShowColors(float progress)
    {
        shown = current with
        {
            FillColor = Skin.Mix(previous.FillColor, current.FillColor, progress),
            BlickColor = Skin.Mix(previous.BlickColor, current.BlickColor, progress),
            DelimetrColor = Skin.Mix(previous.DelimetrColor, current.DelimetrColor, progress),
        };
        fill.Style = fill.Style with { Top = shown.BlickColor, Bottom = shown.FillColor };
        for (int i = 0; i < marks.Length; i++)
        {
            bool passed = fill.Scale.Y >= delimiters[i];
            uint color = passed ? shown.DelimetrColor : Skin.White;
            marks[i].Style = marks[i].Style with { Top = color, Bottom = color };
            marks[i].Alpha = passed ? 1 : 0.25f;
        }
    }
}
