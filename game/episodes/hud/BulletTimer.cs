/*
 * Shows a run's countdown as a ring of twelve bullets, coloured by the share of time left. TryInit
 * has to succeed first, since it sets the rule from which the slices and the share are computed.
 * When the timer starts, AnimateStart pauses the battle, sets out the bullets and moves the ring
 * to its place; its last step lifts the pause and sets `counting`. From then on Update recolours
 * the bullets and lets them vanish as their slices run out.
 */
namespace UI.Battles;

/// <summary>The colours of the bullet timer by the share of time that is left.</summary>
public sealed class BulletTimerConfig : Definition, IDefinitionSingle
{
    /// <summary>`color`: RRGGBB.</summary>
    public sealed record RemainingSettings(float floorBorderOfPercentRemaining, uint color);

    /// <summary>
    /// The borders must fall from first to last, because the search starts at the end. Despite its
    /// name, a border is the upper end of its band.
    /// </summary>
    public required IReadOnlyList<RemainingSettings> BulletsSettings { get; init; }

    /// <summary>A revive may give more time than the run had at first. A share above 1 therefore counts as 1.</summary>
    public uint GetBulletColor(float percent)
    {
        // Climbs from the lowest band to the first whose border is not below the share. With
        // borders 1, 0.5 and 0.2, a share of 0.3 passes 0.2 and stops at 0.5.
        int band = BulletsSettings.Count - 1;
        while (BulletsSettings[band].floorBorderOfPercentRemaining < MathF.Min(percent, 1)) band--;
        return BulletsSettings[band].color;
    }

    protected override void Check(Action<string> fault)
    {
        // Without such a band the search for a full timer would run past the start of the list and
        // throw.
        if (!BulletsSettings.Any(band => band.floorBorderOfPercentRemaining >= 1)) fault("one band must reach up to 1");
    }
}

/// <summary>A run's countdown as a ring of bullets, each an equal slice of the time. The battle waits while it introduces itself.</summary>
public sealed class BulletTimer : Element, IPausable
{
    const int BulletCount = 12;
    const float Radius = 92, FadeValue = 0.7f, StartScale = 2.6f, CriticalScale = 1.5f;
    const float StartDelay = 0.35f, MoveDuration = 0.3f, BulletsAppearDuration = 0.6f;
    static readonly Vector2 startPosition = new(0, -560);

    [Inject] readonly BulletTimerConfig config = null!;
    [Inject] readonly BattleRunData run = null!;
    [Inject] readonly PauseManager pauses = null!;

    readonly Element fade, ring;
    readonly Text timeText;
    readonly TimeBulletView[] bullets;
    FinishByTimerData rule = null!;
    Tween? intro, pulse;
    bool startedBefore, counting;

    public BulletTimer() => this.Fill().Hidden().With(
        fade = new Box(Skin.Dim).FillScreen().Hidden(),
        ring = new Box(Skin.Chip with { Radius = 125 }).Size(250).At(Top, 0, 140)
            .With(bullets = [.. Enumerable.Range(0, BulletCount).Select(i => new TimeBulletView(i * 360f / BulletCount, Radius))])
            .With(timeText = Label().Wide(120)));

    /// <summary>The seconds for which one bullet stands.</summary>
    double BulletSeconds => (double)rule.LevelDurationSec.Seconds / BulletCount;

    /// <summary>
    /// The divisor is at least 1, so a duration of zero does no harm. The result can exceed 1 after
    /// a revive, so those who use it limit it themselves.
    /// </summary>
    float FractionLeft => (float)(run.timeUntilFinish.TotalSeconds / Math.Max(1, rule.LevelDurationSec.Seconds));

    /// <summary>It is shown only where the scenario asks for it and the run has a countdown.</summary>
    public bool TryInit(ILevelScenario scenario)
    {
        if (scenario is not LevelScenarioWithTimer timed || !scenario.UpdateBulletTimer) return false;
        if (run.Entry.finishScenarioData is not FinishByTimerData data) return false;
        // Has to be set before BulletSeconds is read below, which depends on it.
        rule = data;
        Active = true;
        if (BulletSeconds < TimeBulletView.DisappearDuration)
            Loop.Log.Error($"bulletDelay {BulletSeconds} < bulletDisappearDuration {TimeBulletView.DisappearDuration}!");
        timed.OnTimerStarted += _ => AnimateStart();
        Listen<KillAllEnemyEvent>(_ => { counting = false; StopPulse(); });
        Listen<TimeOutEvent>(e =>
        {
            if (e.TimeOutCondition == TimeOutCondition.None) return;
            foreach (var bullet in bullets) bullet.DoInstantDisappearing();
        });
        return true;
    }

    public void UpdateTimerText(string text)
    {
        timeText.Value = run.timeUntilFinish.TotalSeconds < 0.5 ? "--" : text;
        // At or below the critical time, each call starts the pulse anew: 0.1 seconds to swell and
        // take the critical colour, 0.4 to return.
        if (run.timeUntilFinish > (TimeSpan)rule.CriticalTime) return;
        StopPulse();
        uint critical = rule.CriticalTextColor;
        pulse = this.Sequence().Append(this.Animate(0.1f, Swell)).Append(this.Animate(0.4f, t => Swell(1 - t)));

        void Swell(float t) => timeText.Colored(Skin.Mix(Skin.White, critical, t)).Scale = new(float.Lerp(1, CriticalScale, t));
    }

    void StopPulse()
    {
        pulse?.Stop();
        timeText.Colored(Skin.White).Scale = Vector2.One;
    }

    void AnimateStart()
    {
        // An intro still running is brought to its end first. Otherwise `rest` would be read in
        // mid-move and the ring would settle there, and the old intro's last step could lift the
        // new pause.
        intro?.Complete();
        StopPulse();
        pauses.Pause(this, true);
        var rest = ring.Position;
        counting = false;
        fade.Active = true;
        fade.Alpha = FadeValue;
        ring.Position = startPosition;
        ring.Scale = new(StartScale);

        var steps = this.Sequence();
        // Rounds the used part up, so a slice already begun shows no bullet. With 0.7 of the time
        // left, 0.3 × 12 = 3.6 becomes 4, and 8 bullets are visible.
        int visible = BulletCount - (int)MathF.Ceiling((1 - Math.Clamp(FractionLeft, 0, 1)) * BulletCount);
        for (int i = 0; i < BulletCount; i++)
        {
            bullets[i].DoInstantDisappearing();
            // On a later start the bullets come one by one, 0.05 seconds apart. The last has a
            // delay of 0.55, which the wait of 0.6 below covers.
            if (i < visible)
                bullets[i].Appear(config.GetBulletColor(FractionLeft), startedBefore ? BulletsAppearDuration / BulletCount * i : null);
        }
        intro = steps.Wait(startedBefore ? BulletsAppearDuration : StartDelay)
            .Append(ring.MoveTo(rest, MoveDuration)).Join(ring.ScaleTo(1, MoveDuration)).Join(fade.FadeTo(0, MoveDuration))
            .Call(() =>
            {
                // Only now may Update touch the bullets; earlier it would interfere with their
                // appearing.
                counting = true;
                fade.Active = false;
                pauses.Pause(this, false);
            });
        startedBefore = true;
    }

    protected override void Update(float dt)
    {
        if (!counting) return;
        uint color = config.GetBulletColor(FractionLeft);
        // The highest index goes first. Each bullet starts early by the length of its vanishing,
        // so that it is gone when its slice ends: in a run of 60 seconds a slice is 5, and bullet
        // 11 is gone at 55 left.
        for (int i = 0; i < BulletCount; i++)
            if (run.timeUntilFinish.TotalSeconds <= i * BulletSeconds + TimeBulletView.DisappearDuration) bullets[i].AnimateDisappearing();
            else bullets[i].ChangeColor(color);
    }

    /// <summary>
    /// If the element is disabled during the intro, its last step may not come, and the battle
    /// would stay paused.
    /// </summary>
    protected override void OnDisable() => pauses.Pause(this, false);
}
